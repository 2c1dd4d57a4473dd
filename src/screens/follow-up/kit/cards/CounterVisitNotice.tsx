/*
 * Shows a counter-visit as an icon with an underlined name, above an amber box that describes it.
 * The one `type` picks the icon, the name and the description, so the three agree. A visit at the
 * office adds a second, bold text inside the box.
 */
import { StyleSheet, Text, View } from 'react-native';
import { CounterVisitTypeIcon } from '../../../../assets/followUp/CounterVisitTypeIcon';
import { translate } from '../../../../core/i18n/translate';
import { color } from '../../../../core/theme/color';
import { font } from '../../../../core/theme/fonts';
import { scale } from '../../../../core/theme/windowDimensions';
import { StyledText } from '../../../../ui/styledText/StyledText';
import {
  counterVisitDescriptions,
  counterVisitName,
  counterVisitType,
} from '../rules/counterVisit';
import { NoticeBox } from './NoticeBox';

/**
 * Both may be missing and are handed on as they are: the wording for that case belongs to the
 * `counterVisit` rules, not to this card.
 */
type Props = {
  /** One of `counterVisitType`. */
  type?: string | null;
  /** The adviser who comes. */
  doctor?: string | null;
};

/** The insurer's medical adviser wants to see the member, or his file. */
export const CounterVisitNotice = ({ type, doctor }: Props) => (
  <>
    <View style={styles.head}>
      <CounterVisitTypeIcon
        type={type}
        width={scale(20)}
        height={scale(20)}
        color={color.buttercup}
      />
      <StyledText text={counterVisitName(type)} tagStyles={tagStyles} style={styles.title} />
    </View>
    <NoticeBox tone="amber" text={counterVisitDescriptions(type, doctor)}>
      {type === counterVisitType.office && (
        <Text style={styles.deadline}>
          {translate('amc_details_rejected_by_cv_status_second_info_text')}
        </Text>
      )}
    </NoticeBox>
  </>
);

/**
 * Styles the `bold` tags in the name. Standing outside the component, it is the same object at
 * each render.
 */
const tagStyles = { bold: { ...font.bold } };

/**
 * `flex: 1` gives the title the width left beside the icon, so a long name wraps within the row.
 */
const styles = StyleSheet.create({
  head: { flexDirection: 'row', alignItems: 'center', gap: scale(8) },
  title: {
    flex: 1,
    ...font.medium,
    fontSize: scale(14),
    textDecorationLine: 'underline',
    color: color.darkGrey,
  },
  deadline: { ...font.bold, fontSize: scale(13), lineHeight: scale(19), color: color.yellow },
});
