/*
 * Holds the commands and the shared state of the article sound. The state lives in PreStrings: the
 * commands that change it write there first and emit an event after, and useNowPlaying answers the
 * events it listens to by copying PreStrings into React state. Emitting before writing would show
 * old values. setPlaying and closeSound also report to the host's controls.
 */
import { events } from '@kelvra/platform';
import { PreStrings } from 'pre_box';
import { useState } from 'react';
import { FunNativeUtils } from '@/services';
import { useEvent } from '@/services/bus/useEvent';

export type MediaInfo = BundleEvents['videoPlayLift'];

/** Of the sound that played last. */
export let mediaInfo: MediaInfo = {};

export const VideoAction = {
  play(info: MediaInfo) {
    mediaInfo = info;
    PreStrings.isPlay = true;
    events.emit('videoPlayLift', info);
  },
  stop() {
    PreStrings.isPlay = false;
    events.emit('vidoeStopLift', '1');
  },
  finish() {
    Object.assign(PreStrings, {
      isPlay: false,
      title: '',
      authorName: '',
      videoSource: '',
      articleId: '',
      duration: 0,
      currentTime: 0,
    });
    events.emit('videoFinishLift', '1');
  },
  // The position goes back to 0 with the new source. useNowPlaying does not listen to this event,
  // so its users see the new source at the next event it does hear, such as that of play.
  changeSource(url: string) {
    Object.assign(PreStrings, { videoSource: url, currentTime: 0 });
    events.emit('changeSourceLift', url);
  },
  getPlayTime(seconds: number) {
    PreStrings.currentTime = seconds;
    events.emit('getPlayTime', seconds);
  },
  getDuration(seconds: number) {
    PreStrings.duration = seconds;
    events.emit('getDuration', seconds);
  },
  changeProcess: (fraction: number) => events.emit('changeVideoProcess', fraction),
  openVideoView: () => events.emit('openVideoView', '1'),
  closeVideoViewPlaying: () => events.emit('closeVideoViewPlaying', '1'),
  floatViewClick: () => events.emit('floatViewClick', '1'),
  postVideoError: () => events.emit('postVideoError', '1'),
};

/** Keeps the host's own player controls in step. */
export function reportPlayState(
  state: 'play' | 'pause' | 'stop',
  { coverUrl = '', title = '', authorName = '' }: MediaInfo,
) {
  FunNativeUtils.changeVideoState(
    state,
    coverUrl,
    title,
    authorName,
    String(PreStrings.currentTime),
    String(PreStrings.duration),
  );
}

export function setPlaying(isPlay: boolean, info: MediaInfo) {
  if (isPlay) VideoAction.play(info);
  else VideoAction.stop();
  reportPlayState(isPlay ? 'play' : 'pause', info);
}

/**
 * The report must come before finish, which clears the position and duration it reads. Closed at
 * 12 of 60 seconds, the host gets "12" and "60"; in the other order it would get "0" and "0".
 */
export function closeSound(): void {
  VideoAction.closeVideoViewPlaying();
  reportPlayState('stop', mediaInfo);
  VideoAction.finish();
}

export function useNowPlaying() {
  const [now, setNow] = useState({ ...PreStrings });
  // The copy is a new object each time, and that is what makes React draw again; PreStrings itself
  // is changed in place and would count as the same state.
  const read = () => setNow({ ...PreStrings });
  useEvent('videoPlayLift', read);
  useEvent('vidoeStopLift', read);
  useEvent('videoFinishLift', read);
  useEvent('getPlayTime', read);
  useEvent('getDuration', read);
  return now;
}
