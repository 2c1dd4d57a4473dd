/*
 * Serves the content calls as GET routes on one Hono app. The maintenance and campaign lists are
 * read from `publications` on each call, so a list replaced there shows in the next answer, while
 * the videos are a constant.
 */
import { serveStatic } from '@hono/node-server/serve-static';
import { Hono } from 'hono';
import type { World } from '../world.ts';
import { bloodDonationPage } from './bloodDonation.ts';
import { faqContent } from './faq/faqContent.ts';
import { videos } from './videos.ts';

/** The content server: what the publisher writes, and its pictures and films. */
export function contentRoutes({ publications }: World): Hono {
  const routes = new Hono();

  // Only the exact value "ar" selects Arabic; a missing or different locale gets French.
  routes.get('/api/faq-categories', (c) =>
    c.json(faqContent(c.req.query('locale[0]') === 'ar' ? 'ar' : 'fr')),
  );
  routes.get('/api/ls-videotheques', (c) => c.json({ data: videos }));
  routes.get('/api/app-maintenances', (c) => c.json({ data: publications.lists.appMaintenances }));
  routes.get('/api/module-maintenances', (c) =>
    c.json({ data: publications.lists.moduleMaintenances }),
  );
  routes.get('/api/app-campaigns', (c) => c.json({ data: publications.lists.campaigns }));

  // The insurer links to it; it is somebody else's.
  routes.get('/blood-donation', (c) => c.html(bloodDonationPage));

  routes.get(
    '/uploads/*',
    serveStatic({
      root: import.meta.dirname,
      // Drops any prefix before the folder: "/x/uploads/a.png" becomes "/uploads/a.png", looked up
      // beside this module.
      rewriteRequestPath: (path) => path.slice(path.indexOf('/uploads/')),
    }),
  );

  return routes;
}
