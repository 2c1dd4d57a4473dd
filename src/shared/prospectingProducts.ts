import { CarPicture } from '../assets/startup/products/CarPicture';
import { HealthPicture } from '../assets/startup/products/HealthPicture';
import { HomePicture } from '../assets/startup/products/HomePicture';
import { LeisurePicture } from '../assets/startup/products/LeisurePicture';
import { SavingsPicture } from '../assets/startup/products/SavingsPicture';
import { type TextKey, translate } from '../core/i18n/translate';
import type { ProspectRequest } from '../core/server/records/assistance';

type Code = ProspectRequest['product'];

const product = (id: number, code: Code, key: TextKey, image: typeof CarPicture) => ({
  id,
  /** What the insurer calls it. */
  code,
  /** In the current language: the form for prospects finds a product by it. */
  get label() {
    return translate(key);
  },
  image,
});

/** What the insurer offers beside the member's own cover. */
export const prospectingProducts = [
  product(1, 'SNT', 'prospecting_product_health', HealthPicture),
  product(2, 'OTO', 'prospecting_product_auto', CarPicture),
  product(3, 'EPA', 'prospecting_product_retirement', SavingsPicture),
  product(4, 'MRH', 'prospecting_product_dwelling', HomePicture),
  product(5, 'LOI', 'prospecting_product_leisure', LeisurePicture),
];
