/*
 * Answers the requests for listing an order's drafts, comparing two or three of them, and
 * contrasting the solutions offered for a house plan. The two draft requests first resolve the
 * order with askedOrder and pass it on to whatever looks up versions. Listed entries carry the
 * solutionId and draftProfileNum that the comparison expects back. Sample links for the pages
 * concerned are registered along with the handlers.
 */
import { number, Refusal } from '../endpoint';
import { feature } from '../feature';
import type { Handlers } from '../handlers';
import { housesOf } from '../house/houses';
import { askedOrder } from '../order/orders';
import { jsonLink, type SampleLinks } from '../sampleLinks';
import { planOfHouse, planOfHouseType } from '../solution/designs/rooms';
import { solutionsOfPlan } from '../solution/designs/solutions';
import { listedVersions } from '../solution/planList';
import { listOf } from '../solution/requests';
import { versionIdOf } from '../solution/Version';
import { askedVersion } from '../solution/versions';
import { planPicture } from '../solution/views/pictures';
import { draftListItem } from './draftList';
import { baseRows, spaceRows } from './draftTable';
import { contrastInfo } from './solutions';

const handlers: Handlers = {
  '/productprogram/v529/queryDraftList': ({ orderId, pageSize }, call) => {
    const order = askedOrder(call, orderId);
    const versions = listedVersions(call.world, order).slice(0, number(pageSize, 100));
    return { orderDraftSimpleList: versions.map((version) => draftListItem(call.world, order, version)) };
  },

  '/draftProgram/compareDraftList': ({ orderId, draftSimpleList }, call) => {
    const { world } = call;
    const order = askedOrder(call, orderId);
    const keys = listOf(draftSimpleList);
    // Checked before the lookup, so one key or four are refused without a version being read.
    if (keys.length < 2 || keys.length > 3) throw new Refusal('请选择两到三个方案进行对比');
    const versions = keys.map((key) => askedVersion(call, key.solutionId, key.draftProfileNum, order));
    return {
      baseInfoList: baseRows(world, versions),
      draftSimpleInfoList: versions.map((version) => {
        // Reuses the list's own description, so the status is worked out afresh; a draftSignStatus
        // sent with the key is not read.
        const { draftName, totalPrice, draftSignStatus } = draftListItem(world, order, version);
        return { draftName, totalPrice, draftSignStatus, designUrl: planPicture(version.solutionId) };
      }),
      spaceInfoList: spaceRows(world, versions),
    };
  },

  // The demo house, which visitors may see too, is nobody's and goes by its house type.
  '/productprogram/queryContrastInfo': ({ customerHouseId, houseTypeId }, call) => {
    // A visitor has no houses to search, so the lookup below finds none and the house type decides
    // the plan. The same happens when a signed-in caller names a house that is not in their list.
    const houses = call.visitor ? housesOf(call) : [];
    const house = houses.find((own) => own.customerHouseId === number(customerHouseId));
    const plan = house ? planOfHouse(house) : planOfHouseType(number(houseTypeId));
    return { contrastInfoList: solutionsOfPlan(plan).map((solution) => contrastInfo(call.world, solution)) };
  },
};

const allows = ['never ends loading'];
/**
 * Builds a key in the form the comparison takes, with the version's serial turned into its id.
 */
const key = (serial: number, solutionId: number, draftSignStatus: number) => ({
  draftProfileNum: versionIdOf(serial),
  solutionId,
  draftSignStatus,
});

const links: SampleLinks = [
  { link: 'rn://decoration/HardComparePage?orderId=10013633', allows },
  { link: 'rn://decoration/HardComparePage?orderId=10009871', user: 'resident', allows },
  {
    link: jsonLink('decoration/selectedDraftContrastPage', {
      orderId: 10013633,
      draftSimpleList: [key(5, 3042, 1), key(3, 3044, 2), key(2, 3043, 3)],
    }),
    allows,
  },
  { link: 'rn://decoration/DNAComparePage?houseProjectId=291&houseTypeId=1495', allows },
];

export default feature({ handlers, links });
