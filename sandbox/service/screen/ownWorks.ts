import { dayText } from '../dates';
import { type Call, number, Refusal, text } from '../endpoint';
import type { Handlers } from '../handlers';
import type { World } from '../World';
import type { ShownImage } from './Display';
import { listPage } from './gallery';
import { imageSize } from './imageSize';
import { command, isOnline, ownScreen, type Screen } from './screens';
import { endOf, isOverdue, type OwnPhoto, owns, type Shelf, shelfOf } from './shelves';
import { imageOf, recordOf, workOf } from './works';

function targetsOf(macIdList: unknown, { world, user }: Call): Screen[] {
  if (!Array.isArray(macIdList) || !macIdList.length) throw new Refusal('请选择画屏');
  return [...new Set(macIdList.map((macId) => ownScreen(world, user, macId)))];
}

function push(world: World, targets: Screen[], image: ShownImage) {
  for (const screen of targets) command(world, screen, 'pushImg', { image });
  return { resultDateList: targets.map((screen) => ({ pushResult: isOnline(screen) ? 1 : 0 })) };
}

function pushableWork(shelf: Shelf, artId: unknown) {
  const work = workOf(artId);
  if (owns(shelf, work)) return work;
  if (work.sellState !== 1) throw new Refusal('该画作已下架');
  if (work.price) throw new Refusal('请先购买该画作');
  return work;
}

function ownPhoto(shelf: Shelf, artId: unknown) {
  const photo = shelf.photos.find(({ id }) => text(id) === text(artId));
  if (!photo) throw new Refusal('该图片不存在');
  return photo;
}

/** The address comes from the file service, never from the request. */
function storePhoto(imageId: unknown, { world, user }: Call): OwnPhoto {
  const shelf = shelfOf(world, user);
  const file = world.uploads.read(text(imageId));
  if (!file?.type.startsWith('image/')) throw new Refusal('图片不存在，请重新上传');
  if (shelf.photos.length >= shelf.photoLimit) throw new Refusal('上传空间已满');
  const photo = { id: world.newId(), image: `${world.url}/file/${imageId}`, ...imageSize(file.bytes) };
  shelf.photos.unshift(photo);
  return photo;
}

export const ownWorks: Handlers = {
  '/userScreen/pushScreen': ({ macIdList, pushType, resourceType, artId, userArtId, artImage }, call) => {
    const { world, user } = call;
    const targets = targetsOf(macIdList, call);
    const shelf = shelfOf(world, user);
    if (number(pushType) !== 2) {
      const picture = number(resourceType) === 1 ? pushableWork(shelf, artId) : ownPhoto(shelf, userArtId);
      return push(world, targets, imageOf(picture));
    }
    const imgId = number(artImage);
    for (const screen of targets) {
      screen.images = screen.images.filter((image) => image.imgId !== imgId);
      command(world, screen, 'deleteImg', { imgId });
    }
    return { resultDateList: [] };
  },

  '/userScreen/addPersonalWorkPush': ({ macIdList, imageId }, call) => {
    const targets = targetsOf(macIdList, call);
    return push(call.world, targets, imageOf(storePhoto(imageId, call)));
  },

  '/userScreen/uploadPersonalWorks': ({ imageId }, call) => ({ artId: storePhoto(imageId, call).id }),

  '/userScreen/worksCollection': ({ productionId, collectionAction }, { world, user }) => {
    const shelf = shelfOf(world, user);
    const work = workOf(productionId);
    const others = shelf.collection.filter((other) => other !== work);
    shelf.collection = number(collectionAction) === 2 ? [work, ...others] : others;
  },

  '/userScreen/queryUserCollection': (body, { world, user }) =>
    listPage(shelfOf(world, user).collection.map(recordOf), body),

  '/userScreen/queryPurchasedList': (body, { world, user }) =>
    listPage(
      shelfOf(world, user).purchases.map((purchase) => ({
        ...recordOf(purchase.work),
        artDeadline: purchase.work.days,
        artExpirationTime: purchase.work.days ? dayText(endOf(purchase)) : '',
        overdue: isOverdue(purchase),
      })),
      body,
    ),

  '/userScreen/queryUserCustomList': (body, { world, user }) =>
    listPage(
      shelfOf(world, user).photos.map(({ id, image, ...size }) => ({ artId: id, artImage: image, ...size })),
      body,
    ),

  '/userScreen/queryUserCustomUsageRate': (_body, { world, user }) => {
    const { photos, photoLimit } = shelfOf(world, user);
    return { used: photos.length, sum: photoLimit };
  },

  '/userScreen/batchDeletePersonalWorks': ({ productionIdList: ids }, { world, user }) => {
    const shelf = shelfOf(world, user);
    const deleted = (Array.isArray(ids) ? ids : []).map((id) => ownPhoto(shelf, id));
    shelf.photos = shelf.photos.filter((photo) => !deleted.includes(photo));
    return {};
  },
};
