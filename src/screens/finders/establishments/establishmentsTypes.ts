import type { ComponentType } from 'react';
import type { SvgProps } from 'react-native-svg';
import { LaboratoryIcon } from '../../../assets/finders/LaboratoryIcon';
import { RadiologyIcon } from '../../../assets/finders/RadiologyIcon';
import { CareCentreIcon } from '../../../assets/startup/shortcuts/CareCentreIcon';
import { type AnalyticsTag, AnalyticsTags } from '../../../core/analytics/AnalyticsTags';
import type { TextKey } from '../../../core/i18n/translate';
import type {
  Establishment,
  EstablishmentsSearchResult,
} from '../../../core/server/records/finders';

/** Kinds of care providers as the servers name them, in every language. */
export const establishmentsTypes = {
  labo: 'Laboratoire',
  clinique: 'Clinique',
  pharmacie: 'Pharmacie',
  optique: 'Optique',
  kinesitherapeutes: 'Kinesitherapeute',
  laboCompleteName: "Laboratoire d'analyse",
  radiologie: 'Cabinet de radiologie',
  radiologieShortName: 'Radiologie',
} as const;

export type EstablishmentKind = {
  /** Where the answer of a search lists them. */
  field: 'laboratories' | 'radiologies' | 'clinics';
  label: string;
  type: string;
  Icon: ComponentType<SvgProps>;
  tag: AnalyticsTag;
  tourText: TextKey;
  /** For one or none, and for more. */
  found: readonly [TextKey, TextKey];
  /** When there is none around the member, or in a city. */
  missing: { around: TextKey; city: TextKey };
};

const founded = ['referenciel_cards_founded', 'referenciel_cards_founded_plural'] as const;

/** The kinds that the finder shows, in the order of their cards. */
export const kinds: readonly EstablishmentKind[] = [
  {
    field: 'laboratories',
    label: establishmentsTypes.labo,
    type: establishmentsTypes.laboCompleteName,
    Icon: LaboratoryIcon,
    tag: AnalyticsTags.laboratoriesFound,
    tourText: 'approuved_establishments_design_system_labo_toorguide',
    found: founded,
    missing: {
      around: 'approuved_establishments_design_system_rbsheet_no_labo',
      city: 'approuved_establishments_design_system_rbsheet_no_labo_city',
    },
  },
  {
    field: 'radiologies',
    label: establishmentsTypes.radiologieShortName,
    type: establishmentsTypes.radiologie,
    Icon: RadiologyIcon,
    tag: AnalyticsTags.radiologiesFound,
    tourText: 'approuved_establishments_design_system_radio_toorguide',
    found: founded,
    missing: {
      around: 'approuved_establishments_design_system_rbsheet_no_radio',
      city: 'approuved_establishments_design_system_rbsheet_no_radio_city',
    },
  },
  {
    field: 'clinics',
    label: establishmentsTypes.clinique,
    type: establishmentsTypes.clinique,
    Icon: CareCentreIcon,
    tag: AnalyticsTags.clinicsFound,
    tourText: 'approuved_establishments_design_system_clinique_toorguide',
    found: ['referenciel_cards_founded_with_e', 'referenciel_cards_founded_with_e_plural'],
    missing: {
      around: 'approuved_establishments_design_system_rbsheet_no_clinique',
      city: 'approuved_establishments_design_system_rbsheet_no_clinique_city',
    },
  },
];

/** Those of a kind that a search has found. */
export const providersOf = (
  found: EstablishmentsSearchResult | null,
  kind: EstablishmentKind | null,
): readonly Establishment[] => (kind && found?.[kind.field]) || [];
