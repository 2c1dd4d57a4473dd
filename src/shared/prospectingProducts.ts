import { CarPicture } from '../assets/startup/products/CarPicture';
import { HealthPicture } from '../assets/startup/products/HealthPicture';
import { HomePicture } from '../assets/startup/products/HomePicture';
import { LeisurePicture } from '../assets/startup/products/LeisurePicture';
import { SavingsPicture } from '../assets/startup/products/SavingsPicture';
import { type TextKey, translate } from '../core/i18n/translate';

const product = (id: number, key: TextKey, image: typeof CarPicture) => ({
  id,
  /** In the current language: the form for prospects finds a product by it. */
  get label() {
    return translate(key);
  },
  image,
});

/** What the insurer offers beside the member's own cover. */
export const prospectingProducts = [
  product(1, 'prospecting_product_health', HealthPicture),
  product(2, 'prospecting_product_auto', CarPicture),
  product(3, 'prospecting_product_retirement', SavingsPicture),
  product(4, 'prospecting_product_dwelling', HomePicture),
  product(5, 'prospecting_product_leisure', LeisurePicture),
];
