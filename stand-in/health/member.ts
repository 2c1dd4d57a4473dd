/*
 * Serves the home screen: the member's own record with two dashboards of counters, one for health
 * and one for complementary cover. Both carry the same bank account block.
 */
import { Hono } from 'hono';
import type { World } from '../world.ts';
import { complementaryCounters, healthCounters } from './dashboards.ts';

/**
 * The bank details may be changed only while adherentState is exactly 'En cours'. The bank fields
 * are spread after the counters, so they win if a name is shared.
 */
export function memberRoutes(world: World): Hono {
  const routes = new Hono();

  routes.get('/home', (c) => {
    const member = world.member(c);
    const { adherentNumber, adherentState } = member.adherent;
    const bankAccount = {
      rib: world.bankAccounts.summary(String(adherentNumber)),
      modifyRib: adherentState === 'En cours',
    };
    return c.json({
      ...member,
      pdhDashboard: {
        ...healthCounters(world, member),
        ...bankAccount,
      },
      amcDashboard: { ...complementaryCounters(world, member), ...bankAccount },
    });
  });

  return routes;
}
