import { RefreshControl } from 'react-native';
import type { PullToRefresh as Type } from './types';

/** Screen readers of phones have a gesture of their own for it. */
export const PullToRefresh: Type = ({ onPull, color, label: _, ...fromList }) => (
  <RefreshControl
    {...fromList}
    refreshing={false}
    onRefresh={onPull}
    colors={[color]}
    tintColor={color}
  />
);
