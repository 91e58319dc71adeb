/*
 * Builds the sample links to the decoration pages from the live catalogue and the world's orders.
 * Scheme 3031 supplies most of the payloads, and its designs pass through the same row and room
 * views that the handlers answer with, so a linked page gets records of the shape it would get
 * from a request. Entries are plain links, or objects that also name the user to log in as or what
 * the page is allowed to do.
 */
import { orders } from '../order/orders';
import { addBagsOf } from '../order/whole/contents';
import { jsonLink, type SampleLinks } from '../sampleLinks';
import { askedSolution, solutionsOfPlan } from '../solution/designs/solutions';
import type { World } from '../World';
import { designsInsteadOf } from './offers';
import { orderedCase } from './orderedCase';
import { designRow, roomDesign } from './views';

/** The partner has paid the deposit and chosen nothing yet. */
const list = 'rn://decoration/DNACaseList?buildingId=510101&customerHouseId=7004&orderId=10013902';

export function links(world: World): SampleLinks {
  // Program 3031 and room 303101 also stand as literals in the links below, so a change of scheme
  // has to be made there too.
  const solution = askedSolution(3031);
  // The first design has to be the living room, because the replace page below labels it 客厅 and
  // asks for its substitutes.
  const [living] = solution.designs;
  // The links travel in addresses, so they take a short picture in place of the rendered room.
  const picture = ({ style, room }: typeof living) => `picture://room/${style.key}-${room.kind}`;
  // The picture comes after the spread so that it overrides the rendered headImgUrl from
  // designRow.
  const row = (design: typeof living) => ({ ...designRow(world, design), headImgUrl: picture(design) });
  const offered = { seriesName: '悦享', programListModel: { programId: 3031, name: solution.name } };
  // Order 10013902 goes with the partner user, while 10013633 is opened without naming one. The
  // latter has a seeded demand in personalNeeds.ts, which the preview page can show, and the
  // former has none, so the demand steps can start.
  return [
    { link: list, user: 'partner' },
    {
      link: jsonLink('decoration/DNACaseList', {
        buildingId: 510101,
        customerHouseId: 7004,
        orderId: 10013902,
        byReplace: true,
        caseModelInSelect: offered,
      }),
      user: 'partner',
    },
    {
      link: 'rn://decoration/WebDNACasePage?houseProjectId=510101&customerHouseId=7004&accessToken=',
      user: 'partner',
    },
    { link: 'rn://decoration/SpaceListPage?houseProJectId=510101&customerHouseId=7004', user: 'partner' },
    jsonLink('decoration/SpaceMatchListPage', {
      spaceId: 1,
      spaceName: '客厅',
      spaceProgramList: [
        {
          seriesId: 1,
          seriesName: '悦享',
          spaceProgramList: solutionsOfPlan(solution.plan)
            .slice(0, 3)
            .map(({ designs }) => row(designs[0])),
        },
      ],
    }),
    jsonLink('decoration/MultiSpaceSummaryPage', {
      spaceList: solution.designs.slice(0, 3).map((design) => ({ spaceProgram: row(design) })),
    }),
    'rn://decoration/OptSpaceCaseDetailPage?programId=3031&roomId=303101',
    jsonLink('decoration/SpaceReplacePage', {
      item: {
        spaceName: '客厅',
        roomSalePrice: living.price,
        optionalSpaceList: designsInsteadOf(solution, living).map((design) => ({
          ...roomDesign(world, design, design === living),
          roomImgUrl: picture(design),
          isSelect: design === living,
        })),
      },
    }),
    jsonLink('decoration/AddBagPage', { dataList: addBagsOf(world, orders(world)[0]) }),
    'rn://decoration/ChooseSuccess?orderId=10013633',
    jsonLink('decoration/MyDnaCasePage', { caseModel: orderedCase(world, orders(world)[0]) }),
    {
      link: 'rn://decoration/DNADesignDemandStepOnePage?orderId=10013902',
      user: 'partner',
      // Each load draws other styles.
      allows: ['recovers by half', 'asks for no log-in'],
    },
    'rn://decoration/DNADesignPreviewPage?orderId=10013633',
    // The steps show what the list started. Opened on their own they have only their frame.
    'rn://decoration/SpaceCollocationPage',
    'rn://decoration/SelectHardPage',
    'rn://decoration/DNACommitPage',
    { link: 'rn://decoration/SelectFurniPage', allows: ['blank page'] },
    { link: 'rn://decoration/VisualSelectCasePage', allows: ['blank page'] },
  ];
}
