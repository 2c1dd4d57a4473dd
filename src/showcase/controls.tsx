/*
 * Lays out the buttons, check boxes, dividers, headers, consent texts, backgrounds and loading
 * indicators on one page. Most of the controls share one handler that adds to a counter at the
 * top, which shows whether a tap got through. The other states drive the check boxes, the legal
 * notice and a loading indicator that takes itself away after four seconds. Waiting keeps a
 * separate loading state, so it can be tried without covering the page.
 */
import { type ReactNode, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { color } from '../core/theme/color';
import { scale, windowDimensions } from '../core/theme/windowDimensions';
import { NavigationBar, NavigationBarTypes } from '../screens/follow-up/kit/page/NavigationBar';
import { BackgroundImage } from '../ui/basics/BackgroundImage';
import { BorderDivider } from '../ui/basics/BorderDivider';
import { Divider } from '../ui/basics/Divider';
import { LoadingIndicator } from '../ui/basics/LoadingIndicator';
import { nullableText } from '../ui/basics/nullableText';
import { Button } from '../ui/buttons/Button';
import { CheckBox } from '../ui/buttons/CheckBox';
import { dashed } from '../ui/buttons/dashed';
import { LHButtons } from '../ui/buttons/LHButtons';
import { LHStyledButton } from '../ui/buttons/LHStyledButton';
import { Touchable } from '../ui/buttons/Touchable';
import { DocumentsToastContent } from '../ui/consent/DocumentsToastContent';
import { LegalNoticeAcceptance } from '../ui/consent/LegalNoticeAcceptance';
import { BackArrow } from '../ui/headers/BackArrow';
import { LHHeader } from '../ui/headers/LHHeader';
import { LsHeader } from '../ui/headers/LsHeader';
import { Icon } from '../ui/icon/Icon';

/**
 * Spread into the buttons as props, not given as a style.
 */
const green = { backgroundColor: color.forestGreen, borderColor: color.forestGreen };
/**
 * This changes the colours alone: the grey button is not disabled and its taps still count.
 */
const grey = { backgroundColor: color.alto, borderColor: color.alto };
/**
 * Takes the tint as an argument because the icon has to stand out from its button: white on the
 * green one, green on the dashed one.
 */
const download = (tint: string) => <Icon name="phone" size={scale(20)} color={tint} />;

export default function Controls() {
  const [presses, setPresses] = useState(0);
  // Adds to the latest count, so quick taps are not lost. The disabled Touchable has this handler
  // too, and the counter staying still is the sign that it ignores taps.
  const press = () => setPresses((count) => count + 1);
  // One number serves both check boxes, so they behave as a pair of radio buttons: choosing 1
  // unchecks 0, and tapping the checked one again changes nothing.
  const [choice, setChoice] = useState(0);
  // Set by the "Chargement" area and cleared by Loading when its time is up.
  const [isLoading, setLoading] = useState(false);
  // onChange replaces the whole object with the one field it is given. That is enough for a single
  // field; with a second one, the previous values would have to be spread in first. The notice
  // drawn with checkBoxOnly is not tied to this state and just counts its changes.
  const [form, setForm] = useState({ acceptedLegalNotice: false });
  return (
    <>
      <Text>Appuis : {presses}</Text>
      <Row>
        <Touchable onPress={press} style={styles.area}>
          <Text>Touchable</Text>
        </Touchable>
        <Touchable onPress={press} style={styles.area} disabled>
          <Text>Désactivé</Text>
        </Touchable>
        <Touchable onPress={() => setLoading(true)} style={styles.area}>
          <Text>Chargement</Text>
        </Touchable>
      </Row>
      <Waiting onPress={press} />
      <Button title="Envoyer" titleColor={color.white} onPress={press} {...green} />
      <Button title="Envoyer" titleColor={color.white} onPress={press} {...grey} />
      <LHStyledButton
        title="Continuer"
        titleColor={color.white}
        height={scale(53)}
        onPress={press}
        accessibilityLabel="next"
        {...green}
      />
      <LHStyledButton title="Joindre" height={scale(44)} onPress={press} {...dashed} />
      <LHButtons
        icon={download(color.white)}
        title="Déposer un devis"
        titleColor={color.white}
        dividerColor={color.white}
        onPress={press}
        {...green}
      />
      <LHButtons
        icon={download(color.forestGreen)}
        dividerColor={color.forestGreen}
        title="Télécharger"
        {...dashed}
      />
      <Row>
        {[0, 1].map((option) => (
          <CheckBox key={option} isChecked={choice === option} onChange={() => setChoice(option)}>
            <Text>Choix {option}</Text>
          </CheckBox>
        ))}
        <Text>{nullableText('')}</Text>
        <Divider width={scale(1)} height={scale(17)} color={color.grey} />
        <Text>{nullableText('Casablanca')}</Text>
        <BorderDivider borderLeftWidth={1} borderLeftColor={color.grey} height={9} />
        <Text>{nullableText(0)}</Text>
      </Row>
      <Divider height={scale(1)} color={color.alto} />
      <BorderDivider borderBottomWidth={1} borderBottomColor={color.alto} height={1} />

      <View style={styles.strip}>
        <NavigationBar
          type={NavigationBarTypes.push}
          pop={press}
          whiteIcons
          leftIconText="Retour vers la liste"
          addCancelIcon
          cancel={press}
          accessibilityLabel="bar"
        />
        <NavigationBar addCancelIcon cancel={press} />
      </View>
      <NavigationBar type={NavigationBarTypes.push} />
      <LHHeader title="Pharmacies de garde" leftIcons={<BackArrow onPress={press} />} />
      <LHHeader
        title="Prendre un rendez-vous médical en ligne"
        leftIcons={<BackArrow onPress={press} />}
        leftTitle
      />
      <LsHeader title="Modification du RIB" pop={press} />
      <LsHeader
        title="Mon compte bancaire"
        pop={press}
        rightIcon="clockHistoryIcon"
        rightWidthIcon={scale(20)}
        rightHeightIcon={scale(20)}
        onRightIconPress={press}
      />

      <DocumentsToastContent />
      <View style={styles.strip}>
        <DocumentsToastContent whiteColor />
      </View>
      <LegalNoticeAcceptance
        componentId="showcase"
        acceptedLegalNotice={form.acceptedLegalNotice}
        onChange={(field, value) => setForm({ [field]: value })}
      />
      <LegalNoticeAcceptance componentId="showcase" onChange={press} checkBoxOnly />

      <View style={styles.grounds}>
        {[false, true].map((isSplashScreen) => (
          <View key={String(isSplashScreen)} style={windowDimensions}>
            <BackgroundImage isSplashScreen={isSplashScreen} />
          </View>
        ))}
      </View>
      {isLoading && <Loading onEnd={() => setLoading(false)} />}
    </>
  );
}

/** Only the body waits. */
function Waiting({ onPress }: { onPress: () => void }) {
  // Its button flips this value and sits outside the LoadingIndicator, as the back arrow does, so
  // both stay within reach while the body waits and the same button can end the wait. The body's
  // own area counts taps through onPress, which shows whether they pass during the wait.
  const [isLoading, setLoading] = useState(false);
  return (
    <View style={styles.waiting}>
      <Row>
        <BackArrow onPress={onPress} tint={color.black} accessibilityLabel="Quitter" />
        <Touchable onPress={() => setLoading(!isLoading)} style={styles.area}>
          <Text>Attente du corps</Text>
        </Touchable>
      </Row>
      <LoadingIndicator isLoading={isLoading}>
        <Touchable onPress={onPress} style={styles.area}>
          <Text>Corps</Text>
        </Touchable>
      </LoadingIndicator>
    </View>
  );
}

/**
 * The initializer of useState runs for the first render and not for later ones, so taps that
 * redraw the page do not start more timers. After 4000 ms onEnd clears isLoading in Controls,
 * which removes this component; the next press on "Chargement" mounts a new one with a new timer.
 */
function Loading({ onEnd }: { onEnd: () => void }) {
  // Time enough to try what it covers.
  useState(() => setTimeout(onEnd, 4000));
  // Given no children, unlike the one in Waiting, since there is no body here to hold back.
  return <LoadingIndicator isLoading />;
}

/**
 * A const arrow function is not hoisted as Controls and Waiting are, but they use it while
 * rendering, when the module has already been evaluated.
 */
const Row = ({ children }: { children: ReactNode }) => <View style={styles.row}>{children}</View>;

/**
 * The green of strip is what makes the white icons and the white text placed on it visible.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 24 },
  area: { padding: 12, borderRadius: 8, backgroundColor: color.wildSand },
  waiting: { height: 190, gap: 8 },
  strip: { paddingVertical: 8, backgroundColor: color.forestGreen },
  grounds: { gap: 16 },
});
