/*
 * Shows a title, paragraphs and a closing button in a bottom sheet. Its one state is the index of
 * the chosen tab: the tabs set it, the paragraphs are picked by it, and the sheet gets it as its
 * page. Closing puts it back to 0, so the sheet opens on its first tab again. The owner and the
 * button work the same sheet handle, one to open it and the other to close it.
 */
import { type Ref, useImperativeHandle, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { type TextKey, translate } from '../../core/i18n/translate';
import { color } from '../../core/theme/color';
import { font } from '../../core/theme/fonts';
import { text } from '../../core/theme/texts';
import { scale, verticalScale } from '../../core/theme/windowDimensions';
import { Divider } from '../basics/Divider';
import { BottomSheet, type BottomSheetHandle } from '../bottomSheet/BottomSheet';
import { DialogTitle } from '../layer/Dialog';
import { TextButton } from '../popups/TextButton';
import { keepMarks } from '../styledText/runs';
import { Tabs } from '../tabs/Tabs';
import { InfoParagraph, type InfoText } from './InfoParagraph';

export type InfoTab = { title: TextKey; texts: readonly InfoText[] };

/**
 * Either tabs or texts are given, not both. With tabs there must be at least one, because the
 * first render already reads the texts of the tab at index 0.
 */
type Props = {
  /** The owner opens the sheet with it. */
  ref: Ref<BottomSheetHandle>;
  title: TextKey;
  height?: number;
  /** What the button says that closes the sheet. */
  button?: TextKey;
  /** Identifies texts that are known by something else than their keys. */
  ids?: Partial<Record<string, string>>;
} & (
  | { tabs: readonly InfoTab[]; texts?: undefined }
  | { tabs?: undefined; texts: readonly InfoText[] }
);

/** Explains something: texts to read, in tabs where there are many. Their keys are also their ids. */
export function InfoSheet(props: Props) {
  // Tabs and texts are taken out in one statement, which lets TypeScript conclude from a check of
  // `tabs` that `texts` is there in the other case.
  const { ref, title, height = verticalScale(485), tabs, texts } = props;
  const { button = 'pec_messing_doc_rbsheet_button', ids } = props;
  // With ids { a_key: 'known' }, "a_key" gives "known", and a key that is not listed gives itself.
  const idOf = (key: string) => ids?.[key] ?? key;
  const [tab, setTab] = useState(0);
  const sheet = useRef<BottomSheetHandle>(null);
  // The button below needs the handle too, so the sheet keeps its own ref and passes the handle
  // on. React attaches the refs of children before it runs this, so `current` is set by then.
  useImperativeHandle(ref, () => sheet.current!, []);
  return (
    <BottomSheet
      ref={sheet}
      height={height}
      cornerRadius={scale(12)}
      onClose={() => setTab(0)}
      page={tab}
      header={
        <View style={styles.header}>
          <DialogTitle style={styles.title} testID={idOf(title)}>
            {keepMarks(translate(title))}
          </DialogTitle>
          {tabs ? (
            <Tabs titles={tabs.map((one) => one.title)} selected={tab} onChange={setTab} />
          ) : (
            <Divider height={1} color={color.alto} />
          )}
        </View>
      }
      footer={
        <View style={styles.footer}>
          <TextButton
            label={translate(button)}
            color={color.darkPastelGreen}
            labelStyle={styles.button}
            testID={idOf(button)}
            labelTestID={idOf(`${button}_text`)}
            onPress={() => sheet.current?.close()}
          />
        </View>
      }
    >
      <View style={styles.texts}>
        {(tabs ? tabs[tab]!.texts : texts).map((text) => (
          <InfoParagraph key={text[1]} text={text} testID={idOf(text[1])} />
        ))}
      </View>
    </BottomSheet>
  );
}

const styles = StyleSheet.create({
  header: { paddingHorizontal: scale(20) },
  title: {
    paddingVertical: scale(12),
    ...text.title,
  },
  texts: { gap: scale(10), paddingHorizontal: scale(20), paddingVertical: scale(16) },
  footer: {
    alignItems: 'flex-end',
    padding: scale(20),
    borderTopWidth: 1,
    borderColor: color.gallery,
  },
  button: { ...font.bold, fontSize: scale(16) },
});
