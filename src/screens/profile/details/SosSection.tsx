import type { Adherent } from '../../../core/server/records/member';
import { Value } from '../kit/Value';
import { Section } from './Section';

type Props = {
  contact: Pick<Adherent, 'secondaryAddress' | 'secondaryPhone'>;
  /** Opens the sheet where both are changed. */
  edit: () => void;
};

/** Where help finds the member, and whom to call for him. */
export const SosSection = ({ contact, edit }: Props) => (
  <Section
    title="profil_details_info_sup"
    link={{ text: 'profil_details_edit_info_sup', onPress: edit }}
  >
    <Value label="profil_details_edit_info_sup_address">{contact.secondaryAddress}</Value>
    <Value label="profil_details_edit_info_sup_phone">{contact.secondaryPhone || '-'}</Value>
  </Section>
);
