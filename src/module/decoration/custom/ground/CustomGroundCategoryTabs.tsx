import type { Id } from '@/services';
import { Chips, toggleId } from '../../sku/components/Chips';
import { ground, useGround } from './useGround';

export function CustomGroundCategoryTabs() {
  const { relationCategoryList, relationCategory, previousPageParams } = useGround();
  function toggle(id: Id) {
    const categoryIdList = toggleId(relationCategory ?? [], id);
    ground.setRelationCategory(categoryIdList);
    ground.queryHardSkuList({ ...previousPageParams, categoryIdList });
  }
  const chips = relationCategoryList.map(({ categoryId: id, categoryName: name }) => ({ id, name }));
  return <Chips chips={chips} chosen={relationCategory} onPress={toggle} />;
}
