import { StorageKeys } from '../../storage/StorageKeys';
import { valueForKey } from '../../storage/storage';

/** The number that the identity server gave for the member, as it gave it. */
export const memberNumber = () => valueForKey<string | number>(StorageKeys.clientId);

/** Ties the documents of one journey to its final request. Screens pass the bare journey id. */
export const operationCode = async (operationId: string) =>
  `${operationId}_${await memberNumber()}`;
