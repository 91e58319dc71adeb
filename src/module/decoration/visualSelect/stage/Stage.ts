import { nativeDriver } from '@kelvra/platform';
import { Toast } from 'dovra-design';
import { type Navigation, NavigatorStack } from 'pre_box';
import { Animated, Easing } from 'react-native';
import { loadingToast, type PageScope } from '@/component/page';
import { failText, type Id } from '@/services';
import { saveVersion } from '../../decorate/models/saveVersion';
import { isOn } from '../../solution/SolutionDetailParams';
import { solutionModel } from '../../solution/solutionStore';
import type { VisitParams } from '../model/loadEffects';
import { getCurrentViewPic } from '../model/pictures';
import { getSelectedCount, getTabIndex, heatedRoomIds, saveObstacle } from '../model/spaces';
import { visualDraft } from '../model/visualDraft';
import { isExperience, visual, visualState } from '../model/visualSelectModel';
import { closedDialogs, currentSpace } from '../model/visualState';
import { RenderSession } from '../render/RenderSession';
import type { Prompt } from '../types';
import { ofSelectionPage, visualEvents } from '../visualEvents';

export interface VisualSelectParams extends VisitParams {
  /** The room to open on. */
  roomId?: Id;
  experienceVirtual?: boolean | string;
  /** Nothing is saved, and leaving never asks. */
  isActivity?: boolean | string;
  source?: string;
  localFrom?: string;
}

interface StagePage {
  params: VisualSelectParams;
  navigation: Navigation<VisualSelectParams>;
  scope: PageScope;
  /** The packages' solution is being loaded already. */
  hasPackages: boolean;
  setControlsShown(isShown: boolean): void;
  turnBack(): void;
}

export const experienceNotice = '模拟方案，仅供体验';

const prompt = (
  subTitle: string,
  actions: Prompt['actions'] = [{ label: '好的', active: true }],
  title = '提示',
) => visual.merge({ publicModalInfo: { visible: true, title, subTitle, actions } });

const fade = (value: Animated.Value, toValue: number) =>
  Animated.timing(value, { toValue, duration: 200, easing: Easing.linear, useNativeDriver: nativeDriver });

/** What the two pages over a room's picture do: load, render, restore, save and leave. */
export class Stage {
  readonly fadeInAnimated = new Animated.Value(0);
  readonly operatingFadeInAnimated = new Animated.Value(1);
  readonly scope: PageScope;
  readonly renders: RenderSession;
  private wasExperience = false;
  private hasLeft = false;

  constructor(private readonly page: StagePage) {
    const { scope } = page;
    this.scope = scope;
    this.renders = new RenderSession({
      get isOpen() {
        return scope.isOpen;
      },
      showControls: () => this.operationAnimate(true),
      onSamePicture: this.onPictureLoaded,
    });
  }

  get isActivity(): boolean {
    return isOn(this.page.params.isActivity);
  }

  /** Returns the cleanup for the page's removal. */
  mount(): () => void {
    const { params, hasPackages } = this.page;
    this.hasLeft = false;
    this.wasExperience = isExperience();
    if (params.experienceVirtual !== undefined) solutionModel.setExperienceVirtual(params.experienceVirtual);
    if (!hasPackages || !visualState().schemeIds.hardBase) void this.loadData();
    return () => this.signOff();
  }

  operationAnimate(show: boolean): void {
    this.page.setControlsShown(show);
    fade(this.operatingFadeInAnimated, show ? 1 : 0).start();
  }

  /** A rendered picture arrives with a flash. */
  onPictureLoaded = (): void => {
    const { progress } = this.renders;
    if (!progress.isProgressExsit || progress.state.show) return;
    progress.dismissProgress();
    Animated.sequence([fade(this.fadeInAnimated, 0.7), fade(this.fadeInAnimated, 0)]).start();
  };

  render = (): void => {
    this.operationAnimate(false);
    void this.renders.sendRenderRequest();
  };

  changeAngle = (viewId?: Id): void => {
    visual.changeAngle(viewId);
    const roomId = currentSpace(visualState())?.spaceDesignId;
    const picture = getCurrentViewPic(visualState(), roomId);
    if (picture?.pictureUrl && !picture.isStale) visual.replaceSpaceImg({ roomId, uri: picture.pictureUrl });
    else this.render();
  };

  showMorePerspectives = (): void => {
    visualEvents.morePerspectives(ofSelectionPage);
    prompt('已收到你对查看多视角效果图的需求，该功能正在加紧开发中，敬请期待。');
  };

  openPanorama = (): void => {
    if (visualState().solutionGlobalViewURL) this.page.navigation.navigate('ScenePage', {});
    else Toast.info('该方案无全景图');
  };

  editPackages = (isUpdatePackage: boolean): void => {
    visual.merge({ isUpdatePackage });
    this.page.navigation.navigate('VisualSchemeEditPage', {});
  };

  rollBackSpace = (): void => {
    const action = () => {
      visualEvents.undo({ ...ofSelectionPage, room_type: currentSpace(visualState())?.spaceUsageName });
      void this.renders.oneKeyClearSpace();
    };
    prompt('是否确认还原该空间所做的选配操作？', [
      { label: '再想想' },
      { label: '确认', active: true, action },
    ]);
  };

  saveDraft = (): void => {
    const state = visualState();
    const obstacle = isExperience() ? experienceNotice : saveObstacle(state);
    if (obstacle) {
      prompt(obstacle);
      return;
    }
    const save = async () => {
      visualEvents.save(ofSelectionPage);
      return saveVersion({
        saver: 'visual',
        orderId: this.page.params.orderId,
        draft: visualDraft(state),
        heatedRoomIds: heatedRoomIds(state.spaceDesignList),
      });
    };
    void this.scope.write(save, {
      onBusy: loadingToast,
      onError: () => Toast.info('服务异常'),
      onSuccess: (result) => {
        if (result.status === 'saved') this.backPress();
        if (result.status === 'refused') Toast.info(result.message);
      },
    });
  };

  backBtnClick = (): void => {
    const count = getSelectedCount(visualState());
    if (this.scope.isWriting()) return;
    if (!count || isExperience() || this.isActivity) {
      this.backPress();
      return;
    }
    // Closed for good, or the next report would cover the prompt.
    this.renders.progress.giveUp();
    prompt(
      `你已选配 ${count} 个空间，是否保存选配内容并更新效果图？`,
      [
        { label: '不保存', action: this.backPress },
        { label: '保存', active: true, action: this.saveDraft },
      ],
      '是否保存全屋选配内容？',
    );
  };

  private backPress = (): void =>
    this.scope.leave(() => {
      this.signOff();
      this.page.turnBack();
      NavigatorStack.goBack(this.page.navigation);
    });

  private async loadData(): Promise<void> {
    const { params } = this.page;
    visual.clearModel();
    const cancelToast = params.draftData ? undefined : this.scope.after(200, () => Toast.loading());
    const failure = await visual.querySpaceDesignList(params).then(
      () => undefined,
      (error) => failText(error, '服务异常'),
    );
    cancelToast?.();
    Toast.stop();
    if (!this.scope.isOpen) return;
    if (failure) {
      Toast.info(failure);
      return;
    }
    const tab = getTabIndex(visualState().spaceDesignList, params.roomId);
    if (tab >= 0) visual.spaceTabClick(tab);
    await this.renders.handleMsgRecord(tab < 0);
  }

  /** Runs as the page starts to leave, since the next visit may begin before this one has unmounted. */
  private signOff(): void {
    if (this.hasLeft) return;
    this.hasLeft = true;
    this.renders.leave();
    visual.merge({ ...closedDialogs, showChoosePop: false, showPricePop: false });
    solutionModel.setExperienceVirtual(this.wasExperience);
  }
}
