import { StorageKeys } from '../../storage/StorageKeys';
import { valueForKey } from '../../storage/storage';
import { ApiError } from '../http';

/** The number that the identity server gave for the member, as it gave it. */
export const memberNumber = () => valueForKey<string | number>(StorageKeys.clientId);

/**
 * Ties the documents of one journey to its final request. Screens pass the bare journey id. Without
 * a member's number the code would be shared by all.
 */
export async function operationCode(operationId: string): Promise<string> {
  const number = await memberNumber();
  if (!number) throw new ApiError('No member is logged in');
  return `${operationId}_${number}`;
}
