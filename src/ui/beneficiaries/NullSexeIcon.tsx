import { StyleSheet, Text, View } from 'react-native';
import { color } from '../../core/theme/color';
import { font } from '../../core/theme/fonts';
import { SelectionCheck } from './SelectionCheck';

type Props = {
  name: string;
  /** Font size of the initial. */
  slicedNameFS: number;
  width: number;
  height: number;
  borderRadius: number;
  /** The space after the disc: on its left in Arabic. */
  marginRight?: number;
  marginTop?: number;
  paddingBottom?: number;
  selected?: boolean;
};

const nameInitial = (name: string) => name.charAt(0).toUpperCase();

/** Stands for the drawing of somebody whose sex is not given. */
export function NullSexeIcon(props: Props) {
  const { name, slicedNameFS, marginRight, selected = false, ...box } = props;
  return (
    <View style={[styles.disc, box, { marginEnd: marginRight }]}>
      <Text
        allowFontScaling={false}
        style={[styles.initial, { fontSize: slicedNameFS, lineHeight: slicedNameFS * 1.2 }]}
      >
        {nameInitial(name)}
      </Text>
      {selected && <SelectionCheck />}
    </View>
  );
}

const styles = StyleSheet.create({
  disc: { alignItems: 'center', justifyContent: 'center', backgroundColor: color.alto },
  initial: { ...font.semiBold, color: color.white },
});
