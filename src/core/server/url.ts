import { AppConfig } from '../settings/AppConfig';
import { encodePart } from './encoding';

function segment(value: string | number): string {
  if (value === '.' || value === '..') throw new Error('Not a name that a path may hold');
  return encodePart(value);
}

/** An address of the health API. What is put into the path is escaped: healthUrl`pec/${id}/detail` */
export const healthUrl = (path: TemplateStringsArray, ...values: (string | number)[]) =>
  AppConfig.health_baseUrl +
  path.map((text, index) => text + (index < values.length ? segment(values[index]!) : '')).join('');

/** "?" and the name=value pairs in the given order. */
export const query = (values: Record<string, string | number>) =>
  `?${Object.entries(values)
    .map(([name, value]) => `${name}=${encodePart(value)}`)
    .join('&')}`;
