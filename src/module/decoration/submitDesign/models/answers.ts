import { listOf } from '@/services';
import { type DemandRecord, type Label, QuestionCode, type SubmittedRoomAnswer } from '../api/Demand';
import { findRoom, type Room } from './rooms';

const NO_CASE = -1;

export interface RoomAnswer {
  roomId: number;
  usageId: number;
  /** Scenes, in the order chosen. */
  use: Label[];
  /** Occupants with their `number`, in the order of the last change. */
  live: Label[];
  dna: { dnaId: number; name?: string; headImgUrl?: string };
  dnaRoomId?: number;
}

export const hasCase = (answer?: RoomAnswer) => answer !== undefined && answer.dna.dnaId !== NO_CASE;

export const emptyAnswer = ({ roomId, usageId }: Pick<Room, 'roomId' | 'usageId'>): RoomAnswer => ({
  roomId,
  usageId,
  use: [],
  live: [],
  dna: { dnaId: NO_CASE },
});

/** One answer for each room. An earlier one stays while the room keeps its use. */
export const answersFor = (rooms: Room[], earlier: RoomAnswer[]): RoomAnswer[] =>
  rooms.map((room) => {
    const answer = findRoom(earlier, room.roomId);
    return answer?.usageId === room.usageId ? answer : emptyAnswer(room);
  });

export const findLabel = (labels: Label[], { labelId }: Label) =>
  labels.find((label) => label.labelId === labelId);

const without = (labels: Label[], { labelId }: Label) => labels.filter((label) => label.labelId !== labelId);

export const toggleScene = (answer: RoomAnswer, label: Label): RoomAnswer => ({
  ...answer,
  use: findLabel(answer.use, label) ? without(answer.use, label) : [...answer.use, label],
});

/** A count of 0 takes the occupant out. */
export const setOccupants = (answer: RoomAnswer, label: Label, number: number): RoomAnswer => ({
  ...answer,
  live: [...without(answer.live, label), ...(number ? [{ ...label, number }] : [])],
});

export const submittedForm = ({ roomId, usageId, live, use }: RoomAnswer): SubmittedRoomAnswer => ({
  roomId,
  roomUsageId: usageId,
  questionList: [
    { questionCode: QuestionCode.occupants, answerMaps: live },
    { questionCode: QuestionCode.scenes, answerMaps: use },
  ].filter(({ answerMaps }) => answerMaps.length),
});

/** The rooms of a simple demand only show the whole-house case, so they count as not configured. */
export const recordedAnswers = ({ dnaRoomList, questions, submitType }: DemandRecord): RoomAnswer[] =>
  listOf(dnaRoomList).map(({ roomId, roomUsageId, dnaId, dnaRoomId, dnaName, dnaRoomPicUrl }) => {
    const questionList = listOf(findRoom(listOf(questions?.roomAnswerList), roomId)?.questionList);
    const labels = (code: string) =>
      listOf(questionList.find(({ questionCode }) => questionCode === code)?.answerMaps);
    return {
      ...emptyAnswer({ roomId, usageId: roomUsageId }),
      live: labels(QuestionCode.occupants),
      use: labels(QuestionCode.scenes),
      ...(submitType === 1 &&
        dnaId && { dna: { dnaId, name: dnaName, headImgUrl: dnaRoomPicUrl }, dnaRoomId }),
    };
  });
