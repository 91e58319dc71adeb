/*
 * Steers the video that the host reports. Without one there are no rows and the section hides. The
 * first button takes both its text and its command from `isPlaying`.
 */
import { button, note } from '../controls';
import { section } from '../section';

export default section({
  title: 'Now playing',
  column: 'left',
  order: 40,
  read: ({ video }) => video,
  render: ({ host, state: video }) =>
    video
      ? [
          note(video.title),
          button(video.isPlaying ? 'Pause' : 'Play', () =>
            host.steerVideo(video.isPlaying ? 'pause' : 'start'),
          ),
          button('Stop', () => host.steerVideo('stop')),
        ]
      : [],
});
