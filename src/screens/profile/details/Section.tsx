/*
 * Frames a part of the profile in a card: a heading, an optional link beside it, a divider and
 * then the content. The bank, emergency and family parts share it, so a change here reaches all
 * three.
 */
import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { type TextKey, translate } from '../../../core/i18n/translate';
import { color } from '../../../core/theme/color';
import { font } from '../../../core/theme/fonts';
import { scale } from '../../../core/theme/windowDimensions';
import { Divider } from '../../../ui/basics/Divider';
import { TextButton } from '../../../ui/popups/TextButton';
import { ProfileCard } from '../kit/ProfileCard';

type Props = {
  /**
   * Written as a key and put in capitals by the style, so the translation itself keeps its normal
   * case.
   */
  title: TextKey;
  /** Leads to where the member changes what he reads here. */
  link?: { text: TextKey; onPress: () => void };
  children: ReactNode;
};

/** A part of the profile. */
export const Section = ({ title, link, children }: Props) => (
  <ProfileCard>
    <View style={styles.head}>
      <Text role="heading" style={styles.title}>
        {translate(title)}
      </Text>
      {link && (
        <TextButton
          label={translate(link.text)}
          color={color.forestGreen}
          labelStyle={styles.link}
          onPress={link.onPress}
        />
      )}
    </View>
    <Divider height={1} color={color.gallery} />
    {children}
  </ProfileCard>
);

/**
 * `flexShrink` makes a long title wrap instead of pushing the link off the row. Without a link,
 * `space-between` leaves the title at the start.
 */
const styles = StyleSheet.create({
  head: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: scale(12),
  },
  title: {
    flexShrink: 1,
    ...font.bold,
    fontSize: scale(13),
    textTransform: 'uppercase',
    color: color.greyishBrown,
  },
  link: { ...font.semiBold, textDecorationLine: 'underline' },
});
