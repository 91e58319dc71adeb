/*
 * Describes a tiled floor area by area for the floor detail page: a picture and text for the room,
 * then the craft, quantity and SKU of each area. The room comes from the design, the SKU and craft
 * from the request, and the quantity from the item that areaId names.
 */
import { number, text } from '../endpoint';
import type { Handlers } from '../handlers';
import { askedSku, craftOf } from '../solution/catalogue/catalogue';
import { fullNameOf } from '../solution/catalogue/skus';
import { askedDesign, askedItem } from '../solution/designs/solutions';
import { listOf } from '../solution/requests';
import { roomPicture, skuPicture } from '../solution/views/pictures';

export const floorHandlers: Handlers = {
  '/sku/queryAreaSkuDetail': ({ areaSkuList, roomId, headImage }, { world }) => {
    const design = askedDesign(roomId);
    return {
      headImage: text(headImage) || roomPicture(world, design),
      copyWriter: `${design.room.name}地面以整片地砖铺贴，四周用波打线收边，让空间更有层次，也与${design.style.name}的家具相呼应。`,
      roomAreaList: listOf(areaSkuList).map(({ areaId, skuId, craftId }) => {
        const sku = askedSku(world, skuId);
        const craft = craftOf(sku, number(craftId));
        // Decides the unit as well as the name: a quantity of 12 reads 12米 for a border and 12㎡
        // for a main area.
        const isBorder = sku.category.key === 'border';
        return {
          areaName: isBorder ? '收边' : '主区域',
          areaCopyWriter: `${craft?.name}，约${askedItem(areaId).item.quantity}${isBorder ? '米' : '㎡'}`,
          processImage: skuPicture(sku, craft?.craftId),
          processDesc: `${sku.category.name}${craft?.name}，含人工与辅料`,
          skuList: [{ skuId: sku.skuId, skuName: fullNameOf(sku), skuImage: skuPicture(sku) }],
        };
      }),
    };
  },
};
