/*
 * Turns a picture address into SVG text: the first segment selects a family of pictures and the
 * remaining segments become the arguments of its function. Finished pictures are kept in a map for
 * the whole module, so a drawing should depend on its address alone; a change in anything else
 * would not show while the old picture is kept.
 */
import { plans } from '../house/plans';
import { posterSizes } from './address';
import { artBanner, artCategory, artInRoom, artProduct } from './art/artGoods';
import { greetingCard } from './art/greetingCard';
import { painting } from './art/painting';
import { aboutPosters, filmCover } from './brand/aboutPosters';
import { activityCover, activitySteps } from './brand/activityPictures';
import { campaignButton, campaigns } from './brand/campaigns';
import { craft } from './brand/crafts';
import { event } from './brand/events';
import { processSlides } from './brand/processSlides';
import { staticImage } from './brand/staticImages';
import { storyCover, storyLabel } from './brand/stories';
import { categoryIcon } from './categoryIcons';
import { face } from './faces';
import { familyPicture } from './family';
import { backdrop, furnishedRoom } from './goods/furnishedRoom';
import { skuPicture } from './goods/skuPicture';
import { icon } from './icons';
import { community } from './outdoors';
import { floorPlan } from './plans';
import { poster } from './posters';
import { product } from './products';
import { quizPicture } from './quiz';
import { rightsPicture } from './rights';
import { room } from './rooms';
import { site } from './sites';
import { box, picture } from './svg';
import { swatch } from './swatches';

/**
 * If two of these share a key, the later one wins.
 */
const brandPosters = { ...aboutPosters, ...campaigns, ...processSlides };

const families: Record<string, (name: string, ...words: string[]) => string> = {
  room,
  face,
  icon,
  category: categoryIcon,
  community,
  family: familyPicture,
  quiz: quizPicture,
  rights: rightsPicture,
  craft,
  event,
  site,
  furniture: product,
  // Accepts exactly six lower-case hex digits: "f7dfc2" becomes "#f7dfc2", while "FFF" gives
  // white. The check also keeps other text out of the markup.
  color: (hex) => picture(96, 96, [], box(0, 0, 96, 96, /^[\da-f]{6}$/.test(hex) ? `#${hex}` : 'white')),
  sku: skuPicture,
  space: furnishedRoom,
  backdrop,
  swatch,
  painting,
  greeting: greetingCard,
  'activity-cover': activityCover,
  'activity-steps': activitySteps,
  'art-banner': artBanner,
  'art-category': artCategory,
  'art-product': artProduct,
  'art-room': artInRoom,
  // An unknown plan name shows the "family" plan.
  plan: (name) => floorPlan(Object.hasOwn(plans, name) ? (name as keyof typeof plans) : 'family'),
  banner: (scene, ...words) => poster(posterSizes.banner, scene, ...words),
  poster: (scene, ...words) => poster(posterSizes.poster, scene, ...words),
  slide: (scene, ...words) => poster(posterSizes.slide, scene, ...words),
  brand: (name) => (Object.hasOwn(brandPosters, name) ? brandPosters[name]() : room(name)),
  film: filmCover,
  story: storyCover,
  label: storyLabel,
  button: campaignButton,
  'common-system': (_folder, file) =>
    file === 'virtual_house' ? floorPlan('classic') : (staticImage(file) ?? room(file)),
};

/**
 * Keyed by the full address, so the same picture with two different endings is drawn and kept
 * twice.
 */
const drawn = new Map<string, string>();
const MAX_KEPT = 500;

/** Draws what an address under /pictures/ names ("room/nordic-living"); any other name gives some room. */
export function drawPicture(address: string): string {
  let svg = drawn.get(address);
  if (svg === undefined) {
    // Cuts off the file ending and a size suffix: "poster/nordic-living/Hello.jpg!w-200" gives the
    // family "poster", the name "nordic-living" and the words ["Hello"].
    const [family, name = '', ...words] = address.replace(/\.\w+(![\w-]+)?$/, '').split('/');
    svg = Object.hasOwn(families, family) ? families[family](name, ...words) : room(address);
    // Empties the whole map before adding, so it never holds more than 500 pictures.
    if (drawn.size >= MAX_KEPT) drawn.clear();
    drawn.set(address, svg);
  }
  return svg;
}
