/*
 * Gives each furnishing style one set of colours by role, so that a drawing can ask for wood or
 * fabric without knowing the style. Each set is written as one compact string and split into named
 * fields.
 */
import type { StyleKey } from '../solution/styles';

export interface Palette {
  wall: string;
  /** The wall behind the main piece of furniture. */
  feature: string;
  floor: string;
  wood: string;
  fabric: string;
  cushion: string;
  accent: string;
  metal: string;
  curtain: string;
  rug: string;
}

const palette = (colors: string): Palette => {
  // The order of the ten colours is the order of these names. The compiler can't check it: leaving
  // one out shifts the rest and leaves `rug` undefined.
  const [wall, feature, floor, wood, fabric, cushion, accent, metal, curtain, rug] = colors.split(' ');
  return { wall, feature, floor, wood, fabric, cushion, accent, metal, curtain, rug };
};

/**
 * The key type demands a palette for each style, so a new style won't compile without one.
 */
export const palettes: Record<StyleKey, Palette> = {
  modern: palette('#ebe8e3 #d5cfc5 #c8b094 #a88361 #8b939b #d7dade #e08a45 #3b3e43 #dcd7cd #e6e1d8'),
  nordic: palette('#f3f2ed #c4dccf #dfc6a3 #d2aa75 #8fa9b4 #eef0ea #e9b659 #4d5558 #e9e9e1 #eceadf'),
  cream: palette('#f7eee2 #efdfcb #dbc19f #c99f74 #f4e8d9 #e3b9a0 #d08d70 #b99158 #f5e9da #fbf4ea'),
  japanese: palette('#f0e9dc #d2b287 #d3ad7c #b98b58 #b9b4a2 #e8e2d3 #71875f #4a4035 #eee6d6 #ded3bd'),
  chinese: palette('#ece6da #7a5238 #8c6446 #5d3b29 #cfcdc6 #a8402f #a8402f #b08d57 #d8cdb8 #cbbfa8'),
  luxury: palette('#dfd8d0 #a99a89 #cdc5bb #594336 #cdbfae #8a6a4e #9a6a43 #c69d60 #b9ab9b #e2dad0'),
  american: palette('#ebe8dc #9fb0a3 #a0744d #7c5437 #c39a74 #e9e0cf #5f7d95 #8f744f #dcd2bd #d5c7ae'),
  retro: palette('#70816a #5b6b56 #a87443 #7d4c2b #b96a34 #e3b454 #e3b454 #c39a55 #cfc09c #c98f5a'),
};
