/*
 * Runs the requests of the staff house list and the 2.0 demand pages, and writes their results
 * into the page passed in. An operation typically sets a loading flag, sends, and merges the
 * answer into the page state. Data needed beyond one page, such as marks, steps and the assembled
 * rooms, goes into the shared `DesignDemandV2Data`. Order matters: answers have to be in the state
 * before questions and marks are loaded, and both rooms and marks before the room list is saved.
 */
import { Message } from 'dovra-design';
import { ask, type Envelope, type Id, listOf, orNone } from '@/services';
import type { CasePage } from '../../../designCase/DnaCaseItem';
import { HouseInfoService } from '../../../house/HouseInfoService';
import '../../../mainFrame/homeFrameModel';
import type { NodeData } from '../../../mainFrame/MainFrame';
import { MainFrameService } from '../../../mainFrame/MainFrameService';
import { store } from '../../../store';
import { isGiven, quietly } from '../../models/loadHouse';
import { DesignDemandV2Data } from './DesignDemandV2Data';
import { DesignDemandV2Service as calls } from './DesignDemandV2Service';
import type { Board, StyleBoards, StyleTab, V2Page } from './V2Page';
import { assembleRooms, pairMarks } from './v2Rooms';

/**
 * `req` is what gets sent; `data` is what the caller already holds and the answer is merged into.
 */
type BoardRequest<Data> = { req: Parameters<typeof calls.getProductBoard.send>[0]; data: Data };

const styleTabs: Record<string, StyleTab | undefined> = {
  全部: 'all',
  美式: 'america',
  现代: 'now',
  欧式: 'europe',
  中式: 'china',
};
const selectedHouse = () => store.getState().homeFrameModel.selectedHouseInfo;
const boardArrived = { showLoading: false, allowRequest: true };

/**
 * The counts are replaced by those of the newest answer, while the rows are appended to the
 * earlier ones. A missing board counts as empty.
 */
const withPage = <Row>(
  board: Board<Row> | undefined,
  { totalCount, totalPage, pageNo }: CasePage,
  rows: Row[],
): Board<Row> => ({
  ...board,
  totalCount,
  totalPage,
  pageNo,
  productList: [...(board?.productList ?? []), ...rows],
});

/**
 * Even positions start a row and odd ones are skipped: five items give rows of two, two and one.
 */
const inPairs = <Item>(items: Item[]) =>
  items.flatMap((_, index) => (index % 2 ? [] : [items.slice(index, index + 2)]));

/**
 * A count of 0 or none marks the page as having no house data and leaves the default status alone.
 */
function chooseRoomCount(page: V2Page, count?: Id): void {
  page.setState({ selectHouseInfoId: count || 0, isHasHouseInfo: Boolean(count) });
  if (count) page.scope.after(300, () => page.setDefaultStatus(count));
}

/** A failure leaves `allowRequest` false. */
async function fetchBoard(page: V2Page, req: BoardRequest<unknown>['req']): Promise<CasePage | undefined> {
  // Cleared before sending, so a page that respects the flag starts no second request while this
  // one runs.
  page.setState({ allowRequest: false });
  const { code, obj } = await calls.getProductBoard.send(req);
  page.stopAnimation();
  page.setState({ showPreLoading: false, allowRequest: code === 1 });
  // Undefined stands for both a refusal and an answer without an object, and the callers then
  // leave their boards as they are.
  return (code === 1 && obj) || undefined;
}

/** The house list of the staff tool, and the operations of the 2.0 demand pages. */
export const DesignDemandV2Action = {
  queryDemandListByUserId: (body: { userId?: Id }) => orNone(ask(calls.queryDemandListByUserId, body), {}),

  async queryBuildingHouseInfoByOrderNum(page: V2Page, body: object): Promise<void> {
    page.setState({ showLoading: true });
    const house = await quietly(ask(calls.queryBuildingHouseInfoByOrderNum, body));
    // A missing house or a negative count both end as 0: -1 becomes 0, 3 stays 3.
    chooseRoomCount(page, Math.max(0, house?.layoutRoom ?? 0));
    page.setState({
      showLoading: false,
      ...(house && { houseData: house, houseTypeConfirm: true, customerHouseId: house.houseTypeId }),
    });
  },

  async queryBuildingByLayoutId(page: V2Page, layoutId: Id): Promise<void> {
    const { chamber } = (await quietly(ask(HouseInfoService.queryBuildingByLayoutId, { layoutId }))) ?? {};
    chooseRoomCount(page, isGiven(chamber) ? chamber : 0);
  },

  async getProductFilterInfo(page: V2Page): Promise<void> {
    const filters = await quietly(ask(calls.getProductFilterInfo, null));
    if (!filters) return;
    // A shallow copy, in which each changed board is replaced by a new object, so the boards in
    // the current state are not altered.
    const pageData = { ...page.state.pageData };
    const styleList = listOf(filters.styleInfo?.styleList).map((style) => ({
      ...style,
      label: styleTabs[style.filterName ?? ''],
    }));
    // A style whose name is not in `styleTabs` stays in the list without a label and sets no
    // board's filter. '美式' puts its id on the 'america' board.
    for (const { label, filterId } of styleList)
      if (label) pageData[label] = { ...pageData[label], style: filterId };
    page.setState({ pageData, styleList });
  },

  async getProductBoard(
    page: V2Page,
    { req, data: { pageData, tabKey } }: BoardRequest<{ pageData: StyleBoards; tabKey: StyleTab }>,
  ): Promise<void> {
    const cases = await fetchBoard(page, req);
    if (!cases) return;
    // The earlier rows come from the caller's `pageData`, not from the page state, so the caller
    // has to pass the current boards.
    const board = withPage(pageData[tabKey], cases, listOf(cases.productList));
    page.setState({ ...boardArrived, pageData: { ...pageData, [tabKey]: board } });
  },

  async getProductBoardMultiple(
    page: V2Page,
    { req, data: { productBoard } }: BoardRequest<Pick<V2Page['state'], 'productBoard'>>,
  ): Promise<void> {
    const cases = await fetchBoard(page, req);
    if (!cases) return;
    // Rows are added only for the page that follows: after page 2, page 3 is appended, while a
    // repeated page 2 adds none. A missing board counts as page 0. Pairing is done per page, so an
    // odd page ends in a row of one.
    const isNextPage = cases.pageNo === (productBoard?.pageNo ?? 0) + 1;
    page.setState({
      ...boardArrived,
      productBoard: withPage(productBoard, cases, isNextPage ? inPairs(listOf(cases.productList)) : []),
    });
  },

  async queryDnaRoomByPurposeId(page: V2Page): Promise<void> {
    const {
      currentListIndex: index = 0,
      pageNoList = [],
      totalPageList = [],
      customList = [],
      dnaRoomList = [],
    } = page.state;
    const pageNo = pageNoList[index];
    // Written as a negation so that a missing page number or total, which compares false, also
    // stops here.
    if (!(pageNo < totalPageList[index])) return;
    page.setState({ showPreLoading: true });
    const rooms = await quietly(
      ask(calls.queryDnaRoomByPurposeId, {
        dnaPurposeId: customList[index]?.dnaPurposeId,
        pageSize: 10,
        pageNo,
      }),
    );
    if (rooms) {
      // The rooms are pushed into the state's own arrays, and the page lists below are changed in
      // place as well. The later `setState` passes just the flag.
      for (const { isDefault, list } of dnaRoomList)
        if (isDefault === 0) list?.[index]?.roomInfoList?.push(...listOf(rooms.dnaRoomList));
      pageNoList[index] = pageNo + 1;
      totalPageList[index] = rooms.totalPage;
    }
    page.setState({ showPreLoading: false });
  },

  async queryAllQuestionAnwserList(page: V2Page, body: object): Promise<void> {
    const { code, obj } = await calls.queryAllQuestionAnwserList.send(body);
    if (code !== 1) return;
    // Collects the ids of all earlier answers to one question; answers without an id drop out
    // through the empty list.
    const checkedIdsOf = (questionId?: Id) =>
      listOf(page.state.questionAnwserList)
        .filter(({ id }) => id === questionId)
        .flatMap(({ anwserList }) => listOf(anwserList).flatMap(({ anwserId }) => anwserId ?? []));
    const stepList = listOf(obj).map((step) => ({
      ...step,
      questionList: listOf(step.questionList).map((question) => ({
        ...question,
        checkedIds: checkedIdsOf(question.id),
      })),
    }));
    // The shared data keeps all steps, while the page gets the questions of the first one only.
    Object.assign(DesignDemandV2Data, { stepList, isRefreash: false });
    if (stepList.length) page.setState({ questionList: stepList[0].questionList, showLoading: false });
  },

  async queryQuestionAnwserDetail(page: V2Page, body: { commitRecordId: Id; orderId: Id }): Promise<void> {
    const questionAnwserList = await quietly(ask(HouseInfoService.queryQuestionAnwserDetail, body));
    // Must come before the two calls below: one derives checked ids from this list, the other the
    // rooms chosen for the marks.
    if (questionAnwserList) page.setState({ questionAnwserList, isNext: true });
    await Promise.all([
      DesignDemandV2Action.queryAllQuestionAnwserList(page, body),
      DesignDemandV2Action.getRoomMarkList(page),
    ]);
  },

  async getRoomMarkList(page: V2Page): Promise<void> {
    const layout = await quietly(ask(calls.getHouseInfoByLayoutId, { layoutId: selectedHouse()?.layoutId }));
    if (!layout) return;
    // The unfiltered lists are shared here, whereas the page receives those that `pairMarks` has
    // narrowed to the layout's ids.
    Object.assign(DesignDemandV2Data, {
      roomMarkList: layout.roomMarkInfo?.roomMarkList,
      roomList: layout.roomInfo?.roomList,
    });
    page.setState({
      ...pairMarks(layout, page.state.questionAnwserList),
      hasHouseExt: layout.hasHouseExt,
      webURL: layout.roomLayOut?.layOutUrl,
    });
  },

  async filterDnaRoomByPurpose(
    page: V2Page,
    dnaId: Id,
    _unused?: unknown,
    callback?: (customCount: number) => void,
  ): Promise<void> {
    const { code, obj: dnaRoomList } = await calls.filterDnaRoomByPurpose.send({
      dnaId,
      newLayoutId: selectedHouse()?.newLayoutId,
      markAndPurposeList: page.state.params?.markAndPurposeList,
      pageSize: 10,
      pageNo: 1,
    });
    if (code !== 1) return page.setState({ showPreLoading: false });
    if (!dnaRoomList) return;
    // The group with `isDefault` 0 decides the next step: with rooms in it the custom view opens,
    // and without any `isNext` is set instead.
    const customList = listOf(dnaRoomList.find(({ isDefault }) => isDefault === 0)?.list);
    const showCustomView = customList.length > 0;
    page.setState({
      showPreLoading: false,
      showCustomView,
      dnaRoomList,
      customList,
      isNext: !showCustomView,
    });
    callback?.(customList.length);
  },

  // Needs `dnaRoomList` from `filterDnaRoomByPurpose` and the marks from `getRoomMarkList`;
  // without marks the rooms get no `roomId` from them.
  saveSelectRoomList({ state: { dnaRoomList = [], selectedProduct } }: V2Page): void {
    DesignDemandV2Data.allDnaRoomList = assembleRooms(
      dnaRoomList,
      selectedProduct?.productId,
      DesignDemandV2Data.roomMarkList,
    );
  },

  async commitDesignDemand(
    _page: V2Page,
    body: object,
    callback: (response: Envelope) => void,
  ): Promise<void> {
    const response = await calls.commitDesignDemand.send(body);
    // Listeners hear of accepted commits only, while the callback gets every answer that arrives
    // and must check its code.
    if (response.code === 1) Message.sendMessage('create_style');
    callback(response);
  },

  saveAndSendToUserAffirm: (page: V2Page, body: object, callback: (response: Envelope) => void): void =>
    calls.saveAndSendToUserAffirm(page, body, callback, callback),

  async loadMainFrame(
    page: V2Page,
    onData: (frame: NodeData) => void,
    onFail: (response: Envelope) => void,
  ): Promise<void> {
    const response = await MainFrameService.loadMainFrame.send({ orderId: page.state.params?.orderId });
    if (response.code !== 1) return onFail(response);
    if (!response.obj) return;
    onData(response.obj);
    page.setState({ showLoading: false });
  },
};
