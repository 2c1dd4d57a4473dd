import { type ReactNode, useRef } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { TextKey } from '../../../../core/i18n/translate';
import { color } from '../../../../core/theme/color';
import { scale } from '../../../../core/theme/windowDimensions';
import type { BottomSheetHandle } from '../../../../ui/bottomSheet/BottomSheet';
import { InfoButton } from '../../../../ui/infoSheet/InfoButton';
import type { InfoText } from '../../../../ui/infoSheet/InfoParagraph';
import { InfoSheet } from '../../../../ui/infoSheet/InfoSheet';

/** What a sheet explains. */
export type HelpSheet = {
  title: TextKey;
  texts: readonly InfoText[];
  height: number;
  /** Identifies texts that are known by something else than their keys. */
  ids?: Partial<Record<string, string>>;
};

type Props = {
  /** Opened by an "i" in the card's corner. */
  help?: HelpSheet;
  infoTestID?: string;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
};

/** The white card that the fields of a step stand on. */
export function StepCard({ help, infoTestID, style, children }: Props) {
  const sheet = useRef<BottomSheetHandle>(null);
  return (
    <View style={[styles.card, style]}>
      {help && (
        <View style={styles.info}>
          <InfoButton onPress={() => sheet.current?.open()} testID={infoTestID} />
        </View>
      )}
      {children}
      {help && <InfoSheet ref={sheet} {...help} />}
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    padding: scale(18),
    borderRadius: scale(18),
    backgroundColor: color.white,
    boxShadow: `0 ${scale(2)}px ${scale(12)}px ${color.blackWith10Opacity}`,
  },
  info: { alignSelf: 'flex-end' },
});
