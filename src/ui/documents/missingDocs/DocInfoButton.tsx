/*
 * Joins a round info button to its help sheet through one ref, which opens the sheet on a press
 * and closes it from inside.
 */
import { useRef } from 'react';
import type { BottomSheetHandle } from '../../bottomSheet/BottomSheet';
import { InfoButton } from '../../infoSheet/InfoButton';
import { type DocInfo, RBSheetDocInfo } from './RBSheetDocInfo';

type Props = DocInfo & { testID?: string };

/** The round button of a card that opens its help sheet. */
export function DocInfoButton({ testID, ...info }: Props) {
  // The sheet stays mounted beside the button, so its handle is there when the button is pressed.
  const sheet = useRef<BottomSheetHandle>(null);
  return (
    <>
      <InfoButton
        onPress={() => sheet.current?.open()}
        about={info.type === 1 ? undefined : info.motif}
        testID={testID}
      />
      <RBSheetDocInfo {...info} refRBSheet={sheet} sheetOperation={() => sheet.current?.close()} />
    </>
  );
}
