/*
 * Shows a one-line notice that can be pressed. `noticeOf` goes through the cases from most to
 * least urgent and returns the text together with the action it promises, so the two cannot drift
 * apart. The last case has no condition, which means the bar is never empty.
 */
import { Press } from 'dovra-design/core';
import { PreColors, PreDimens } from 'pre_box';
import { Image, StyleSheet, Text, View } from 'react-native';
import { Code } from '@/component/common/constants/Code';
import { TypeCode } from '@/component/common/constants/TypeCode';
import { isHouseIncomplete } from '@/component/row/isHouseIncomplete';
import type { HouseInfo } from '../../house/HouseInfo';
import { DecorationHomeImages } from '../../res/DecorationHomeImages';
import { HomeMessageHandler } from '../HomeMessageHandler';
import type { FrameHomeState, HomeView } from '../HomeView';
import { exits } from './exits';

type Home = HomeView<FrameHomeState>;

/** Once delivery has begun, the service refuses changes. */
const canEdit = ({ orderStatus = 0 }: HouseInfo) => orderStatus < Code.state_pay;

/** Leads back here: unlike before a payment, nothing need be due. */
const completeHouse = (home: Home) =>
  HomeMessageHandler.redirectEditApartmentPage(home, home.state.houseInfo, TypeCode.GO_HOME);

/** The most urgent notice for the owner, and what it opens. */
export function noticeOf({
  messageCount,
  houseInfo,
  hasActivity,
}: FrameHomeState): [string, (home: Home) => void] {
  // Counts are capped for display: 99 is shown as it is, 100 becomes `99+`. Unread messages hide
  // all the notices below.
  if (messageCount > 0) return [`您有${messageCount > 99 ? '99+' : messageCount}条未读消息`, exits.messages];
  // A house without an `orderStatus` counts as status 0 in `canEdit`. When editing is no longer
  // possible, the notice falls through to the chat texts and doesn't lead to a form that would be
  // refused.
  if (houseInfo && isHouseIncomplete(houseInfo) && canEdit(houseInfo)) {
    return ['房产信息还不完整，去完善', completeHouse];
  }
  if (hasActivity) return ['您的城市有家装活动，问问小Kel', exits.chat];
  return ['装修有疑问，随时问小Kel', exits.chat];
}

export function NoticeBar({ home }: { home: Home }) {
  const [text, open] = noticeOf(home.state);
  return (
    <Press guard={500} onPress={() => open(home)} style={styles.bar}>
      <View style={styles.dot} />
      <Text numberOfLines={1} style={styles.text}>
        {text}
      </Text>
      <Image source={DecorationHomeImages.notice_right} style={styles.arrow} />
    </Press>
  );
}

/**
 * The bar is as wide as its text up to the parent's width. Beyond that the text shrinks and is
 * cut, which keeps the arrow visible.
 */
const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    maxWidth: '100%',
    height: PreDimens.p64,
    borderRadius: PreDimens.p32,
    paddingHorizontal: PreDimens.p20,
    backgroundColor: 'rgba(255,255,255,0.94)',
  },
  dot: {
    width: PreDimens.p12,
    height: PreDimens.p12,
    borderRadius: PreDimens.p6,
    backgroundColor: PreColors.Orange.orange_4,
  },
  text: {
    flexShrink: 1,
    marginHorizontal: PreDimens.p12,
    fontSize: PreDimens.p24,
    color: PreColors.Brown.brown_9,
  },
  arrow: { width: PreDimens.p24, height: PreDimens.p24 },
});
