import { translate } from '../../core/i18n/translate';
import { tellOfChange } from '../../core/requests/changes';
import { fetchData } from '../../core/server/fetchData';
import type { Adherent } from '../../core/server/records/member';
import { changeAdherent } from '../../core/session/memberRecord';
import { StorageKeys } from '../../core/storage/StorageKeys';
import { saveItem } from '../../core/storage/storage';
import { inputValidator } from '../../ui/validators/inputValidator';

/** Where help finds a member, and whom to call for him. */
export type SosContactDetails = { secondaryAddress: string; secondaryPhone: string };

/** What is wrong with the number to call; null for none, which is no fault. */
export function phoneFault(phone: string, ownPhone: Adherent['phone'] | undefined) {
  if (phone === '') return null;
  return phone === ownPhone
    ? translate('lumo_sos_input_error')
    : inputValidator.GsmPhoneNumber(phone);
}

export async function saveSosContact(contact: SosContactDetails): Promise<void> {
  await fetchData.updateUserInfos([
    { name: 'address', value: contact.secondaryAddress },
    { name: 'phone', value: contact.secondaryPhone },
  ]);
  // The dashboard asks for them no more.
  await saveItem(StorageKeys.updateInfoSos, 'false');
  await changeAdherent(contact);
  tellOfChange();
}
