/*
 * Contributes only two sample links, for the vote page and the comment list.
 */
import { feature } from '../feature';

export default feature({ links: ['rn://decoration/DesignVotePage', 'rn://decoration/CommentListPage'] });
