/*
 * Lists the FAQ themes as cards with a picture, a name and a description, and reports the one that
 * is tapped. It holds no state: the themes come from useFaq by way of the screen, and the tap goes
 * back there to open the theme's questions. A description that is null, missing or empty gets no
 * text element, so it adds neither a blank line nor a gap to its card.
 */
import { StyleSheet, Text, View } from 'react-native';
import { translate } from '../../../../core/i18n/translate';
import { color } from '../../../../core/theme/color';
import { font } from '../../../../core/theme/fonts';
import { text } from '../../../../core/theme/texts';
import { scale } from '../../../../core/theme/windowDimensions';
import { sliceName } from '../../../../ui/basics/shortNames';
import { Touchable } from '../../../../ui/buttons/Touchable';
import { keyed } from '../../../../ui/keyed';
import type { FaqCategory } from '../FaqHelper';
import { CategoryPicture } from './CategoryPicture';
import { listTitle } from './listTitle';

type Props = {
  faqCategories: FaqCategory[];
  /**
   * Gets the whole category and not just its id, because useFaq keeps it as the selected one and
   * the answer's header reads its name.
   */
  getQuestionByCategories: (category: FaqCategory) => void;
};

/** The themes, one below the other. */
export const CategoriesList = ({ faqCategories, getQuestionByCategories }: Props) => (
  <View style={styles.list}>
    <Text role="heading" style={listTitle}>
      {translate('app_faq_page_choose_a_categorie')}
    </Text>
    {keyed(faqCategories, ({ id }) => id).map(([key, category]) => (
      <Touchable key={key} onPress={() => getQuestionByCategories(category)} style={styles.card}>
        <CategoryPicture icon={category.icon} />
        <View style={styles.texts}>
          <Text style={styles.name}>{category.name}</Text>
          {!!category.description && (
            <Text style={styles.description}>{sliceName(category.description, 65)}</Text>
          )}
        </View>
      </Touchable>
    ))}
  </View>
);

/**
 * The texts take the width beside the picture, so long ones wrap within the card.
 */
const styles = StyleSheet.create({
  list: { gap: scale(12) },
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: scale(14),
    padding: scale(14),
    borderWidth: 1,
    borderColor: color.alto,
    borderRadius: scale(13),
    backgroundColor: color.white,
  },
  texts: { flex: 1, gap: scale(2) },
  name: text.subheading,
  description: { ...font.regular, fontSize: scale(13), color: color.greyishBrown },
});
