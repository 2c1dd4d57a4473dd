/*
 * Draws four dashboard tiles: one that starts a new claim and three that show a count and open the
 * list on the matching status. The three are described as data in counterTiles, and AmcTiles turns
 * each description into a Tile using the member's counts. Tile then adds the step of the guided
 * tour and the analytics tag around RaccourcieButton. Counts may be missing, in which case the
 * tiles still appear and can be pressed, but without a number.
 */
import type { ComponentProps, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import {
  DepositedAmcIcon,
  InprogressAmcIcon,
  ReimbursedAmcIcon,
} from '../../../../assets/status/AmcIcons';
import { type AnalyticsTag, AnalyticsTags } from '../../../../core/analytics/AnalyticsTags';
import { fireTag } from '../../../../core/analytics/fireTag';
import { type TextKey, translate } from '../../../../core/i18n/translate';
import type { MobileStatusFilter } from '../../../../core/server/records/folders';
import type { AmcDashboard } from '../../../../core/server/records/member';
import { folderStatus } from '../../../../core/tables/folders';
import { color } from '../../../../core/theme/color';
import { scale } from '../../../../core/theme/windowDimensions';
import { Icon } from '../../../../ui/icon/Icon';
import { LHTourGuideZone } from '../../../../ui/tour/LHTourGuideZone';
import { tourguide } from '../../../../ui/tour/tourguide';
import { RaccourcieButton } from './RaccourcieButton';

/** Null when the member's record has nothing of it. */
type HomeData = AmcDashboard | null;

/**
 * Badge and icon are functions because they may depend on the loaded record, while the table
 * itself is built once when the module loads.
 */
type CounterTile = {
  /**
   * Zone 1 is taken by the tile for a new claim, so the counters begin at 2.
   */
  zone: 2 | 3 | 4;
  /**
   * Names the field of the home record that holds the count; it also serves as the React key and
   * so must differ between tiles.
   */
  counter: 'countFiledRecords' | 'countCurrentRecords' | 'countReimbursedRecords';
  /** The list opens on it. */
  status: MobileStatusFilter;
  event: AnalyticsTag;
  /** What one claim or none is called, and what several are. */
  names: [one: TextKey, several: TextKey];
  nameColor: string;
  /**
   * Undefined leaves the badge empty and without its background.
   */
  badge: (homeData: HomeData) => TextKey | undefined;
  icon: (homeData: HomeData) => ReactNode;
  id: string;
};

/**
 * Shared by the three status icons so that their tiles line up.
 */
const iconSize = { width: scale(46), height: scale(39) };

/**
 * True only for a count of exactly 0. When homeData is null the comparison is undefined === 0, so
 * the deposited tile keeps its badge and its dot.
 */
const hasNoneDeposited = (homeData: HomeData) => homeData?.countFiledRecords === 0;

const counterTiles: CounterTile[] = [
  {
    zone: 2,
    counter: 'countFiledRecords',
    status: folderStatus.depositMobile,
    event: AnalyticsTags.amcListDeposited,
    names: [
      'amc_dashboard_raccourcie_one_deposited_doc',
      'amc_dashboard_raccourcie_deposited_docs',
    ],
    nameColor: color.greyishBrown,
    badge: (homeData) =>
      hasNoneDeposited(homeData) ? undefined : 'amc_dashboard_raccourcie_deposited_badge',
    // With no deposited claims the icon is drawn green and without a dot; otherwise it keeps its
    // own colours and gets the dot.
    icon: (homeData) =>
      hasNoneDeposited(homeData) ? (
        <DepositedAmcIcon {...iconSize} customColor={color.forestGreen} />
      ) : (
        <DepositedAmcIcon {...iconSize} hasDot />
      ),
    id: 'amc_dashboard_raccourcie_deposited_docs',
  },
  {
    zone: 3,
    counter: 'countCurrentRecords',
    status: folderStatus.inProgressMobile,
    event: AnalyticsTags.amcListInProgress,
    names: ['amc_dashboard_raccourcie_inprogress_docs', 'amc_dashboard_raccourcie_inprogress_docs'],
    nameColor: color.buttercup,
    badge: () => 'amc_dashboard_raccourcie_last_month',
    // The dot follows missingDocumentsAlert, not the count, and is absent while homeData is null.
    icon: (homeData) => (
      <InprogressAmcIcon
        {...iconSize}
        color={color.buttercup}
        hasDot={homeData?.missingDocumentsAlert}
      />
    ),
    id: 'amc_dashboard_raccourcie_inprogress_docs',
  },
  {
    zone: 4,
    counter: 'countReimbursedRecords',
    status: folderStatus.reimbursedMobile,
    event: AnalyticsTags.amcListReimbursed,
    names: [
      'amc_dashboard_raccourcie_one_reimbursed_doc',
      'amc_dashboard_raccourcie_reimbursed_docs',
    ],
    nameColor: color.forestGreen,
    badge: () => 'amc_dashboard_raccourcie_last_month',
    icon: () => <ReimbursedAmcIcon {...iconSize} />,
    id: 'amc_dashboard_raccourcie_reimbursed_docs',
  },
];

/**
 * Turns a count into the main text of a tile. A missing count gives an empty text, which keeps it
 * apart from a known 0 with its own wording. In French, 0 gives "Aucun dossier", 1 gives "1
 * Dossier" and 12 gives "12 Dossiers".
 */
function getFolderNumberText(count: number | null | undefined): string {
  // The loose comparison catches both null and undefined; a strict one against null would let
  // undefined through to the plural text.
  if (count == null) return '';
  if (count === 0) return translate('amc_dashboard_raccourcie_without_number');
  return translate(
    count === 1 ? 'amc_dashboard_raccourcie_with_one_number' : 'amc_dashboard_raccourcie_number',
    count,
  );
}

export type AmcTilesProps = {
  homeData: HomeData;
  /**
   * Takes the status of the pressed tile, on which the list then opens.
   */
  gotoRepaymentScreen: (status: MobileStatusFilter) => void;
  gotoAmcDeposit: () => void;
};

/** The way to a new claim, and how many claims there are of each status. */
export const AmcTiles = ({ homeData, gotoRepaymentScreen, gotoAmcDeposit }: AmcTilesProps) => (
  <View style={styles.tiles}>
    <Tile
      zone={1}
      event={AnalyticsTags.amcDepositFile}
      onPress={gotoAmcDeposit}
      dashedButton
      icon={<Icon name="folder-plus-outline" size={scale(46)} color={color.forestGreen} />}
      text={translate('amc_dashboard_raccourcie_deposit_docs')}
      accessibilityLabel="amc_dashboard_raccourcie_deposit_docs"
    />
    {counterTiles.map(({ counter, names: [one, several], ...tile }) => {
      // Undefined when there is no record, which getFolderNumberText shows as an empty text and
      // the choice of name below treats as several. So a count of 0 or 1 takes the first name,
      // while 12 or a missing count takes the second.
      const count = homeData?.[counter];
      // Still a text key at this point; it is translated only if present, so that undefined
      // reaches the button as undefined.
      const badge = tile.badge(homeData);
      return (
        <Tile
          key={counter}
          zone={tile.zone}
          event={tile.event}
          onPress={() => gotoRepaymentScreen(tile.status)}
          badgeText={badge && translate(badge)}
          depositedDocs={tile.status === folderStatus.depositMobile}
          icon={tile.icon(homeData)}
          text={getFolderNumberText(count)}
          subText={translate(count === 0 || count === 1 ? one : several)}
          subTextColor={tile.nameColor}
          accessibilityLabel={tile.id}
        />
      );
    })}
  </View>
);

/**
 * All props of the button are accepted as they are, and only the tour zone and the tag are added.
 */
type TileProps = ComponentProps<typeof RaccourcieButton> & {
  /** Its place in the tour. */
  zone: 1 | 2 | 3 | 4;
  event: AnalyticsTag;
};

/**
 * The text of the tour step is found by the zone number, so zone 3 reads
 * amc_dashboard_tourguide_step_3. A further zone needs a text with its number.
 */
const Tile = ({ zone, event, onPress, ...tile }: TileProps) => (
  <LHTourGuideZone
    zone={zone}
    text={translate(`amc_dashboard_tourguide_step_${zone}`)}
    shape={tourguide.circleShape}
  >
    <RaccourcieButton
      {...tile}
      onPress={() => {
        // The tag is fired before the action and whatever the action does, so a press is counted
        // even while the parent keeps the tiles locked.
        fireTag(event);
        onPress();
      }}
    />
  </LHTourGuideZone>
);

const styles = StyleSheet.create({
  tiles: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: scale(16) },
});
