/*
 * Shows the notifications in a bottom sheet that has three states. While the list is undefined,
 * `MissingList` stands in and can ask for it; an empty list gives a message; otherwise there is
 * one row for each notification. The sheet neither loads nor changes anything itself: it reports
 * taps and requests to its owner, which also opens and closes it through the ref.
 */
import type { Ref } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { isRTL } from '../../../../core/i18n/i18n';
import { translate } from '../../../../core/i18n/translate';
import type { NotificationRecord } from '../../../../core/server/records/notifications';
import { notificationTypes } from '../../../../core/tables/notifications';
import { color } from '../../../../core/theme/color';
import { font } from '../../../../core/theme/fonts';
import { scale, verticalScale, windowDimensions } from '../../../../core/theme/windowDimensions';
import { MissingList } from '../../../../ui/basics/MissingList';
import { BottomSheet, type BottomSheetHandle } from '../../../../ui/bottomSheet/BottomSheet';
import { Touchable } from '../../../../ui/buttons/Touchable';
import { Icon } from '../../../../ui/icon/Icon';
import { keyed } from '../../../../ui/keyed';
import { DialogTitle } from '../../../../ui/layer/Dialog';

/**
 * Undefined and empty must stay distinct in `listNotifications`: an empty array says that the
 * member has none, and offers no way to load.
 */
type NotificationViewProps = {
  /** Receives the handle: the home opens the sheet, and closes it after a tap. */
  refRBSheet: Ref<BottomSheetHandle>;
  /** None while nobody knows them. */
  listNotifications?: NotificationRecord[];
  /**
   * Matters only while the list is undefined; loading again with a list at hand changes nothing on
   * screen.
   */
  isLoading: boolean;
  /** Asks the servers for them. */
  getNotifications: () => void;
  /**
   * Gets the whole record, not just its `uuid`.
   */
  onPressNotification: (notification: NotificationRecord) => void;
};

/** The sheet with the member's notifications; those that he has not opened yet stand out. */
export const NotificationView = ({
  refRBSheet,
  listNotifications,
  ...props
}: NotificationViewProps) => (
  <BottomSheet
    ref={refRBSheet}
    height={verticalScale(500)}
    cornerRadius={scale(12)}
    header={<DialogTitle style={styles.title}>{translate('home_notification_title')}</DialogTitle>}
  >
    {!listNotifications && (
      <MissingList isLoading={props.isLoading} load={props.getNotifications} />
    )}
    {listNotifications?.length === 0 && (
      <View style={styles.empty}>
        <Text style={styles.message}>{translate('home_notification_empty_list')}</Text>
      </View>
    )}
    {keyed(listNotifications ?? [], ({ uuid }) => uuid).map(([key, notification]) => (
      <NotificationRow
        key={key}
        notification={notification}
        onPress={() => props.onPressNotification(notification)}
      />
    ))}
  </BottomSheet>
);

type RowProps = { notification: NotificationRecord; onPress: () => void };

/**
 * Each status other than `seen` is highlighted, one that is not known here included. In a
 * right-to-left layout the Arabic title and message are preferred, each on its own: if one is
 * missing or empty, that one falls back to the main text while the other stays Arabic. The arrow
 * is turned by hand to point in the reading direction.
 */
const NotificationRow = ({ notification, onPress }: RowProps) => (
  <Touchable
    onPress={onPress}
    style={[styles.row, notification.status !== notificationTypes.seen && styles.unseen]}
  >
    <Text style={styles.name}>{(isRTL() && notification.titleAr) || notification.title}</Text>
    <Text style={styles.message}>
      {(isRTL() && notification.messageAr) || notification.message}
    </Text>
    <View style={styles.foot}>
      <Text style={styles.date}>{notification.createdAt}</Text>
      <Icon
        name={isRTL() ? 'chevron-left' : 'chevron-right'}
        size={scale(20)}
        color={color.emperor}
      />
    </View>
  </Touchable>
);

/**
 * Shared by title and rows, so that the line under the heading and those between notifications
 * look the same.
 */
const rule = { borderBottomWidth: 1, borderBottomColor: color.gallery };

/**
 * Created once, when the module loads, so the sizes follow the window as it was then. The empty
 * state has a height of its own because centring needs room to work in: with a window 800 high it
 * takes 0.35 × 800 = 280. `unseen` adds just a background and leaves the measures of `row` alone.
 */
const styles = StyleSheet.create({
  title: {
    ...rule,
    paddingHorizontal: scale(16),
    paddingVertical: verticalScale(14),
    ...font.semiBold,
    fontSize: verticalScale(18),
    color: color.greyishBrown,
  },
  row: {
    ...rule,
    gap: verticalScale(4),
    paddingHorizontal: scale(16),
    paddingVertical: verticalScale(12),
  },
  unseen: { backgroundColor: color.greenWith15Opacity },
  name: { ...font.bold, fontSize: verticalScale(14), color: color.greyishBrown },
  message: {
    ...font.regular,
    fontSize: verticalScale(14),
    lineHeight: verticalScale(20),
    color: color.emperor,
  },
  foot: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  date: { ...font.medium, fontSize: verticalScale(12), color: color.forestGreen },
  empty: {
    alignItems: 'center',
    justifyContent: 'center',
    height: 0.35 * windowDimensions.height,
    paddingHorizontal: scale(16),
  },
});
