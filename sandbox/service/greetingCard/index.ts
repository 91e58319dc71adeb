/*
 * Runs a greeting-card campaign with a lottery. A visitor picks a painting, adds a blessing and a
 * signature, and gets a card that is stored as the address of its picture. Sharing a card or
 * logging a mobile number enters that number in the lottery, and a staff action announces or
 * withdraws the winners. Cards, entrants and winners are one state, reached through
 * campaign(world).
 */
import { number, Refusal, text } from '../endpoint';
import { feature } from '../feature';
import type { Handlers } from '../handlers';
import { greetingAddress } from '../pictures/address';
import { paintingOf } from '../pictures/art/paintings';
import { jsonLink, type SampleLinks } from '../sampleLinks';
import { type World, worldPart } from '../World';

const WINNERS = 12;
const materials: Record<string, string> = { 水墨: '纸本水墨', 油画: '布面油画', 水彩: '纸本水彩' };

/**
 * The order matters: the year follows the index, 2012 to 2017 and round again, and the sample link
 * to the card maker takes the last painting.
 */
const greetingCardList = [6101, 6106, 6111, 6112, 6110, 6118, 6119, 6128, 6129, 6131, 6138, 6141, 6103].map(
  (picId, index) => {
    const { image, name, artist, style } = paintingOf(picId)!;
    return {
      picId,
      imageUrl: image,
      imageName: name,
      author: artist.name,
      yearStr: `${2012 + (index % 6)}年`,
      material: materials[style] ?? style,
    };
  },
);

/**
 * The seeded entrants are a three-digit prefix and eight digits that grow with the index, from
 * 20431876 to 90251145. With more than 15 entries the sum would reach nine digits and the number
 * would be too long.
 */
const campaign = worldPart(() => ({
  cards: new Map([[88001, greetingAddress(6103, '愿你的每一天，都有花开和暖阳', '知远')]]),
  /** The numbers that take part in the lottery, the newest last. */
  entrants: new Set(
    Array.from(
      { length: 14 },
      (_, index) => `${[135, 186, 159, 138, 177][index % 5]}${20_431_876 + index * 5_370_713}`,
    ),
  ),
  winners: [] as string[],
}));

/**
 * Refuses an unknown id, so handlers can also call it just to check that a card exists.
 */
function askedCard(world: World, cardId: unknown) {
  const cardImageUrl = campaign(world).cards.get(number(cardId));
  if (!cardImageUrl) throw new Refusal('贺卡不存在');
  return { cardId: number(cardId), cardImageUrl };
}

const isMobile = (value: unknown) => /^1\d{10}$/.test(text(value));

const handlers: Handlers = {
  '/activity/queryGreetingCardList': () => ({ greetingCardList }),
  // The list is public, so the numbers leave the service masked.
  '/activity/queryCardWinningResult': (_, { world }) => ({
    mobileList: campaign(world).winners.map((mobile) => `${mobile.slice(0, 3)}****${mobile.slice(7)}`),
  }),
  '/activity/makeGreetingCard': ({ picId, blessingWords, signature }, { world }) => {
    const [blessing, name] = [text(blessingWords), text(signature)];
    // Only paintings on the public list can become cards, even if paintingOf knows others.
    if (!greetingCardList.some((painting) => painting.picId === number(picId)))
      throw new Refusal('画作不存在');
    if (!blessing || !name || blessing.length > 28 || name.length > 8)
      throw new Refusal('祝福语或署名不符合要求');
    const cardId = world.newId();
    campaign(world).cards.set(cardId, greetingAddress(number(picId), blessing, name));
    // Reads the new card back, so making a card and querying it answer in the same shape.
    return askedCard(world, cardId);
  },
  '/activity/queryGreetingCardById': ({ cardId }, { world }) => askedCard(world, cardId),
  '/activity/shareGreetingCard': ({ picId }, { world, user }) => {
    // The picId sent here is looked up as a card's id, not a painting's. The entrants are a set,
    // so sharing again neither adds a second chance nor moves the number to the end.
    askedCard(world, picId);
    campaign(world).entrants.add(user.mobile);
  },
  '/log/addLog': ({ mobileNum }, { world }) => {
    if (!isMobile(mobileNum)) throw new Refusal('手机号格式不正确');
    campaign(world).entrants.add(text(mobileNum));
  },
};

const links = ({ origin }: World): SampleLinks => [
  'rn://decoration/MainCustomCardPage',
  jsonLink('decoration/CardMakePage', { rowData: greetingCardList.at(-1) }),
  'rn://decoration/WebMainCustomCardPage?cardId=88001',
  `rn://decoration/WebCardMakePage?picId=6101&imageUrl=${origin}/pictures/painting/6101&mobileNum=13900001111`,
];

export default feature({
  handlers,
  links,
  staffActions({ world }) {
    const state = campaign(world);
    const isOn = state.winners.length > 0;
    const run = () => {
      // The twelve newest entrants win, newest first; with just the 14 seeded numbers, the two
      // oldest miss out. Running it while winners stand clears them instead.
      state.winners = isOn ? [] : [...state.entrants].slice(-WINNERS).reverse();
    };
    return [{ label: 'Announce the greeting-card winners', isOn, run }];
  },
});
