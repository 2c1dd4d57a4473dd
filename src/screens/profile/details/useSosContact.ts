import { useRef, useState } from 'react';
import { useStoredMember } from '../../../shared/member/useStoredMember';
import type { SosContactDetails } from '../../../shared/sosContact/contactDetails';
import type { BottomSheetHandle } from '../../../ui/bottomSheet/BottomSheet';

/** Where help finds the member, as it is stored or has just been saved. */
export function useSosContact() {
  const { adherent } = useStoredMember();
  const [saved, updateInfoSos] = useState<SosContactDetails>();
  const sosSheet = useRef<BottomSheetHandle>(null);
  return { contact: saved ?? adherent, sosSheet, updateInfoSos };
}
