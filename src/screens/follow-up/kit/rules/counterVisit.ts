import { type TextKey, translate } from '../../../../core/i18n/translate';
import type { CounterVisitType } from '../../../../core/server/records/folders';
import { entryOf } from '../../../../core/tables/entryOf';

/** Where the insurer's medical adviser sees the member, or only his file. */
export const counterVisitType = {
  office: 'CV_OFFICE',
  hospital: 'CV_HOSPITAL',
  folder: 'CV_FOLDER',
  home: 'CV_HOME',
} as const satisfies Record<string, CounterVisitType>;

type Texts = { title: TextKey; description: TextKey };

const onFolder: Texts = {
  title: 'counter_visit_folder_title',
  description: 'counter_visit_folder_description',
};

const texts: Record<CounterVisitType, Texts> = {
  [counterVisitType.folder]: onFolder,
  [counterVisitType.hospital]: {
    title: 'counter_visit_hospital_title',
    description: 'counter_visit_hospital_description',
  },
  [counterVisitType.office]: {
    title: 'counter_visit_office_title',
    description: 'counter_visit_office_description',
  },
  [counterVisitType.home]: {
    title: 'counter_visit_home_title',
    description: 'counter_visit_home_description',
  },
};

type Type = string | null | undefined;

const textsOf = (type: Type) => entryOf(texts, type) ?? onFolder;

/** What kind of visit it is. Holds "<bold>". */
export const counterVisitName = (type: Type): string => translate(textsOf(type).title);

/** What the member has to do. Those who are visited read the adviser's name. Holds "<bold>". */
export const counterVisitDescriptions = (type: Type, doctor?: string | null): string =>
  translate(textsOf(type).description, doctor);
