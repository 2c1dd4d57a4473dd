/*
 * Puts a folder screen together from the scrolling list, the compact header over it, the filter
 * sheet and the request errors. `FolderList` owns the sheet and passes `openFilter` down, while
 * `ShownList` follows the scroll position, which decides whether the compact header shows. A
 * choice of status, period or beneficiary goes to `list.narrow`, and the new filter comes back
 * through `list`.
 */
import { type ReactNode, useCallback, useEffect, useLayoutEffect, useReducer, useRef } from 'react';
import { type SectionListInstance, StatusBar, StyleSheet, View } from 'react-native';
import { fireTag } from '../../../../core/analytics/fireTag';
import { useBackButton } from '../../../../core/navigation/useBackButton';
import { color } from '../../../../core/theme/color';
import { scale } from '../../../../core/theme/windowDimensions';
import type { BottomSheetHandle } from '../../../../ui/bottomSheet/BottomSheet';
import { RequestError } from '../../../../ui/errors/RequestError';
import { useIsOnTop } from '../../../../ui/layer/useIsOnTop';
import { RBSheetFilterList } from '../listFilter/RBSheetFilterList';
import { CompactHeader } from './CompactHeader';
import { FolderGroups, type FolderGroupsProps, IsPast } from './FolderGroups';
import type { StatusChoice } from './ListLook';
import type { ListFilter } from './useFolderList';
import { useScrolling } from './useScrolling';

type Props<Item, Status extends string> = FolderGroupsProps<Item, Status> & {
  /** The phone's back button. */
  onBack: () => void;
  /** What floats over the list. */
  children?: (isScrolling: boolean) => ReactNode;
};

/** A list of folders: by status, period and beneficiary, in groups by day, page after page. */
export function FolderList<Item, Status extends string>({ onBack, ...props }: Props<Item, Status>) {
  const { list, look } = props;
  const { filter } = list;
  const filterSheet = useRef<BottomSheetHandle>(null);
  useBackButton(onBack);

  // What lies under another screen can't be scrolled back to its first folder: it is made anew.
  const [makes, remake] = useReducer((count: number) => count + 1, 0);
  // True while the list loads under another screen. The effect below acts on the change to true,
  // so one such load gives one new key and mounts `ShownList` once more, with its scroll state
  // reset. The sheet stands outside it and stays mounted.
  const isReplaced = !useIsOnTop() && list.isLoading;
  useEffect(() => {
    if (isReplaced) remake();
  }, [isReplaced]);

  // Keeps its identity between renders: a new function each time would make the memoised
  // `FolderGroups` draw again.
  const openFilter = useCallback(() => filterSheet.current?.open(), []);

  // For choices made in the sheet, which closes even if the same one is chosen again. Statuses are
  // chosen outside it and don't pass here.
  function narrow(change: Partial<ListFilter<Status>>) {
    filterSheet.current?.close();
    list.narrow(change);
  }

  return (
    <View style={styles.screen}>
      <StatusBar barStyle="light-content" />
      <View style={styles.foot} />
      <ShownList key={makes} {...props} openFilter={openFilter} />
      <RBSheetFilterList
        refRBSheet={filterSheet}
        {...list.family}
        filterSelection={filter.beneficiary}
        onFilterSelected={(beneficiary) => narrow({ beneficiary })}
        setBeneficiaryName={list.setBeneficiaryName}
        selectedPeriod={filter.period}
        onPeriodSelected={(period) => narrow({ period })}
        accessibilityLabel={look.ids?.filterSheet}
      />
      <RequestError requests={list} testID={look.ids?.alert} />
    </View>
  );
}

type ShownListProps<Item, Status extends string> = Omit<Props<Item, Status>, 'onBack'> & {
  openFilter: () => void;
};

function ShownList<Item, Status extends string>(props: ShownListProps<Item, Status>) {
  const { children, ...groups } = props;
  const { list, look } = groups;
  const { filter, isLoading } = list;
  const { large, compact } = look.sizes;
  // How much higher the large header is than the compact one. Rounding up keeps it from falling
  // short by a fraction: a scaled difference of 120.4 gives 121.
  const edge = Math.ceil(scale(large - compact));
  const { isPast, isScrolling, onScroll } = useScrolling(edge);
  const scroller = useRef<SectionListInstance>(null);

  // Other folders begin with the first one, below the header that the member has seen last.
  useLayoutEffect(() => {
    // At this offset just the compact height of the large header is left in view. A list that
    // isn't past the edge stays where it is.
    if (isLoading && isPast)
      scroller.current?.getScrollResponder()?.scrollTo({ y: edge, animated: false });
  }, [isLoading, isPast, edge]);

  // Serves the circles of the large header and the chips of the compact one, so both follow the
  // same rules.
  const onStatusSelected = useCallback(
    ({ status, event }: StatusChoice<Status>) => {
      // The first page and a following one both count: a status tapped during either load is not
      // followed.
      const isBusy = list.isLoading || list.isLoadingNext;
      // A tap on an idle list is counted; on a busy one it is counted only if the look asks for
      // it.
      if (event && (look.eventsWhileLoading || !isBusy)) fireTag(event);
      // The selected status starts no new load, though its tap may have been counted above.
      if (!isBusy && status !== list.filter.status) list.narrow({ status });
    },
    [list, look],
  );

  return (
    <>
      <IsPast value={isPast}>
        <FolderGroups {...groups} ref={scroller} onSelect={onStatusSelected} onScroll={onScroll} />
      </IsPast>
      {isPast && (
        <View style={styles.compact}>
          <CompactHeader look={look} selectedStatus={filter.status} onSelect={onStatusSelected} />
        </View>
      )}
      {children?.(isScrolling)}
    </>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: color.forestGreen },
  // What an iPhone shows below the last folder when the list is pulled up.
  foot: { ...StyleSheet.absoluteFill, top: '50%', backgroundColor: color.white },
  compact: { position: 'absolute', top: 0, start: 0, end: 0 },
});
