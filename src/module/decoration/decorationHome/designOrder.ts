import { Message } from 'dovra-design';
import { DURATION } from 'pre_box';
import { TypeCode } from '@/component/common/constants/TypeCode';
import type { Step } from '@/component/page';
import { ask, failText, ServiceError } from '@/services';
import { refreshHome } from '@/services/host/refreshHome';
import { DecorateService } from '../decorate/DecorateService';
import { MapJsonHelper } from '../decorate/MapJsonHelper';
import type { DraftContent, DraftSpace, HardItem, HardSku } from '../decorate/types';
import type { HouseInfo, Id } from '../house/HouseInfo';
import { MainFrameService } from '../mainFrame/MainFrameService';
import { ProgramOrderService } from '../order/ProgramOrderService';
import { holdPayment } from '../pay/paymentHold';
import { updateLoadingStatus } from './core/updateLoadingStatus';
import type { HomeView } from './HomeView';
import type { HardChange, OrderBody, SoftReplacement } from './OrderBody';

/** `spaceUsageId` of the home as a whole. */
const wholeHome = 25;

/** Hard items of one space that the owner has removed or added, by their ids. */
type ItemMap = Map<string, Pick<HardItem, 'hardItemSelected'> | null>;

/** Drafts come from outside, and a list in them may have gaps. */
const present = <Item>(list?: (Item | null)[] | null): Item[] => (list ?? []).filter((item) => item !== null);

const craftId = (selection?: HardSku | null) => selection?.processSelected?.processId;

/** Adds the furniture of a space that was exchanged. */
export function encapProductDtos(space: DraftSpace, replacements: SoftReplacement[]): void {
  const productDtos = present(space.optionalSoftResponseList).flatMap(
    ({ furnitureDefault: before, furnitureSelected: after }) =>
      before && after && before.skuId !== after.skuId
        ? {
            skuId: before.skuId,
            newSkuId: after.skuId,
            furnitureType: after.furnitureType ?? before.furnitureType,
          }
        : [],
  );
  if (productDtos.length) replacements.push({ roomId: space.spaceDesignId, productDtos });
}

/** Adds what changed of a space's hard items; a space without changes has its entry too. */
export function encapHardProductDtos(space: DraftSpace, changes: HardChange[], removed: ItemMap): void {
  changes.push({
    roomId: space.spaceDesignId,
    replaceHardProductDtoList: present(space.hardItemList).flatMap(
      ({ hardItemId, hardItemDefault: before, hardItemSelected: after }) => {
        const isSame =
          before?.hardSelectionId === after?.hardSelectionId && craftId(before) === craftId(after);
        return !before || !after || isSame
          ? []
          : {
              roomClassId: hardItemId,
              skuId: before.hardSelectionId,
              craftId: craftId(before),
              newSkuId: after.hardSelectionId,
              newCraftId: craftId(after),
            };
      },
    ),
    addHardProductDtoList: [],
    delHardProductDtoList: [...removed].flatMap(([roomClass, item]) =>
      item
        ? {
            roomClassId: Number(roomClass),
            skuId: item.hardItemSelected?.hardSelectionId,
            craftId: craftId(item.hardItemSelected),
          }
        : [],
    ),
  });
}

/** What changed of the home as a whole: exchanged packages, and added items. */
export function encapHardPackageInfo(space: DraftSpace, added: ItemMap): object {
  const wholeRoomRepalceList = present(space.hardItemList).flatMap((item) => {
    const { hardItemId: roomClassId, hardPackageDefault: before, hardPackageSelected: after } = item;
    const change = (wholeRoomGroupReplaceList: object[], addHardProductDtoList: object[]) => ({
      roomClassId,
      wholeRoomGroupReplaceList,
      replaceHardProductDtoList: [],
      addHardProductDtoList,
    });
    if (item.contain) {
      const isSwapped = before && after && before.packageId !== after.packageId;
      return isSwapped
        ? change([{ oldProdGroupId: before.packageId, newProdGroupId: after.packageId }], [])
        : [];
    }
    if (!added.has(String(roomClassId))) return [];
    const { hardItemSelected: selected } = item;
    return change([], [{ roomClassId, newSkuId: selected?.hardSelectionId, newCraftId: craftId(selected) }]);
  });
  return { roomId: space.spaceDesignId, wholeRoomRepalceList };
}

const withoutProcessing = (pictureUrl: string) => pictureUrl.split('?')[0];

/** The order that a draft asks for. */
export function orderBody(house: HouseInfo, draft: DraftContent): OrderBody {
  const removed = MapJsonHelper.jsonToMap2<HardItem>(draft.hardDeleteMap);
  const added = MapJsonHelper.jsonToMap2<HardItem>(draft.hardAddBagMap);
  const itemsOf = (maps: Map<string, ItemMap>, { spaceDesignId }: DraftSpace): ItemMap =>
    maps.get(String(spaceDesignId)) ?? new Map();

  const spaces = present(draft.spaceDesignSelected);
  const rooms = spaces.filter((space) => space.spaceUsageId !== wholeHome && space.spaceDesignId);
  const whole = spaces.findLast((space) => space.spaceUsageId === wholeHome);
  const replaceProductDtos: SoftReplacement[] = [];
  const replaceHardProductDtos: HardChange[] = [];
  for (const room of rooms) {
    encapProductDtos(room, replaceProductDtos);
    encapHardProductDtos(room, replaceHardProductDtos, itemsOf(removed, room));
  }
  return {
    orderId: house.orderId,
    customerHouseId: house.customerHouseId,
    roomIds: rooms.map(({ spaceDesignId }) => spaceDesignId),
    opType: '1',
    source: house.orderSource,
    roomEffectImageDtos: rooms.map(({ spaceDesignId, headImageOrigin }) => ({
      roomId: spaceDesignId,
      pictureUrls: headImageOrigin ? [withoutProcessing(headImageOrigin)] : [],
    })),
    hardAddBagProducts: [],
    replaceProductDtos,
    replaceHardProductDtos,
    wholeRoomSpaceInfo: whole ? encapHardPackageInfo(whole, itemsOf(added, whole)) : null,
  };
}

const announce = (createFlag: boolean) => Message.sendMessage(TypeCode.CREATE_ORDER, { createFlag });

interface ChosenDesign {
  orderId: Id;
  house: HouseInfo;
  draft: DraftContent;
}

/** The selected house and its draft. A draft without spaces is refused: the order would be empty. */
const readDesign = ({ state: { houseInfo: house, orderId } }: HomeView) =>
  new Promise<ChosenDesign>((resolve, reject) => {
    const fail = () => reject(new ServiceError({ code: 0 }, '啊哦，获取数据失败！'));
    DecorateService.getNewestDraft(
      orderId,
      (draft) =>
        house && orderId && draft?.spaceDesignSelected?.length ? resolve({ orderId, house, draft }) : fail(),
      fail,
    );
  });

const refusal = { otherwise: '提交设计失败' };

async function createOrder({ house, draft }: ChosenDesign): Promise<void> {
  DecorateService.saveDraftHasAjutment(false);
  try {
    await ask(MainFrameService.createOrder, orderBody(house, draft), refusal);
  } catch (error) {
    DecorateService.saveDraftHasAjutment(true);
    throw error;
  }
}

function markOrdered({ orderId, draft }: ChosenDesign): void {
  DecorateService.saveDraftHasAjutment(false);
  DecorateService.createSolutionDraft(orderId, { ...draft, process: 1 }, 1, 1);
}

/** The old design is gone, and the new one was not ordered. */
class NoDesignLeft extends ServiceError {
  constructor({ envelope, message }: ServiceError, { buildingName, roomAddress }: HouseInfo) {
    const house = [buildingName, roomAddress].filter(Boolean).join(' ');
    super(envelope, `${house && `${house}的`}原方案已取消，新方案没有提交成功：${message}`);
  }
}

const replaceOrder = (design: ChosenDesign): Promise<void> =>
  createOrder(design).catch((error) => {
    refreshHome();
    throw new NoDesignLeft(error, design.house);
  });

/** Whether the order has a design, as the answer to a `find`. */
const findDesign = async (orderId: Id, hasDesign: boolean) => {
  const design = await ask(ProgramOrderService.querySolutionOrderInfo, { orderId }, { mayBeEmpty: true });
  return Boolean(design?.solutionId) === hasDesign ? { result: {} } : undefined;
};

/** Orders the draft of the selected house, or `chosen`: another house may be selected by then. */
function submit(
  page: HomeView,
  order: (design: ChosenDesign, step: Step) => Promise<void>,
  chosen?: ChosenDesign,
): Promise<void> {
  let design = chosen;
  const orderId = chosen?.orderId ?? page.state.orderId;
  const write = page.scope.write(
    async (step) => {
      design ??= await step(readDesign(page));
      await order(design, step);
      return design;
    },
    {
      once: `order design ${orderId}`,
      onBusy: (isBusy) => updateLoadingStatus(page, isBusy),
      find: async () => design && (await findDesign(design.orderId, true)) && { result: design },
      onDone(ordered) {
        markOrdered(ordered);
        announce(true);
        refreshHome();
      },
      onError(error) {
        announce(false);
        if (error instanceof NoDesignLeft)
          page.update({
            missingDesign: { reason: failText(error), order: () => submit(page, replaceOrder, design) },
          });
        else page.refs.toast?.show(failText(error), DURATION.LENGTH_SHORT);
      },
    },
  );
  return holdPayment(orderId, write);
}

/** Turns the selection that the owner left off with into an order of that design. */
export const createNewDesignOrder = (page: HomeView): Promise<void> => submit(page, createOrder);

/** Replaces the order's design with the draft's; the old one is cancelled only if there is a draft. */
export const cancelOldDesign = (page: HomeView, orderId: Id): Promise<void> =>
  submit(page, async (design, step) => {
    await step(ask(ProgramOrderService.queryAfreshChooseService, { orderId }, refusal), () =>
      findDesign(orderId, false),
    );
    await replaceOrder(design);
  });
