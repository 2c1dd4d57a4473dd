import { i18n } from '../../i18n/i18n';
import { AppConfig } from '../../settings/AppConfig';
import type {
  AppMaintenanceEntry,
  Campaign,
  FaqContent,
  ModuleMaintenanceEntry,
  VideoEntry,
} from '../records/content';
import { asVisitor } from './calls';

/** The content server gets its queries as they stand here, brackets included. */
const published = <Answer>(path: string) => asVisitor.get<Answer>(AppConfig.strapiUrl + path);

export const contentOperations = {
  /** In the current language. */
  getFaq: () =>
    published<FaqContent>(
      '/api/faq-categories?populate[0]=icon&populate[1]=faq_questions' +
        '&populate[2]=faq_questions.faq_contract_types&pagination[limit]=10000' +
        `&locale[0]=${i18n.language}`,
    ),

  getVideos: () =>
    published<{ data: VideoEntry[] }>(
      '/api/ls-videotheques?populate[1]=cover&pagination[limit]=100&populate[2]=video',
    ),

  getMaintenanceMode: () => published<{ data: AppMaintenanceEntry[] }>('/api/app-maintenances'),

  getModulesMaintenanceMode: () =>
    published<{ data: ModuleMaintenanceEntry[] }>('/api/module-maintenances'),

  getCampaign: () => published<{ data: Campaign[] }>('/api/app-campaigns?populate=*'),
};
