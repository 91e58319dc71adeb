import type { Endpoints } from '../endpoint';
import { askedHouse } from '../house/houses';
import { hardStandard } from './hardStandard';
import { recordRender } from './renders';
import { roomDesigns } from './rooms';

export const solution: Endpoints = {
  '/productprogram/getSpaceProgramListByHouseType': ({ customerHouseId }, call) => ({
    spaceList: roomDesigns(askedHouse(call, customerHouseId)),
    bindDesc: '客厅与餐厅相连，选择其一将自动匹配同系列方案',
  }),
  '/productprogram/queryHardStandard': () => ({ spaceList: hardStandard }),
  '/productprogram/queryHardStandardDetail': () => ({ spaceList: hardStandard }),
  '/productprogram/updateLineUpStatus': (body, { world }) => recordRender(world, body),
};
