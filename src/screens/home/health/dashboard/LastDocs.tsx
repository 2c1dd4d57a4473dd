/*
 * Draws a row of tiles from a fixed table, each pairing one count of the member's record with the
 * callback that opens the matching list. The table names the fields and text keys; LastDocs looks
 * up the count and the callback by those names, and CounterTile turns the count into words and a
 * colour. Heading and period stand even without a record, and only the tiles wait for it. Nothing
 * is kept in state.
 */
import { StyleSheet, Text, View } from 'react-native';
import { type TextKey, translate } from '../../../../core/i18n/translate';
import type { PdhDashboard } from '../../../../core/server/records/member';
import { color } from '../../../../core/theme/color';
import { font } from '../../../../core/theme/fonts';
import { text } from '../../../../core/theme/texts';
import { scale } from '../../../../core/theme/windowDimensions';
import { Touchable } from '../../../../ui/buttons/Touchable';
import type { DashboardProps } from '../../kit/shell/types';

/**
 * Names of fields of PdhDashboard. Props picks exactly these, so a name that the record lacks
 * fails to compile.
 */
type Counter = 'pecCount' | 'factureCount' | 'devisCount';
/**
 * Names of callbacks in DashboardProps. LastDocs calls them as `props[tile.opener](count)`, so
 * each of them must accept a count.
 */
type Opener = 'pecInProgressDocs' | 'repayementInProgressDocs' | 'devisInProgressDocs';

type Tile = {
  /**
   * Serves as the React key of its tile as well, so no two tiles may share a counter.
   */
  counter: Counter;
  opener: Opener;
  /**
   * The status shown at a count of exactly 0. It differs by tile because the French wording agrees
   * in gender with the name below it.
   */
  none: TextKey;
  /** What one or none of them is called, and what several are. */
  names: [one: TextKey, several: TextKey];
  /** Of the tile, the status, the count and the name. */
  ids: [string, string, string, string];
};

/**
 * Stands on the screen in this order. A new kind of folder needs its name in Counter and Opener
 * too, and a fourth tile must still fit a row that does not wrap.
 */
const tiles: Tile[] = [
  {
    counter: 'pecCount',
    opener: 'pecInProgressDocs',
    none: 'dashboard_no_docs_feminine',
    names: ['pec_singular', 'dashboard_pecs'],
    ids: [
      'pec_status_inprogress_button',
      'pec_status_inprogress_name',
      'pec_status_inprogress_number',
      'dashboard_pecs',
    ],
  },
  {
    counter: 'factureCount',
    opener: 'repayementInProgressDocs',
    none: 'dashboard_no_docs_feminine',
    names: ['repayment_singular', 'dashboard_repayments'],
    ids: [
      'dashboard_repayement_button',
      'dashboard_repayement_name',
      'dashboard_repayement_count',
      'dashboard_repayments',
    ],
  },
  {
    counter: 'devisCount',
    opener: 'devisInProgressDocs',
    none: 'dashboard_no_docs',
    names: ['agreement_requests_tabbar_title', 'agreement_requests_tabbar_title'],
    ids: [
      'agreement_requests_button',
      'agreement_requests_name',
      'agreement_requests_count',
      'agreement_requests_tabbar_title',
    ],
  },
];

/**
 * The callbacks reach LastDocs through the rest of its props, which is what lets a tile find its
 * own by name.
 */
type Props = Pick<DashboardProps, Opener> & {
  /** None when the member's record has nothing of it. */
  docsInfo: Pick<PdhDashboard, Counter> | null;
};

/** How many folders of each kind are in progress. */
export const LastDocs = ({ docsInfo, ...props }: Props) => (
  <View style={styles.block}>
    <View>
      <Text role="heading" style={styles.title} testID="dashboard_my_docs">
        {translate('dashboard_my_docs')}
      </Text>
      <Text style={styles.period} testID="dashboard_last_three_mounth">
        {translate('dashboard_last_three_mounth')}
      </Text>
    </View>
    {docsInfo && (
      <View style={styles.tiles}>
        {tiles.map((tile) => {
          // Handed to the tile and to the callback unchanged, so a press on a tile with 0, or with
          // no count at all, still calls the opener with that value.
          const count = docsInfo[tile.counter];
          return (
            <CounterTile
              key={tile.counter}
              {...tile}
              count={count}
              onPress={() => props[tile.opener](count)}
            />
          );
        })}
      </View>
    )}
  </View>
);

/**
 * A missing count differs from 0: it means that the number is unknown, not that there are no
 * folders.
 */
type TileProps = Tile & { count?: number | null; onPress: () => void };

/**
 * With 0 the label reads status, then name; with 3 it reads "3", name, status. A null count shows
 * "-" but is left out of the spoken label, where trim() takes away the space it would leave in
 * front.
 */
function CounterTile({ count, none, names: [one, several], ids, onPress }: TileProps) {
  // A missing count is not 0, so it falls on the side of "in progress".
  const status = translate(count === 0 ? none : 'pec_status_inprogress_name');
  // Singular for 0 and 1, as French has it. 2 and above take the plural, and so does a missing
  // count.
  const name = translate(count === 0 || count === 1 ? one : several);
  // Colours both the status and the band behind the name: silver for 0, buttercup for everything
  // else, a missing count included.
  const tint = count === 0 ? color.silver : color.buttercup;
  return (
    <Touchable
      onPress={onPress}
      style={styles.tile}
      accessibilityLabel={
        count === 0 ? `${status} ${name}` : `${count ?? ''} ${name} ${status}`.trim()
      }
      testID={ids[0]}
    >
      <Text style={[styles.status, { color: tint }]} testID={ids[1]}>
        {status}
      </Text>
      <Text style={styles.count} testID={ids[2]}>
        {count ?? '-'}
      </Text>
      <View style={[styles.band, { backgroundColor: tint }]}>
        <Text style={styles.name} testID={ids[3]}>
          {name}
        </Text>
      </View>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  block: { gap: scale(12) },
  title: {
    ...text.cardTitle,
    fontVariant: ['small-caps'],
  },
  period: { ...font.medium, fontSize: scale(13), color: color.grey },
  tiles: { flexDirection: 'row', justifyContent: 'space-between' },
  tile: {
    width: scale(90),
    alignItems: 'center',
    gap: scale(4),
    paddingTop: scale(10),
    borderRadius: scale(13),
    overflow: 'hidden',
    backgroundColor: color.white,
  },
  status: { ...font.semiBold, fontSize: scale(13) },
  count: { ...font.light, fontSize: scale(36), lineHeight: scale(42), color: color.greyishBrown },
  band: {
    // As high in all of them where large letters need two lines.
    flexGrow: 1,
    justifyContent: 'center',
    alignSelf: 'stretch',
    paddingVertical: scale(7),
  },
  name: { textAlign: 'center', ...font.semiBold, fontSize: scale(11), color: color.white },
});
