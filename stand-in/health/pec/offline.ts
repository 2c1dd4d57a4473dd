/*
 * Serves people without a login: the form, a check whether a phone number has an account, and the
 * request itself. A request is only validated and answered with an identifier; it does not join
 * the prior approvals.
 */
import { Hono } from 'hono';
import type { OfflinePecRequest } from '../../../src/core/server/records/pec.ts';
import { Refusal, requireFields } from '../../refusal.ts';
import type { World } from '../../world.ts';
import { offlineForm } from './forms.ts';

/** Requests of people who are not logged in. */
export function offlineRoutes(world: World): Hono {
  const routes = new Hono();

  routes.post('/form', (c) => c.json(offlineForm));

  routes.get('/account', (c) => {
    world.visitorOrMember(c);
    const phone = c.req.query('phone');
    // Refuses a missing phone, which is what the non-null assertion below relies on.
    requireFields({ phone }, 'phone');
    return c.json(world.accounts.find(phone!) !== undefined);
  });

  routes.post('/', async (c) => {
    const request = await c.req.json<OfflinePecRequest>();
    requireFields(request, 'adherentName', 'amount', 'beneficiaryName', 'birthDate', 'phone');
    requireFields(request, 'consultationDate', 'documentIds', 'employer');
    const { documentIds, serviceType } = request;
    // This also catches an absent serviceType, which the field checks above leave out: undefined
    // matches no code and ends in 400.
    const isKnown = offlineForm.services.some((one) => one.serviceTypeCode === serviceType);
    if (!isKnown) throw new Refusal(400);
    if (!documentIds.every((id) => world.documents.has(Number(id)))) throw new Refusal(404);
    return c.json({ offlineIdentifier: `PEC-${world.nextNumber()}` });
  });

  return routes;
}
