import {
  flag,
  list,
  number,
  orElse,
  readable,
  record,
  type Shape,
  spare,
  text,
  usableList,
} from '../shapes';

/** A list of the content server. */
export type ContentList<Attributes> = { data: ContentEntry<Attributes>[] };

export type ContentEntry<Attributes> = { id: number; attributes: Attributes };

const entries = <Attributes extends object>(attributes: Shape<Attributes>) =>
  usableList(
    record<ContentEntry<object>>({ id: number, attributes }) as Shape<ContentEntry<Attributes>>,
  );
const published = <Attributes extends object>(attributes: Shape<Attributes>) =>
  record<ContentList<Attributes>>({ data: entries(attributes) });

/** A picture or a film. Its `url` is a path, to be put right behind the content server's address. */
export type ContentMedia = { data?: { attributes: { url: string } } | null };

const file = record<{ attributes: { url: string } }>({ attributes: record({ url: text }) });
const picture = spare(record<ContentMedia>({ data: file }));

/** Names that an entry is tied to. */
export type ContentNames = { data: { attributes: { name: string } }[] };

const names = record<ContentNames>({ data: list(record({ attributes: record({ name: text }) })) });

/** What decides whether something is under maintenance now. */
type MaintenanceEnd = {
  /** ISO 8601; null: no end is known. */
  endTimer?: string | null;
  /** Show the time left. */
  countDown: boolean;
};

const end = { ...readable('endTimer'), countDown: flag };

type AppMaintenance = MaintenanceEnd & { appName: string; maintenanceGlobale: boolean };

/** Maintenance of a whole app. The publisher's other apps have entries of their own. */
export type AppMaintenanceEntry = ContentEntry<AppMaintenance>;

export const appMaintenances = published(
  record<AppMaintenance>({ appName: text, maintenanceGlobale: flag, ...end }),
);

type ModuleMaintenance = MaintenanceEnd & { moduleName: string; maintenanceMode: boolean };

/** Maintenance of one feature. */
export type ModuleMaintenanceEntry = ContentEntry<ModuleMaintenance>;

export const moduleMaintenances = published(
  record<ModuleMaintenance>({ moduleName: text, maintenanceMode: flag, ...end }),
);

type CampaignPage = {
  campaignActive: boolean;
  /** ISO 8601. */
  startDate?: string | null;
  endDate?: string | null;
  /** May hold a <green> part. */
  title: string;
  /** HTML. */
  content: string;
  /** The page has an action button. */
  redirection: boolean;
  /** What that button opens: "External", "FAQ", "LumoSos", "Contactez nous" or "Don du sang". */
  redirectTo?: string | null;
  buttonLabelRedirection?: string | null;
  /** Address for "External". */
  url?: string | null;
  image?: ContentMedia | null;
  /** The contract types that it is for. */
  app_contract_types?: ContentNames | null;
  app_campaign_targetings?: Targetings | null;
};

/** Accepted values (`name`) of fields of the member (`type`). */
type Targetings = { data: { attributes: { type: string; name: string } }[] };

/** A page that is shown to some members when their home opens. The highest id is the newest. */
export type Campaign = ContentEntry<CampaignPage>;

/** Those that nobody can read make a campaign one for nobody, not for all. */
const targetings = record<Targetings>({
  data: usableList(record({ attributes: record({ type: text, name: text }) })),
});
/** Each stays in the list, whatever it lacks: the newest decides, also when it is for nobody. */
export const campaigns = published(
  record<CampaignPage>({
    campaignActive: flag,
    redirection: flag,
    title: orElse(text, ''),
    content: orElse(text, ''),
    ...readable('startDate', 'endDate', 'redirectTo', 'buttonLabelRedirection', 'url'),
    image: picture,
    app_contract_types: spare(names),
    app_campaign_targetings: spare(targetings),
  }),
);

type Video = {
  title: string;
  description: string;
  cover?: ContentMedia | null;
  video: ContentMedia;
};

/** A short film that presents the app. */
export type VideoEntry = ContentEntry<Video>;

export const videos = published(
  record<Video>({
    title: orElse(text, ''),
    description: orElse(text, ''),
    cover: picture,
    video: record({ data: file }),
  }),
);

type FaqTheme = {
  name: string;
  description?: string | null;
  icon?: ContentMedia | null;
  faq_questions?: ContentList<FaqQuestionAttributes> | null;
};

/** The whole FAQ in one language. */
export type FaqContent = ContentList<FaqTheme>;

export type FaqQuestionAttributes = {
  question?: string | null;
  /** HTML. */
  reponse?: string | null;
  /** Meant for members who are logged in. */
  connected: boolean;
  /** Meant for visitors. */
  anonymous: boolean;
  Order?: number | null;
  /** Members with these contract types see the question. */
  faq_contract_types?: ContentNames | null;
};

const faqQuestion = record<FaqQuestionAttributes>({
  ...readable('question', 'reponse'),
  connected: flag,
  anonymous: flag,
  Order: spare(number),
  faq_contract_types: spare(names),
});
const faqTheme = record<FaqTheme>({
  name: text,
  ...readable('description'),
  icon: picture,
  faq_questions: spare(published(faqQuestion)),
});
export const faqContent = published(faqTheme);
