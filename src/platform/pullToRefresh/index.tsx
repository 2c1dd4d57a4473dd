import { RefreshControl } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { PullToRefresh as Type } from './types';

/** Screen readers of phones have a gesture of their own for it. */
export const PullToRefresh: Type = ({ onPull, color, tintColor, label: _, ...fromList }) => {
  const { top } = useSafeAreaInsets();
  return (
    <RefreshControl
      {...fromList}
      refreshing={false}
      onRefresh={onPull}
      colors={[color]}
      tintColor={tintColor}
      // Lists reach up to the window's edge, where the camera would hide it.
      progressViewOffset={top}
    />
  );
};
