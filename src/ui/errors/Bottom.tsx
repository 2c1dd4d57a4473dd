import { StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { ErrorApiResponse } from '../../core/errors/errorApiHelper';
import { translate } from '../../core/i18n/translate';
import { color } from '../../core/theme/color';
import { scale, verticalScale } from '../../core/theme/windowDimensions';
import { openAppSettings } from '../../platform/links';
import { Touchable } from '../buttons/Touchable';
import { Icon } from '../icon/Icon';
import { Layer } from '../layer/Layer';
import { partLabels } from '../partLabels';
import { Card } from '../popups/Card';
import { TextButton } from '../popups/TextButton';
import { StyledText } from '../styledText/StyledText';
import { ErrorCode } from './ErrorCode';

type Props = {
  error: ErrorApiResponse;
  show: boolean;
  callback: () => void;
  accessibilityLabel?: string;
};

/** A connection problem: a panel at the bottom, with a way to the phone's settings. */
export function Bottom({ error, show, callback, accessibilityLabel }: Props) {
  const labelOf = partLabels(accessibilityLabel);
  const { bottom } = useSafeAreaInsets();
  return (
    <Layer visible={show} style={styles.layer}>
      <View style={styles.closeRow}>
        <Touchable
          onPress={callback}
          style={styles.close}
          accessibilityLabel={labelOf('_bottom_close_button') ?? translate('alert_close')}
        >
          <Icon
            name="close"
            size={scale(20)}
            color={color.white}
            accessibilityLabel={labelOf('_bottom_close_icon')}
          />
        </Touchable>
      </View>
      <Card width="95%">
        <ErrorCode code={error.code} accessibilityLabel={labelOf('_bottom_code')} />
        <Text role="heading" style={styles.title} accessibilityLabel={labelOf('_bottom_title')}>
          {error.title}
        </Text>
        <StyledText
          text={error.message ?? ''}
          style={styles.message}
          accessibilityLabel={labelOf('_bottom_message')}
        />
        <View style={styles.settings}>
          <TextButton
            label={translate('api_error_bottom_button')}
            color={color.forestGreen}
            onPress={openAppSettings}
            accessibilityLabel={labelOf('_bottom_settings_button')}
          />
        </View>
      </Card>
      <View style={[styles.strip, { paddingBottom: stripSpace + bottom }]}>
        <Text style={styles.stripText} accessibilityLabel={labelOf('_bottom_toast_text')}>
          {translate('api_error_bottom_toast')}
        </Text>
      </View>
    </Layer>
  );
}

const stripSpace = verticalScale(8);

const styles = StyleSheet.create({
  layer: { justifyContent: 'flex-end' },
  closeRow: { width: '95%' },
  close: {
    alignItems: 'flex-end',
    paddingTop: verticalScale(20),
    paddingBottom: verticalScale(4),
  },
  title: {
    marginTop: verticalScale(6),
    textAlign: 'center',
    fontFamily: 'Barlow-Bold',
    fontSize: verticalScale(14),
    color: color.carnation,
  },
  message: {
    marginTop: verticalScale(12),
    marginBottom: verticalScale(24),
    textAlign: 'center',
    fontFamily: 'Barlow-Medium',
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
    fontFamily: 'Barlow-Medium',
    fontSize: verticalScale(14),
    color: color.white,
  },
});
