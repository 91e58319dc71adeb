import { type CategoryKey, categories } from '../solution/catalogue/categories';
import { styles } from '../solution/styles';
import { definitions, HEIGHT, light, outlooks, type Scene, shell, WIDTH } from './building';
import { type Layout, layouts, props, type RoomKind } from './goods/layouts';
import { drawModel, standing } from './goods/skuPicture';
import { type Palette, palettes } from './palettes';
import { chance, line, picture, tag, tone } from './svg';

/** Tiles up to the ceiling, where water splashes. */
const tiled = ({ wall }: Palette) =>
  line(
    Array.from({ length: 7 }, (_, row) => `M0 ${112 + row * 68}H${WIDTH}`).join('') +
      Array.from({ length: 12 }, (_, column) => `M${column * 100 + 50} 44V574`).join(''),
    tone(wall, -0.08),
    2,
  );

const kinds = Object.keys(layouts) as RoomKind[];

/** The style's own colours, so that words about them stay true; a turn decides which piece has which. */
function colorOf(key: CategoryKey, colors: Palette, turn: number): string {
  const { fabric, accent, cushion, curtain, wood, feature, rug, metal } = colors;
  const textiles = [fabric, tone(cushion, -0.08), tone(fabric, 0.25)];
  if (key === 'curtain') return turn % 2 ? curtain : tone(fabric, 0.2);
  if (key === 'armchair') return turn % 3 === 1 ? fabric : accent;
  const byFinish = {
    fabric: textiles[turn % 3],
    accent,
    wood,
    wall: feature,
    stone: rug,
    metal,
    ceramic: '#ffffff',
    builtIn: metal,
  };
  return byFinish[categories[key].finish];
}

/** How the further views of a design look at the same room. */
const angles = [
  undefined,
  `translate(${WIDTH * 1.1} -140) scale(-1.2 1.2)`,
  'translate(-330 -330) scale(1.45)',
];

/**
 * "nordic-living", with an id behind it for another such room: each has a layout and furniture of its own. A digit
 * after a four-digit id gives another view of the same room. Any other name gives some room.
 */
export function room(name: string): string {
  const [first, second, ...rest] = name.split('-');
  const random = chance(name);
  const style = styles.find(({ key }) => key === first) ?? styles[Math.floor(random() * styles.length)];
  const kind = kinds.find((key) => key === second) ?? kinds[Math.floor(random() * 5)];
  const [, design = rest.join('-'), view = '0'] = /^(\d{4})(\d?)$/.exec(rest.join('-')) ?? [];
  // Lists take the styles in turn, so both the next id and the one after all styles must differ from an id.
  const id = Number.parseInt(design, 10);
  // Without an id, the first layout: its sofa stays in view when a poster cuts the picture.
  const turn = id ? id + 3 * Math.floor(id / styles.length) : 3 * style.id;

  const scene: Scene = {
    colors: palettes[style.key],
    style: style.key,
    random: chance(design),
    outlook: outlooks[Math.floor(turn / 3) % outlooks.length],
  };
  const choices: Layout[] = layouts[kind];
  const { backdrop, places } = choices[turn % choices.length];
  const pieces = places.map(([key, x, y, scale], index) => {
    const drawn =
      key in props
        ? props[key as keyof typeof props](scene.colors)
        : drawModel(key as CategoryKey, turn + Math.floor(turn / (2 + (index % 3))), {
            color: colorOf(key as CategoryKey, scene.colors, turn),
            palette: scene.colors,
          });
    return standing(drawn, x, y, scale);
  });
  const isMirrored = turn % 4 > 1;
  const content = tag(
    'g',
    { transform: isMirrored ? `translate(${WIDTH} 0) scale(-1 1)` : undefined },
    shell(scene),
    kind === 'bath' ? tiled(scene.colors) : '',
    backdrop(scene),
    ...pieces,
    light(),
  );
  return picture(
    WIDTH,
    HEIGHT,
    definitions(scene.colors),
    tag('g', { transform: angles[Number(view)] }, content),
  );
}
