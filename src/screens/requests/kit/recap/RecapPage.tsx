import type { ReactNode, Ref } from 'react';
import {
  type HostInstance,
  Pressable,
  ScrollView,
  StatusBar,
  StyleSheet,
  Text,
  View,
} from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { translate } from '../../../../core/i18n/translate';
import { color } from '../../../../core/theme/color';
import { font } from '../../../../core/theme/fonts';
import { scale } from '../../../../core/theme/windowDimensions';
import { GreenButton } from '../../../../ui/buttons/GreenButton';
import { reach } from '../../../../ui/buttons/reach';
import { Touchable } from '../../../../ui/buttons/Touchable';
import { BackArrow } from '../../../../ui/headers/BackArrow';
import { Icon } from '../../../../ui/icon/Icon';
import { margin } from '../../../../ui/pages/margin';
import { GreenTitle } from '../GreenTitle';

type Props = {
  /** May hold "<green>". */
  title: string;
  /** `titleRef` of the journey. */
  titleRef: Ref<HostInstance>;
  back: () => void;
  /** Stands beside the arrow. */
  backText?: string;
  /** Without it there is no cross. */
  cancel?: () => void;
  /** "Valider" was pressed. */
  send: () => void;
  testIDs?: { title?: string; back?: string; cancel?: string; send?: string };
  /** One `RecapCard` for each step. */
  children: ReactNode;
};

/** Shows what is about to be sent, on a page of its own: each step can still be changed. */
export function RecapPage({ titleRef, testIDs, ...props }: Props) {
  const { top, bottom } = useSafeAreaInsets();
  return (
    <View style={[styles.page, { paddingTop: top }]}>
      <StatusBar barStyle="dark-content" />
      <Pressable
        // A bar without a cross is one large way back; its arrow is there for screen readers.
        onPress={props.cancel ? undefined : props.back}
        accessible={false}
        focusable={false}
        style={styles.bar}
      >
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
      </Pressable>
      <ScrollView
        showsVerticalScrollIndicator={false}
        contentContainerStyle={[styles.content, { paddingBottom: bottom + scale(20) }]}
      >
        <GreenTitle ref={titleRef} text={props.title} testID={testIDs?.title} />
        {props.children}
        <GreenButton
          title={translate('pec_offline_page_recap_validate')}
          onPress={props.send}
          testID={testIDs?.send}
        />
      </ScrollView>
    </View>
  );
}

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
});
