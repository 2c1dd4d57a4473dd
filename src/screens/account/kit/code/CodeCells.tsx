import { useEffect } from 'react';
import { type HostInstance, StyleSheet, Text, View } from 'react-native';
import {
  CodeField,
  useBlurOnFulfill,
  useClearByFocusCell,
} from 'react-native-confirmation-code-field';
import { translate } from '../../../../core/i18n/translate';
import { color } from '../../../../core/theme/color';
import { font } from '../../../../core/theme/fonts';
import { scale } from '../../../../core/theme/windowDimensions';
import { focusTitle } from '../../../../platform/focus';
import { Directed } from '../../../../platform/layoutDirection';
import { latinDigits } from '../../../../ui/inputs/parts/latinDigits';

/** Every code has as many digits. */
export const cellCount = 6;

/** A whole code that was pasted, or filled in from the SMS, takes the place of what stood there. */
function codeOf(text: string, before: string): string {
  const digits = latinDigits(text).replace(/\D/g, '');
  const isWhole = digits.length - before.length >= cellCount;
  return isWhole ? digits.slice(-cellCount) : digits.slice(0, cellCount);
}

type Props = {
  value: string;
  onChange: (value: string) => void;
  isWrong: boolean;
};

/** One field for the code, which lies over a cell for each digit. */
export function CodeCells({ value, onChange, isWrong }: Props) {
  const field = useBlurOnFulfill({ value, cellCount });
  // A touch clears the code from its cell on, to be typed again.
  const [{ onPressOut: clear, ...clicks }, onCellLayout] = useClearByFocusCell({
    value,
    setValue: onChange,
  });
  // Digits typed at once count, and a phone offers the code of the SMS.
  useEffect(() => focusTitle(field.current as unknown as HostInstance), [field]);

  return (
    // Digits are read from the left in Arabic, too.
    <Directed direction="ltr">
      <CodeField
        ref={field}
        {...clicks}
        // Only a tap: a finger that scrolls the page leaves the field as well. An iPhone's field would
        // keep it.
        onPress={clear}
        rejectResponderTermination={false}
        value={value}
        onChangeText={(text) => onChange(codeOf(text, value))}
        cellCount={cellCount}
        // Phones offer to paste a code only where there is a caret. This one is too faint to be seen.
        caretHidden={value !== ''}
        // What is pasted may be longer.
        maxLength={undefined}
        autoFocus
        keyboardType="number-pad"
        accessibilityLabel={translate('forgot_password_second_step_oto_title')}
        aria-invalid={isWrong}
        testID="sign-up-third-step-otp-view"
        rootStyle={styles.row}
        textInputStyle={styles.field}
        renderCell={({ index, symbol, isFocused }) => (
          <View
            key={index}
            onLayout={onCellLayout(index)}
            // The field itself is what keyboards and screen readers reach.
            aria-hidden
            style={[styles.cell, isWrong && styles.wrong]}
          >
            <Text style={styles.digit} testID={`sign-up-third-step-otp-text${index + 1}`}>
              {symbol}
            </Text>
            {isFocused && <View style={styles.cursor} />}
          </View>
        )}
      />
    </Directed>
  );
}

const styles = StyleSheet.create({
  row: { justifyContent: 'center', gap: scale(8) },
  // What is typed goes on at the end, wherever the field was touched.
  field: { textAlign: 'left', color: color.transparent },
  cell: {
    width: scale(46),
    height: scale(52),
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1.5,
    borderColor: color.silver,
    borderRadius: scale(12),
    backgroundColor: color.white,
  },
  wrong: { borderColor: color.carnation },
  digit: { ...font.bold, fontSize: scale(22), color: color.mineShaft },
  cursor: {
    position: 'absolute',
    width: 2,
    height: scale(24),
    backgroundColor: color.forestGreen,
  },
});
