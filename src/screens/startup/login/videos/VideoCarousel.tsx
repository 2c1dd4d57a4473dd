/*
 * Shows videos as cards in a carousel, each with a cover, a play button and two texts. A press on
 * the button turns the record's video into an address and hands it to `onPlay`; the parent decides
 * how it is played.
 */
import { Image, StyleSheet, Text, View } from 'react-native';
import { mediaUrl } from '../../../../core/server/mediaUrl';
import type { VideoEntry } from '../../../../core/server/records/content';
import { color } from '../../../../core/theme/color';
import { font } from '../../../../core/theme/fonts';
import { text } from '../../../../core/theme/texts';
import { scale } from '../../../../core/theme/windowDimensions';
import { OneLine } from '../../../../ui/basics/OneLine';
import { Touchable } from '../../../../ui/buttons/Touchable';
import { Icon } from '../../../../ui/icon/Icon';
import { Carousel } from '../carousel/Carousel';

type Props = {
  data: VideoEntry[];
  /** Receives the video's address. */
  onPlay: (uri: string) => void;
};

/**
 * The address is worked out at the press, not at render. `Card` gets the record's attributes as
 * props and an `onPlay` without arguments, so it knows nothing of addresses.
 */
export const VideoCarousel = ({ data, onPlay }: Props) => (
  <Carousel
    data={data}
    cardHeight={420}
    renderCard={({ attributes }) => (
      <Card {...attributes} onPlay={() => onPlay(mediaUrl(attributes.video)!)} />
    )}
  />
);

type CardProps = VideoEntry['attributes'] & { onPlay: () => void };

/**
 * Returns a fragment, so the cover and the texts become direct children of what the carousel draws
 * around them; their `flex` and percentage heights are measured against that parent. The picture
 * comes before the button so that the button is painted over it. The icon alone says nothing to a
 * screen reader, hence the title as its label.
 */
function Card({ title, description, cover, onPlay }: CardProps) {
  return (
    <>
      <View style={styles.cover}>
        <Image source={{ uri: mediaUrl(cover) }} resizeMode="cover" style={styles.picture} />
        <Touchable onPress={onPlay} style={styles.play} accessibilityLabel={title}>
          <Icon name="play-circle-outline" size={scale(50)} color={color.white} />
        </Touchable>
      </View>
      <View style={styles.texts}>
        <OneLine style={styles.title}>{title}</OneLine>
        <Text style={styles.description} numberOfLines={2}>
          {description}
        </Text>
      </View>
    </>
  );
}

/**
 * The cover takes the height that the texts leave: of a card 420 high, 16.7% is about 70, which
 * leaves some 350. As `texts` has a minimum and no fixed height, larger text takes room from the
 * cover. The radius of `play` is half the icon's size, 25 for 50, which rounds it to a circle.
 */
const styles = StyleSheet.create({
  cover: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: color.catalinaBlue,
  },
  picture: { position: 'absolute', width: '100%', height: '100%' },
  // Darkens the picture, which may be white there.
  play: { borderRadius: scale(25), backgroundColor: color.blackWith40Opacity },
  // A sixth of the card.
  texts: {
    minHeight: '16.7%',
    justifyContent: 'center',
    paddingHorizontal: scale(14),
    paddingVertical: scale(8),
  },
  title: {
    ...text.heading,
    lineHeight: scale(22),
  },
  description: {
    ...font.regular,
    fontSize: scale(13),
    lineHeight: scale(17),
    color: color.emperor,
    // As in `OneLine`.
    overflow: 'hidden',
  },
});
