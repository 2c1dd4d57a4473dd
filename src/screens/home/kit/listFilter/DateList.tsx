/*
 * Shows the periods as a group of radio rows and marks the one that equals `selectedPeriod`. A tap
 * hands the period to `onPeriodSelected`; the selection itself lives with the caller.
 */
import { View } from 'react-native';
import type { TextKey } from '../../../../core/i18n/translate';
import { dates, type PeriodKey } from '../../../../core/tables/dates';
import { type Identified, partIds } from '../../../../ui/partIds';
import { DateElement } from './DateElement';

export type DateListProps = Identified & {
  selectedPeriod: PeriodKey;
  /** Also called for the period that is selected already. */
  onPeriodSelected: (period: PeriodKey) => void;
};

/**
 * The rows appear in this order. The period is also the React key of its row, so each may stand
 * here just once.
 */
const periods: [PeriodKey, TextKey][] = [
  [dates.all, 'pec_date_filter_all'],
  [dates.today, 'pec_date_filter_today'],
  [dates.yesterday, 'pec_date_filter_yesterday'],
  [dates.thisWeek, 'pec_date_filter_week'],
  [dates.older, 'pec_date_filter_older'],
];

export const DateList = (props: DateListProps) => (
  <View role="radiogroup">
    {periods.map(([period, title]) => (
      <DateElement
        key={period}
        title={title}
        isSelected={period === props.selectedPeriod}
        select={() => props.onPeriodSelected(period)}
        testID={partIds(props.accessibilityLabel)('_date')}
      />
    ))}
  </View>
);
