/*
 * Draws a head around the point 0, 0, then scales it and moves it to its place. Long hair and
 * scarves have a back part painted before the face and a front part painted after it; short hair
 * has only the front part. Beard, eyes and mouth lie on top of the face.
 */
import { Circle, Ellipse, G, Path } from 'react-native-svg';
import { color } from '../../core/theme/color';

/**
 * The darker shade is for neck and ears, which sets them off from the face.
 */
const skin = { face: color.rajah, shade: '#E3AA75' };
/**
 * The keys are also the permitted values of `tone`. Black paints the eyes too, whatever the tone.
 */
const hairColor = { black: '#5A4650', brown: '#8C5F4B', grey: '#A9A2A8' };

type Hair = 'short' | 'long' | 'scarf';

type Props = {
  /** Where the middle of the face is. */
  x: number;
  /**
   * The eyes stand at this height.
   */
  y: number;
  /** 1 makes a face 40 units wide. */
  size?: number;
  hair: Hair;
  /**
   * Colours the beard as well; under a scarf it shows in nothing else.
   */
  tone?: keyof typeof hairColor;
  /**
   * The scarf's colour, used only when `hair` is 'scarf'.
   */
  scarf?: string;
  beard?: boolean;
};

/** A head with its neck, for the people of the larger pictures. Draw it over the shoulders. */
export function Head({
  x,
  y,
  size = 1,
  hair,
  tone = 'black',
  scarf = color.catalinaBlue,
  beard,
}: Props) {
  const hairFill = hairColor[tone];
  // Scaling happens before moving, so `x` and `y` stay in the picture's units: with x 48 and size
  // 0.5, the cheek at 20 lands on 48 + 10 = 58. The order of the shapes matters, since a back part
  // moved after the face would hide it.
  return (
    <G transform={`translate(${x} ${y}) scale(${size})`}>
      {hair === 'long' && (
        <Path
          d="M-25 -4C-25 -36 25 -36 25 -4C25 14 31 26 25 38C10 44 -10 44 -25 38C-31 26 -25 14 -25 -4Z"
          fill={hairFill}
        />
      )}
      {hair === 'scarf' && (
        <>
          <Path
            d="M-26 0C-26 -38 26 -38 26 0C26 16 31 24 35 36C39 49 14 53 0 53C-14 53 -39 49 -35 36C-31 24 -26 16 -26 0Z"
            fill={scarf}
          />
          <Path
            d="M25 14C20 31 -4 40 -34 34C-41 49 -14 53 0 53C4 53 8 53 12 52C24 42 30 30 25 14Z"
            fill={color.blackWith10Opacity}
          />
        </>
      )}
      {hair !== 'scarf' && <Path d="M-9 12H9V34C9 44 -9 44 -9 34Z" fill={skin.shade} />}
      {hair === 'short' && (
        <>
          <Circle cx={-20} cy={2} r={5} fill={skin.shade} />
          <Circle cx={20} cy={2} r={5} fill={skin.shade} />
        </>
      )}
      <Path
        d="M-20 -6C-20 -28 20 -28 20 -6V4C20 18 9 26 0 26C-9 26 -20 18 -20 4Z"
        fill={skin.face}
      />
      {beard && (
        <Path
          d="M-20 0C-16 12 -10 8 0 8C10 8 16 12 20 0V5C20 20 9 29 0 29C-9 29 -20 20 -20 5Z"
          fill={hairFill}
        />
      )}
      {hair === 'short' && (
        <Path
          d="M-22 0C-26 -24 -14 -33 4 -32C20 -32 26 -20 22 0C19 -4 18 -9 17 -13C4 -10 -8 -12 -15 -16C-17 -10 -19 -5 -22 0Z"
          fill={hairFill}
        />
      )}
      {hair === 'long' && (
        <Path
          d="M-22 6C-26 -22 -14 -31 2 -31C18 -31 25 -20 22 6C19 -4 14 -12 4 -18C-4 -10 -18 -8 -22 6Z"
          fill={hairFill}
        />
      )}
      {hair === 'scarf' && (
        <Path
          d="M-22 8C-27 -22 -14 -32 0 -32C14 -32 27 -22 22 8C20 -10 12 -19 0 -19C-12 -19 -20 -10 -22 8Z"
          fill={scarf}
        />
      )}
      <Ellipse cx={-8} cy={0} rx={2} ry={2.6} fill={hairColor.black} />
      <Ellipse cx={8} cy={0} rx={2} ry={2.6} fill={hairColor.black} />
      <Path d="M-6 13Q0 19 6 13Z" fill={color.white} />
    </G>
  );
}
