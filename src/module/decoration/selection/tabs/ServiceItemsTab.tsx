/*
 * Lists the service items of the version as rows whose only press opens a picture, so nothing here
 * changes the draft.
 */
import { PreDimens } from 'pre_box';
import { ScrollView } from 'react-native';
import type { ServiceItem } from '../../decorate/types';
import { lookBigImage } from '../../solution/lookBigImage';
import { useEditor } from '../editorStore';
import type { RowModel } from '../rows/RowModel';
import { SelectionRow } from '../rows/SelectionRow';

function serviceRow(
  { secondCategoryName, skuImage, skuName, priceDesc }: ServiceItem,
  imgUrl = '',
): RowModel {
  // The same address serves as preview and large picture. It belongs to the whole version and not
  // to the item; only `priceDesc` differs between rows.
  const showBigPic = () =>
    lookBigImage(
      0,
      [{ roomName: '拆改户型图', brandPraise: '', imgUrl, bigImgUrl: imgUrl, roomPraise: priceDesc }],
      '方案详情',
    );
  // No toggle and no price: picture and button share one handler.
  return {
    mark: 'fixed',
    name: secondCategoryName,
    product: { picture: skuImage, description: skuName, open: showBigPic },
    action: { label: ' 查看', press: showBigPic, isHarmless: true },
  };
}

export function ServiceItemsTab() {
  const { data, readingMode } = useEditor(({ data, readingMode }) => ({ data, readingMode }));
  return (
    <ScrollView contentContainerStyle={{ paddingTop: PreDimens.p20 }}>
      {data?.serviceItemList?.map((item) => (
        <SelectionRow
          key={item.skuId ?? item.skuName}
          row={serviceRow(item, data.reformApartmentUrl)}
          readingMode={readingMode}
        />
      ))}
    </ScrollView>
  );
}
