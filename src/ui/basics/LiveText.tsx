import { Platform, Text, type TextProps } from 'react-native';
import { platforms } from '../../core/settings/platforms';
import { useAnnouncement } from './useAnnouncement';

type Props = Omit<TextProps, 'children'> & { children: string };

/** A text that is read out as soon as it comes or changes. */
export function LiveText({ children: text, ...props }: Props) {
  // An iPhone knows no live texts.
  useAnnouncement(Platform.OS === platforms.ios ? text : '');
  return (
    <Text
      // Android looks at no other name of it in a text.
      accessibilityLiveRegion="polite"
      // VoiceOver would stop at an empty one.
      accessible={text ? undefined : false}
      {...props}
    >
      {text}
    </Text>
  );
}
