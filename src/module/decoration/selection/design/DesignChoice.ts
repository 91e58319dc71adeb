import { Message } from 'dovra-design';
import type { HouseInfo } from '@/component/common/house/HouseInfo';
import { leavePage } from '@/component/leavePage';
import type { ChangingPage, Step } from '@/component/page';
import { pagePart } from '@/component/page/pagePart';
import { ask, FunNativeUtils, orNone, sameId } from '@/services';
import type { DesignChoicePage, DesignChoiceState } from '../../decorate/actions/DesignChoicePage';
import { loadSolutionSpaceInfo } from '../../decorate/actions/designChoice';
import { closeSoon, readStoredDraft, storeSolutionDraft } from '../../decorate/actions/storedDrafts';
import { DraftService } from '../../decorate/api/DraftService';
import { DecorateAction } from '../../decorate/DecorateAction';
import { solutionDown } from '../../decorate/draft/draftErrors';
import type { DecorateParams, DraftContent, DraftSolution } from '../../decorate/types';
import { getVirtualHouseInfo } from '../../house/getVirtualHouseInfo';
import { LoanService } from '../../loan/LoanService';
import { MainFrameService } from '../../mainFrame/MainFrameService';
import { DesignDemandRecordService } from '../../submitDesign/record/DesignDemandRecordService';
import { draftOfChoice, isLoanOnly, isVirtual } from './designRules';
import { loanSkipHandle, type OrderLoan } from './loanSkipHandle';

interface DesignState extends DesignChoiceState {
  /** 0 is the whole house, n the n-th room. */
  spaceSelectPosition: number;
  solutionSelectedTemp?: DraftSolution;
  customizedSolutionCount: number;
  /** The loan is confirmed when its solution is chosen, and again before it is saved. */
  dialog?: 'chooseLoan' | 'saveLoan' | 'tip' | 'leave';
  isHouseFloorPlansShow: boolean;
  isSolutionDetailShown: boolean;
  preLoadingVisible: boolean;
  /** Until the service has told, nobody knows. */
  userHasDemond?: boolean;
  houseInfo?: HouseInfo;
}

export const initialDesignState = (params: DecorateParams): DesignState => ({
  // A link carries its numbers as text.
  ...DecorateAction.initParams({
    ...params,
    decorateType: Number(params.decorateType ?? 0),
    optType: Number(params.optType ?? 0),
  }),
  spaceSelectPosition: 0,
  customizedSolutionCount: 0,
  isHouseFloorPlansShow: true,
  isSolutionDetailShown: false,
  preLoadingVisible: false,
});

export const trackClick = (name: string, payload = '') =>
  FunNativeUtils.sendEventTracker('按钮点击', name, payload);

/** What the design choice page does, and the calling page of the draft actions. */
export class DesignChoice implements DesignChoicePage {
  readonly props: DesignChoicePage['props'];
  readonly scope;
  readonly setState: ChangingPage<DesignState>['setState'];
  readonly rooms = pagePart(() => loadSolutionSpaceInfo(this, this.state.solutionSelected?.solutionId));
  readonly facts = pagePart(() => this.loadOrderFacts());

  constructor(
    private readonly holder: ChangingPage<DesignState>,
    navigation: DesignChoicePage['props']['navigation'],
  ) {
    this.props = { navigation };
    this.scope = holder.scope;
    this.setState = holder.setState;
  }

  get state(): DesignState {
    return this.holder.state;
  }

  updateLoadingStatus(preLoadingVisible: boolean): void {
    this.setState({ preLoadingVisible });
  }

  setCustomizedSolutionCount(): void {
    const list = this.state.data?.solutionEffectInfoList ?? [];
    this.setState({ customizedSolutionCount: list.filter(({ customized }) => customized).length });
  }

  hideAnimFun(): void {
    this.setState({ isHouseFloorPlansShow: false });
  }

  load = (): void => {
    this.setState({ showLoading: true });
    void this.facts.load();
    const { params, data, orderId } = this.state;
    if (params.draftData || data || isVirtual(this.state)) {
      DecorateAction.loadSolutions(this);
      return;
    }
    // A link hands in no draft, though the order may have one.
    const start = (draftData: DraftContent | null = null) => {
      this.setState({ params: { ...params, draftData }, draftCache: draftData });
      DecorateAction.loadSolutions(this);
    };
    // Of an order without a number there is no draft; any other may have one.
    readStoredDraft(this.state, start, orderId ? () => this.setState({ showLoading: false }) : start);
  };

  /** The page works without these. */
  private async loadOrderFacts(): Promise<void> {
    const { orderId } = this.state;
    if (isVirtual(this.state) || orderId == null) return this.setState({ userHasDemond: false });
    await Promise.all([
      ask(DesignDemandRecordService.queryStyleRecord, { orderId }, { mayBeEmpty: true }).then((records) =>
        this.setState({ userHasDemond: Boolean(records?.styleRecordList?.length) }),
      ),
      orNone(ask(DraftService.queryUserHouseList, { type: 3 }), {}).then(({ houseList }) =>
        this.setState({ houseInfo: houseList?.find((house) => sameId(house.orderId, orderId)) }),
      ),
    ]);
  }

  /** After a write in front of this page. The list changes only when that was a demand. */
  reloadAfterDemand = async (): Promise<unknown> => {
    const hadDemand = this.state.userHasDemond;
    const result = await this.facts.load();
    if (hadDemand === false && this.state.userHasDemond) DecorateAction.loadSolutions(this);
    return result;
  };

  pressSolution(solution: DraftSolution): void {
    const { solutionSelected, originalData } = this.state;
    if (sameId(solutionSelected?.solutionId, solution.solutionId)) return;
    // The solution of a draft may come without its rooms.
    const solutionSelectedTemp =
      originalData?.solutionEffectInfoList?.find(({ solutionId }) =>
        sameId(solutionId, solution.solutionId),
      ) ?? solution;
    this.setState({ solutionSelectedTemp });
    if (isLoanOnly(solution)) this.setState({ dialog: 'chooseLoan' });
    else if (solutionSelected) this.setState({ showSolutionChangeTipsPopUpWindow: true });
    else this.selectWaitingSolution();
  }

  private selectWaitingSolution(onSelected?: () => void): void {
    const { solutionSelectedTemp } = this.state;
    if (!solutionSelectedTemp) return;
    DecorateAction.onSolutionSelectedAction(this, solutionSelectedTemp, () => {
      this.setState({ solutionChanged: true });
      onSelected?.();
    });
  }

  switchSolution = (): void => {
    this.setState({ showSolutionChangeTipsPopUpWindow: false });
    this.selectWaitingSolution();
    trackClick('选择方案', String(this.state.solutionSelectedTemp?.solutionId));
  };

  closeDialog = (): void => this.setState({ dialog: undefined, showSolutionChangeTipsPopUpWindow: false });

  closeDetail = (): void => this.setState({ isSolutionDetailShown: false });

  confirmLoan = (): void => {
    const isChosen = this.state.dialog === 'saveLoan';
    this.closeDialog();
    if (isChosen) this.submitPlan();
    else this.selectWaitingSolution(this.submitPlan);
  };

  showTips = (): void => {
    const { draftCache, solutionSelected } = this.state;
    if (!solutionDown(draftCache))
      this.setState({ dialog: isLoanOnly(solutionSelected) ? 'saveLoan' : 'tip' });
  };

  /** The page stays until the draft is stored, so a failure keeps the choice. */
  submitPlan = (): void => {
    this.closeDialog();
    const { state } = this;
    const draft = draftOfChoice(state);
    if (isVirtual(state)) {
      DecorateAction.querySoftHardItem(this, draft);
      return;
    }
    const wantsLoan = isLoanOnly(state.solutionSelected);
    if (!draft || (!draft.hasAjustment && !wantsLoan)) {
      closeSoon(this);
      return;
    }
    const save = async (step: Step) => {
      const loan = wantsLoan ? await step(this.loadLoan()) : undefined;
      // Of the working draft, so that what is stored costs what the bar shows.
      const isStored = await storeSolutionDraft(state, !wantsLoan, (_, use) => use(state.draftCache));
      if (isStored && draft.hasAjustment) Message.sendMessage('DRAFT_UPDATE', draft);
      return { isStored, loan };
    };
    this.scope.write(save, {
      once: `save draft ${state.orderId}`,
      onBusy: (isBusy) => this.updateLoadingStatus(isBusy),
      onSuccess: ({ isStored, loan }) => {
        if (!isStored) return;
        const { solutionSelected, spaceDesignReplaceMap, params } = this.state;
        const isSame =
          solutionSelected === state.solutionSelected &&
          spaceDesignReplaceMap === state.spaceDesignReplaceMap;
        // A slow save frees the page, and what was chosen since then is not in this draft.
        if (!isSame) {
          this.setState({ params: { ...params, draftData: draft } });
          return;
        }
        if (loan && this.scope.isInFront) loanSkipHandle(this.props.navigation, state.orderId, loan);
        closeSoon(this);
      },
    });
  };

  private async loadLoan(): Promise<OrderLoan> {
    const { orderId } = this.state;
    const [{ loanList }, order] = await Promise.all([
      orNone(ask(LoanService.getLoanList, { orderId }), {}),
      ask(MainFrameService.loadMainFrame, { orderId }),
    ]);
    return { loanList: loanList ?? [], order };
  }

  backPressed = (): void => {
    this.closeDialog();
    this.scope.leave(() => leavePage(this.props.navigation));
  };

  close = (): void => {
    if (draftOfChoice(this.state)?.hasAjustment) this.setState({ solutionChanged: true, dialog: 'leave' });
    else this.backPressed();
  };

  comparedDesign(): void {
    const { houseInfo, zoneId, houseTypeId, customerHouseId } = this.state;
    const demo = isVirtual(this.state) ? getVirtualHouseInfo() : undefined;
    this.props.navigation.navigate('DNAComparePage', {
      houseProjectId: demo?.buildingId ?? houseInfo?.buildingId ?? this.state.buildingId,
      zoneId: zoneId ?? houseInfo?.zoneId ?? undefined,
      houseTypeId: demo?.houseTypeId ?? houseTypeId ?? houseInfo?.houseTypeId ?? undefined,
      customerHouseId: customerHouseId ?? houseInfo?.customerHouseId,
    });
  }

  submitDemand(): void {
    const { params, orderId } = this.state;
    this.props.navigation.navigate('SubmitDesignDemandProcess', {
      ...params,
      orderId,
      localFrom: 'DecorateDesignPage',
      commitCallback: (isCommitted?: boolean) => isCommitted && this.load(),
    });
  }
}
