/*
 * Keeps the state of the request for a new account number and decides when it may be sent. Typing
 * updates the input, addFile starts the choice of a certificate, and showRecap appears once number
 * and upload are both ready. Confirming closes the recap, waits for the upload's operation and
 * sends it with the number; success then sets submited.
 */
import { useState } from 'react';
import { Platform } from 'react-native';
import { AnalyticsTags } from '../../../core/analytics/AnalyticsTags';
import { fireTag } from '../../../core/analytics/fireTag';
import { translate } from '../../../core/i18n/translate';
import type { ScreenProps } from '../../../core/navigation/navigate';
import { useChange } from '../../../core/requests/useChange';
import { useRequests } from '../../../core/requests/useRequests';
import { fetchData } from '../../../core/server/fetchData';
import type { Adherent } from '../../../core/server/records/member';
import { platforms } from '../../../core/settings/platforms';
import type { UploadOptions } from '../../../core/uploads/startUploads';
import { UploadLimits } from '../../../core/uploads/UploadLimits';
import { useUploads } from '../../../core/uploads/useUploads';
import { pecInputValidator } from '../../../ui/validators/pecInputValidator';

export type UpdateRibProps = ScreenProps<'updateRibPage'>;

/**
 * Built once outside the hook, so each render passes the same object.
 */
const uploadOptions: UploadOptions = {
  protocol: 'operationCode',
  limits: { total: UploadLimits.totalMaxSize },
  allowsSeveral: false,
  // iPhones give no name that says anything.
  rename: Platform.OS === platforms.ios ? () => undefined : undefined,
};

const isWrong = (rib: string) => pecInputValidator.ribInput(rib).shouldDisplayError;

/** The request for another bank account: its number, and the bank's certificate. */
export function useUpdateRib(adherent: Adherent, { data }: UpdateRibProps) {
  // Serves as the starting text and as the yardstick for a real change.
  const lastRib = data ?? '';
  const requests = useRequests();
  const changing = useChange();
  const uploads = useUploads(uploadOptions, [
    { motif: translate('update-rib-document'), code: 'RIB_ADH', obligatoire: 'O' },
  ]);
  const [input, setInput] = useState({ ribValue: lastRib, ribChanged: false, ribError: false });
  const [isRecapShown, setRecapShown] = useState(false);
  const [submited, setSubmited] = useState(false);
  const { ribValue } = input;

  // The key must be the one given to requests.send below, or the form would not notice its own
  // request.
  const isSending = requests.pending.has('request');
  // Retyping the number on file is not enough: with ribValue equal to lastRib this stays false,
  // even with a file ready.
  const canSubmit = !isWrong(ribValue) && ribValue !== lastRib && uploads.canSend && !isSending;

  // Leaves ribError as it was, so a mark set by the keyboard's key lasts through further typing
  // until the key is pressed again or the recap opens.
  const onRibValueChange = (rib: string) =>
    setInput((before) => ({ ...before, ribValue: rib, ribChanged: true }));

  return {
    requests,
    uploads,
    lastRib,
    submited,
    isSending,

    input: {
      ...input,
      onRibValueChange,
      /** Only the keyboard's own key has a number checked: nobody is told off while he types. */
      onSubmitRibValue: () => setInput({ ribValue, ribChanged: true, ribError: isWrong(ribValue) }),
      clearRibInput: () => onRibValueChange(''),
    },

    addFile() {
      fireTag(AnalyticsTags.addRib);
      uploads.chooseSource(0);
    },

    isRecapShown,
    /** Absent while something is missing. */
    showRecap: canSubmit
      ? () => {
          fireTag(AnalyticsTags.sendRib);
          // Only a number that is right gets here, whatever was said of an earlier one.
          setInput({ ...input, ribError: false });
          setRecapShown(true);
        }
      : undefined,
    cancelRecap() {
      fireTag(AnalyticsTags.cancelUpdateRib);
      setRecapShown(false);
    },

    submitRibUpdateRequest() {
      setRecapShown(false);
      fireTag(AnalyticsTags.confirmUpdateRib);
      // The upload's operation is awaited first; if that fails, the update is never called. The
      // number is the one of the render in which the member confirmed.
      const submit = changing(async () =>
        fetchData.submitRibUpdateRequest(adherent, ribValue, await uploads.settledOperation()),
      );
      requests.send('request', submit, () => setSubmited(true));
    },
  };
}
