import { createContext, memo, type ReactElement, type Ref, use, useMemo } from 'react';
import {
  ActivityIndicator,
  type ScrollEvent,
  SectionList,
  type SectionListInstance,
  StyleSheet,
  View,
} from 'react-native';
import { translate } from '../../../../core/i18n/translate';
import { dateToString } from '../../../../core/tables/dates';
import { color } from '../../../../core/theme/color';
import { scale, verticalScale, windowDimensions } from '../../../../core/theme/windowDimensions';
import { PullToRefresh } from '../../../../platform/pullToRefresh';
import { MissingList } from '../../../../ui/basics/MissingList';
import { Covered } from '../../../../ui/layer/Covered';
import { dateGroups } from './dateGroups';
import { EmptyList } from './EmptyList';
import { FilterBar } from './FilterBar';
import { GroupHeading } from './GroupHeading';
import type { HeaderProps } from './ListHeader';
import { StatusHeader } from './StatusHeader';
import type { FolderListState } from './useFolderList';

/** What a list says of its folders. */
export type FolderGroupsProps<Item, Status extends string> = {
  list: FolderListState<Item, Status>;
  look: HeaderProps<Status>['look'];
  /** The date that a folder is grouped by: "DD/MM/YYYY". */
  dateOf: (item: Item) => string | null | undefined;
  /** Gives a memoised card: the list asks for all of them again whenever it moves on. */
  renderCard: (item: Item, indexInGroup: number) => ReactElement;
  /** The member pulls the list down. */
  onPull: () => void;
};

type Props<Item, Status extends string> = FolderGroupsProps<Item, Status> & {
  ref: Ref<SectionListInstance>;
  onSelect: HeaderProps<Status>['onSelect'];
  openFilter: () => void;
  onScroll: (event: ScrollEvent) => void;
};

/** The compact header stands over the list. */
export const IsPast = createContext(false);

function Groups<Item, Status extends string>(props: Props<Item, Status>) {
  const { list, look, dateOf, renderCard } = props;
  const { items, filter, isLoading } = list;
  // Phones keep an app for days.
  const today = dateToString(new Date());
  const groups = useMemo(() => dateGroups(items, dateOf, today), [items, dateOf, today]);
  const inPlaceOfCards = isLoading ? (
    <View style={styles.loading}>
      <Spinner />
    </View>
  ) : list.isMissing ? (
    <MissingList isLoading={false} load={list.reload} />
  ) : (
    <EmptyList look={look} filter={filter} />
  );
  return (
    <SectionList
      ref={props.ref}
      sections={groups}
      renderItem={({ item, index }) => renderCard(item, index)}
      renderSectionHeader={({ section }) => (
        <GroupHeading title={section.title} beneficiaryName={list.beneficiaryName} />
      )}
      stickySectionHeadersEnabled={false}
      ListHeaderComponent={
        <>
          <LargeHeader look={look} selectedStatus={filter.status} onSelect={props.onSelect} />
          <View style={styles.panel}>
            {(!isLoading || look.filterBar.staysWhileLoading) && (
              <FilterBar
                text={look.filterBar.text}
                callBack={props.openFilter}
                testID={look.ids?.filterBar}
              />
            )}
          </View>
        </>
      }
      // Folders of a later day than today have come, though no group shows them.
      ListEmptyComponent={items.length > 0 ? undefined : inPlaceOfCards}
      ListFooterComponent={<View style={styles.foot}>{list.isLoadingNext && <Spinner />}</View>}
      refreshControl={
        <PullToRefresh
          onPull={props.onPull}
          color={color.forestGreen}
          tintColor={color.white}
          label={translate('refresh_list')}
        />
      }
      onScroll={props.onScroll}
      scrollEventThrottle={16}
      onEndReached={list.loadNext}
      onEndReachedThreshold={verticalScale(50) / windowDimensions.height}
      // Few at a time: no frame takes long while the list runs.
      initialNumToRender={6}
      maxToRenderPerBatch={2}
      updateCellsBatchingPeriod={16}
      windowSize={5}
      showsVerticalScrollIndicator={false}
      contentContainerStyle={[
        styles.content,
        { minHeight: scale(look.sizes.large) + windowDimensions.height },
      ]}
    />
  );
}

/** The list itself, drawn anew only when something of it changes: never because it scrolls. */
export const FolderGroups = memo(Groups) as typeof Groups;

const LargeHeader = <Status extends string>(props: HeaderProps<Status>) => (
  <Covered isCovered={use(IsPast)}>
    <View style={styles.large}>
      <StatusHeader {...props} />
    </View>
  </Covered>
);

const Spinner = () => (
  <ActivityIndicator
    size="large"
    color={color.forestGreen}
    accessibilityLabel={translate('processing')}
  />
);

const corner = scale(20);

const styles = StyleSheet.create({
  content: { backgroundColor: color.white },
  // Goes on behind the round corners below it.
  large: { marginBottom: -corner, paddingBottom: corner, backgroundColor: color.forestGreen },
  panel: {
    minHeight: 2 * corner,
    padding: scale(16),
    paddingBottom: 0,
    borderTopStartRadius: corner,
    borderTopEndRadius: corner,
    backgroundColor: color.white,
  },
  loading: { justifyContent: 'center', height: verticalScale(460) },
  // As high with the spinner as without: a page that fails would else be asked for without end.
  foot: { justifyContent: 'center', height: scale(96) },
});
