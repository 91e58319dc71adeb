/*
 * Registers the articles, comments, posts and sound route as one feature, with a staff action for
 * each contribution that awaits the editors.
 */
import { feature } from '../feature';
import { articleHandlers } from './articleHandlers';
import { commentHandlers } from './comments';
import { links } from './links';
import { postHandlers } from './postHandlers';
import { posts } from './posts';
import { lifeSound } from './sound';

export default feature({
  handlers: [articleHandlers, commentHandlers, postHandlers],
  links,
  routes: { '/lifeSound': lifeSound },
  staffActions: ({ world }) =>
    posts(world).flatMap(({ topic }) =>
      topic?.awaitsEditors
        ? {
            label: `Feature the contribution "${topic.title}"`,
            run() {
              // Clearing the flag makes the contribution visible to findPost and its topic's story
              // list.
              topic.awaitsEditors = false;
            },
          }
        : [],
    ),
});
