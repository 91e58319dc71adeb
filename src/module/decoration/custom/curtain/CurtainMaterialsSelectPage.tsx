import { DropDown, FlatList, Selector } from 'dovra-design';
import type { ScreenProps } from 'pre_box';
import { Fragment, useEffect, useState } from 'react';
import { View } from 'react-native';
import { callParam } from '@/component/common/utils/callParam';
import { flatListProps } from '@/component/list/listProps';
import { LoadView, useLoad } from '@/component/load';
import { paramsOf } from '@/component/page/paramsOf';
import { FunNativeUtils, type Id, sameId } from '@/services';
import { Page } from '@/services/tracking';
import { ChoiceRow, PriceLine } from '../../sku/components/ChoiceRow';
import { FilterHeading, FilterMenu, MenuRows } from '../../sku/components/menuPanels';
import { SaveTitle } from '../../sku/components/SaveTitle';
import { skuStyles } from '../../sku/components/skuStyles';
import { pageSize, useFilteredList } from '../../sku/components/useFilteredList';
import { CustomGoodsAction, type FilterSelection } from '../CustomGoodsAction';
import { priceText } from '../priceText';
import type { CurtainComponent, CurtainMaterial, MaterialOptionGroup } from '../types';
import { SavePrompt, useEditor } from '../useEditor';
import { replaceId } from './curtainParts';

export interface CurtainMaterialsSelectParams {
  info?: CurtainComponent;
  freeAble?: number;
  defaultYarnPrice?: number;
  componentCategoryId?: Id;
  defaultGroupId?: Id;
  defaultGroupNum?: number;
  replaceGroupId?: Id;
  changeItem?(material: CurtainMaterial): void;
}

const sorts = [
  { id: 0, name: '默认排序' },
  { id: 2, name: '价格从低到高' },
  { id: 1, name: '价格从高到低' },
];

interface Query {
  sort: (typeof sorts)[number];
  filterSelectArr?: FilterSelection[];
}

const materialsOf = (params: CurtainMaterialsSelectParams) => (pageNo: number, query: Query) => {
  const { info, defaultGroupId, defaultGroupNum, freeAble, defaultYarnPrice, componentCategoryId } = params;
  return CustomGoodsAction.querMaterialForPage({
    pageNo,
    pageSize,
    sortType: query.sort.id,
    optionValueIdList: CustomGoodsAction.changefilter(query.filterSelectArr),
    defaultGroupId,
    defaultGroupNum,
    freeAble,
    defaultYarnPrice,
    componentCategoryId,
    componentId: info?.componentId,
    defaultMaterialId: info?.defaultMaterial?.materialId,
    selectedMaterialId: replaceId(info),
    selectedComponentNum: info?.componentNum ?? null,
    brandId: info?.defaultMaterial?.brandId ?? null,
  });
};

interface MaterialFilterProps {
  groups: MaterialOptionGroup[];
  value: FilterSelection[];
  onChange(value: FilterSelection[]): void;
  onConfirm(): void;
}

const MaterialFilter = ({ groups, value, onChange, onConfirm }: MaterialFilterProps) => (
  <FilterMenu onConfirm={onConfirm} onReset={() => onChange([])}>
    {groups.map(({ optionId, optionValue, options }, index) => (
      <Fragment key={optionId}>
        <FilterHeading>{optionValue}</FilterHeading>
        <Selector
          data={options}
          keyName="attrValue"
          value={value[index]?.options ?? []}
          onChange={(chosen) =>
            onChange(
              groups.map((group, at) => ({
                optionId: group.optionId,
                options: at === index ? chosen : (value[at]?.options ?? []),
              })),
            )
          }
        />
      </Fragment>
    ))}
  </FilterMenu>
);

function CurtainMaterialsSelectPage(props: ScreenProps<CurtainMaterialsSelectParams>) {
  const { navigation } = props;
  const [params] = useState(() => paramsOf(props));
  const { info, defaultGroupId } = params;
  const { componentId, defaultMaterial, replaceMaterial } = info ?? {};
  useEffect(() => void FunNativeUtils.sendTracker('/定制窗帘物料选择页'), []);
  const filter = useLoad(() =>
    CustomGoodsAction.queryMaterialOptions({
      groupId: defaultGroupId,
      materielId: replaceId(info),
      componentId,
      materialClassificationId: replaceMaterial?.materialCategoryId,
    }),
  );
  const { list, query, apply, applyFilter } = useFilteredList<CurtainMaterial, Query>(materialsOf(params), {
    sort: sorts[1],
  });
  const [filterSelectArr, setFilterSelectArr] = useState<FilterSelection[]>([]);
  const [selectGoods, setSelectGoods] = useState(replaceMaterial ?? {});
  const isChanged = !sameId(selectGoods.materialId ?? '', replaceId(info) ?? '');
  const editor = useEditor(navigation, { isChanged });
  const save = () => editor.leave(() => isChanged && callParam(params.changeItem, selectGoods));

  const sortCell = {
    title: query.sort.name,
    isSelect: true,
    itemView: (close: () => void) => (
      <MenuRows
        entries={sorts}
        current={query.sort}
        onPick={(sort) => {
          // The new list follows the filter as its panel shows it, also after a reset that nobody confirmed.
          apply({ sort, filterSelectArr: filter.data && filterSelectArr });
          close();
        }}
      />
    ),
  };
  const filterCell = {
    title: '筛选',
    itemView: (close: () => void) =>
      filter.data && (
        <MaterialFilter
          groups={filter.data}
          value={filterSelectArr}
          onChange={setFilterSelectArr}
          onConfirm={() => {
            applyFilter({ filterSelectArr });
            close();
          }}
        />
      ),
  };

  const defaultMaterielId = defaultMaterial?.materialId;
  const detailInfo = {
    defaultGroupId,
    defaultMaterielId,
    defaultMaterial: { materialId: defaultMaterielId },
    groupId: params.replaceGroupId,
    componentId,
  };
  const renderRow = (material: CurtainMaterial) => (
    <ChoiceRow
      name={material.materialName}
      picture={material.banners?.[0]?.smallImage}
      showFreeFlag={material.showFreeFlag}
      isChosen={sameId(material.materialId, selectGoods.materialId)}
      onPick={() => setSelectGoods(material)}
      onOpen={() =>
        navigation.navigate('CurtainSkuDetailPage', {
          type: 2,
          info: { ...detailInfo, replaceMaterial: material },
        })
      }
    >
      <PriceLine
        isDefault={sameId(material.materialId, defaultMaterielId)}
        price={priceText(material.priceDifferences, '+0元')}
      />
    </ChoiceRow>
  );

  return (
    <View style={skuStyles.page}>
      <SaveTitle title={info?.componentCategoryName} onBack={editor.askToLeave} onSave={save} />
      <DropDown config={filter.status === 'no_data' ? [sortCell] : [sortCell, filterCell]} />
      <LoadView {...list}>{() => <FlatList {...flatListProps(list)} renderRow={renderRow} />}</LoadView>
      <SavePrompt editor={editor} onSave={save} />
    </View>
  );
}

export default Page({ name: '窗帘订制品选择页' })(CurtainMaterialsSelectPage);
