/*
 * Shows the products as cards in a carousel on a layer of its own, driven by the state and
 * handlers of useProspecting. The carousel lays out the product list and calls back for each card;
 * a card leads to the product's screen or dismisses the layer. Whether dismissing also stores a
 * refusal depends on what the member has said before.
 */
import { StyleSheet, Text, View } from 'react-native';
import { ProductsIcon } from '../../../../assets/startup/ProductsIcon';
import { translate } from '../../../../core/i18n/translate';
import { color } from '../../../../core/theme/color';
import { font } from '../../../../core/theme/fonts';
import { scale, verticalScale } from '../../../../core/theme/windowDimensions';
import { prospectingProducts } from '../../../../shared/prospectingProducts';
import { Divider } from '../../../../ui/basics/Divider';
import { GreenButton } from '../../../../ui/buttons/GreenButton';
import { TextButton } from '../../../../ui/popups/TextButton';
import { StyledText } from '../../../../ui/styledText/StyledText';
import { Carousel } from '../carousel/Carousel';
import { CarouselLayer } from '../carousel/CarouselLayer';
import type { useProspecting } from './useProspecting';

/**
 * Derived from the hook, so the two can't drift apart. showProspecting is left out because it
 * belongs to whoever opens the carousel, not to the carousel itself.
 */
type Props = Omit<ReturnType<typeof useProspecting>, 'showProspecting'>;

/** The insurer's other products, a card each. */
export const ProspectingCarousel = ({ isShown, onClose, ...props }: Props) => (
  <CarouselLayer
    visible={isShown}
    label={translate('prospecting_login')}
    onClose={onClose}
    fadeDuration={500}
    cross={{ size: 30, top: 30 }}
  >
    <Carousel
      data={prospectingProducts}
      cardHeight={480}
      onPressBeside={onClose}
      renderCard={(product) => <Card product={product} onClose={onClose} {...props} />}
    />
  </CarouselLayer>
);

/**
 * isShown stops at the layer; the remaining handlers and the flag are passed down to the card
 * together with its product.
 */
type CardProps = Omit<Props, 'isShown'> & { product: (typeof prospectingProducts)[number] };

/**
 * Lays out one product from top to bottom. The picture is the flexible part: it takes the height
 * that the texts, buttons and dividers leave within the card. The visible text of the green button
 * is the same on every card, so its aria-label adds the product's name to tell them apart. The
 * link at the bottom changes both its text and its effect with prospecting: while false it says
 * "not interested" and calls onRemove, which stores the refusal; once true it says "not now" and
 * merely closes.
 */
function Card({ product, prospecting, onClose, onRemove, goToProscpectingScreen }: CardProps) {
  // Needs a capital letter: JSX would take a lower-case name for a built-in element.
  const Picture = product.image;
  const button = translate('prospecting_caroussel_button');
  return (
    <View style={styles.card}>
      <ProductsIcon width={scale(36)} height={scale(36)} />
      <StyledText
        text={translate('prospecting_caroussel_title')}
        tagStyles={{ bold: styles.bold }}
        style={styles.title}
      />
      <View style={styles.divider}>
        <Divider height={1} color={color.alto} />
      </View>
      <Text style={styles.label}>{product.label}</Text>
      <View style={styles.picture}>
        <Picture width="100%" height="100%" />
      </View>
      <View style={styles.button}>
        <GreenButton
          title={button}
          aria-label={`${button} : ${product.label}`}
          height={verticalScale(50)}
          onPress={() => goToProscpectingScreen(product.label)}
        />
      </View>
      <View style={styles.divider}>
        <Divider height={1} color={color.alto} />
      </View>
      <TextButton
        label={translate(
          prospecting ? 'prospecting_caroussel_not_now' : 'prospecting_caroussel_not_interested',
        )}
        color={color.emperor}
        labelStyle={styles.link}
        onPress={prospecting ? onClose : onRemove}
      />
    </View>
  );
}

/**
 * Heights and gaps follow verticalScale while widths and fonts follow scale, so the two directions
 * adapt separately.
 */
const styles = StyleSheet.create({
  card: {
    flex: 1,
    alignItems: 'center',
    gap: verticalScale(12),
    paddingVertical: verticalScale(18),
  },
  title: {
    textAlign: 'center',
    ...font.regular,
    fontSize: scale(17),
    lineHeight: scale(23),
    color: color.mineShaft,
  },
  bold: font.bold,
  divider: { alignSelf: 'stretch', marginHorizontal: scale(20) },
  label: {
    ...font.semiBold,
    fontSize: scale(17),
    color: color.forestGreen,
  },
  picture: { flex: 1, alignSelf: 'stretch' },
  button: { alignSelf: 'stretch', marginHorizontal: scale(20) },
  link: { textDecorationLine: 'underline' },
});
