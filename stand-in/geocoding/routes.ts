/*
 * Answers geocoding calls from the fixed list of towns, in the nested form that the app reads
 * coordinates from.
 */
import { Hono } from 'hono';
import type { GeocodingAnswer } from '../../src/core/server/records/finders.ts';
import { standInSettings } from '../settings.ts';
import { towns } from './towns.ts';

/** Finds a town by "<its name>-morocco". */
export function geocodingRoutes(): Hono {
  const routes = new Hono();
  routes.get('/maps/api/geocode/json', (c) => {
    // A wrong key is told in the body, with the HTTP status still 200.
    if (c.req.query('key') !== standInSettings('').GEOCODING_API_KEY) {
      return c.json({ status: 'REQUEST_DENIED', results: [] });
    }
    // Case doesn't matter: "Ifrane-Morocco" finds Ifrane. An unknown or missing address gives
    // empty results.
    const address = c.req.query('address')?.toLowerCase();
    const answer: GeocodingAnswer = {
      results: towns
        .filter(({ name }) => `${name.toLowerCase()}-morocco` === address)
        .map(({ latitude, longitude }) => ({
          geometry: { location: { lat: latitude, lng: longitude } },
        })),
    };
    return c.json(answer);
  });
  return routes;
}
