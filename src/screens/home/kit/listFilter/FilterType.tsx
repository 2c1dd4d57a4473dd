/*
 * Puts two fixed titles on a tab bar and leaves the chosen index to the parent.
 */
import { Tabs } from '../../../../ui/tabs/Tabs';

type Props = {
  /** 0: the periods, 1: the beneficiaries. */
  tab: number;
  onChange: (tab: number) => void;
  testID?: string;
};

export const FilterType = ({ tab, ...props }: Props) => (
  <Tabs
    titles={['pec_filter_date_type', 'pec_filter_beneficiary_type']}
    selected={tab}
    {...props}
  />
);
