import { Dimensions, PixelRatio } from 'react-native';

type DesignSize = `p${number}` | 'a8' | 'a26' | 'a30';

interface SizeTable extends Record<DesignSize, number> {
  fill_width: number;
  fill_height: number;
  /** Half a design unit. */
  aline: number;
  /** The width of one physical pixel. */
  PIXEL: number;
}

const { width, height } = Dimensions.get('window');

/** A size of the 750 units wide design, in points of this phone. */
export const p = (units: number): number => (units * width) / 750;

export const PIXEL = 1 / PixelRatio.get();

const named = {
  a8: p(8),
  a26: p(26),
  a30: p(30),
  aline: p(0.5),
  fill_width: width,
  fill_height: height,
  PIXEL,
} as SizeTable;

/**
 * A proxy, because building a table of thousands of entries would slow every bundle's start. The window is measured
 * once, when the bundle loads: sizes don't change when the phone rotates.
 */
export const Dimens = new Proxy(named, {
  get(sizes, name: DesignSize) {
    if (!(name in sizes) && /^p\d+$/.test(String(name))) sizes[name] = p(Number(name.slice(1)));
    return sizes[name];
  },
});
