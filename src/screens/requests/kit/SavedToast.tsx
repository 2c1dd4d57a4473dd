import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { scale } from '../../../core/theme/windowDimensions';
import { DocumentsToastContent } from '../../../ui/consent/DocumentsToastContent';
import { Toast } from '../../../ui/toast/Toast';

type Props = {
  /** How far from the top it comes to rest, on phones with and without a notch. */
  notched: number;
  plain: number;
  /** Its time is up: the owner takes it away. */
  onEnd: () => void;
};

/** The highest status bar of a phone without a notch. */
const plainStatusBar = 24;

/** Says over the recap that a change was kept. */
export function SavedToast({ notched, plain, onEnd }: Props) {
  const { top } = useSafeAreaInsets();
  const rest = top > plainStatusBar ? notched : plain;
  return (
    <Toast from={scale(100)} to={scale(rest)} isGreen onEnd={onEnd}>
      <DocumentsToastContent whiteColor />
    </Toast>
  );
}
