import { BaseAction, type ChangingPage, type PageViews } from '@/component/page';
import type { Id } from '@/services';
import {
  type BuildingPrograms,
  type Company,
  ProductProgramFlowService,
  type ProjectHouseType,
} from '../order/ProductProgramFlowService';
import { projectSearch, type SearchState } from './projectSearch';

export type ProjectPage<Group> = ChangingPage<Partial<SearchState<Group>> & { obj?: BuildingPrograms }> & {
  refs: Pick<PageViews, 'loading'>;
};

export const buildingSearch = projectSearch<Company>({
  allName: '所有地区',
  entryOf: ({ companyId, companyName }) => ({ id: companyId, name: companyName ?? '' }),
  membersOf: ({ buildingInfoList, companyName }) =>
    (buildingInfoList ?? []).map(({ buildingId, buildingName }) => ({
      id: buildingId,
      name: buildingName ?? '',
      companyName: companyName ?? '',
    })),
});

export const solutionSearch = projectSearch<ProjectHouseType>({
  allName: '所有户型',
  entryOf: ({ houseTypeId, houseTypeName }) => ({ id: houseTypeId, name: houseTypeName ?? '' }),
  membersOf: ({ seriesProgramList }) =>
    ProductProgramAction.getProgramCaseListData(seriesProgramList).map(({ programId, name }) => ({
      id: programId,
      name: name ?? '',
    })),
});

export class ProductProgramAction extends BaseAction {
  static async queryAdviserBaseInfo(page: ProjectPage<Company>): Promise<void> {
    const { code, obj } = await ProductProgramFlowService.queryAdviserBaseInfo.send(null);
    if (code === 1 && obj) page.setState(buildingSearch.loaded(obj.adviserBuildingInfoList));
    else BaseAction.failCallBack(page, { code });
  }

  static async queryProgramListByBuildingId(
    page: ProjectPage<ProjectHouseType>,
    houseProjectId?: Id,
  ): Promise<void> {
    const { code, obj } = await ProductProgramFlowService.queryProgramListByBuildingId.send({
      houseProjectId,
    });
    if (code === 1 && obj) page.setState({ ...solutionSearch.loaded(obj.houseTypeList), obj });
    else BaseAction.failCallBack(page, { code });
  }

  static getProgramCaseListData = (series: ProjectHouseType['seriesProgramList']) =>
    (series ?? []).flatMap(({ programList }) => programList ?? []);
}
