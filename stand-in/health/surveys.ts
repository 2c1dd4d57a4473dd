/*
 * Tells the app which satisfaction surveys are still open and takes in the ratings that close
 * them. One survey asks about a single journey and is remembered by device; the other asks about
 * the app as a whole and is remembered by member. Both memories are sets inside surveyRoutes, so
 * they last as long as the routes do.
 */
import { Hono } from 'hono';
import type { UserInfo } from '../../src/core/server/records/member.ts';
import type { CsatJourney, CsatRating } from '../../src/core/server/records/surveys.ts';
import { Refusal, requireFields } from '../refusal.ts';
import type { World } from '../world.ts';

const journeys: CsatJourney[] = [
  ...(['CREATE_PEC', 'CANCEL_PEC', 'CREATE_AMC', 'CREATE_DEVIS', 'UPDATE_RIB'] as const),
  ...(['UPLOAD_MISSING_DOCS_PEC', 'UPLOAD_MISSING_DOCS_AMC'] as const),
  ...(['UPLOAD_MISSING_DOCS_DEVIS', 'UPLOAD_MISSING_DOCS_DOSSIER'] as const),
  ...(['DETAIL_AMC', 'DETAIL_REPAYMENT', 'DETAIL_PEC', 'DETAIL_DEVIS'] as const),
  ...(['PHARMACY', 'APPROVED_ESTABLISHMENT', 'MEDICAL_APPOINTMENT', 'NEED_HELP', 'FAQ'] as const),
];

/**
 * Fields are checked first, so a missing rating is named in the answer; one out of range gets a
 * bare 400. With best 5, a 6 or a 0 is refused.
 */
const requireRating = (body: { rating: number }, best: number, ...names: string[]) => {
  requireFields(body, 'platform', 'brand', 'model', 'rating', 'deviceId', 'version', ...names);
  // Asked as "not in range" so that a value which compares as neither, such as NaN, is refused
  // too.
  if (!(body.rating >= 1 && body.rating <= best)) throw new Refusal(400);
};

/** Every survey is open until it was answered: on that device, or by that member. */
export function surveyRoutes(world: World): Hono {
  const routes = new Hono();
  const ratedJourneys = new Set<string>();
  // Holds the record objects themselves: world.member must return the same object for a member at
  // each call.
  const membersWhoRated = new Set<UserInfo>();

  routes.get('/satisfaction/csat/eligibility', (c) => {
    // The result is not used: the call is there to refuse a bad token, while a visitor without one
    // goes on.
    world.visitorOrMember(c);
    const deviceId = c.req.header('deviceid');
    requireFields({ deviceId }, 'deviceId');
    return c.json(journeys.filter((journey) => !ratedJourneys.has(`${deviceId} ${journey}`)));
  });
  routes.post('/satisfaction/csat/rate', async (c) => {
    world.visitorOrMember(c);
    const rating = await c.req.json<CsatRating>();
    requireRating(rating, 5, 'journey', 'journeyDuration');
    // The same text as in the eligibility call: device d1 rating FAQ stores "d1 FAQ", which takes
    // FAQ off the list for d1 alone.
    ratedJourneys.add(`${rating.deviceId} ${rating.journey}`);
    return c.json({});
  });

  routes.get('/satisfaction/nps/eligibility', (c) => {
    const member = world.member(c);
    if (!['ANDROID', 'IOS'].includes(c.req.query('platform') ?? '')) throw new Refusal(400);
    return c.json({ npsEligible: !membersWhoRated.has(member) });
  });
  routes.post('/satisfaction/nps/rate', async (c) => {
    const member = world.member(c);
    requireRating(await c.req.json(), 10);
    membersWhoRated.add(member);
    return c.json({});
  });

  return routes;
}
