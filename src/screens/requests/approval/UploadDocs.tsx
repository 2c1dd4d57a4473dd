/*
 * Lays out the last step before sending: a summary of the details already entered, one card for
 * each document slot, a help text and the send button. It holds no request state of its own. Slots
 * and their actions come from `uploads`, and a slot is addressed by its position in that list, so
 * cards, tips and actions have to follow the same order. The title is part of the scrolled
 * content, on a green band that the summary card partly covers.
 */
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { translate } from '../../../core/i18n/translate';
import { color } from '../../../core/theme/color';
import { text } from '../../../core/theme/texts';
import { scale } from '../../../core/theme/windowDimensions';
import type { Uploads } from '../../../core/uploads/useUploads';
import { DateBox } from '../../../ui/basics/DateBox';
import { BenifitPortrait } from '../../../ui/beneficiaries/BenifitPortrait';
import type { BenifitRecord } from '../../../ui/beneficiaries/reorderBenifits';
import { LightGreenButton } from '../../../ui/buttons/LightGreenButton';
import { cardStyles } from '../../../ui/documents/missingDocs/cardStyles';
import { MissingDocCard } from '../../../ui/documents/missingDocs/MissingDocCard';
import { margin } from '../../../ui/pages/margin';
import { PecHelp } from '../kit/PecHelp';
import { useDocumentTips } from '../kit/useDocumentTips';
import { cards } from './cards';
import type { PecForm } from './pecRules';

/**
 * What the summary card needs, kept apart from the upload props so that `UploadDocs` can pass it
 * on in one spread.
 */
type RequestProps = {
  benifit: BenifitRecord;
  /** The member's photo, a base64 JPEG. */
  avatar: string | null;
  /**
   * The summary reads the doctor, the date, the phone number and the email from it.
   */
  form: PecForm;
  /** The kind of provider, by its name. */
  prestationType: string;
};

type Props = RequestProps & {
  /** Scrolls with the step. */
  title: ReactNode;
  uploads: Uploads;
  /**
   * While false, the send button gets no press handler at all. `useCreatePec` also sets it to true
   * when the form asks for no documents.
   */
  canSubmit: boolean;
  submit: () => void;
};

/** What the request says so far, and the documents that go with it. */
export function UploadDocs({ title, uploads, canSubmit, submit, ...request }: Props) {
  // Gives the extra props of a card from its slot's position, the same index that `toggle` and
  // `chooseSource` receive below.
  const tipOf = useDocumentTips(uploads.slots);
  const { bottom } = useSafeAreaInsets();
  return (
    <ScrollView
      style={styles.step}
      showsVerticalScrollIndicator={false}
      contentContainerStyle={{ paddingBottom: bottom + scale(20) }}
      bounces={false}
    >
      <View style={styles.band}>{title}</View>
      <View style={[cardStyles.page, styles.page]}>
        <RequestCard {...request} />
        {uploads.slots.map((slot, position) => (
          <MissingDocCard
            key={slot.code}
            {...slot}
            showMissingDocs={slot.showDocs}
            onPressAccordionIcon={() => uploads.toggle(position)}
            onAddButtonPress={() => uploads.chooseSource(position)}
            onPressCancel={uploads.askToRemove}
            hideInfoButtons
            accessibilityLabel="create_pec_list_document"
            {...tipOf(position)}
          />
        ))}
        <View style={cardStyles.column}>
          <PecHelp text="create_pec_info_help_text" />
        </View>
        <LightGreenButton
          title={translate('demande_pec_save_button')}
          onPress={canSubmit ? submit : undefined}
          testID="demande_pec_save_button"
        />
      </View>
    </ScrollView>
  );
}

/**
 * Read-only recap of the earlier steps. The portrait is hidden from screen readers, as the name
 * stands next to it in text. The email is optional, and an empty one is left out together with its
 * label, so no bare heading remains.
 */
const RequestCard = ({ benifit, avatar, form, prestationType }: RequestProps) => (
  <View style={[cards.card, cardStyles.column]}>
    <View style={cards.benifit}>
      <View aria-hidden>
        <BenifitPortrait benifit={benifit} photo={avatar} />
      </View>
      <View style={cards.texts}>
        <Text style={cards.name}>{benifit.completName}</Text>
        <Text style={cards.detail}>{translate('create_pec_added_in', benifit.addedIn)}</Text>
      </View>
    </View>
    <View style={[styles.row, styles.centred]}>
      <View style={cards.texts}>
        <Text style={styles.value}>{prestationType}</Text>
        <Text style={cards.detail}>{form.docterName}</Text>
      </View>
      <DateBox date={form.consultationDate} />
    </View>
    <View style={styles.row}>
      <Contact
        label={translate('create_pec_benifit_phone_number')}
        value={form.benifitPhoneNumber}
      />
      {form.benifitEmail !== '' && (
        <View style={styles.email}>
          <Contact label={translate('pec_detail_mail')} value={form.benifitEmail} />
        </View>
      )}
    </View>
  </View>
);

/**
 * A caption above its value, used for both the phone number and the email.
 */
const Contact = ({ label, value }: { label: string; value: string }) => (
  <View style={styles.contact}>
    <Text style={styles.label}>{label}</Text>
    <Text style={styles.value}>{value}</Text>
  </View>
);

/** How far the request's card reaches into the green band. */
const overlap = scale(40);

/**
 * The band's bottom padding and the negative margin of `page` both use `overlap` and have to
 * change together. The band adds 40 + 16 scaled units below the title and the page moves up by 40,
 * which leaves 16 of green between the title and the page's top edge.
 */
const styles = StyleSheet.create({
  // Under the edge of the head, or a line would show between the two greens.
  step: { marginTop: -1 },
  band: {
    paddingHorizontal: margin,
    paddingBottom: overlap + scale(16),
    backgroundColor: color.forestGreen,
  },
  page: { marginTop: -overlap },
  row: {
    flexDirection: 'row',
    gap: scale(12),
    paddingTop: scale(14),
    borderTopWidth: 1,
    borderColor: color.gallery,
  },
  centred: { alignItems: 'center' },
  contact: { gap: scale(2) },
  // All the room that the phone number leaves.
  email: { flex: 1 },
  label: text.caption,
  value: text.entry,
});
