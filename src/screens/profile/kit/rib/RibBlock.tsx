import { StyleSheet, Text, View } from 'react-native';
import type { TextKey } from '../../../../core/i18n/translate';
import { color } from '../../../../core/theme/color';
import { font } from '../../../../core/theme/fonts';
import { scale } from '../../../../core/theme/windowDimensions';
import { Explained } from './Explained';
import { RibCard, type RibCardProps } from './RibCard';
import { RibDocument, type RibDocumentProps } from './RibDocument';
import { ribStatusOf } from './ribStatus';

type Props = RibCardProps & {
  /** In place of what its status has to say. */
  text?: TextKey;
  /** Why it was refused. */
  reason?: string | null;
  document?: RibDocumentProps | null;
};

/** A bank account or a request, with all that there is to know about it. */
export function RibBlock({ text, reason, document, ...card }: Props) {
  const status = ribStatusOf(card.codeStatus);
  return (
    <View style={styles.block}>
      <Explained title={status.title} text={text ?? status.text} isInCapitals />
      {card.codeStatus === 'R' && !!reason && <Text style={styles.reason}>{reason}</Text>}
      <RibCard {...card} />
      {document && <RibDocument {...document} />}
    </View>
  );
}

const styles = StyleSheet.create({
  block: { gap: scale(14) },
  reason: { ...font.bold, fontSize: scale(14), lineHeight: scale(20), color: color.carnation },
});
