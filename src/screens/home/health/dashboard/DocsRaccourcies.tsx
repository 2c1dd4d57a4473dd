/*
 * Lays out the shortcut card of the health dashboard: a greeting and two blocks, each with a
 * title, a description and a button. The first block depends on the contract and offers either the
 * certificate or the deposit of a devis; the second, for a pec, is the same for everyone.
 * Information buttons open one of two sheets through refs, and all other actions come from the
 * parent.
 */
import { type ReactNode, useRef } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { AnalyticsTags } from '../../../../core/analytics/AnalyticsTags';
import { fireTag } from '../../../../core/analytics/fireTag';
import { type TextKey, translate } from '../../../../core/i18n/translate';
import { contractType } from '../../../../core/tables/contractType';
import { color } from '../../../../core/theme/color';
import { scale } from '../../../../core/theme/windowDimensions';
import { pecInfo } from '../../../../shared/depositInfo/pecInfo';
import { Divider } from '../../../../ui/basics/Divider';
import type { BenifitRecord } from '../../../../ui/beneficiaries/reorderBenifits';
import type { BottomSheetHandle } from '../../../../ui/bottomSheet/BottomSheet';
import { LHButtons } from '../../../../ui/buttons/LHButtons';
import type { IconName } from '../../../../ui/icon/glyphs';
import { Icon } from '../../../../ui/icon/Icon';
import { InfoButton } from '../../../../ui/infoSheet/InfoButton';
import { InfoSheet } from '../../../../ui/infoSheet/InfoSheet';
import { CertificateButton } from '../../kit/dashboard/CertificateButton';
import { card } from '../../kit/dashboard/card';
import { Greeting } from '../../kit/dashboard/Greeting';
import { devisInfo } from './devisInfo';

type Props = {
  /** The member; none when his own cover has ended. */
  benifit: BenifitRecord | null;
  /**
   * Used by the greeting alone, so it has no effect when benifit is null.
   */
  avatar: string | null;
  /**
   * Undefined counts as any other contract, so the devis block is shown until the type is known.
   */
  userContractType?: string;
  showProfilDetails: () => void;
  downloadLettreAffiliation: () => void;
  gotoNewPecScreen: () => void;
  gotoDevisDeposit: () => void;
};

/** Greets the member and offers what he can ask for. */
export function DocsRaccourcies({ benifit, avatar, userContractType, ...actions }: Props) {
  // Each sheet has its own ref, because both stay mounted at the end of the card and are opened
  // separately.
  const devisSheet = useRef<BottomSheetHandle>(null);
  const pecSheet = useRef<BottomSheetHandle>(null);

  // Fires its tag and then opens the sheet; the sheet for a pec is opened directly and fires none
  // here.
  function showDevisInfo() {
    fireTag(AnalyticsTags.devisInfos);
    devisSheet.current?.open();
  }

  // For contracts of type amcDuve the certificate takes the place of the devis block, so the two
  // are never shown together. The devis sheet is mounted in either case, but without its block
  // nothing in this card opens it.
  return (
    <View style={[card.box, styles.card]}>
      {benifit && (
        <Greeting benifit={benifit} avatar={avatar} showProfilDetails={actions.showProfilDetails} />
      )}
      <Divider height={1} color={color.gallery} />
      {userContractType === contractType.amcDuve ? (
        <Block title="dashboard_certif" text="dashboard_certif_descrip">
          <CertificateButton
            onPress={actions.downloadLettreAffiliation}
            testID="dashboard_certif_button"
          />
        </Block>
      ) : (
        <Block
          title="dashboard_devis_deposit"
          text="dashboard_devis_descrip"
          info={{ onPress: showDevisInfo, testID: 'dashboard_devis_info' }}
        >
          <DepositButton
            icon="file-sign"
            title="dashboard_devis_button"
            onPress={actions.gotoDevisDeposit}
            id="dashboard_devis_button"
          />
        </Block>
      )}
      <Divider height={1} color={color.gallery} />
      <Block
        title="dashboard_pec_deposit"
        titleID="pec_request"
        text="dashboard_pec_descrip"
        info={{ onPress: () => pecSheet.current?.open(), testID: 'pec_request_info' }}
      >
        <DepositButton
          icon="file-plus-outline"
          title="dashboard_pec_button"
          onPress={actions.gotoNewPecScreen}
          id="pec_request_button"
        />
      </Block>
      <InfoSheet ref={devisSheet} title="create_pec_info_title" tabs={devisInfo} />
      <InfoSheet ref={pecSheet} title="create_pec_info_title" tabs={pecInfo} />
    </View>
  );
}

/**
 * Texts are given as keys and translated inside Block, so callers pass no finished wording.
 */
type BlockProps = {
  title: TextKey;
  /**
   * Set only where the title needs an id for tests; otherwise the title has none.
   */
  titleID?: string;
  text: TextKey;
  /**
   * Without it the head shows the title alone. Its fields are spread onto InfoButton, so their
   * names must match the props of that button.
   */
  info?: { onPress: () => void; testID: string };
  /** Its button. */
  children: ReactNode;
};

/**
 * The translated title is also given to the information button as about, which ties the button to
 * the block it explains. The head is a row in which the title takes the free width and the button
 * keeps to the end.
 */
const Block = ({ title, titleID, text, info, children }: BlockProps) => (
  <View style={styles.block}>
    <View style={styles.head}>
      <Text role="heading" style={[card.title, styles.title]} testID={titleID}>
        {translate(title)}
      </Text>
      {info && <InfoButton {...info} about={translate(title)} />}
    </View>
    <Text style={card.text}>{translate(text)}</Text>
    {children}
  </View>
);

type ButtonProps = { icon: IconName; title: TextKey; onPress: () => void; id: string };

/**
 * Fixes the white on green look for both deposit buttons, leaving only the icon, the title, the
 * action and the id to the caller.
 */
const DepositButton = ({ icon, title, onPress, id }: ButtonProps) => (
  <LHButtons
    icon={<Icon name={icon} size={scale(24)} color={color.white} />}
    title={translate(title)}
    titleColor={color.white}
    dividerColor={color.white}
    backgroundColor={color.forestGreen}
    borderColor={color.forestGreen}
    onPress={onPress}
    accessibilityLabel={id}
  />
);

/**
 * Gaps are nested: 16 between the blocks and dividers of the card, and 8 between the parts inside
 * a block.
 */
const styles = StyleSheet.create({
  card: { gap: scale(16) },
  block: { gap: scale(8) },
  head: { flexDirection: 'row', alignItems: 'center', gap: scale(8) },
  title: { flex: 1 },
});
