/*
 * Lists the providers it is given in a bottom sheet, with a row for each that opens the details,
 * calls or leads the way. Calling and leading go through the links module and then openCsat, which
 * in this finder closes the sheets and offers the survey.
 */
import type { Ref } from 'react';
import { AnalyticsTags } from '../../../core/analytics/AnalyticsTags';
import { fireTag } from '../../../core/analytics/fireTag';
import { translate } from '../../../core/i18n/translate';
import type { Establishment } from '../../../core/server/records/finders';
import { verticalScale } from '../../../core/theme/windowDimensions';
import type { BottomSheetHandle } from '../../../ui/bottomSheet/BottomSheet';
import { PlaceRow } from '../kit/PlaceRow';
import { ResultsSheet } from '../kit/ResultsSheet';
import { type EstablishmentKind, kinds } from './establishmentsTypes';
import { callEstablishment, leadTo } from './links';

type Props = {
  ref: Ref<BottomSheetHandle>;
  establishments: readonly Establishment[];
  kind: EstablishmentKind | null;
  /**
   * Distances are left out for a city, where the phone's position plays no part in the search.
   */
  isAround: boolean;
  /** Where was searched. */
  place: string;
  openDetails: (establishment: Establishment) => void;
  openCsat: () => void;
};

/** The providers of the chosen kind. */
export function CenterRbsheetList({ establishments, kind, isAround, place, ...props }: Props) {
  // The sheet is rendered before a card has been chosen, when kind is null; the first kind then
  // lends its texts, while the title stays empty.
  const { missing } = kind ?? kinds[0]!;
  return (
    <ResultsSheet
      ref={props.ref}
      height={verticalScale(420)}
      title={kind?.type ?? ''}
      place={place}
      count={establishments.length}
      emptyText={translate(isAround ? missing.around : missing.city, place)}
    >
      {establishments.map((establishment, position) => (
        <PlaceRow
          // biome-ignore lint/suspicious/noArrayIndexKey: they have no other identity
          key={position}
          name={establishment.name}
          address={establishment.address}
          distance={isAround ? establishment.distance : undefined}
          onPress={() => props.openDetails(establishment)}
          phone={establishment.phone}
          onCall={() => {
            fireTag(AnalyticsTags.establishmentCall);
            callEstablishment(establishment);
            // The survey comes last, because openCsat also closes this sheet.
            props.openCsat();
          }}
          onDirection={() => {
            fireTag(AnalyticsTags.establishmentItinerary);
            leadTo(establishment);
            props.openCsat();
          }}
        />
      ))}
    </ResultsSheet>
  );
}
