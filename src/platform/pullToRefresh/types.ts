import type { ComponentType } from 'react';

type Props = {
  onPull: () => void;
  /** Of the indicator. It shows during the pull only: the list says by itself that it loads. */
  color: string;
  /** The same on an iPhone: there it stands on what lies behind the list, not on white. */
  tintColor: string;
  /** Names what the pull does, for those who have no finger on the list. */
  label: string;
};

/**
 * Lets a list or a scroll view be pulled down, when given as its `refreshControl`. Everything else
 * that it needs comes from there.
 */
export type PullToRefresh = ComponentType<Props>;
