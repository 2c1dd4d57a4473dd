import { type Ref, useImperativeHandle, useRef, useState } from 'react';
import { useRequests } from '../../core/requests/useRequests';
import { moderateScale, scale, verticalScale } from '../../core/theme/windowDimensions';
import { LoadingIndicator } from '../../ui/basics/LoadingIndicator';
import { BottomSheet, type BottomSheetHandle } from '../../ui/bottomSheet/BottomSheet';
import { RequestError } from '../../ui/errors/RequestError';
import { Toast } from '../../ui/toast/Toast';
import { type SosContactDetails, saveSosContact } from './contactDetails';
import { SucessToastContent } from './SucessToastContent';
import { UpdateInfoSosView } from './UpdateInfoSosView';

type Props = {
  /** Opens the sheet. */
  ref: Ref<BottomSheetHandle>;
  onSaved?: (contact: SosContactDetails) => void;
  /** What the link of the thanks does; without it there is none. */
  onSeeProfile?: () => void;
};

/**
 * The sheet where a member says where he lives and whom to call in an emergency, and the thanks for
 * it. Stands last in the view that fills a screen.
 */
export function SosContact({ ref, onSaved, onSeeProfile }: Props) {
  const sheet = useRef<BottomSheetHandle>(null);
  useImperativeHandle(ref, () => sheet.current!, []);
  const [typed, setTyped] = useState<Partial<SosContactDetails>>({});
  /** Until the member has read the thanks for it. */
  const [saved, setSaved] = useState<SosContactDetails | null>(null);
  const requests = useRequests();
  const close = () => sheet.current?.close();

  const save = (contact: SosContactDetails) =>
    requests.send(
      'save',
      () => saveSosContact(contact),
      () => {
        onSaved?.(contact);
        setTyped(contact);
        setSaved(contact);
        close();
      },
    );

  return (
    <>
      <BottomSheet
        ref={sheet}
        height={verticalScale(548)}
        cornerRadius={moderateScale(12)}
        // What was saved is read anew at the next opening; what was put off is kept.
        onClose={() => typed === saved && setTyped({})}
      >
        <UpdateInfoSosView
          typed={typed}
          onChange={(change) => setTyped({ ...typed, ...change })}
          onSave={save}
          goBack={close}
        />
      </BottomSheet>
      <LoadingIndicator isLoading={requests.isLoading} />
      <RequestError requests={requests} />
      {saved && (
        <Toast from={scale(50)} to={scale(20)}>
          <SucessToastContent closeToast={() => setSaved(null)} showProfile={onSeeProfile} />
        </Toast>
      )}
    </>
  );
}
