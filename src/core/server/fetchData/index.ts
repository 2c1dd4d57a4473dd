import { memberOperations } from './member';

/** Every call to the health API, the content server and the geocoding service. */
export const fetchData = {
  ...memberOperations,
};
