import { ask, listOf } from '@/services';
import { createModel } from '@/shell';
import type { DnaCaseItem } from '../../designCase/DnaCaseItem';
import { addModel, type Dispatch, type RootState } from '../../store';
import type { Label, QuestionGroup, SceneLabels, SubmittedRoomAnswer } from '../api/Demand';
import { DemandLabelApi } from '../api/DemandApi';
import { answersFor, hasCase, type RoomAnswer, submittedForm } from './answers';
import { quietly } from './loadHouse';
import { findRoom, type Room } from './rooms';

type RoomInfo = Pick<Room, 'roomId' | 'usageId'>;
type SpaceItem = Pick<DnaCaseItem, 'productId' | 'name' | 'headImgUrl' | 'dnaRoomId'>;

interface State {
  /** Empty until loaded. */
  allQuestions: QuestionGroup[];
  allLiveLabel: Label[];
  allUseLabel: SceneLabels[];
  answerList: RoomAnswer[];
  /** The room in the sheet. Its cases are `productList` of `theThirdEasyStepModel`, which also pages them. */
  roomInfo: Partial<RoomInfo>;
  /** Written by `completeSetting`. */
  roomAnswerList: SubmittedRoomAnswer[];
}

const initial: State = {
  allQuestions: [],
  allLiveLabel: [],
  allUseLabel: [],
  answerList: [],
  roomInfo: {},
  roomAnswerList: [],
};

/** What is asked of the room in the sheet. */
export const questionOfRoom = ({ allQuestions, roomInfo }: State): QuestionGroup | undefined =>
  allQuestions.find(({ usageId }) => usageId === roomInfo.usageId);

/** The room-by-room path. */
export const thirdComplexStepModel = createModel({
  state: initial,
  reducers: {
    setState: (state, patch: Partial<State>) => ({ ...state, ...patch }),
    setAnswer: (state, changed: RoomAnswer) => ({
      ...state,
      answerList: state.answerList.map((answer) => (answer.roomId === changed.roomId ? changed : answer)),
    }),
    completeSetting: (state) => ({ ...state, roomAnswerList: state.answerList.map(submittedForm) }),
    clearThirdComplexModel: () => initial,
  },
  effects: (dispatch: Dispatch, getState: () => RootState) => ({
    async queryAllQuestionsLabels(): Promise<boolean> {
      const groups = await quietly(ask(DemandLabelApi.queryAllQuestionsLabels, null));
      if (groups) dispatch.thirdComplexStepModel.setState({ allQuestions: listOf(groups) });
      return Boolean(groups);
    },
    async queryLiveLabels(): Promise<boolean> {
      const labels = await quietly(ask(DemandLabelApi.queryLiveLabels, null));
      if (labels) dispatch.thirdComplexStepModel.setState({ allLiveLabel: listOf(labels) });
      return Boolean(labels);
    },
    async queryUsageLabels(): Promise<boolean> {
      const groups = await quietly(ask(DemandLabelApi.queryUsageLabels, null));
      if (groups) dispatch.thirdComplexStepModel.setState({ allUseLabel: listOf(groups) });
      return Boolean(groups);
    },

    /** Resolves with false when some are still missing. */
    async loadMissingLabels(): Promise<boolean> {
      const { thirdComplexStepModel: own } = dispatch;
      const held = () => getState().thirdComplexStepModel;
      const hasQuestions = held().allQuestions.length > 0 || (await own.queryAllQuestionsLabels());
      const hasLiveLabels = held().allLiveLabel.length > 0 || (await own.queryLiveLabels());
      const hasUseLabels = held().allUseLabel.length > 0 || (await own.queryUsageLabels());
      return hasQuestions && hasLiveLabels && hasUseLabels;
    },

    /** Gives every room an answer, and every room record the case of its answer. */
    prepareAnswers(): void {
      const rooms = getState().theFirstStepModel.allHouseRoomList;
      const answerList = answersFor(rooms, getState().thirdComplexStepModel.answerList);
      dispatch.thirdComplexStepModel.setState({ answerList });
      dispatch.theFirstStepModel.setRooms(
        rooms.map((room, index) => {
          const answer = answerList[index];
          return {
            ...room,
            dnaId: hasCase(answer) ? answer.dna.dnaId : undefined,
            dnaRoomId: answer.dnaRoomId,
          };
        }),
      );
    },

    /** Opens the room and loads the first page of its cases. */
    publicGetProductBoard({ room: { roomId, usageId } }: { room: RoomInfo }): Promise<void> {
      const { roomInfo } = getState().thirdComplexStepModel;
      if (roomInfo.roomId !== roomId) dispatch.theThirdEasyStepModel.clearProductList();
      dispatch.thirdComplexStepModel.setState({ roomInfo: { roomId, usageId } });
      return dispatch.theThirdEasyStepModel.getProductBoard();
    },

    clickSelectSingleSpace({ spaceItem }: { spaceItem: SpaceItem }): void {
      const { answerList, roomInfo } = getState().thirdComplexStepModel;
      const answer = findRoom(answerList, roomInfo.roomId);
      if (!answer) return;
      const { productId, name, headImgUrl, dnaRoomId } = spaceItem;
      dispatch.thirdComplexStepModel.setAnswer({
        ...answer,
        dna: { dnaId: productId, name, headImgUrl },
        dnaRoomId,
      });
      dispatch.thirdComplexStepModel.prepareAnswers();
    },
  }),
});

declare module '../../store' {
  interface Models {
    thirdComplexStepModel: typeof thirdComplexStepModel;
  }
}
addModel({ thirdComplexStepModel });
