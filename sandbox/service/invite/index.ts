import { feature } from '../feature';
import { jsonLink, type SampleLinks } from '../sampleLinks';
import type { World } from '../World';
import { invitations } from './invitations';
import { inviterHandlers, rewardRecords } from './inviter';
import { luckDrawPage } from './luckDrawPage';
import { newcomerHandlers } from './newcomer';

/** After a failure these pages stay on their loading view, where a tap asks again. */
const allows = ['never ends loading'];

const links = (world: World): SampleLinks => [
  { link: 'rn://decoration/InviteRewardPage', allows },
  'rn://decoration/MyInviteRewardPage?initialPage=1',
  { link: 'rn://decoration/MyInviteRewardPage', user: 'resident' },
  jsonLink('decoration/OpenRedPackagePage', { info: { userId: 2103, times: 3 }, phone: '137 **** 9082' }),
  jsonLink('decoration/RewardDetailsPage', {
    info: rewardRecords(world, invitations(world)[0])[0],
  }),
  'rn://decoration/ActivityRulesPage',
  { link: 'rn://decoration/NewWelfarePage', user: 'new', allows },
  { link: 'rn://decoration/WelfareListPage', user: 'family', allows },
  // Its own failure shows the new user's view, which repeats the question and then waits like `NewWelfarePage`.
  { link: 'rn://decoration/MyWelfarePage?localFrom=UserHomePage', allows },
  { link: 'rn://decoration/MyWelfarePage', user: 'new', allows },
];

export default feature({
  handlers: [inviterHandlers, newcomerHandlers],
  routes: { '/site/luckDraw/luckDrawIndex': luckDrawPage },
  links,
});
