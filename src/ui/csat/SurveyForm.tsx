/*
 * Lays out a survey from top to bottom: title and question, picture, the rating control given as
 * children, then one of two endings. While `isRated` is false the ending is a link to refuse; once
 * it is true, a comment field and a send button take its place. The form keeps no state, so the
 * rating and the comment live in the parent and come back through the callbacks.
 */
import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { SurveyPicture } from '../../assets/icons/SurveyPicture';
import { translate } from '../../core/i18n/translate';
import { color } from '../../core/theme/color';
import { text } from '../../core/theme/texts';
import { scale, verticalScale } from '../../core/theme/windowDimensions';
import { GreenButton } from '../buttons/GreenButton';
import { LHInputs } from '../inputs/LHInputs';
import { DialogTitle } from '../layer/Dialog';
import { TextButton } from '../popups/TextButton';

type Props = {
  title: string;
  question: string;
  /** The scale of hearts. */
  children: ReactNode;
  /** With a rating the member may comment and send, without one only refuse. */
  isRated: boolean;
  /**
   * Null until the member has written something. The field itself is given an empty string then,
   * while the parent still holds null to send.
   */
  comment: string | null;
  commentPlaceholder?: string;
  onComment: (comment: string) => void;
  /**
   * Takes no arguments: the parent adds the rating and the comment that it holds.
   */
  onSend: () => void;
  onRefuse: () => void;
};

/**
 * `pictureHeight` and `styles` are declared below but read only at render, when the module has
 * finished loading. Both are computed once, not at each render.
 */
export function SurveyForm(props: Props) {
  return (
    <View style={styles.form}>
      <View style={styles.texts}>
        <DialogTitle style={styles.title}>{props.title}</DialogTitle>
        <Text style={styles.question}>{props.question}</Text>
      </View>
      <SurveyPicture width={scale(290)} height={pictureHeight} style={styles.picture} />
      {props.children}
      {props.isRated ? (
        <View style={styles.answer}>
          <Text style={styles.more}>{translate('csat_tell_us_more')}</Text>
          <LHInputs
            type="textArea"
            value={props.comment ?? ''}
            onChange={props.onComment}
            placeholder={props.commentPlaceholder}
            label={translate('csat_tell_us_more')}
          />
          <GreenButton
            title={translate('forgot_password_send_button')}
            height={scale(53)}
            onPress={props.onSend}
          />
        </View>
      ) : (
        <View style={styles.refusal}>
          <TextButton
            label={translate('csat_not_now')}
            labelStyle={styles.link}
            color={color.greyishBrown}
            onPress={props.onRefuse}
          />
        </View>
      )}
    </View>
  );
}

/** On a low window it leaves the button its room: sheets are as high as that allows, texts as wide. */
const pictureHeight = Math.min(scale(216), verticalScale(520) - scale(305));

/**
 * The refusal has its own vertical padding because it stands alone where the field and the button
 * would otherwise be.
 */
const styles = StyleSheet.create({
  form: { gap: scale(10), paddingHorizontal: scale(20), paddingBottom: scale(14) },
  texts: { gap: scale(4) },
  title: text.pageTitle,
  question: {
    ...text.detail,
    lineHeight: scale(19),
  },
  picture: { alignSelf: 'center' },
  answer: { gap: scale(8) },
  more: text.entry,
  refusal: { alignItems: 'center', paddingVertical: scale(14) },
  link: { textDecorationLine: 'underline' },
});
