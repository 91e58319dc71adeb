import { phoneOS } from '@kelvra/platform';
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

function measureWindow() {
  const { width, height } = Dimensions.get('window');
  const screen = Dimensions.get('screen');
  // Half of a split screen may be wider than it is high, though the phone is upright.
  const isSideways = phoneOS() !== 'web' && width > height && screen.width > screen.height;
  return isSideways ? { width: height, height: width } : { width, height };
}

const { width, height } = measureWindow();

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
 * A proxy, because building a table of thousands of entries would slow every bundle's start. The sizes are those of
 * the upright phone, also when it rotates, or when the bundle loads while a page of another one lies sideways.
 */
export const Dimens = new Proxy(named, {
  get(sizes, name: DesignSize) {
    if (!(name in sizes) && /^p\d+$/.test(String(name))) sizes[name] = p(Number(name.slice(1)));
    return sizes[name];
  },
});
