/*
 * Draws the top of the home: a picture under a gradient, a bar with the house's name, the progress
 * headline, the notices and a button for adding a house. Everything shown is derived from the
 * home's state on each render. The height and the two offsets are animated values, so the header
 * can collapse with the panel without a render per frame. The bar writes back to the state only to
 * open the house window; the other buttons leave through `exits` or the back controller.
 */
import { phoneOS, statusBarHeight } from '@kelvra/platform';
import { BackPress, Picture, Press } from 'dovra-design/core';
import { PreColors, PreDimens } from 'pre_box';
import { Animated, Image, StyleSheet, Text, View } from 'react-native';
import { BackController } from '@/component/BackController';
import { GradientView } from '@/component/basic/GradientView';
import backIcon from '@/component/browse/images/back.png';
import arrowDown from '@/component/res/images/arrow_down.png';
import { ServiceChatBadge } from '@/services/chat';
import { gradeLabel } from '../../mainFrame/gradeLabel';
import { HomeFrameConst } from '../../mainFrame/HomeFrameConst';
import hero from '../../res/images/hero.png';
import { closedHeader, headerHeight, openHeader } from '../core/headerMotion';
import type { FrameHomeState, HomeView } from '../HomeView';
import { exits } from './exits';
import { NoticeBar } from './NoticeBar';
import { nodeName } from './stages';

type Home = HomeView<FrameHomeState>;

/** On iOS everything follows the one value by which the panel has moved. */
function placesOf({ animMain, ...places }: FrameHomeState) {
  // Elsewhere the three values in the state are moved directly and can be used as they are.
  if (phoneOS() !== 'ios') return places;
  const open = openHeader(headerHeight);
  // Maps the panel's movement to one part of the header: at 0 it has its open value, at
  // `headerHeight` its closed one, and halfway the mean of both. Clamping keeps it from
  // overshooting when the panel is pulled or scrolled beyond that range.
  const follow = (part: keyof typeof open) =>
    animMain.interpolate({
      inputRange: [0, headerHeight],
      outputRange: [open[part], closedHeader[part]],
      extrapolate: 'clamp',
    });
  return {
    swiperHeight: follow('swiperHeight'),
    messageTop: follow('messageTop'),
    addHouseTop: follow('addHouseTop'),
  };
}

/** The picture of the new home, with the house's name, how far it is, and what is new. */
export function HomeHeader({ home }: { home: Home }) {
  // A null `houseInfo` means that there is no house to show, and `data` stays null until a frame
  // has arrived.
  const { houseInfo, data, focusNodeId } = home.state;
  const { swiperHeight, messageTop, addHouseTop } = placesOf(home.state);
  const { solutionInfo, exclusiveSolutionInfo, masterOrderInfo } = data?.contentResponse ?? {};
  // An empty address is passed over as well, so the exclusive solution's picture gets its turn
  // before the built-in one.
  const picture = solutionInfo?.solutionImgUrl || exclusiveSolutionInfo?.solutionImgUrl;
  const grade = gradeLabel(masterOrderInfo?.gradeId);
  // Without a focus node, as before the first frame, a neutral title takes the place of the stage.
  const stage = focusNodeId ? nodeName(focusNodeId, home.state.nodeList) : '我的新家';
  // A house at node `aboutUs` gets the same general text as no house at all. A house whose node
  // isn't known yet counts as under way and reads '我的新家'.
  const isUnderWay = houseInfo !== null && focusNodeId !== HomeFrameConst.NODE_ID.aboutUs;
  // Until then the owner of a house would read what is meant for those without one.
  const isKnown = Boolean(houseInfo || data);
  // The bar and the foot are added to the moving part, so at a `swiperHeight` of 0 both still have
  // their room. The notices and the button are shifted by `barHeight` for the same reason: their
  // offsets are counted from below the bar.
  return (
    <Animated.View style={{ height: Animated.add(swiperHeight, barHeight + footHeight) }}>
      <Picture
        source={picture ? { uri: picture } : hero}
        placeholder={hero}
        resizeMode="cover"
        style={StyleSheet.absoluteFill}
      />
      <GradientView color={shades} locations={[0, 0.16, 0.5, 1]} style={StyleSheet.absoluteFill} />
      <HomeBar home={home} />
      <Animated.View style={[styles.headline, { height: swiperHeight }]}>
        {isKnown ? (
          <>
            <Text style={styles.step}>{isUnderWay ? '新家进度' : 'Tavora全屋装修'}</Text>
            <View style={styles.row}>
              <Text numberOfLines={1} style={styles.title}>
                {isUnderWay ? stage : '把家交给我们'}
              </Text>
              {grade ? <Image source={grade} style={styles.grade} /> : null}
            </View>
          </>
        ) : null}
      </Animated.View>
      <Animated.View style={[styles.notice, { top: Animated.add(messageTop, barHeight) }]}>
        <NoticeBar home={home} />
      </Animated.View>
      <Animated.View style={[styles.addHouse, { top: Animated.add(addHouseTop, barHeight) }]}>
        <Press onPress={() => exits.addHouse(home)} hitSlop={12} guard={500} style={styles.pill}>
          <Text style={styles.pillText}>+ 添加房产</Text>
        </Press>
      </Animated.View>
    </Animated.View>
  );
}

/** The back button, the house and the customer-service button. */
function HomeBar({ home }: { home: Home }) {
  const { houseInfo, houseList } = home.state;
  // The route may have been opened without params; then there is no back button.
  const { fromNative } = home.props.navigation.state.params ?? {};
  // Empty names fall through to the address and then to the general title, so the bar is never
  // blank.
  const name = houseInfo?.buildingName || houseInfo?.roomAddress || 'Kelvra生活';
  return (
    <View style={styles.bar}>
      {fromNative ? (
        <BackPress onPress={BackController.backNative} style={styles.back}>
          <Image source={backIcon} style={styles.backIcon} />
        </BackPress>
      ) : null}
      <Press
        aria-label={houseInfo ? `切换房产，${name}` : undefined}
        disabled={!houseList.length}
        onPress={() => home.update({ openWindow: 'houses' })}
        style={[styles.row, styles.house]}
      >
        <Text numberOfLines={1} style={styles.name}>
          {name}
        </Text>
        {houseList.length ? <Image source={arrowDown} tintColor="white" style={styles.arrow} /> : null}
      </Press>
      <Press aria-label="联系客服" guard={500} onPress={exits.chat} style={styles.chat}>
        <ServiceChatBadge tintColor="white" />
      </Press>
    </View>
  );
}

/**
 * Has to stand before `styles`, which reads it while the module loads. The components above read
 * it only when they render.
 */
const barHeight = statusBarHeight() + PreDimens.p88;
/** Keeps room for the notices when the picture has collapsed. */
const footHeight = PreDimens.p140;
/** Light behind the status bar's dark icons, dark behind the white text. */
const shades = ['rgba(255,255,255,0.5)', 'rgba(45,30,15,0.35)', 'rgba(45,30,15,0.4)', 'rgba(45,30,15,0.6)'];

/**
 * The notices end `p240` before the right edge, which leaves space for the button beside them. In
 * the bar, `flexShrink` lets a long house name give way to the chat button.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    height: barHeight,
    paddingTop: statusBarHeight(),
    paddingHorizontal: PreDimens.p30,
  },
  back: { marginLeft: -PreDimens.p16, marginRight: PreDimens.p8, padding: PreDimens.p10 },
  backIcon: { width: PreDimens.p50, height: PreDimens.p50 },
  house: { flexShrink: 1, height: PreDimens.p88 },
  name: { flexShrink: 1, fontSize: PreDimens.p34, fontWeight: 'bold', color: PreColors.white },
  arrow: { width: PreDimens.p24, height: PreDimens.p24, marginLeft: PreDimens.p12 },
  chat: { marginLeft: 'auto', paddingLeft: PreDimens.p30 },
  headline: { overflow: 'hidden', paddingTop: PreDimens.p70, paddingHorizontal: PreDimens.p30 },
  step: { fontSize: PreDimens.p26, color: '#FFE9CC' },
  title: {
    flexShrink: 1,
    marginTop: PreDimens.p8,
    marginRight: PreDimens.p16,
    fontSize: PreDimens.p52,
    fontWeight: 'bold',
    color: PreColors.white,
  },
  grade: { width: PreDimens.p148, height: PreDimens.p44 },
  notice: { position: 'absolute', left: PreDimens.p30, right: PreDimens.p240 },
  addHouse: { position: 'absolute', right: PreDimens.p30 },
  pill: {
    height: PreDimens.p44,
    justifyContent: 'center',
    borderRadius: PreDimens.p22,
    paddingHorizontal: PreDimens.p24,
    backgroundColor: PreColors.Orange.orange_2,
  },
  pillText: { fontSize: PreDimens.p22, fontWeight: 'bold', color: PreColors.white },
});
