/*
 * Shows the user's points in a pill that leads to their detail page. Zero and missing points look
 * the same: the icon is dropped and a fixed label replaces the number.
 */
import { Colors, Dimens } from 'dovra-design';
import { Press } from 'dovra-design/core';
import { Image, StyleSheet, Text } from 'react-native';
import { ResImages } from '@/component/res';
import { UrlDispatcher, UserSession } from '@/services';
import { routeLink } from '@/services/link/routeLink';
import pointsIcon from './images/icon_points.png';

/**
 * Asks for the token at each press, not at render, so a session that has ended meanwhile counts.
 * Without a token the press does nothing.
 */
async function openPoints(): Promise<void> {
  if (await UserSession.getToken()) UrlDispatcher.push(routeLink('user', 'KelIntegralDetail'));
}

/** The user's points, or just the way to them while there are none. */
export const PointsPill = ({ points }: { points?: number }) => (
  <Press onPress={openPoints} guard={500} pressedStyle={{ opacity: 0.8 }} style={styles.pill}>
    {points ? <Image source={pointsIcon} style={styles.icon} /> : null}
    <Text style={styles.text}>{points ? `${points}分` : 'Kel积分'}</Text>
    <Image source={ResImages.icon_right} style={styles.arrow} />
  </Press>
);

/**
 * The negative right margin cancels the p24 side padding of `MineHeader`, so the pill touches the
 * screen's edge; that is why only its left corners are round.
 */
const styles = StyleSheet.create({
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    height: Dimens.p60,
    marginRight: -Dimens.p24,
    paddingLeft: Dimens.p20,
    paddingRight: Dimens.p16,
    borderTopLeftRadius: Dimens.p30,
    borderBottomLeftRadius: Dimens.p30,
    backgroundColor: 'rgba(255, 255, 255, 0.85)',
  },
  icon: { width: Dimens.p36, height: Dimens.p36, marginRight: Dimens.p8 },
  text: { fontSize: Dimens.p26, fontWeight: '500', color: Colors.Dark },
  arrow: { width: Dimens.p24, height: Dimens.p24, marginLeft: Dimens.p4 },
});
