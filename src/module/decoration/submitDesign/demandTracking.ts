/*
 * Builds the tracking calls of the demand steps: a page view for a given step, and click functions
 * for the user's actions. The entries of `trackDemand` come from `click`, which fixes an event's
 * name and id and leaves further attributes to the moment of the call.
 */
import { EventFunc, Page } from '@/services/tracking';

export const PROCESS_PAGE = '提交需求过程页';
/** Some events name the same page this way. */
export const DESIGN_PROCESS_PAGE = '提交设计需求过程页';

export const StepPageView = (step: string) =>
  Page({ name: PROCESS_PAGE, value: { entry_type: '从流程入口提交', step, page_title: PROCESS_PAGE } });

/**
 * The caller's attributes are spread last, so they win over the usual ones. Passing `usual`
 * replaces the default page title instead of adding to it: `sort()` sends that title, while
 * `video()` sends no attributes of its own.
 */
const click =
  (name: string, action: string, usual: object = { page_title: PROCESS_PAGE }) =>
  (attributes?: object): void =>
    void EventFunc({ name, id: `action_submit_design_${action}` })({ ...usual, ...attributes });

export const trackDemand = {
  entrance: click('提交需求入口', 'entrance', {}),
  spaceUsage: click('指定空间用途', 'space_usage', {}),
  styleColor: click('选择风格色彩', 'style_color', {}),
  selectType: click('选择需求类型', 'select_type', {}),
  sort: click('DNA排序', 'dna_sort'),
  filter: click('DNA筛选', 'dna_filter'),
  video: click('查看DNA视频', 'scan_video', {}),
  selectCase: click('选这套DNA', 'select_current_dna'),
  lookAtPlan: click('查看户型图模式', 'look_house_layout', { page_title: DESIGN_PROCESS_PAGE }),
  roomOnPlan: click('配置房间-选择房间', 'config_room', {
    page_title: '提交页面弹出框',
    sel_type: '户型图选择',
  }),
  roomTag: click('配置房间-选择标签', 'config_tag', { page_title: DESIGN_PROCESS_PAGE }),
  nextRoom: click('配置房间-下个房间', 'config_room_next', { page_title: DESIGN_PROCESS_PAGE }),
  closeRoom: click('配置房间-收起窗口', 'config_close_window', {}),
  complete: click('完成配置', 'demand_complete'),
  completeOnePage: click('完成配置', 'demand'),
  confirmDialog: click('确认提交弹窗', 'demand'),
  leaveResult: click('点击返回', 'back', { page_title: '提交需求结果页' }),
};
