/*
 * Draws a small screen whose buttons bring up one of three endings. A single state value, `shown`,
 * picks the ending, so two can't be up together: the bands are added below the buttons, while the
 * page is returned in place of the whole screen. The green band leaves through its `onEnd`, the
 * white one through its close button and the page through its own button. All of these call the
 * same `hide`, which puts the state back to undefined.
 */
import { useState } from 'react';
import { Button, StyleSheet, Text, View } from 'react-native';
import { SmileEmoji } from '../assets/popups/SmileEmoji';
import { translate } from '../core/i18n/translate';
import { scale, windowDimensions } from '../core/theme/windowDimensions';
import { GreenButton } from '../ui/buttons/GreenButton';
import { DocumentsToastContent } from '../ui/consent/DocumentsToastContent';
import { SuccessPage, successTexts } from '../ui/pages/SuccessPage';
import { TextButton } from '../ui/popups/TextButton';
import { StyledText } from '../ui/styledText/StyledText';
import { Toast } from '../ui/toast/Toast';

type Shown = 'green' | 'white' | 'page';

/** How requests end: the bands over a screen, and the page in place of one. */
export default function Endings() {
  // Undefined means that no ending is up, which is also how the screen starts.
  const [shown, setShown] = useState<Shown>();
  const [presses, setPresses] = useState(0);
  const hide = () => setShown(undefined);
  // This return must stay below the `useState` calls, since hooks have to run in the same order on
  // each render. Endings itself stays mounted behind the page, so the count survives: after two
  // presses, opening and leaving the page still shows 2.
  if (shown === 'page') return <Page onLeave={hide} />;
  return (
    <View style={styles.screen}>
      <Text>Appuis : {presses}</Text>
      <Button title="Compter" onPress={() => setPresses(presses + 1)} />
      <Button title="Bande verte" onPress={() => setShown('green')} />
      <Button title="Bande blanche" onPress={() => setShown('white')} />
      <Button title="Page" onPress={() => setShown('page')} />
      {shown === 'green' && (
        <Toast from={100} to={0} isGreen onEnd={hide}>
          <DocumentsToastContent whiteColor />
        </Toast>
      )}
      {shown === 'white' && (
        <Toast from={50} to={20}>
          <DocumentsToastContent />
          <TextButton label={translate('alert_close')} onPress={hide} />
        </Toast>
      )}
    </View>
  );
}

const Page = ({ onLeave }: { onLeave: () => void }) => (
  <View style={styles.page}>
    <SuccessPage
      drawing={<SmileEmoji width={scale(64)} height={scale(64)} />}
      title={translate('create-amc-success-title')}
      button={<GreenButton title={translate('ok')} onPress={onLeave} />}
    >
      <Text style={successTexts.statement}>{translate('create-amc-success-first-paragraph')}</Text>
      <StyledText
        text={translate('create-amc-success-reference', '1234567')}
        style={successTexts.text}
      />
    </SuccessPage>
  </View>
);

/**
 * The page takes the full window height, and its negative margin pulls it 16 units past its
 * container on each side.
 */
const styles = StyleSheet.create({
  screen: { gap: 8, paddingTop: 120 },
  page: { height: windowDimensions.height, margin: -16 },
});
