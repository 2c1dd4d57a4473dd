import { NavigationContext, NavigationRouteContext } from '@react-navigation/native';
import { type Context, createContext } from 'react';

/** Contexts of a screen that what it shows over the screens needs as well. */
// biome-ignore lint/suspicious/noExplicitAny: each holds a value of its own kind
export const screenContexts: Context<any>[] = [NavigationContext, NavigationRouteContext];

/** A context for what stands in a screen: its pop-ups and sheets find it too. */
export function createScreenContext<Value>(initial: Value): Context<Value> {
  const context = createContext(initial);
  screenContexts.push(context);
  return context;
}
