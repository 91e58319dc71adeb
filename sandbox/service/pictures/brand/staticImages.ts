/*
 * Finds the drawing for a file name and returns its SVG, or undefined when nothing fits. Names
 * with a picture of their own are gathered from the other modules into one table. Numbered names
 * are matched by patterns, whose captured parts choose the room, event, craft or step. The table
 * is asked first, so an exact name wins over a pattern, and drawing happens only after a match.
 */
import { artBanner, artProduct } from '../art/artGoods';
import { paintingIn } from '../art/painting';
import { paintings } from '../art/paintings';
import { quizPictures } from '../quiz';
import { room } from '../rooms';
import { box, line, picture } from '../svg';
import { activityPictures } from './activityPictures';
import { adjustPictures } from './adjustPictures';
import { blankNote } from './blankNote';
import { carePictures } from './carePictures';
import { companyPictures } from './companyPictures';
import { controlPictures } from './controlPictures';
import { craft } from './crafts';
import { event } from './events';
import { gradePictures } from './gradePictures';
import { guaranteePictures } from './guaranteePictures';
import { invitePictures } from './invitePictures';
import { paymentPictures } from './paymentPictures';
import { planPictures } from './planPictures';
import { processSlides } from './processSlides';
import { step } from './processSteps';
import { quotePictures } from './quotePictures';
import { sitePictures } from './sitePictures';
import { visualPictures } from './visualPictures';

const titleBand = () => picture(750, 88, [], box(0, 0, 750, 88, '#fbf6ef'), box(0, 86, 750, 2, '#ebd2a9'));

/**
 * With equal keys the later spread wins without any warning, so a new picture needs a name that no
 * other module uses.
 */
const drawings: Record<string, () => string> = {
  ...activityPictures,
  ...adjustPictures,
  ...invitePictures,
  ...companyPictures,
  ...controlPictures,
  ...paymentPictures,
  ...planPictures,
  ...gradePictures,
  ...guaranteePictures,
  ...carePictures,
  ...sitePictures,
  ...visualPictures,
  ...quizPictures,
  ...quotePictures,
  sample_design: () => room('modern-living'),
  furniture_title: titleBand,
  'furniture_title@3x': titleBand,
  artScreen_paint: () =>
    picture(
      480,
      680,
      [],
      box(0, 0, 480, 680, '#c9a77c'),
      box(18, 18, 444, 644, '#fbf8f2'),
      paintingIn(paintings[3], 78, 56, 324, 568),
    ),
  opinion_blank: blankNote,
  atlas_back: () =>
    picture(60, 60, [], line('M35 16L21 30l14 14', '#ffffff', 4, { 'stroke-linejoin': 'round' })),
  process_cover_tall: processSlides['process-tall'],
};

/**
 * The position gives the step's number, so the order matters: "eight_new" is at index 7 and draws
 * step 8. The names also build the pattern, so only these are accepted.
 */
const stepNames = ['one', 'two', 'three', 'four', 'five', 'six', 'seven', 'eight_new'];
/**
 * Group and number are added and wrapped around the four rooms, so groups start with different
 * ones. For banner12 that is (2 + 1) % 4 = 3, which draws "modern-study".
 */
const delivered = ['living', 'dining', 'bedroom', 'study'];
const groupStyles: Record<string, string> = { 1: 'modern', 2: 'japanese', 3: 'cream', 5: 'luxury' };
/**
 * The nine entries answer to newlife1 to newlife9, with newlife1 at index 0. The pattern leaves
 * out 0, so the index stays inside the list.
 */
const neighbourly = [
  'ceremony-1',
  'feast-1',
  'ceremony-2',
  'feast-2',
  'ceremony-4',
  'gallery-5',
  'ceremony-3',
  'feast-3',
  'ceremony-6',
];

/** Files whose names count through pictures of one kind. */
const series: [pattern: RegExp, draw: (...parts: string[]) => string][] = [
  [
    new RegExp(`^progress_step_(${stepNames.join('|')})$`),
    (name) => step(stepNames.indexOf(name) + 1, name === 'four' ? 536 : 568),
  ],
  [/^craft_(\w+)_(\d)$/, (kind, number) => craft(`${kind}-${number}`)],
  [
    /^banner(\d)(\d)$/,
    (group, number) => room(`${groupStyles[group]}-${delivered[(Number(number) + Number(group)) % 4]}`),
  ],
  [/^activi(\d)$/, (number) => event(`gallery-${number}`)],
  [
    /^mall_(\w+)_(\d{4})$/,
    (kind, id) =>
      kind === 'banner' ? artBanner(id, '交易完成', '愿这幅画陪伴你的每一天') : artProduct(kind, id),
  ],
  [/^newlife([1-9])$/, (number) => event(neighbourly[Number(number) - 1])],
];

/** The fixed pictures that the client names itself, by file name. */
export function staticImage(file: string): string | undefined {
  // Asking for own keys keeps inherited names such as "toString" from being taken for drawings.
  if (Object.hasOwn(drawings, file)) return drawings[file]();
  // The first pattern that fits decides. slice(1) drops the whole match, so the captured groups
  // reach the drawing function in their order in the pattern, all as strings.
  for (const [pattern, draw] of series) {
    const parts = pattern.exec(file);
    if (parts) return draw(...parts.slice(1));
  }
  return undefined;
}
