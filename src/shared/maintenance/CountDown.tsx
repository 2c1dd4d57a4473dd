import { useEffect, useEffectEvent, useState } from 'react';
import { type StyleProp, Text, type TextStyle, View } from 'react-native';
import { translate } from '../../core/i18n/translate';
import { millisecondsToString } from './timeLeft';

type Props = {
  /** Seconds since the epoch. */
  finishTime: number;
  format?: string;
  textStyle?: StyleProp<TextStyle>;
  secondStyle?: StyleProp<TextStyle>;
  /** Called once, when the time is up. */
  reload: () => void;
};

/** The time left until an end, second by second. */
export function CountDown({
  finishTime,
  format = translate('maintenance_countdown_format'),
  textStyle,
  secondStyle,
  reload,
}: Props) {
  const [text, setText] = useState('');
  const onEnd = useEffectEvent(reload);

  useEffect(() => {
    const timer = setInterval(() => {
      // By the clock: a phone that slept has missed ticks.
      const left = finishTime * 1000 - Date.now();
      setText(millisecondsToString(left, format));
      if (left >= 1000) return;
      clearInterval(timer);
      onEnd();
    }, 1000);
    return () => clearInterval(timer);
  }, [finishTime, format]);

  return (
    <View role="timer">
      <Text style={textStyle}>{text}</Text>
      {text !== '' && <Text style={secondStyle}>{translate('maintenance_globale_countdown')}</Text>}
    </View>
  );
}
