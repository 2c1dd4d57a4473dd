/*
 * Draws the pressable row that greets a member, with his portrait beside one or two lines of text.
 * The name is shortened before it goes into the translated greeting, and the line about the date
 * he joined is left out when the record has none. The component keeps no state: the whole row is
 * one button that hands the press to its parent.
 */
import { StyleSheet, Text, View } from 'react-native';
import { translate } from '../../../../core/i18n/translate';
import { color } from '../../../../core/theme/color';
import { font } from '../../../../core/theme/fonts';
import { text } from '../../../../core/theme/texts';
import { scale } from '../../../../core/theme/windowDimensions';
import { BenifitPortrait } from '../../../../ui/beneficiaries/BenifitPortrait';
import type { BenifitRecord } from '../../../../ui/beneficiaries/reorderBenifits';
import { Touchable } from '../../../../ui/buttons/Touchable';

/** From so many letters on, a name ends in dots. */
const longName = 21;

/**
 * Cuts after 21 characters, and the dots come on top of those: a name of 20 characters comes back
 * whole, one of 30 as its first 21 plus three dots, 24 in all.
 */
export const getBenifitName = (name: string) =>
  name.length < longName ? name : `${name.slice(0, longName)}...`;

type Props = {
  benifit: BenifitRecord;
  /** The member's photo, a base64 JPEG. */
  avatar: string | null;
  showProfilDetails: () => void;
};

/** Greets the member; a press leads to his profile. */
export const Greeting = ({ benifit, avatar, showProfilDetails }: Props) => (
  <Touchable onPress={showProfilDetails} style={styles.row} testID="benifit_icon">
    <BenifitPortrait benifit={benifit} photo={avatar} />
    <View style={styles.texts}>
      <Text style={styles.name}>
        {translate('dashboard_hello_benifit', getBenifitName(benifit.name))}
      </Text>
      {!!benifit.adhesionDate && (
        <Text style={styles.since}>
          {translate('dashboard_benifit_added_in', benifit.adhesionDate)}
        </Text>
      )}
    </View>
  </Touchable>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: scale(12) },
  texts: { flex: 1, alignItems: 'flex-start', gap: scale(2) },
  name: text.cardTitle,
  since: { ...font.medium, fontSize: scale(13), color: color.grey },
});
