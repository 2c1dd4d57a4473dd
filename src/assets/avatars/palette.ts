/*
 * Holds the colours that several portraits share, grouped by material. In both skins shade is
 * darker than face and shadow darker still; face comes from the theme, while the other two are
 * fixed and won't follow it.
 */
import { color } from '../../core/theme/color';

export const tanSkin = { face: color.rajah, shade: '#E3AA75', shadow: '#D29B6E' } as const;
export const lightSkin = { face: color.yellowDark, shade: '#F7D291', shadow: '#F0C382' } as const;
export const dark = { deep: '#5A4650', middle: '#64505A', soft: '#6E5A64' } as const;
export const brown = { deep: '#8C5F4B', middle: '#A06E50', soft: '#B67F5F' } as const;
export const rose = { front: '#E6646E', shade: '#DC4655', pink: '#FF8087' } as const;
export const sky = { front: '#A5CDFF', shade: '#8CB4EB' } as const;
export const linen = { front: '#EDEBED', shade: '#DBD9DC' } as const;
export const lemon = { light: '#FFE17D', middle: '#FFD164', deep: '#FFC350' } as const;
