import { expect, test } from 'vitest';
import { CustomAction } from '@/module/home/feed/model/CustomAction';
import type { ListedLink } from './sampleLinks';
import { testWorld } from './world.testing';

const everything = { pageNo: 1, pageSize: 200 };
const tabFlags = [1, 2, 3, 4];

/** The links of the cards, menus, banners and messages that a person is shown, without their queries. */
async function linksShownTo(world: ReturnType<typeof testWorld>, user: string): Promise<string[]> {
  const { ask } = await world.signIn(user);
  const { houseList } = (await ask('/productprogram/queryUserHouseList')).obj;
  const orderIds = [undefined, ...houseList.map(({ orderId }) => orderId)];
  const responses = await Promise.all([
    ask('/personalCenter/queryPersonalCenter'),
    ask('/messageBox/queryUserMessageBoxList', everything),
    ask('/activityTask/queryUserActivityTaskList'),
    ask('/life/getLifeHomePage'),
    ask('/DovraMall/queryArtMall'),
    ...tabFlags.map((tabFlag) => ask('/message/getMessageFlowTabList', { tabFlag, ...everything })),
    ...orderIds.flatMap((orderId) => [
      ask('/mainPage/v600/mainCore', { orderId }),
      ask('/message/getMessageFlowTabList', { orderId, ...everything }),
    ]),
  ]);
  expect(responses.filter(({ code }) => code !== 1)).toEqual([]);
  return JSON.stringify(responses).match(/(?<=")(rn|action):\/\/[\w/]+/g) ?? [];
}

// The chat's "rn://im/chat" is no target here: it connects only with a token, which these openers don't add.
test.for(['owner', 'new', 'partner', 'resident', 'landlord'])(
  'every link that %s is shown names a page or an action of the home',
  async (user) => {
    const world = testWorld();
    const samples: ListedLink[] = await (await fetch(`${world.url}/links`)).json();
    const targets = [...samples.map(({ link }) => link.split('?')[0]), ...Object.values(CustomAction)];
    const links = await linksShownTo(world, user);
    expect(links).toContain('rn://decoration/HousePropertyPage');
    expect([...new Set(links)].filter((link) => !targets.includes(link))).toEqual([]);
  },
);
