/*
 * Draws the beneficiary widgets with an invented family and a photo painted in the browser. The
 * page holds the chosen person and period, which the cards and the filter sheet share, so a choice
 * made in one shows in the other. What the sheet calls back is written out as text at the top. The
 * sheet starts without a family and receives it when the second button is pressed.
 */
import { useRef, useState } from 'react';
import { Button, StyleSheet, Text, View } from 'react-native';
import { BenifitIcon } from '../assets/avatars/BenifitIcon';
import type { Beneficiary } from '../core/server/records/member';
import type { PeriodKey } from '../core/tables/dates';
import { scale } from '../core/theme/windowDimensions';
import { RBSheetFilterList } from '../screens/home/kit/listFilter/RBSheetFilterList';
import { BenifitGroups } from '../ui/beneficiaries/BenifitGroups';
import { BenifitPortrait } from '../ui/beneficiaries/BenifitPortrait';
import { benifitsInfo } from '../ui/beneficiaries/benifitsInfo';
import { LHBenifitCard } from '../ui/beneficiaries/LHBenifitCard';
import { reorderBenifits } from '../ui/beneficiaries/reorderBenifits';
import type { BottomSheetHandle } from '../ui/bottomSheet/BottomSheet';

/**
 * The number also makes the birth date, through its last digit: 3 gives 13/06/1983.
 */
const person = (
  number: number,
  beneficiaryName: string,
  type: Beneficiary['type'],
  sex: Beneficiary['sex'],
): Beneficiary => ({
  beneficiaryName,
  type,
  sex,
  birthDate: `1${number % 10}/06/198${number % 10}`,
  beneficiaryNumber: String(number),
});

/**
 * The names and values try the edges: several spouses, a name too long for a short line, an
 * initial that is a lower-case accented letter, and a child whose sex is neither M nor F.
 */
const family = reorderBenifits([
  person(1, 'Salma Bennani', 'Adhérent principal', 'F'),
  person(2, 'Nadia Bennani', 'Conjoint', 'F'),
  person(3, 'Youssef Mohammed Abderrahmane Bennani El Idrissi', 'Conjoint', 'M'),
  person(4, 'Hanane Bennani', 'Conjoint', 'F'),
  person(5, 'Adam Bennani', 'Enfant', 'M'),
  person(6, 'Lina Bennani', 'Enfant', 'F'),
  person(7, 'élie Bennani', 'Enfant', 'A'),
]);

/** A stored photo, drawn on the spot. */
function takePhoto() {
  // Paints three discs from back to front on a square of 90: a background, shoulders and a head.
  // The first has a radius of 90 around the centre, and the corners are about 64 away, so it fills
  // the whole square.
  const canvas = document.createElement('canvas');
  canvas.width = canvas.height = 90;
  const pen = canvas.getContext('2d');
  for (const [fill, top, radius] of [
    ['#6DB0C9', 45, 90],
    ['#5A4650', 100, 40],
    ['#F5B97D', 40, 20],
  ] as const) {
    // getContext may return null; the loop then stops and the blank canvas is still encoded.
    if (!pen) break;
    pen.fillStyle = fill;
    pen.beginPath();
    // The angle is in radians, and 7 is more than a full turn of about 6.28, so the disc is
    // closed.
    pen.arc(45, top, radius, 0, 7);
    pen.fill();
  }
  // Keeps what follows the comma of the data URL, the bare base64 text without its "data:" prefix.
  return canvas.toDataURL('image/jpeg').split(',')[1];
}

/**
 * The main member may be null, and the cards below read beneficiaryNumber from each entry, so
 * nulls are dropped first. Position counts too: the first card gets the photo and the second has
 * noDate.
 */
const people = [family.mainBenifit, ...family.conjoints, ...family.childs].filter(
  (benifit) => benifit !== null,
);

/** The drawings by their names; "enfantMale" alone names none and shows the family. */
const references = Object.entries(benifitsInfo)
  .filter(([name]) => /IconRefrence|doctor|^maleChild$/.test(name))
  .map(([, reference]) => reference);

export default function Beneficiaries() {
  const sheet = useRef<BottomSheetHandle>(null);
  // The function itself is passed, not its result, so the photo is painted for the first render
  // and kept after that.
  const [photo] = useState(takePhoto);
  // The number 0 stands for the card without a beneficiary; a person is chosen by a number held as
  // a string, so the two cannot be confused under ===.
  const [chosen, setChosen] = useState<string | 0>(0);
  const [period, setPeriod] = useState<PeriodKey>('All');
  const [calls, setCalls] = useState<string[]>([]);
  // While this is false, spreading it into the sheet adds no props; once true, the sheet gets the
  // three parts of the family.
  const [isLoaded, setLoaded] = useState(false);
  // Builds on the previous list, so two callbacks fired by the same tap are both recorded.
  const call = (text: string) => setCalls((before) => [...before, text]);
  return (
    <>
      <Button title="Filtrer" onPress={() => sheet.current?.open()} />
      <Button title="Charger la famille" onPress={() => setLoaded(true)} />
      <Text>Appels : {calls.join(', ')}</Text>

      <View style={styles.row}>
        {references.map((reference) => (
          <BenifitIcon key={reference} reference={reference} width={scale(40)} height={scale(40)} />
        ))}
      </View>

      <View>
        <LHBenifitCard isSeleted={chosen === 0} select={() => setChosen(0)} />
        {people.map((benifit, position) => (
          <LHBenifitCard
            key={benifit.beneficiaryNumber}
            benifit={benifit}
            isTouchable
            noDate={position === 1}
            isSeleted={chosen === benifit.beneficiaryNumber}
            select={() => setChosen(benifit.beneficiaryNumber)}
            avatar={position === 0 ? photo : null}
          />
        ))}
      </View>
      <View style={styles.row}>
        {people.map((benifit) => (
          <BenifitPortrait key={benifit.beneficiaryNumber} benifit={benifit} photo={photo} />
        ))}
      </View>
      <BenifitGroups conjoints={family.conjoints} childs={family.childs} />

      <RBSheetFilterList
        refRBSheet={sheet}
        selectedPeriod={period}
        onPeriodSelected={(key) => {
          call(key);
          setPeriod(key);
          // The page closes the sheet itself after a choice of period, as it does for a person.
          sheet.current?.close();
        }}
        filterSelection={chosen}
        onFilterSelected={(number) => {
          // String() makes the 0 of "everyone" show up in the list as well.
          call(String(number));
          setChosen(number);
          sheet.current?.close();
        }}
        setBeneficiaryName={(name) => call(String(name))}
        {...(isLoaded && family)}
        avatar={photo}
        accessibilityLabel="filter"
      />
    </>
  );
}

const styles = StyleSheet.create({ row: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 } });
