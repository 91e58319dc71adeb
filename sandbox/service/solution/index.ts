import { feature } from '../feature';
import type { Handlers } from '../handlers';
import { askedHouse } from '../house/houses';
import { askedOrder } from '../order/orders';
import { hardStandard } from './hardStandard';
import { recordRender } from './renders';
import { homeDesigns, roomDesigns } from './rooms';

const handlers: Handlers = {
  '/productprogram/getUserSpecificProgram': ({ customerHouseId }, call) => {
    const seriesProgramList = homeDesigns(askedHouse(call, customerHouseId));
    return { seriesProgramList, solutionCount: seriesProgramList.length, selectLimitFlag: 1 };
  },
  '/productprogram/getSpaceProgramListByHouseType': ({ customerHouseId }, call) => ({
    spaceList: roomDesigns(askedHouse(call, customerHouseId)),
    bindDesc: '客厅与餐厅相连，选择其一将自动匹配同系列方案',
  }),
  '/productprogram/v5/querySolutionDraft': ({ orderId }, call) => ({
    draftJsonStr: askedOrder(call, orderId).draft?.text ?? '',
  }),
  '/productprogram/queryHardStandard': () => ({ spaceList: hardStandard }),
  '/productprogram/queryHardStandardDetail': () => ({ spaceList: hardStandard }),
  '/productprogram/updateLineUpStatus': (body, { world }) => recordRender(world, body),
};

export default feature({ handlers });
