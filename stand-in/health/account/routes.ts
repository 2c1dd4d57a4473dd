/*
 * Joins the account routers into one, all built on the same world and so sharing its state.
 */
import { Hono } from 'hono';
import type { World } from '../../world.ts';
import { loginRoutes } from './login.ts';
import { passwordRoutes } from './passwords.ts';
import { profileRoutes } from './profile.ts';
import { registrationRoutes } from './registration.ts';
import { ribRoutes } from './rib.ts';

/** Account, credentials, profile and bank account of the members. */
export function accountRoutes(world: World): Hono {
  const routes = new Hono();
  // These two spell out their full paths, as some begin with /digital; the three below are written
  // without the /zazidoriv prefix and get it here.
  routes.route('/', registrationRoutes(world));
  routes.route('/', passwordRoutes(world));
  routes.route('/zazidoriv', loginRoutes(world));
  routes.route('/zazidoriv', profileRoutes(world));
  routes.route('/zazidoriv', ribRoutes(world));
  return routes;
}
