import type { Navigation } from 'pre_box';
import { leavePage } from '@/component/leavePage';
import { ask, FunNativeUtils, type Id, orNone } from '@/services';
import { refreshHome } from '@/services/host/refreshHome';
import { ofPerson } from '@/services/session/ofPerson';
import { HomeFrameConst } from '../mainFrame/HomeFrameConst';
import { ProgramOrderService } from '../order/ProgramOrderService';
import { CommentService, type ReviewLabel } from './CommentService';

/** The result pages get these too. */
export interface CommentParams {
  orderId?: Id;
  fromNative?: boolean;
  localFrom?: string;
  /** "rn": the result pages stay inside the bundle. */
  urlType?: string;
  /** Only carried along. */
  isSoft?: boolean;
  fromName?: string;
  fromTwoName?: string;
}

export interface Review {
  score: number;
  chosenIds: ReviewLabel['id'][];
  text: string;
}

/** Reviews whose save failed, by order. The failure page replaces the form, which would lose what was typed. */
const unsent = ofPerson(() => new Map<string, Review>());

export const labelsFor = (labels: ReviewLabel[], score: number): ReviewLabel[] =>
  labels.filter(({ kind }) => kind === (score <= 3 ? 1 : 2));

export class CommentAction {
  static initialReview = (orderId?: Id): Review =>
    unsent.current.get(String(orderId)) ?? { score: 5, chosenIds: [], text: '' };

  static getLables = async (orderId?: Id) =>
    (await orNone(ask(CommentService.getLabels, { orderId }), {})).labels ?? [];

  /** A review that is sent again may be so before the labels have come again. */
  static async comments(orderId: Id, review: Review, labels?: ReviewLabel[]): Promise<void> {
    const { score, chosenIds, text } = review;
    const offered = labels && labelsFor(labels, score).map(({ id }) => id);
    const labelIds = offered?.filter((id) => chosenIds.includes(id)) ?? chosenIds;
    unsent.current.set(String(orderId), review);
    await ask(
      CommentService.comments,
      { orderId, comment: text.trim(), score, labelIds },
      { mayBeEmpty: true },
    );
    CommentAction.settle(orderId);
  }

  /** Looks up a review whose save got no response. */
  static async findReview(orderId: Id) {
    const { checkFlag } = await ask(ProgramOrderService.queryAllProductOrderDetailById, { orderId });
    if (checkFlag) return undefined;
    CommentAction.settle(orderId);
    return { result: undefined };
  }

  private static settle(orderId: Id): void {
    unsent.current.delete(String(orderId));
    refreshHome();
  }

  /** "完成" on either result page. */
  static finish(navigation: Navigation<CommentParams>, { urlType, localFrom }: CommentParams): void {
    if (urlType === 'rn' || localFrom === HomeFrameConst.homepage)
      leavePage(navigation, { to: 'pop', tabBar: 'after' });
    else FunNativeUtils.switchHomeTab(0);
  }
}
