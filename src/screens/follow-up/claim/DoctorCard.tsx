/*
 * Shows the adviser on a foldable card: portrait, name and band stay visible when it is folded,
 * the rest appears when it opens. A null or missing adviser leaves the labels in place with
 * undefined values, as each field is read with `?.`. Names and addresses pass through
 * `capitalised`, where "12 rue al-amal" becomes "12 Rue Al-amal": only the start and whitespace
 * begin a word, a hyphen doesn't.
 */
import { translate } from '../../../core/i18n/translate';
import type { DossierCorrespondence } from '../../../core/server/records/claims';
import { Appointment } from '../kit/cards/Appointment';
import { CallButton } from '../kit/cards/CallButton';
import { DoctorPortrait } from '../kit/cards/DoctorPortrait';
import { Foldable } from '../kit/cards/Foldable';
import { Person } from '../kit/cards/Person';
import { Place } from '../kit/cards/Place';
import { Rule } from '../kit/cards/Rule';
import { Value, ValueRow } from '../kit/cards/ValueRow';

type Props = { adviser?: DossierCorrespondence | null };

/** The insurer's medical adviser whom the member has to visit. */
export function DoctorCard({ adviser }: Props) {
  // For display only, with all whitespace taken out: "01 23 45" reads "012345". The call button
  // below gets the number as it was sent.
  const phone = adviser?.doctorPhoneNumber?.replace(/\s/g, '');
  return (
    <Foldable title={translate('pec_detail_doctor_coordonnees')} whenOpen="up">
      {(isOpen) => (
        <>
          <Rule />
          <Person
            portrait={<DoctorPortrait />}
            name={capitalised(adviser?.doctor)}
            band={adviser?.pattern}
          />
          {isOpen && (
            <>
              <ValueRow>
                <Value title={translate('pec_detail_applicant_address')}>
                  {capitalised(adviser?.doctorAdress)}
                </Value>
              </ValueRow>
              <ValueRow>
                <Value title={translate('pec_detail_doctor_cabinet')}>{phone}</Value>
                <Value title={translate('pec_detail_city_key')} isNarrow>
                  <Place name={capitalised(adviser?.doctorCity)} />
                </Value>
              </ValueRow>
              <Rule />
              <Appointment />
              <CallButton phone={adviser?.doctorPhoneNumber} label="pharmacy_card_call" />
            </>
          )}
        </>
      )}
    </Foldable>
  );
}

/** Begins each word with a capital, and leaves the rest as it was sent. */
const capitalised = (text?: string | null) =>
  text?.replace(/(^|\s)(\S)/g, (_, space: string, letter: string) => space + letter.toUpperCase());
