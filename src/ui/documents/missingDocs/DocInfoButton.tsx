import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { InfoIcon } from '../../../assets/icons/InfoIcon';
import { translate } from '../../../core/i18n/translate';
import { color } from '../../../core/theme/color';
import { scale } from '../../../core/theme/windowDimensions';
import type { BottomSheetHandle } from '../../bottomSheet/BottomSheet';
import { Touchable } from '../../buttons/Touchable';
import { type DocInfo, RBSheetDocInfo } from './RBSheetDocInfo';

type Props = DocInfo & { testID?: string };

/** The round button of a card that opens its help sheet. */
export function DocInfoButton({ testID, ...info }: Props) {
  const sheet = useRef<BottomSheetHandle>(null);
  return (
    <>
      <Touchable
        onPress={() => sheet.current?.open()}
        style={styles.area}
        accessibilityLabel={translate('cancel_pec_info_sheet_title')}
        testID={testID}
      >
        <View style={styles.circle}>
          <InfoIcon width={scale(13)} height={scale(13)} />
        </View>
      </Touchable>
      <RBSheetDocInfo {...info} refRBSheet={sheet} sheetOperation={() => sheet.current?.close()} />
    </>
  );
}

const size = Math.round(scale(24));

/** A finger needs more room than the circle. */
const reach = 10;

const styles = StyleSheet.create({
  area: { padding: reach, margin: -reach },
  circle: {
    width: size,
    height: size,
    borderRadius: size / 2,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: color.silverChalice,
  },
});
