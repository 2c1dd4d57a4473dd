import { type Ref, useEffect, useRef } from 'react';
import { AccessibilityInfo, type HostInstance, Platform, Text, type TextProps } from 'react-native';
import { platforms } from '../../core/settings/platforms';

/** Has an iPhone, which knows no live texts, read out each new one: not the first if it `isHeard`. */
export function useAnnouncement(text: string, isHeard = false): void {
  const isNext = useRef(!isHeard);
  useEffect(() => {
    const isNew = isNext.current;
    isNext.current = true;
    if (!isNew || !text || Platform.OS !== platforms.ios) return;
    AccessibilityInfo.announceForAccessibilityWithOptions(text, { queue: true });
  }, [text]);
}

type Props = Omit<TextProps, 'children'> & {
  ref?: Ref<HostInstance>;
  children: string;
  /** For one that is read with its page anyway: its first text is not read out. */
  changesOnly?: boolean;
};

/** A text that is read out as soon as it comes or changes. */
export function LiveText({ children: text, changesOnly, ...props }: Props) {
  useAnnouncement(text, changesOnly);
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
