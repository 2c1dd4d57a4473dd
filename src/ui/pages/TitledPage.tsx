/*
 * Puts a header with a back arrow over its children, on a white ground that fills the room it
 * gets. The title comes in as a text key and is translated here; contents that may outgrow the
 * page have to bring their own scroller.
 */
import type { ComponentProps, ReactNode } from 'react';
import { StatusBar, StyleSheet, View } from 'react-native';
import { type TextKey, translate } from '../../core/i18n/translate';
import { color } from '../../core/theme/color';
import { BackArrow } from '../headers/BackArrow';
import { LHHeader } from '../headers/LHHeader';

/**
 * These two go on to the header unchanged, by way of the rest in `header`.
 */
type Props = Pick<ComponentProps<typeof LHHeader>, 'titleRef' | 'leftTitle'> & {
  title: TextKey;
  back: () => void;
  children: ReactNode;
};

/** A page to read: its title and the way back stay above it. */
export const TitledPage = ({ title, back, children, ...header }: Props) => (
  <View style={styles.page}>
    <StatusBar barStyle="light-content" />
    <LHHeader
      {...header}
      title={translate(title)}
      leftIcons={<BackArrow size={22} onPress={back} />}
    />
    {children}
  </View>
);

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: color.white } });
