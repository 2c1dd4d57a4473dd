/*
 * Gets the values from `deviceStandIn`, and rejects when there is none.
 */
import { deviceStandIn } from '../deviceStandIn';
import type { FetchRemoteValues } from './types';

export const fetchRemoteValues: FetchRemoteValues = async () => {
  if (!deviceStandIn) throw new Error('No remote configuration');
  return (await deviceStandIn.get<Record<string, string>>('/remote-config')).data;
};
