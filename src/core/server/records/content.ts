/** A list of the content server. */
export type ContentList<Attributes> = { data: ContentEntry<Attributes>[] };

export type ContentEntry<Attributes> = { id: number; attributes: Attributes };

/** A picture or a film. Its `url` is a path, to be put right behind the content server's address. */
export type ContentMedia = { data: { attributes: { url: string } } | null };

/** Names that an entry is tied to. */
export type ContentNames = { data: { attributes: { name: string } }[] };

/** What decides whether something is under maintenance now. */
type MaintenanceEnd = {
  /** ISO 8601; null: no end is known. */
  endTimer: string | null;
  /** Show the time left. */
  countDown: boolean;
};

/** Maintenance of a whole app. The publisher's other apps have entries of their own. */
export type AppMaintenanceEntry = ContentEntry<
  MaintenanceEnd & { appName: string; maintenanceGlobale: boolean }
>;

/** Maintenance of one feature. */
export type ModuleMaintenanceEntry = ContentEntry<
  MaintenanceEnd & { moduleName: string; maintenanceMode: boolean }
>;

/** A page that is shown to some members when their home opens. The highest id is the newest. */
export type Campaign = ContentEntry<{
  campaignActive: boolean;
  /** ISO 8601. */
  startDate: string | null;
  endDate: string | null;
  /** May hold a <green> part. */
  title: string;
  /** HTML. */
  content: string;
  /** The page has an action button. */
  redirection: boolean | null;
  /** What that button opens: "External", "FAQ", "LumoSos", "Contactez nous" or "Don du sang". */
  redirectTo: string | null;
  buttonLabelRedirection: string | null;
  /** Address for "External". */
  url: string | null;
  image?: ContentMedia | null;
  /** The contract types that it is for. */
  app_contract_types?: ContentNames;
  /** Accepted values (`name`) of fields of the member (`type`). */
  app_campaign_targetings?: { data: { attributes: { type: string; name: string } }[] };
}>;

/** A short film that presents the app. */
export type VideoEntry = ContentEntry<{
  title: string;
  description: string;
  cover: ContentMedia;
  video: ContentMedia;
}>;

/** The whole FAQ in one language. */
export type FaqContent = ContentList<{
  name: string;
  description?: string | null;
  icon?: ContentMedia;
  faq_questions?: ContentList<FaqQuestionAttributes>;
}>;

export type FaqQuestionAttributes = {
  question: string | null;
  /** HTML. */
  reponse: string | null;
  /** Meant for members who are logged in. */
  connected: boolean;
  /** Meant for visitors. */
  anonymous: boolean;
  Order: number | null;
  /** Members with these contract types see the question. */
  faq_contract_types?: ContentNames;
};
