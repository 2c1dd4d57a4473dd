/*
 * Lays out the card of the complementary dashboard: a greeting, a title with an information
 * button, and the claim tiles. The props meant for the card are split off and the rest go straight
 * to AmcTiles. The information sheet is held by a ref and opened by the button, while the bubble
 * at that button is controlled by the parent through hint.
 */
import { useRef } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { AnalyticsTags } from '../../../../core/analytics/AnalyticsTags';
import { fireTag } from '../../../../core/analytics/fireTag';
import { translate } from '../../../../core/i18n/translate';
import { color } from '../../../../core/theme/color';
import { scale } from '../../../../core/theme/windowDimensions';
import { Divider } from '../../../../ui/basics/Divider';
import type { BenifitRecord } from '../../../../ui/beneficiaries/reorderBenifits';
import type { BottomSheetHandle } from '../../../../ui/bottomSheet/BottomSheet';
import { InfoButton } from '../../../../ui/infoSheet/InfoButton';
import { InfoSheet } from '../../../../ui/infoSheet/InfoSheet';
import { LHTooltip } from '../../../../ui/tooltip/LHTooltip';
import { card } from '../../kit/dashboard/card';
import { Greeting } from '../../kit/dashboard/Greeting';
import { amcInfo } from '../amcInfo';
import { AmcTiles, type AmcTilesProps } from './AmcTiles';

/**
 * Extends the props of AmcTiles, so a new prop of the tiles also becomes one of this card and
 * reaches them through the rest object.
 */
type Props = AmcTilesProps & {
  /** The member; none when his own cover has ended. */
  benifit: BenifitRecord | null;
  avatar: string | null;
  showProfilDetails: () => void;
  /** The bubble at the information button. */
  hint: { isShown: boolean; hide: () => void };
};

/** Greets the member and offers what he can do with complementary claims. */
export function AmcDocsRaccourcies(props: Props) {
  // What remains in tiles is exactly what AmcTiles declares; a prop added for the card alone must
  // be named here, or it would be passed on to the tiles too.
  const { benifit, avatar, showProfilDetails, hint, ...tiles } = props;
  // Opening the sheet goes through its handle and not through state, so it does not render this
  // card again.
  const infoSheet = useRef<BottomSheetHandle>(null);

  // Counts the press and then opens the sheet. The optional call does nothing while the sheet is
  // not mounted and the ref is still null.
  function showInfo() {
    fireTag(AnalyticsTags.amcPartsToProvide);
    infoSheet.current?.open();
  }

  // Without a benifit the greeting is left out, but the divider, the title and the tiles stay.
  return (
    <View style={[card.box, styles.card]}>
      {benifit && (
        <Greeting benifit={benifit} avatar={avatar} showProfilDetails={showProfilDetails} />
      )}
      <Divider height={1} color={color.gallery} />
      <View style={styles.head}>
        <Text role="heading" style={[card.title, styles.title]}>
          {translate('amc_dashboard_title')}
        </Text>
        <LHTooltip
          toolTipVisible={hint.isShown}
          description={translate('amc_dashboard_tooltip_info_decription')}
          hideToolTip={hint.hide}
        >
          <InfoButton onPress={showInfo} about={translate('amc_dashboard_title')} />
        </LHTooltip>
      </View>
      <Text style={card.text}>{translate('amc_dashboard_description')}</Text>
      <AmcTiles {...tiles} />
      <InfoSheet ref={infoSheet} title="add-amc-docs-info-title" tabs={amcInfo} />
    </View>
  );
}

/**
 * The title takes the free width of its row, which keeps the information button at the far end and
 * lets a long title wrap.
 */
const styles = StyleSheet.create({
  card: { gap: scale(12) },
  head: { flexDirection: 'row', alignItems: 'center', gap: scale(8) },
  title: { flex: 1 },
});
