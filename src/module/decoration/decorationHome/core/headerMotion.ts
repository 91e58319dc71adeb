import { phoneOS } from '@kelvra/platform';
import { PreDimens } from 'pre_box';
import { Animated, Easing } from 'react-native';
import type { HomeView } from '../HomeView';

const { p20, p40, p50, p300 } = PreDimens;

/** Height of the picture in the open header. */
export const headerHeight = p300;

type Rest = keyof HomeView['atRest'];
type Moving = 'swiperHeight' | 'messageTop' | 'addHouseTop';
type Place = Record<Moving, number>;

// Heights and offsets are layout, which the native driver can't animate.
const glide = (value: Animated.Value, toValue: number, duration: number) =>
  Animated.timing(value, { toValue, duration, easing: Easing.linear, useNativeDriver: false });

const move =
  (rest: Rest) =>
  (page: HomeView, key: Moving, toValue: number, duration: number): void => {
    page.atRest[rest] = false;
    glide(page.state[key], toValue, duration).start(() => {
      page.atRest[rest] = true;
    });
  };

/** Where the parts of the open header lie: both notices hang a little over the picture's lower edge. */
export const openHeader = (height: number): Place => ({
  swiperHeight: height,
  messageTop: height - p50,
  addHouseTop: height - p40,
});
export const closedHeader: Place = { swiperHeight: 0, messageTop: p20, addHouseTop: p20 };

function moveAll(page: HomeView, place: Place, duration: number): void {
  headerMotion.handleMessageTopAnimate(page, 'messageTop', place.messageTop, duration);
  headerMotion.handleMessageTopAnimate(page, 'addHouseTop', place.addHouseTop, duration);
  headerMotion.handleSwiperHeightAnimate(page, 'swiperHeight', place.swiperHeight, duration);
}

/** How the header makes room for the panel under it. `height` is that of its picture. */
export const headerMotion = {
  handleSwiperHeightAnimate: move('swiperScroll'),
  handleMessageTopAnimate: move('messageScroll'),

  /** Another node comes into view: its panel begins under an open header. */
  selectItemAction(page: HomeView, height: number, position: number): void {
    if (phoneOS() === 'ios') glide(page.state.animMain, 0, 200).start();
    else moveAll(page, openHeader(height), 300);
    page.update({ itemPosition: position, isCanRefresh: true });
  },

  /** `moved` is how far the panel lies below its top; negative once it is scrolled up. */
  handleMoveAction(page: HomeView, height: number, moved: number): void {
    if (phoneOS() === 'ios') {
      if (moved <= 0) page.state.animMain.setValue(Math.min(-moved, height));
      else if (moved > height) page.state.animMain.setValue(height - moved);
      return;
    }
    const { swiperScroll, messageScroll } = page.atRest;
    if ((swiperScroll && messageScroll) || moved === 0) {
      moveAll(page, moved < -50 ? closedHeader : openHeader(height), 200);
    }
    page.moveY = moved;
  },
};
