/*
 * Lays out the last look before sending: a bar with the arrow and an optional cross, then a
 * scrolling column with the title, the caller's cards and the green button. It keeps no state and
 * checks nothing itself; back, cancel and send go straight to the caller. The bar stands outside
 * the ScrollView, so the ways out stay in reach however long the cards are, while the button comes
 * after the last card.
 */
import type { ReactNode, Ref } from 'react';
import { type HostInstance, ScrollView, StatusBar, StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { translate } from '../../../../core/i18n/translate';
import { color } from '../../../../core/theme/color';
import { font } from '../../../../core/theme/fonts';
import { scale } from '../../../../core/theme/windowDimensions';
import { LHStyledButton } from '../../../../ui/buttons/LHStyledButton';
import { Touchable } from '../../../../ui/buttons/Touchable';
import { BackArrow } from '../../../../ui/headers/BackArrow';
import { reach } from '../../../../ui/headers/reach';
import { Icon } from '../../../../ui/icon/Icon';
import { margin } from '../../../../ui/pages/margin';
import { StyledText } from '../../../../ui/styledText/StyledText';

/**
 * Texts arrive already translated, apart from the label of the button and the spoken name of the
 * cross, which are the same for each caller.
 */
type Props = {
  /** May hold "<green>". */
  title: string;
  /** `titleRef` of the journey. */
  titleRef: Ref<HostInstance>;
  /**
   * Required, unlike cancel: the arrow is drawn in any case.
   */
  back: () => void;
  /** Stands beside the arrow. */
  backText?: string;
  /** Without it there is no cross. */
  cancel?: () => void;
  /** "Valider" was pressed. */
  send: () => void;
  /**
   * The first three become testIDs, but send is handed to its button as an accessibilityLabel, so
   * look it up by that.
   */
  testIDs?: { title?: string; back?: string; cancel?: string; send?: string };
  /** One `RecapCard` for each step. */
  children: ReactNode;
};

/** Shows what is about to be sent, on a page of its own: each step can still be changed. */
export function RecapPage({ titleRef, testIDs, ...props }: Props) {
  // The top inset pads the whole page, to keep the bar below the status bar. The bottom one pads
  // the scrolled content instead, so cards may pass under the system's bar while the button can
  // still be scrolled clear of it.
  const { top, bottom } = useSafeAreaInsets();
  return (
    <View style={[styles.page, { paddingTop: top }]}>
      <StatusBar barStyle="dark-content" />
      <View style={styles.bar}>
        <BackArrow onPress={props.back} tint={color.mineShaft} isOnMargin testID={testIDs?.back}>
          {props.backText && <Text style={styles.back}>{props.backText}</Text>}
        </BackArrow>
        {props.cancel && (
          <Touchable
            onPress={props.cancel}
            style={reach}
            accessibilityLabel={translate('cancel')}
            testID={testIDs?.cancel}
          >
            <Icon name="x" size={scale(24)} color={color.mineShaft} />
          </Touchable>
        )}
      </View>
      <ScrollView
        showsVerticalScrollIndicator={false}
        contentContainerStyle={[styles.content, { paddingBottom: bottom + scale(20) }]}
      >
        <View ref={titleRef} role="heading">
          <StyledText
            text={props.title}
            tagStyles={tagStyles}
            style={styles.title}
            testID={testIDs?.title}
          />
        </View>
        {props.children}
        <LHStyledButton
          title={translate('pec_offline_page_recap_validate')}
          titleColor={color.white}
          backgroundColor={color.forestGreen}
          borderColor={color.forestGreen}
          height={scale(48)}
          onPress={props.send}
          accessibilityLabel={testIDs?.send}
        />
      </ScrollView>
    </View>
  );
}

/**
 * Gives the "<green>" tag of the title its colour; the text around it keeps the style of the
 * title.
 */
const tagStyles = { green: { color: color.forestGreen } };

/**
 * Bar and content share the same margin, which keeps the arrow in line with the cards. The gap
 * spaces title, cards and button alike, so cards need no outer margins of their own.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: color.white },
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: scale(52),
    paddingHorizontal: margin,
  },
  back: { ...font.medium, fontSize: scale(15), color: color.mineShaft },
  content: { gap: scale(16), paddingHorizontal: margin },
  title: {
    ...font.bold,
    fontSize: scale(22),
    lineHeight: scale(29),
    color: color.mineShaft,
  },
});
