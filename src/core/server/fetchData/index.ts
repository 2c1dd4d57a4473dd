import { accountOperations } from './account';
import { appointmentOperations } from './appointments';
import { assistanceOperations } from './assistance';
import { contentOperations } from './content';
import { documentOperations } from './documents';
import { finderOperations } from './finders';
import { folderOperations } from './folders';
import { memberOperations } from './member';
import { notificationOperations } from './notifications';
import { pecOperations } from './pec';
import { ribOperations } from './rib';
import { surveyOperations } from './surveys';

/** Every call to the health API, the content server and the geocoding service. */
export const fetchData = {
  ...accountOperations,
  ...appointmentOperations,
  ...assistanceOperations,
  ...contentOperations,
  ...documentOperations,
  ...finderOperations,
  ...folderOperations,
  ...memberOperations,
  ...notificationOperations,
  ...pecOperations,
  ...ribOperations,
  ...surveyOperations,
};
