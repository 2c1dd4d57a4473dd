import { useEffect, useRef, useState } from 'react';
import { Pressable, StyleSheet, Text, TextInput, type TextInputInstance, View } from 'react-native';
import { translate } from '../../../../core/i18n/translate';
import { color } from '../../../../core/theme/color';
import { font } from '../../../../core/theme/fonts';
import { scale } from '../../../../core/theme/windowDimensions';
import { focusTitle } from '../../../../platform/focus';
import { Directed } from '../../../../platform/layoutDirection';
import { latinDigits } from '../../../../ui/inputs/parts/latinDigits';

/** Every code has as many digits. */
export const cellCount = 6;

const positions = Array.from({ length: cellCount }, (_, position) => position);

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

/** One field for the code, drawn as a cell for each digit. */
export function CodeCells({ value, onChange, isWrong }: Props) {
  const field = useRef<TextInputInstance>(null);
  const [isInUse, setInUse] = useState(false);
  // Digits typed at once count, and a phone offers the code of the SMS.
  useEffect(() => (field.current ? focusTitle(field.current) : undefined), []);

  function type(text: string) {
    const code = codeOf(text, value);
    onChange(code);
    if (code.length === cellCount) field.current?.blur();
  }

  /** A touch clears the code from there on, to be typed again. */
  function typeFrom(position: number) {
    onChange(value.slice(0, position));
    field.current?.focus();
  }

  return (
    // Digits are read from the left in Arabic, too.
    <Directed direction="ltr">
      <View style={styles.row}>
        <TextInput
          ref={field}
          value={value}
          onChangeText={type}
          onFocus={() => setInUse(true)}
          onBlur={() => setInUse(false)}
          autoFocus
          keyboardType="number-pad"
          autoComplete="one-time-code"
          caretHidden
          accessibilityLabel={translate('forgot_password_second_step_oto_title')}
          aria-invalid={isWrong}
          testID="sign-up-third-step-otp-view"
          style={styles.field}
        />
        {positions.map((position) => (
          <Pressable
            key={position}
            onPress={() => typeFrom(position)}
            // The field itself is what keyboards and screen readers reach.
            focusable={false}
            aria-hidden
            style={[styles.cell, isWrong && styles.wrong]}
          >
            <Text style={styles.digit} testID={`sign-up-third-step-otp-text${position + 1}`}>
              {value[position]}
            </Text>
            {isInUse && position === value.length && <View style={styles.cursor} />}
          </Pressable>
        ))}
      </View>
    </Directed>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'center', gap: scale(8) },
  // An iPhone fills nothing into a field that can't be seen at all.
  field: { ...StyleSheet.absoluteFill, opacity: 0.02, outlineStyle: 'solid', outlineWidth: 0 },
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
