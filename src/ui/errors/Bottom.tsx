/*
 * Draws an error as a panel resting on the lower edge of a Layer: a closing cross, a card with the
 * error's texts, and a full-width strip. ErrorApiModal comes here for every alertType that is
 * neither the pop-up nor the screen, so this is also the fallback for an unknown one. Whether it
 * is visible is up to the parent: the cross only calls callback, and the panel goes once show
 * turns false.
 */
import { StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { ErrorApiResponse } from '../../core/errors/errorApiHelper';
import { translate } from '../../core/i18n/translate';
import { color } from '../../core/theme/color';
import { font } from '../../core/theme/fonts';
import { scale, verticalScale } from '../../core/theme/windowDimensions';
import { openAppSettings } from '../../platform/links';
import { Touchable } from '../buttons/Touchable';
import { Icon } from '../icon/Icon';
import { DialogTitle } from '../layer/Dialog';
import { Layer } from '../layer/Layer';
import { type Identified, partIds } from '../partIds';
import { Card } from '../popups/Card';
import { TextButton } from '../popups/TextButton';
import { StyledText } from '../styledText/StyledText';
import { ErrorCode } from './ErrorCode';

type Props = Identified & {
  /**
   * Code and message may be absent: ErrorCode then draws nothing, and the message becomes an empty
   * text.
   */
  error: ErrorApiResponse;
  show: boolean;
  /**
   * Called by the cross alone. The settings button opens the phone's settings without it, so the
   * panel is still there when the member returns.
   */
  callback: () => void;
};

/** A connection problem: a panel at the bottom, with a way to the phone's settings. */
export function Bottom({ error, show, callback, accessibilityLabel }: Props) {
  const idOf = partIds(accessibilityLabel);
  // The inset is added to the strip's own padding and not put below it, so the grey reaches the
  // edge of the window while the text stays clear of the system's area. With a stripSpace of 8 and
  // an inset of 34, the padding is 42.
  const { bottom } = useSafeAreaInsets();
  return (
    <Layer visible={show} style={styles.layer}>
      <View style={styles.closeRow}>
        <Touchable
          onPress={callback}
          style={styles.close}
          accessibilityLabel={translate('alert_close')}
          testID={idOf('_bottom_close_button')}
        >
          <View style={styles.cross}>
            <Icon
              name="close"
              size={scale(20)}
              color={color.white}
              testID={idOf('_bottom_close_icon')}
            />
          </View>
        </Touchable>
      </View>
      <Card width="95%">
        <ErrorCode code={error.code} testID={idOf('_bottom_code')} />
        <DialogTitle style={styles.title} testID={idOf('_bottom_title')}>
          {error.title}
        </DialogTitle>
        <StyledText
          text={error.message ?? ''}
          style={styles.message}
          testID={idOf('_bottom_message')}
        />
        <View style={styles.settings}>
          <TextButton
            label={translate('api_error_bottom_button')}
            color={color.forestGreen}
            onPress={openAppSettings}
            testID={idOf('_bottom_settings_button')}
          />
        </View>
      </Card>
      <View style={[styles.strip, { paddingBottom: stripSpace + bottom }]}>
        <Text style={styles.stripText} testID={idOf('_bottom_toast_text')}>
          {translate('api_error_bottom_toast')}
        </Text>
      </View>
    </Layer>
  );
}

/**
 * Used above and below the strip's text, so the text is centred where there is no inset. It has to
 * stand before styles, which reads it while the module loads; the other way round would throw.
 */
const stripSpace = verticalScale(8);

/**
 * The row of the cross is as wide as the card, 95%, so the cross ends in line with the card's
 * edge. The strip takes the full width instead.
 */
const styles = StyleSheet.create({
  layer: { justifyContent: 'flex-end' },
  closeRow: { width: '95%' },
  close: {
    alignItems: 'flex-end',
    paddingTop: verticalScale(20),
    paddingBottom: verticalScale(4),
  },
  // Whatever screen lies behind, white shows on it.
  cross: {
    padding: scale(3),
    borderRadius: scale(13),
    backgroundColor: color.blackWith40Opacity,
  },
  title: {
    marginTop: verticalScale(6),
    textAlign: 'center',
    ...font.bold,
    fontSize: verticalScale(14),
    color: color.carnation,
  },
  message: {
    marginTop: verticalScale(12),
    marginBottom: verticalScale(24),
    textAlign: 'center',
    ...font.medium,
    fontSize: verticalScale(14),
    lineHeight: verticalScale(20),
    color: color.mineShaft,
  },
  settings: { alignItems: 'center' },
  strip: {
    width: '100%',
    marginTop: verticalScale(15),
    paddingTop: stripSpace,
    backgroundColor: color.grey,
  },
  stripText: {
    textAlign: 'center',
    ...font.medium,
    fontSize: verticalScale(14),
    color: color.white,
  },
});
