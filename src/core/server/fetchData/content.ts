/*
 * Reads what the publisher provides: questions and answers, films, campaigns and notices of
 * maintenance. Each operation pairs a path with the shape its answer must have; the request
 * carries no token, and an answer of another form rejects.
 */
import { i18n } from '../../i18n/i18n';
import { AppConfig } from '../../settings/AppConfig';
import {
  appMaintenances,
  campaigns,
  faqContent,
  moduleMaintenances,
  videos,
} from '../records/content';
import type { Shape } from '../shapes';
import { asVisitor, expecting } from './calls';

/** The content server gets its queries as they stand here, brackets included. */
const published = <Content>(content: Shape<Content>, path: string) =>
  expecting(content, asVisitor.get(AppConfig.strapiUrl + path));

/**
 * The paths are built at the call, so a change of language counts from the next getFaq on.
 */
export const contentOperations = {
  /** In the current language. */
  getFaq: () =>
    published(
      faqContent,
      '/api/faq-categories?populate[0]=icon&populate[1]=faq_questions' +
        '&populate[2]=faq_questions.faq_contract_types&pagination[limit]=10000' +
        `&locale[0]=${i18n.language}`,
    ),

  // Strapi leaves out media unless `populate` names them.
  getVideos: () =>
    published(
      videos,
      '/api/ls-videotheques?populate[1]=cover&pagination[limit]=100&populate[2]=video',
    ),

  getMaintenanceMode: () => published(appMaintenances, '/api/app-maintenances'),

  getModulesMaintenanceMode: () => published(moduleMaintenances, '/api/module-maintenances'),

  getCampaign: () => published(campaigns, '/api/app-campaigns?populate=*'),
};
