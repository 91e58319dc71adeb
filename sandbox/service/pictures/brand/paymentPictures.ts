/*
 * Draws the pictures for bank cards, member upgrades and loans. Most helpers take their words and
 * colours first and return a function, so the table at the end can hold ready-made drawings that
 * run only when asked for. The bank badges are not listed by hand but built from the shared list
 * of banks.
 */
import { banks } from '../../bankCard/banks';
import { scene } from '../scene';
import { box, gradient, line, oval, picture, round, shape, tag, tone, words } from '../svg';
import { CREAM, card, DEEP, figure, INK, lines, middle, ORANGE, PALE, SOFT, tick, WIDTH } from './layout';

const bold = { ...middle, 'font-weight': 700 };
const WHITE = '#ffffff';

/**
 * The sign should be one character: at size 48 it already fills half of the circle's width.
 */
const badge = (sign: string, color: string) => () =>
  picture(96, 96, [], oval(48, 48, 48, 48, color), words(sign, 48, 65, 48, WHITE, bold));

function rays() {
  // One narrow ray is drawn upwards from the centre at 350 350 and then turned. 16 rays of 22.5
  // degrees make the full 360, so the count and the angle must change together; ray 4 is turned by
  // 90 and points right. Turning the group turns the gradient too, so each ray fades towards its
  // own outer end.
  const ray = (_: unknown, index: number) =>
    tag('g', { transform: `rotate(${index * 22.5} 350 350)` }, shape('M350 350L325 0h50z', 'url(#ray)'));
  return picture(
    700,
    700,
    [gradient('ray', 'down', [0, '#ffd98a', 0], [1, '#ffd98a', 0.55])],
    ...Array.from({ length: 16 }, ray),
  );
}

/**
 * The cream circle is 16 wider than the medal on each side and reaches above the card's top at
 * 150, which gives the medal a rim that grows out of the card.
 */
const upgrade = (name: string, color: string) => () =>
  picture(
    650,
    620,
    [gradient('medal', 'down', [0, tone(color, 0.45)], [1, color])],
    round(65, 150, 520, 450, 28, CREAM),
    oval(325, 160, 128, 128, CREAM),
    oval(325, 160, 112, 112, 'url(#medal)'),
    shape('M262 205l-14 -92 45 34 32 -58 32 58 45 -34 -14 92z', WHITE),
    words('恭喜您升级为', 325, 335, 30, SOFT, middle),
    words(name, 325, 405, 58, INK, bold),
    words('更多专属权益已为您解锁', 325, 455, 25, SOFT, middle),
    round(165, 490, 320, 76, 38, DEEP),
    words('查看我的权益', 325, 539, 30, WHITE, bold),
  );

/**
 * The "#" signs break the text into three lines, 26 * 1.9 = 49.4 apart, so the last baseline is
 * near 173 in a picture of 214.
 */
const nameTip = () =>
  picture(
    420,
    214,
    [],
    shape('M194 18l16 -18 16 18z', '#423f3d'),
    round(0, 16, 420, 198, 12, '#423f3d'),
    lines('为了资金安全，只能绑定#Tavora订单客户本人的银行卡。#如姓名有误，请联系客服。', 30, 74, 26, WHITE, {
      leading: 1.9,
    }),
  );

/**
 * The band must lie between the scene and the words. It is solid up to the middle and clear from
 * 0.8 of the width, x 600, so it hides the scene's left edge at 300.
 */
const loanBanner = () =>
  picture(
    WIDTH,
    280,
    [gradient('warm', 'right', [0, DEEP], [0.5, ORANGE], [0.8, ORANGE, 0])],
    scene('cream-living', { x: 300, width: 450, height: 280 }),
    box(0, 0, WIDTH, 280, 'url(#warm)'),
    words('Solvi贷', 44, 122, 62, WHITE, { 'font-weight': 700 }),
    lines('先住新家，慢慢还#年利率低至3.5% · 最长8年', 46, 180, 27, WHITE),
  );

/**
 * The rows are 66 apart from 1105, so the third tick is at 1237. A fourth would be at 1303, below
 * the card's end at 1300.
 */
const loanPromises = ['无需抵押，在线申请', '置家顾问全程协助办理', '贷款直接计入合同款'];

/** The edges stay free, because the page crops the picture to the phone's shape. */
const loanPoster = (background: string, ink: string) => () =>
  picture(
    WIDTH,
    1500,
    [gradient('poster', 'down', [0, background], [1, PALE])],
    box(0, 0, WIDTH, 1500, 'url(#poster)'),
    words('Solvi贷', WIDTH / 2, 290, 92, ink, bold),
    words('先住新家，慢慢还', WIDTH / 2, 360, 36, ink, middle),
    scene('cream-living', { x: 70, y: 420, width: 610, height: 390, radius: 24 }),
    card(70, 850, 610, 450),
    figure('3.5', '%', '年利率低至', 180, 960),
    figure('50', '万', '最高额度', 375, 960),
    figure('8', '年', '最长期限', 570, 960),
    line('M110 1050h530', PALE, 2),
    ...loanPromises.map(
      (text, index) => tick(220, 1105 + index * 66) + words(text, 256, 1116 + index * 66, 30, INK),
    ),
  );

/**
 * The bank entries come first, so an entry written out below would win over a bank with the same
 * key.
 */
export const paymentPictures: Record<string, () => string> = {
  ...Object.fromEntries(banks.map(({ id, bankName, color }) => [`bank_${id}`, badge(bankName[0], color)])),
  icon_rebate: badge('返', '#f0603c'),
  rights_anim_bg_img: rays,
  rights_modal_putong: upgrade('普通会员', '#a39d95'),
  rights_modal_huangjin: upgrade('黄金会员', '#e0a22e'),
  rights_modal_bojin: upgrade('铂金会员', '#8e9bb0'),
  rights_modal_zuanshi: upgrade('钻石会员', '#6558b8'),
  bing_card_tip_no_click: nameTip,
  apply_loan: loanBanner,
  loan_introduce: loanPoster(CREAM, INK),
  loan_bg: loanPoster(DEEP, WHITE),
};
