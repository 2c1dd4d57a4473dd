import { Image, View } from 'react-native';
import type { Sex } from '../../core/server/records/member';
import { color } from '../../core/theme/color';
import { AvatarDisc } from './AvatarDisc';
import { type AvatarReference, benifitsInfo } from './benifitsInfo';
import { NullSexeIcon } from './NullSexeIcon';
import { SelectionCheck } from './SelectionCheck';

type Props = {
  benifit: { name: string; sex?: Sex | null; image: AvatarReference };
  /** The member's stored picture, a base64 JPEG. */
  photo?: string | null;
  size: number;
  /** The colour behind the drawing. */
  ground: string;
  drawingSize?: number;
  /** Font size of the initial. */
  slicedNameFS: number;
  selected?: boolean;
};

/** The photo, else the initial of whose sex is not given, else the drawing. */
export function BenifitAvatar({ benifit, photo, size, selected = false, ...look }: Props) {
  const { name, sex, image } = benifit;
  const disc = { width: size, height: size, borderRadius: size / 2 };
  if (!photo && sex === benifitsInfo.otherSexe) {
    const { slicedNameFS } = look;
    return <NullSexeIcon name={name} slicedNameFS={slicedNameFS} selected={selected} {...disc} />;
  }
  return (
    <View>
      {photo ? (
        <Image
          source={{ uri: `data:image/jpeg;base64,${photo}` }}
          style={[disc, { backgroundColor: color.white }]}
        />
      ) : (
        <AvatarDisc
          reference={image}
          ground={look.ground}
          size={size}
          drawingSize={look.drawingSize}
        />
      )}
      {selected && <SelectionCheck testID="benifit_card_checked_2" />}
    </View>
  );
}
