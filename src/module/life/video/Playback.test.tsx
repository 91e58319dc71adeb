/*
 * Checks which player is in charge when several roots or articles are mounted at once, and that
 * the sound goes when its player's page does.
 */
import { startHost } from '@sandbox/testing';
import { eventually } from '@sandbox/testing/eventually';
import { mount } from '@sandbox/testing/mount';
import { flushSync } from 'react-dom';
import { expect, test } from 'vitest';
import Playback from './Playback';
import { rootPlayback, rootPlayer } from './rootPlayback';
import { VideoAction } from './VideoAction';

/**
 * Counts across the whole document, so a second player in another mount would be noticed.
 */
const videos = () => document.querySelectorAll('video').length;

// The value 5 mounts a root player and 100 draws nothing, so isPresent turns false as soon as the
// first root is emptied.
test('an article that opens in a root of its own plays through the player of the main root', async () => {
  await startHost({ bundle: 'life' });
  const { draw } = mount(rootPlayback({ extra_int_rn: 5 }));
  mount(rootPlayback({ extra_int_rn: 100 }));
  expect(rootPlayer.isPresent).toBe(true);
  draw(null);
  expect(rootPlayer.isPresent).toBe(false);
});

test('the sound of one article plays once while another is open, and ends with the page', async () => {
  await startHost({ bundle: 'life' });
  const { draw } = mount(<Playback />);
  mount(<Playback />);
  VideoAction.changeSource('data:audio/wav;base64,');
  flushSync(() => VideoAction.play({}));
  expect(videos()).toBe(1);
  draw(null);
  await eventually(() => expect(videos()).toBe(0));
});
