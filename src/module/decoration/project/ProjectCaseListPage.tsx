import type { ScreenProps } from 'pre_box';
import { ResStrings } from '@/component/common/constants/ResStrings';
import { AppUtils } from '@/component/common/utils/AppUtils';
import { Page } from '@/services/tracking';
import { ItemProjectCaseComponent } from './ItemProjectCaseComponent';
import { buildingSearch, ProductProgramAction } from './ProductProgramAction';
import { ProjectSearchPage } from './ProjectSearchPage';
import type { SearchEntry } from './projectSearch';

function ProjectCaseListPage(props: ScreenProps) {
  const openBuilding = ({ id, name, companyName }: SearchEntry) =>
    AppUtils.redirectPage(props.navigation, 'ProjectCaseDetailListPage', {
      houseProjectId: id,
      titleName: name,
      companyName,
    });
  return (
    <ProjectSearchPage
      screen={props}
      title={ResStrings.project_case}
      placeholder="请输入您要搜索的项目名称"
      steps={buildingSearch}
      load={ProductProgramAction.queryAdviserBaseInfo}
      renderGroup={(company) => <ItemProjectCaseComponent company={company} onBuilding={openBuilding} />}
      onMatch={openBuilding}
    />
  );
}

export default Page({ name: '项目方案列表' })(ProjectCaseListPage);
