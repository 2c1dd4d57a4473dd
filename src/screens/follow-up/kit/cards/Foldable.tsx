import type { ReactNode } from 'react';
import { StyleSheet, Text } from 'react-native';
import { color } from '../../../../core/theme/color';
import { font } from '../../../../core/theme/fonts';
import { scale } from '../../../../core/theme/windowDimensions';
import { useFold } from '../../../../ui/basics/useFold';
import { Touchable } from '../../../../ui/buttons/Touchable';
import { Chevron, type WhenOpen } from './Chevron';
import { FolderCard } from './FolderCard';

type Props = {
  title: string;
  /** Takes the title's place while the card is closed. */
  closedTitle?: string;
  whenOpen: WhenOpen;
  startsOpen?: boolean;
  /** What stands under the title, open or closed. */
  children: (isOpen: boolean) => ReactNode;
};

/** A card that opens and closes by a tap on its title. */
export function Foldable({ title, closedTitle = title, whenOpen, startsOpen, children }: Props) {
  const { isOpen, toggle } = useFold(startsOpen);
  return (
    <FolderCard>
      <Touchable onPress={toggle} aria-expanded={isOpen} style={styles.head}>
        <Text style={styles.title}>{isOpen ? title : closedTitle}</Text>
        <Chevron isOpen={isOpen} whenOpen={whenOpen} />
      </Touchable>
      {children(isOpen)}
    </FolderCard>
  );
}

const styles = StyleSheet.create({
  head: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: scale(8),
    // Room for a finger, into the card's own.
    minHeight: scale(44),
    marginVertical: -scale(8),
  },
  title: { flex: 1, ...font.bold, fontSize: scale(15), color: color.darkGrey },
});
