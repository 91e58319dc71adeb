/*
 * Lists the building projects of each city and, for a chosen one, its floor plans with the
 * solutions drawn for them. The first request gives out the building ids that the second takes
 * back as houseProjectId. Both read the tables of regions and their plans; the second also groups
 * the solutions of a plan by series.
 */
import { bySeries, schemeRow } from '../dnaCase/views';
import { number, Refusal } from '../endpoint';
import { feature } from '../feature';
import type { Handlers } from '../handlers';
import { plans } from '../house/plans';
import { type Community, cities } from '../house/regions';
import { solutionsOfPlan } from '../solution/designs/solutions';

/**
 * Zones may share a plan; the set keeps it once, at the place of its first appearance.
 */
const plansOf = ({ zones }: Community) => [...new Set(zones.flatMap((zone) => zone.plans))];

const handlers: Handlers = {
  '/productprogram/queryAdviserBaseInfo': () => ({
    adviserBuildingInfoList: cities.map(({ cityId, cityName, communities }) => ({
      companyId: cityId,
      companyName: cityName.replace(/市$/, '公司'),
      // Without a recorded floor plan there is no solution to sign.
      buildingInfoList: communities
        .filter((community) => plansOf(community).length > 0)
        .map(({ buildingId, buildingName }) => ({ buildingId, buildingName })),
    })),
  }),

  '/productprogram/queryProgramListByBuildingId': ({ houseProjectId }, { world }) => {
    const community = cities
      .flatMap(({ communities }) => communities)
      .find(({ buildingId }) => buildingId === number(houseProjectId));
    if (!community) throw new Refusal('楼盘不存在');
    // A community without plans is left out of the project list but isn't refused here: it gets an
    // empty houseTypeList.
    return {
      buildingName: community.buildingName,
      houseTypeList: plansOf(community).map((plan) => ({
        houseTypeId: plans[plan].layoutId,
        houseTypeName: plans[plan].name,
        houseArea: `${plans[plan].area}㎡`,
        seriesProgramList: bySeries(solutionsOfPlan(plan)).map(({ series, members }) => ({
          ...series,
          programList: members.map((solution) => schemeRow(world, solution)),
        })),
      })),
    };
  },
};

// After a success without payload these pages wait for the loading view's own time limit.
const allows = ['never ends loading'];

/**
 * The detail page needs its parameters in the link; companyName has the form that the project list
 * makes from a city name, 杭州市 becoming 杭州公司.
 */
export default feature({
  handlers: [handlers],
  links: [
    { link: 'rn://decoration/ProjectCaseListPage', allows },
    {
      link: 'rn://decoration/ProjectCaseDetailListPage?houseProjectId=330101&titleName=云栖澜庭&companyName=杭州公司',
      allows,
    },
  ],
});
