/*
 * Frames one part of a recap: a head with the title and a pencil, a line under it, and then the
 * children as they come. The card holds no state and does not change anything itself; a press on
 * the pencil only calls `edit`.
 */
import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { translate } from '../../../../core/i18n/translate';
import { color } from '../../../../core/theme/color';
import { text } from '../../../../core/theme/texts';
import { scale } from '../../../../core/theme/windowDimensions';
import { reach } from '../../../../ui/buttons/reach';
import { Touchable } from '../../../../ui/buttons/Touchable';
import { Icon } from '../../../../ui/icon/Icon';

type Props = {
  /**
   * Used twice: as the heading, and at the end of the pencil's spoken label, so that the pencils
   * of several cards do not sound alike.
   */
  title: string;
  /** The pencil was pressed. */
  edit: () => void;
  testIDs?: { title?: string; edit?: string };
  /** `RecapRows`, or `RecapFiles`. */
  children: ReactNode;
};

/** What one step of the request has asked for. */
export const RecapCard = ({ title, edit, testIDs, children }: Props) => (
  <View style={styles.card}>
    <View style={styles.head}>
      <Text role="heading" style={styles.title} testID={testIDs?.title}>
        {title}
      </Text>
      <Touchable
        onPress={edit}
        style={reach}
        accessibilityLabel={`${translate('profil_details_edit_info_sup')} ${title}`}
        testID={testIDs?.edit}
      >
        <Icon name="pencil-outline" size={scale(20)} color={color.forestGreen} />
      </Touchable>
    </View>
    {children}
  </View>
);

/**
 * The title may shrink, because a long one would otherwise push the pencil out of the row. The
 * card's gap also parts children that arrive as a list.
 */
const styles = StyleSheet.create({
  card: {
    gap: scale(12),
    padding: scale(14),
    borderWidth: 1,
    borderColor: color.alto,
    borderRadius: scale(13),
  },
  head: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: scale(12),
    paddingBottom: scale(10),
    borderBottomWidth: 1,
    borderColor: color.gallery,
  },
  title: {
    flexShrink: 1,
    ...text.heading,
    fontVariant: ['small-caps'],
  },
});
