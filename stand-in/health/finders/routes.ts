/*
 * Answers searches for pharmacies and care providers, by town or around a position. A search by
 * town builds the places of that town alone; one by position builds those of all towns and lets
 * the geocoding helper choose. Two local functions then shape the result, and an unknown town goes
 * through them as an empty list instead of an error.
 */
import { Hono } from 'hono';
import type {
  Establishment,
  EstablishmentsSearchResult,
  PharmaciesAnswer,
  Position,
} from '../../../src/core/server/records/finders.ts';
import { nearby } from '../../geocoding/nearby.ts';
import { towns } from '../../geocoding/towns.ts';
import { requireFields } from '../../refusal.ts';
import { pharmaciesOf, providerKinds, providersOf } from './places.ts';

/** On-duty pharmacies and approved care providers, for everyone. */
export function finderRoutes(): Hono {
  const routes = new Hono();

  // Nothing found is null, not an empty list. Coordinates become text only here, after the search
  // by position has used them as numbers.
  const pharmacies = (found: ReturnType<typeof pharmaciesOf>): PharmaciesAnswer => ({
    response:
      found.length === 0
        ? null
        : found.map((pharmacy) => ({
            ...pharmacy,
            latitude: String(pharmacy.latitude),
            longitude: String(pharmacy.longitude),
          })),
  });

  routes.get('/pharmacies/ref-cities', (c) => c.json(towns.map(({ name }) => name)));
  routes.get('/pharmacies/city/:city', (c) => {
    const town = towns.find(({ name }) => name === c.req.param('city'));
    return c.json(pharmacies(town ? pharmaciesOf(town) : []));
  });
  routes.get('/pharmacies/position', (c) => {
    requireFields(c.req.query(), 'latitude', 'longitude');
    // Query values arrive as text; the search needs numbers.
    const position = {
      latitude: Number(c.req.query('latitude')),
      longitude: Number(c.req.query('longitude')),
    };
    return c.json(pharmacies(nearby(position, towns.flatMap(pharmaciesOf))));
  });

  // Null in each field means that the whole search found nothing. Once there is one provider, a
  // kind without matches gets an empty list instead.
  const providers = (found: Establishment[]) =>
    Object.fromEntries(
      Object.entries(providerKinds).map(([field, kind]) => [
        field,
        found.length === 0 ? null : found.filter(({ type }) => type === kind.type),
      ]),
    ) as EstablishmentsSearchResult;

  // Providers are searched by the code of a town, pharmacies by its name.
  routes.get('/prestataire/cities', (c) => c.json(towns.map(({ name, code }) => ({ name, code }))));
  routes.post('/prestataire/search/city', async (c) => {
    const body = await c.req.json<{ cityCode: string }>();
    requireFields(body, 'cityCode');
    const town = towns.find(({ code }) => code === body.cityCode);
    return c.json(providers(town ? providersOf(town) : []));
  });
  routes.post('/prestataire/search/location', async (c) => {
    const position = await c.req.json<Position>();
    requireFields(position, 'latitude', 'longitude');
    return c.json(providers(nearby(position, towns.flatMap(providersOf))));
  });

  return routes;
}
