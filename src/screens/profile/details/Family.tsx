/*
 * Shows the covered spouses and children in one section, or nothing when both lists are empty. The
 * comparison yields false, which React skips, where a bare 0 would be rendered.
 */
import { BenifitGroups } from '../../../ui/beneficiaries/BenifitGroups';
import type { BenifitRecord } from '../../../ui/beneficiaries/reorderBenifits';
import { Section } from './Section';

type Props = { conjoints: BenifitRecord[]; enfants: BenifitRecord[] };

/** Whom the contract covers beside the member. */
export const Family = ({ conjoints, enfants }: Props) =>
  conjoints.length + enfants.length > 0 && (
    <Section title="profil_details_benefits_list">
      <BenifitGroups conjoints={conjoints} childs={enfants} />
    </Section>
  );
