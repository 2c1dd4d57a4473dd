/*
 * Connects the prior approval paths to the functions that do the work, and mounts the routes for
 * people not logged in under /offline. The handlers find the member, read the query or body, and
 * reshape the result; the rules on statuses and documents are kept in the functions they call.
 */
import { Hono } from 'hono';
import { requireFields } from '../../refusal.ts';
import type { World } from '../../world.ts';
import { isBetween, pageOf } from '../folders/list.ts';
import { form } from './forms.ts';
import { offlineRoutes } from './offline.ts';
import { detail, groupOf, summary } from './PriorApproval.ts';
import { cancel, complete, create } from './requests.ts';

export function pecRoutes(world: World): Hono {
  const routes = new Hono();
  routes.route('/offline', offlineRoutes(world));

  routes.get('/list', (c) => {
    const filter: Record<string, string | undefined> = c.req.query();
    requireFields(filter, 'page', 'size');
    const { statutMobile, numeroBeneficiaire, dateSaisieDebut, dateSaisieFin } = filter;
    // A filter that is absent or empty lets everything through. statutMobile is compared with the
    // group, not the status, so '1' finds requests with status '2', '7' or '9' alike. Beneficiary
    // numbers are compared as text.
    const found = world.priorApprovals
      .of(world.member(c))
      .filter(
        (approval) =>
          (!statutMobile || groupOf(approval) === statutMobile) &&
          (!numeroBeneficiaire || approval.beneficiary.beneficiaryNumber === numeroBeneficiaire) &&
          isBetween(approval.requested, dateSaisieDebut ?? null, dateSaisieFin ?? null),
      );
    // Query values arrive as text, so they are converted here. Paging comes after filtering, so
    // pages are cut from the matches only.
    const page = { page: Number(filter.page), size: Number(filter.size) };
    return c.json(pageOf(found, page, summary));
  });

  // The member is needed twice: to search only their own approvals, and to name the applicant in
  // the detail.
  routes.get('/:number/detail', (c) => {
    const member = world.member(c);
    return c.json(detail(world.priorApprovals.find(member, c.req.param('number')), member));
  });

  routes.get('/formPEC', (c) => {
    world.member(c);
    return c.json(form);
  });

  routes.post('/creerPEC', async (c) =>
    c.json({ pecId: create(world, world.member(c), await c.req.json()).number }),
  );

  routes.post('/annulerPec', async (c) => {
    cancel(world, world.member(c), await c.req.json());
    return c.json({});
  });

  // The number may also be that of a folder, which complete sorts out.
  routes.post('/submitCI', async (c) => {
    complete(world, world.member(c), await c.req.json());
    return c.json({});
  });

  return routes;
}
