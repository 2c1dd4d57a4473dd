/*
 * Shows an orange box with a reminder and an underlined link, which opens a sheet with the tabs of
 * pecInfo. Only the reminder varies, by the key that the caller gives. The sheet is part of the
 * box and is opened through a ref, so the caller has nothing to keep or to pass for it.
 */
import { useRef } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { type TextKey, translate } from '../../../core/i18n/translate';
import { color } from '../../../core/theme/color';
import { font } from '../../../core/theme/fonts';
import { text } from '../../../core/theme/texts';
import { scale } from '../../../core/theme/windowDimensions';
import { pecInfo } from '../../../shared/depositInfo/pecInfo';
import type { BottomSheetHandle } from '../../../ui/bottomSheet/BottomSheet';
import { reach } from '../../../ui/buttons/reach';
import { Touchable } from '../../../ui/buttons/Touchable';
import { Icon } from '../../../ui/icon/Icon';
import { InfoSheet } from '../../../ui/infoSheet/InfoSheet';

/** Reminds of the documents of a prior approval; "Voir plus" says which they are. */
export function PecHelp({ text }: { text: TextKey }) {
  // The box holds no open state: a press asks the handle to open, and does nothing if there is no
  // sheet yet.
  const sheet = useRef<BottomSheetHandle>(null);
  // Within the component, text is the key from the props and hides the imported text styles. Those
  // can only be used outside it, as the styles below do.
  return (
    <View style={styles.box}>
      <View style={styles.line}>
        <Icon name="alert-circle" size={scale(20)} color={color.flushOrange} />
        <Text style={styles.text} testID="create_pec_info_help_text">
          {translate(text)}
        </Text>
      </View>
      <Touchable
        onPress={() => sheet.current?.open()}
        style={styles.link}
        testID="create_pec_info_help_show_button"
      >
        <Text style={styles.linkText}>{translate('create_pec_info_help_show_text')}</Text>
      </Touchable>
      <InfoSheet ref={sheet} title="create_pec_info_title" tabs={pecInfo} />
    </View>
  );
}

/**
 * With flex 1 the reminder takes the width beside the icon and wraps there instead of running out
 * of the box. Its lineHeight follows the spread, so it replaces one that text.detail may bring.
 */
const styles = StyleSheet.create({
  box: {
    gap: scale(8),
    padding: scale(14),
    borderRadius: scale(13),
    backgroundColor: color.flushOrangeWithOpacity,
  },
  line: { flexDirection: 'row', gap: scale(10) },
  text: {
    flex: 1,
    ...text.detail,
    lineHeight: scale(20),
  },
  link: { alignSelf: 'flex-end', ...reach },
  linkText: {
    ...font.semiBold,
    fontSize: scale(14),
    textDecorationLine: 'underline',
    color: color.flushOrange,
  },
});
