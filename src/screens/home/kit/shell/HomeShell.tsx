/*
 * Lays out a home from top to bottom: the tab's content takes the free height, and the tab bar
 * stands below. The notification sheet and the two biometric popups come last, outside the
 * content, so they outlive a change of tab. Their data and actions all come from `home`.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { color } from '../../../../core/theme/color';
import { SuccessBiometryPopUp } from '../../../../shared/biometrics/SuccessBiometryPopUp';
import { Settling } from '../../../../ui/layer/Settling';
import { BiometryActivationAlert } from './BiometryActivationAlert';
import { NotificationView } from './NotificationView';
import { TabBar, type TabBarProps } from './TabBar';
import type { HomeState } from './useHome';

/**
 * `Key` ties `tabs`, `current` and `onSelect` to the same set of tab names.
 */
type Props<Key extends string> = TabBarProps<Key> & {
  home: HomeState;
  /** What the current tab shows. */
  children: ReactNode;
};

/** The frame of a home: its tabs, and what lies over all of them. */
export function HomeShell<Key extends string>({ home, children, ...tabBar }: Props<Key>) {
  // The key gives `Settling` a fresh instance whenever the current tab changes; without it the old
  // one would carry on.
  return (
    <View style={styles.screen}>
      <View style={styles.content}>
        {children}
        <Settling key={tabBar.current} />
      </View>
      <TabBar {...tabBar} />
      <NotificationView
        refRBSheet={home.refRBSheet}
        listNotifications={home.listNotifications}
        isLoading={home.isLoadingNotifications}
        getNotifications={home.getNotifications}
        onPressNotification={home.onPressNotification}
      />
      <BiometryActivationAlert {...home.offers.activation} />
      <SuccessBiometryPopUp isActivation {...home.offers.success} />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: color.mercury },
  content: { flex: 1 },
});
