/*
 * Draws the header of a pull to refresh and decides how long it stays open. The platform control
 * follows the finger and passes a phase to one of three header renderers. A completed pull opens
 * the header through local state, has lost pictures retried and then calls the owner. From there
 * either the `refreshing` prop or a call of `finishRefresh` closes it.
 */
import { PullControl, type PullPhase } from '@kelvra/platform';
import { type ReactNode, type Ref, useImperativeHandle, useState } from 'react';
import { Animated, type RefreshControlProps, StyleSheet, Text, View } from 'react-native';
import { LoadingPicture } from '../picture/LoadingPicture';
import { retryPictures } from '../picture/useLost';
import { Dimens } from '../resources/Dimens';
import arrow from './images/pull_arrow.png';

/**
 * `as const` keeps the literal values, from which `HeaderStyle` is derived; a style added here
 * also needs an entry in `headers`.
 */
const HeaderStyles = { CLASSIC: 'classic', GIF: 'gif', GIF_HOME: 'gif_home' } as const;
type HeaderStyle = (typeof HeaderStyles)[keyof typeof HeaderStyles];

export interface RefreshLayoutProps extends Omit<RefreshControlProps, 'refreshing'> {
  /** Controls the header; when absent, `finishRefresh` closes it. */
  refreshing?: boolean;
  /**
   * Passed on to the platform control with the other props.
   */
  pullHeight?: number;
  headerStyle?: HeaderStyle;
  ref?: Ref<RefreshLayout>;
}

export interface RefreshLayout {
  /**
   * Clears the local state, so it has no visible effect while `refreshing` is given.
   */
  finishRefresh(): void;
}

const texts: Record<PullPhase, string> = { pull: '下拉刷新', release: '松开立即刷新', busy: '正在刷新…' };

const headers: Record<HeaderStyle, (phase: PullPhase) => ReactNode> = {
  // The arrow points the other way once letting go would refresh, and the loading picture replaces
  // it while busy.
  classic: (phase) => (
    <View style={styles.header}>
      {phase === 'busy' ? (
        <LoadingPicture size={Dimens.p60} />
      ) : (
        <Animated.Image
          source={arrow}
          style={[styles.arrow, { transform: [{ rotate: phase === 'release' ? '180deg' : '0deg' }] }]}
        />
      )}
      <Text style={styles.text}>{texts[phase]}</Text>
    </View>
  ),
  // Looks the same in each phase, so it takes no argument.
  gif: () => (
    <View style={styles.header}>
      <LoadingPicture size={Dimens.p88} />
    </View>
  ),
  gif_home: (phase) => (
    <View style={styles.column}>
      <LoadingPicture size={Dimens.p72} />
      <Text style={styles.slogan}>{texts[phase]}</Text>
    </View>
  ),
};

/** The pull-to-refresh header, given to a scroll view or list as its refresh control. */
export function RefreshLayout({
  refreshing,
  onRefresh,
  headerStyle = HeaderStyles.CLASSIC,
  ref,
  ...props
}: RefreshLayoutProps) {
  // Set by each completed pull, but read only while `refreshing` is null or undefined.
  const [isPulled, setIsPulled] = useState(false);
  // The state setter is stable, so the handle can be made once.
  useImperativeHandle(ref, () => ({ finishRefresh: () => setIsPulled(false) }), []);
  return (
    <PullControl
      {...props}
      refreshing={refreshing ?? isPulled}
      onRefresh={() => {
        setIsPulled(true);
        retryPictures();
        onRefresh?.();
      }}
      renderHeader={headers[headerStyle] ?? headers.classic}
    />
  );
}
// Lets other components name a style through the component itself; `RefreshScrollView` reads it
// while its module loads, so it must be set here and not later.
RefreshLayout.HeaderStyles = HeaderStyles;

const styles = StyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  column: { alignItems: 'center', justifyContent: 'center' },
  arrow: { width: Dimens.p32, height: Dimens.p32 },
  text: { marginLeft: Dimens.p16, fontSize: Dimens.p26, color: '#8D8B8A' },
  // Readable on the home's orange as well as on white.
  slogan: { fontSize: Dimens.p22, color: '#7A4A12' },
});
