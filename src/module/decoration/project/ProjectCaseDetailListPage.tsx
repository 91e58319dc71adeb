import { PreColors, PreDimens, PreStyles, type ScreenProps } from 'pre_box';
import { useEffect } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { Code } from '@/component/common/constants/Code';
import { ResStrings } from '@/component/common/constants/ResStrings';
import { withKeys } from '@/component/list/withKeys';
import { ItemCaseComponent } from '@/component/row/ItemCaseComponent';
import type { Id } from '@/services';
import { DNACaseAction } from '../dnaCase/actions/DNACaseAction';
import { useWizardRun } from '../dnaCase/CaseWizardState';
import type { ProjectHouseType } from '../order/ProductProgramFlowService';
import { ProductProgramAction, solutionSearch } from './ProductProgramAction';
import { ProjectSearchPage } from './ProjectSearchPage';

export interface ProjectCaseDetailListParams {
  /** The building's id. */
  houseProjectId?: Id;
  titleName?: string;
  companyName?: string;
}

function HouseTypeBlock({
  houseType,
  onSolution,
}: {
  houseType: ProjectHouseType;
  onSolution(programId?: Id): void;
}) {
  if (!houseType.seriesProgramList) return null;
  return (
    <>
      <View style={styles.band}>
        <Text style={PreStyles.tvBlack28}>{houseType.houseTypeName}</Text>
        <Text style={PreStyles.tvGray28}>{houseType.houseArea}</Text>
      </View>
      {withKeys(ProductProgramAction.getProgramCaseListData(houseType.seriesProgramList)).map(
        ({ item, key }) => (
          <ItemCaseComponent
            key={key}
            type={Code.item_case}
            rowData={item}
            isHideSelectCase
            onItemClick={({ programId }) => onSolution(programId)}
          />
        ),
      )}
    </>
  );
}

export default function ProjectCaseDetailListPage(props: ScreenProps<ProjectCaseDetailListParams>) {
  const { houseProjectId, titleName, companyName } = props.navigation.state.params ?? {};
  const run = useWizardRun();
  useEffect(() => () => run.update({ isFromOur: false }), [run]);
  const openCase = (programId?: Id) => DNACaseAction.redirectCaseDetailPage({ props }, programId);
  const openRow = (programId?: Id) => {
    run.update({ isFromOur: true });
    openCase(programId);
  };
  return (
    <ProjectSearchPage
      screen={props}
      title={titleName || ResStrings.project_case}
      placeholder="请输入您要搜索的方案名称"
      steps={solutionSearch}
      load={(page) => ProductProgramAction.queryProgramListByBuildingId(page, houseProjectId)}
      renderHeader={(building) => (
        <View style={styles.header}>
          <Text numberOfLines={1} style={[PreStyles.tvBlack32Bold, styles.shrinks]}>
            {building?.buildingName}
          </Text>
          <Text numberOfLines={1} style={[PreStyles.tvGray28, styles.shrinks]}>
            {companyName}
          </Text>
        </View>
      )}
      renderGroup={(houseType) => <HouseTypeBlock houseType={houseType} onSolution={openRow} />}
      onMatch={({ id }) => openCase(id)}
    />
  );
}

const styles = StyleSheet.create({
  header: {
    ...PreStyles.space_between,
    alignItems: 'center',
    gap: PreDimens.p20,
    height: PreDimens.p90,
    paddingHorizontal: PreDimens.p40,
    backgroundColor: PreColors.white,
  },
  shrinks: { flexShrink: 1 },
  band: {
    ...PreStyles.rowCenter,
    height: PreDimens.p80,
    paddingHorizontal: PreDimens.p40,
    gap: PreDimens.p20,
  },
});
