import type { ComponentType } from 'react';
import type { SvgProps } from 'react-native-svg';
import type { TextKey } from '../../../../core/i18n/translate';
import type { MobileStatusFilter } from '../../../../core/server/records/folders';

/** What a list tab receives from its home. The screens that it opens lie over that home. */
export type ListTabProps = {
  componentId: string;
  /** Opened from a counter of folders in progress: the list starts on those. */
  inProgesssDocs: boolean;
  /** Back to the dashboard. */
  gotoHomeScreen: () => void;
};

/** The notifications of a home, as its dashboard shows them. */
export type HomeNotices = {
  /** How many the member has not opened yet. */
  notViewed: number;
  /** Opens their sheet. */
  showNotif: () => void;
  /** Grows with every notice that asks for the member's emergency contacts. */
  sosNotices: number;
};

export type DashboardProps = {
  componentId: string;
  home: HomeNotices;
  /** Open a list on the folders in progress, or tell that there are none. */
  repayementInProgressDocs: (count?: number | null) => void;
  devisInProgressDocs: (count?: number | null) => void;
  pecInProgressDocs: (count?: number | null) => void;
  /** Open a list as its tab does. */
  gotoRepaymentScreen: () => void;
  gotoDevisScreen: () => void;
  gotoPecScreen: () => void;
};

export type AmcDashboardProps = {
  componentId: string;
  home: HomeNotices;
  /** Opens the list, with a status already selected if one is given. */
  gotoRepaymentScreen: (status?: MobileStatusFilter) => void;
};

export type AmcListProps = {
  componentId: string;
  selectedStatus?: MobileStatusFilter;
  gotoHomeScreen: () => void;
};

/** A tab of a home, with the place of the line that marks it: uneven on purpose. */
export type HomeTab<Key extends string = string> = {
  key: Key;
  label: TextKey;
  /** Of the button and of its text. */
  ids: [button: string, text: string];
  Icon: ComponentType<SvgProps>;
  iconSize: [width: number, height: number];
  /** Where the line begins, from the edge where reading starts. */
  left: number;
  width: number;
  /** How far the line slides to get there. */
  offset: number;
};
