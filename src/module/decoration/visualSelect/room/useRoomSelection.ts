import { Toast } from 'dovra-design';
import { useState } from 'react';
import { Dimensions } from 'react-native';
import { ScreenUtil } from '@/component/basic/ScreenUtil';
import { newestOnly } from '@/component/load/newestOnly';
import { ask, failText, type Id } from '@/services';
import { HttpDecorateApi } from '../../decorate/api/HttpDecorateApi';
import { getVisualImageGroupSkuIds } from '../../decorate/draft/pictures';
import { MapJsonHelper } from '../../decorate/MapJsonHelper';
import type { SoftItem, Space } from '../../decorate/types';
import { VisualFurnitureMatchingService } from '../../dnaCase/api/VisualFurnitureMatchingService';
import { canDraw, type ReplaceMap } from './roomSelection';

type PictureStatus = 'shown' | 'loading' | 'failed';

/** The working replace map of one room, the category on show and the picture that follows the map. */
export function useRoomSelection(space: Space | undefined, given: ReplaceMap | undefined) {
  const [{ opened, cache, categories, pictures }] = useState(() => ({
    opened: new Map(given instanceof Map ? given : []),
    cache: new Map<string, SoftItem>(),
    categories: newestOnly(),
    pictures: newestOnly(),
  }));
  const [records, setRecords] = useState(opened);
  const [categorySelected, setCategorySelected] = useState<SoftItem>();
  const [visualImage, setVisualImage] = useState(
    space?.headImage || space?.roomPictureDtoList?.[0]?.pictureUrl,
  );
  const [status, setStatus] = useState<PictureStatus>('shown');

  /** Resolves with whether the category is now on show. */
  async function chooseCategory(item: SoftItem & { roomId?: Id }): Promise<boolean> {
    const isNewest = categories.begin();
    const query = {
      skuId: item.defaultSkuId,
      spaceId: item.roomId ?? space?.spaceDesignId,
      furnitureType: item.furnitureDefault?.furnitureType,
      selectedSkuId: '',
      itemType: 0,
    };
    const key = JSON.stringify(query);
    const answer =
      cache.get(key) ??
      (await ask(HttpDecorateApi.querySoftSkuList, query).catch((error) => {
        if (isNewest()) Toast.info(failText(error));
        return undefined;
      }));
    if (answer) cache.set(key, answer);
    if (!answer || !isNewest()) return false;
    setCategorySelected({ ...item, ...answer, superKey: item.superKey });
    return true;
  }

  async function draw(next: ReplaceMap): Promise<void> {
    const isNewest = pictures.begin();
    setStatus('loading');
    const { code, obj } = await VisualFurnitureMatchingService.spaceImg.send({
      solutionId: space?.solutionId,
      roomId: space?.spaceDesignId,
      skuIdList: getVisualImageGroupSkuIds(space, next),
      width: ScreenUtil.dp2px(Dimensions.get('window').width),
    });
    if (!isNewest()) return;
    const uri = code === 1 ? obj?.imgs?.[0] : undefined;
    setStatus(uri ? 'shown' : 'failed');
    if (uri) setVisualImage(uri);
  }

  /** Returns whether the picture will show the replacement. */
  function replace(record: SoftItem): boolean {
    const next = new Map(records).set(String(record.superKey), record);
    setRecords(next);
    const isDrawn = canDraw(next, record);
    if (isDrawn) void draw(next);
    return isDrawn;
  }

  const isChanged = () => MapJsonHelper.mapToJson(opened) !== MapJsonHelper.mapToJson(records);
  return { records, categorySelected, visualImage, status, isChanged, chooseCategory, replace };
}
