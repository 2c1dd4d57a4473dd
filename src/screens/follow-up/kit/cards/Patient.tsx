/*
 * Splits its props in two: `benifit`, `photo` and `size` go to the portrait, and the rest goes to
 * `Person` as its texts.
 */
import type { ComponentProps } from 'react';
import { BenifitPortrait } from '../../../../ui/beneficiaries/BenifitPortrait';
import { Person, type PersonTexts } from './Person';

type Props = PersonTexts & ComponentProps<typeof BenifitPortrait>;

/** Who the care was for. */
export const Patient = ({ benifit, photo, size, ...texts }: Props) => (
  <Person portrait={<BenifitPortrait benifit={benifit} photo={photo} size={size} />} {...texts} />
);
