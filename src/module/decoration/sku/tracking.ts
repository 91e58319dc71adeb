/*
 * Builds what the SKU screens report to analytics. A page view reads its values from the launch
 * props or the route params, while a save reads the category from the SKU itself. Missing values
 * become empty text, except the SKU id of a save, which goes out as it is.
 */
import type { Params, ScreenProps } from 'pre_box';
import type { Id } from '@/services';
import { EventFunc } from '@/services/tracking';
import type { SoftSku } from '../decorate/types';

/** Page views read a param from the launch props first. */
export const launchParam = <Value = unknown>(
  { screenProps, navigation }: ScreenProps<Params>,
  name: string,
) => (screenProps?.[name] ?? navigation.state.params?.[name]) as Value | undefined;

type Category = Pick<SoftSku, 'lastCategoryId' | 'lastCategoryName'>;

export const categoryAttributes = (sku?: Category | null) => ({
  cat_id: sku?.lastCategoryId ?? '',
  cat_name: sku?.lastCategoryName ?? '',
});

export const trackSave = (skuId: Id | null | undefined, sku: Category) =>
  EventFunc({ name: '商品选配保存', id: 'action_decoration_sku_select_save' })({
    page_title: '商品选配列表页',
    sku_id: skuId,
    ...categoryAttributes(sku),
  });

export const detailView = {
  name: '商品详情',
  // `cat_name` is filled from the `skuName` param, in which ServiceListPage, for one, passes a
  // category name.
  value: (props: ScreenProps<Params>) => ({
    sku_id: launchParam(props, 'skuId') ?? '',
    cat_name: launchParam(props, 'skuName') ?? '',
  }),
};
