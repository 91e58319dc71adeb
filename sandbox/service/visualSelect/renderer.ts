/*
 * Plays the renderer that draws a room with the chosen goods. A request is resolved to a picture,
 * which is either returned at once or handed to renderPicture together with the request's topic.
 * One mode per world, switched by staff, decides how a drawing goes, so failures and delays can be
 * tried out.
 */
import type { RenderAnswer } from '@/module/decoration/visualSelect/VisualSelectService';
import { type Body, number, Refusal, text } from '../endpoint';
import type { Handlers } from '../handlers';
import { askedDesign } from '../solution/designs/solutions';
import { type RenderCourse, renderPicture } from '../solution/renders';
import { choiceOf, listOf } from '../solution/requests';
import { roomPicture } from '../solution/views/pictures';
import type { StaffActions } from '../staffActions';
import { type World, worldPart } from '../World';

/**
 * The first part is understood by renderPicture; the two added modes are handled in draw and must
 * not be passed on.
 */
type Mode = RenderCourse | 'cached' | 'skipsPartner';

const renderer = worldPart((): { mode: Mode } => ({ mode: 'normal' }));

const switches: [Mode, string][] = [
  ['silent', 'Renderer stays silent'],
  ['stalled', 'Renderer stalls'],
  ['failing', 'Renderer fails'],
  ['cached', 'Renderer has the picture at once'],
  ['skipsPartner', 'Renderer skips the linked room'],
];

const tips = [
  '可以一次替换多件商品，再一起查看效果',
  '切换视角，换个方向看看你的家',
  '效果图仅供参考，请以实际商品为准',
  '不满意？点击“还原”即可撤销本空间的选配',
];

function pictureFor(world: World, { roomId, viewId, hardSkuList, softSkuList }: Body): string {
  const design = askedDesign(roomId);
  // A whole home is no single room to draw, so the request ends before its goods are looked up.
  if (design.room.kind === 'whole') throw new Refusal('该空间不支持出图');
  const skus = [...listOf(softSkuList), ...listOf(hardSkuList)].map(({ newSkuId, newCraftId }) =>
    choiceOf(newSkuId, newCraftId),
  );
  // A viewId that is missing or zero becomes view 1.
  return roomPicture(world, design, { viewId: number(viewId) || 1, skus });
}

function draw(world: World, request: Body, isPartner = false): Required<RenderAnswer> {
  const { mode } = renderer(world);
  // The picture is worked out before the topic is checked, so a bad room is refused first, in any
  // mode.
  const [topic, picture, betaRoomId] = [
    text(request.topic),
    pictureFor(world, request),
    number(request.roomId),
  ];
  if (!topic) throw new Refusal('缺少消息主题');
  // Only here does urlList hold the picture; no drawing is started, and the task id is merely a
  // new number.
  if (mode === 'cached') return { betaRoomId, taskId: world.newId(), errorCode: 0, tips, urlList: [picture] };
  // Applies to the linked room alone and reports errorCode -1 for it, while the room on show is
  // drawn as usual.
  if (mode === 'skipsPartner' && isPartner)
    return { betaRoomId, taskId: 0, errorCode: -1, tips: [], urlList: [] };
  // Here skipsPartner can only mean the room on show, which renderPicture draws in its normal
  // course.
  const taskId = renderPicture(world, topic, picture, mode === 'skipsPartner' ? 'normal' : mode);
  return { betaRoomId, taskId, errorCode: 0, tips, urlList: [] };
}

export const handlers: Handlers = {
  '/productprogram/rtx/actualImageDraw': (body, { world }) => draw(world, body),

  '/productprogram/rtx/actualImageDraws': ({ actualImageDrawRequestList, currentRoomId }, { world }) => {
    // Any room other than the current one is the partner. As numbers, true sorts before false
    // below, and rooms of equal rank keep their order.
    const isPartner = ({ roomId }: Body) => number(roomId) !== number(currentRoomId);
    // The partner goes first: a phone keeps only the last report, and that must be of the room that it showed.
    return listOf(actualImageDrawRequestList)
      .toSorted((one, other) => Number(isPartner(other)) - Number(isPartner(one)))
      .map((request) => draw(world, request, isPartner(request)));
  },
};

/**
 * All switches share one mode, so at most one is on, and none while the mode is normal.
 */
export const staffActions: StaffActions = ({ world }) =>
  switches.map(([mode, label]) => ({
    label,
    isOn: renderer(world).mode === mode,
    run() {
      // Pressing the active switch goes back to normal; pressing another replaces the mode
      // directly.
      renderer(world).mode = renderer(world).mode === mode ? 'normal' : mode;
    },
  }));
