/*
 * Serves the pages on which a user describes a personal design demand. Loads turn an answer into
 * page state and leave the page alone when there is no payload, while a commit reports its outcome
 * by resolving or rejecting. Submitting and looking for a lost demand both rest on what the
 * service says about an order.
 */
import { BaseAction, type ChangingPage } from '@/component/page';
import { ask, type Id, payloadOf, ServiceError } from '@/services';
import { type PersonalDemand, PersonalNeedService, type SampleDesign } from '../api/PersonalNeedService';

interface DemandTag {
  tagId: number;
  label: string;
  isSelected: boolean;
}

export interface TagsState {
  tagList?: DemandTag[];
  showLoading?: boolean;
}

export interface SamplesState {
  data?: SampleDesign[];
  itemOneList?: SampleDesign | null;
  itemTwoList?: SampleDesign | null;
  itemThreeList?: SampleDesign | null;
  itemFourList?: SampleDesign | null;
  enable?: boolean;
  index?: number;
}

/**
 * `userTags` is left out because the page holds the tags as `tagList`.
 */
export interface DemandState extends TagsState, Omit<PersonalDemand, 'userTags'> {
  styleTitle?: string;
}

const COMMIT_FAILED = '提交失败,请稍后再试';

/**
 * The position serves as the id: ['A', 'B'] gives the ids 0 and 1, so equal labels remain separate
 * tags. An id means nothing beyond its own list, and each tag starts unselected.
 */
const toTags = (labels: string[]) => labels.map((label, tagId) => ({ tagId, label, isSelected: false }));

export class PersonalNeedAction extends BaseAction {
  static async queryPersonalTagList(page: ChangingPage<TagsState>, body: object | null = null) {
    const labels = payloadOf(await PersonalNeedService.queryPersonalTagList.send(body))?.tagList;
    if (labels?.length) page.setState({ tagList: toTags(labels), showLoading: false });
  }

  static async randomQueryDna(page: ChangingPage<SamplesState>) {
    const data = payloadOf(await PersonalNeedService.randomQueryDna.send(null))?.dnaList;
    if (!data) return;
    // The first four samples get a field each. With only two samples the third and fourth become
    // null, which also clears what an earlier draw had put there.
    const [itemOneList = null, itemTwoList = null, itemThreeList = null, itemFourList = null] = data;
    page.setState({ data, itemOneList, itemTwoList, itemThreeList, itemFourList, enable: false, index: 0 });
  }

  /** Rejects when the demand is refused. */
  static async commitDesignDemand(body: PersonalDemand & { orderId?: Id }): Promise<true> {
    const isCommitted = await ask(PersonalNeedService.commitDesignDemand, body, {
      explain: () => COMMIT_FAILED,
    });
    // An answer that arrives but is not truthy counts as a refusal, so callers have one way to
    // learn of failure.
    if (!isCommitted) throw new ServiceError({ code: 2 }, COMMIT_FAILED);
    return true;
  }

  /** Looks whether a demand whose response was lost has arrived. */
  static async findDesignDemand(orderId?: Id): Promise<{ result: true } | undefined> {
    // The check is read in reverse: an order that may no longer submit already has its demand.
    // Undefined therefore means that none was found, and a rejected check passes through as a
    // rejection.
    const canSubmit = await PersonalNeedAction.checkUserDemond(orderId);
    return canSubmit ? undefined : { result: true };
  }

  /** Whether the order may still submit a demand. */
  static checkUserDemond = (orderId?: Id): Promise<boolean> =>
    ask(PersonalNeedService.checkUserDemond, { orderId });

  static async queryDesignDemond(page: ChangingPage<DemandState>, orderId?: Id) {
    const demand = payloadOf(await PersonalNeedService.queryDesignDemond.send({ orderId }));
    if (!demand) return;
    const artisticList = demand.artisticList ?? [];
    // Missing fields become empty texts, so values of an earlier demand do not linger. Two styles
    // 'A' and 'B' give the title 'A · B'.
    page.setState({
      tagList: toTags(demand.userTags ?? []),
      hardQuality: demand.hardQuality ?? '',
      budget: demand.budget ?? '',
      remark: demand.remark ?? '',
      artisticList,
      styleTitle: artisticList.map(({ artistic }) => artistic).join(' · '),
      showLoading: false,
    });
  }
}
