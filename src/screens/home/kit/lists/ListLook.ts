import type { ComponentType } from 'react';
import type { ViewStyle } from 'react-native';
import type { AnalyticsTag } from '../../../../core/analytics/AnalyticsTags';
import type { TextKey } from '../../../../core/i18n/translate';

/** A status that a list can be narrowed to; "0" stands for all. */
export type StatusChoice<Status extends string> = {
  status: Status;
  /** What the list is called while it shows these. */
  title: TextKey;
  /** Counts each tap, also on the status that is selected already. */
  event?: AnalyticsTag;
  /** End the ids of its button in the large header and of its chip in the compact one. */
  suffixes?: [large: string, compact: string];
};

/** What one of the lists has of its own: all of its words, drawings, colours and sizes. */
export type ListLook<Status extends string> = {
  /** The small line over the title. */
  heading: TextKey;
  /** In their order, from the side where reading starts. */
  statuses: readonly StatusChoice<Status>[];
  /** Taps are counted though the list is too busy to follow them. */
  eventsWhileLoading?: true;
  nameOf: (status: Status) => string;
  /** Of the name on the selected chip. */
  chipColorOf: (status: Status) => string;
  /** Stands in the circle of a status. */
  Drawing: ComponentType<{ status: Status; isSelected: boolean }>;
  /** Colours of what is not selected. */
  unselected: [circle: ViewStyle, chip: ViewStyle];
  /** In units of the design: heights of the two headers, widths of what they hold. */
  sizes: { large: number; compact: number; circle: number; chip: number };
  filterBar: { text: TextKey; staysWhileLoading?: true };
  /** Stands over the text of an empty list. */
  EmptyDrawing: ComponentType<{ status: Status }>;
  emptyTexts: [plain: TextKey, filtered: TextKey];
  /** Identify its parts for interface automation. */
  ids?: { large: string; compact: string; filterBar: string; filterSheet: string; alert?: string };
};
