import { leavePage } from '@/component/leavePage';
import '../../decorate/models';
import { nativeDriver } from '@kelvra/platform';
import { Toast } from 'dovra-design';
import type { Navigation } from 'pre_box';
import { Animated, Easing } from 'react-native';
import { loadingToast, type PageScope } from '@/component/page';
import { failText, type Id } from '@/services';
import { versionSave } from '../../decorate/models/saveVersion';
import { isOn } from '../../solution/SolutionDetailParams';
import type { VisitStore } from '../../store';
import type { VisitParams } from '../model/loadEffects';
import { getCurrentViewPic } from '../model/pictures';
import { getSelectedCount, getTabIndex, heatedRoomIds, saveObstacle } from '../model/spaces';
import { visualDraft } from '../model/visualDraft';
import '../model/visualSelectModel';
import { currentSpace } from '../model/visualState';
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
  visit: VisitStore;
  isExperiencePage: boolean;
  setControlsShown(isShown: boolean): void;
  turnBack(): void;
}

export const experienceNotice = '模拟方案，仅供体验';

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
    this.renders = new RenderSession(
      {
        get isOpen() {
          return scope.isOpen;
        },
        showControls: () => this.operationAnimate(true),
        onSamePicture: this.onPictureLoaded,
      },
      page.visit,
    );
  }

  get visual() {
    return this.page.visit.dispatch.visualSelectModel;
  }

  private get state() {
    return this.page.visit.getState().visualSelectModel;
  }

  /** The page that chose the packages has had their solution loaded. */
  private get isPackaged(): boolean {
    return this.page.isExperiencePage && !!this.state.schemeIds.hardBase;
  }

  private get isExperience(): boolean {
    return this.page.visit.getState().solutionDetailModel.experienceVirtual;
  }

  get isActivity(): boolean {
    return isOn(this.page.params.isActivity);
  }

  /** Returns the cleanup for the page's removal. */
  mount(): () => void {
    const { params } = this.page;
    this.hasLeft = false;
    this.wasExperience = this.isExperience;
    if (params.experienceVirtual !== undefined) this.setExperience(params.experienceVirtual);
    if (!this.isPackaged) void this.loadData();
    return () => this.signOff();
  }

  /** After a first load that failed. */
  retry = (): void => {
    if (this.isPackaged) this.visual.calculateSolutionId(() => {});
    else void this.loadData();
  };

  /** Takes the design's newest draft, unless the room has changes: a save from before may have come late. */
  renew(): void {
    const { draftData, origin, isLatestVersion } = this.page.visit.getState().solutionDetailModel;
    if (!draftData || !origin || !isLatestVersion || !this.state.draft) return;
    if (this.scope.isWriting() || getSelectedCount(this.state)) return;
    if (origin.versionId === this.state.origin?.versionId) this.visual.noteOrigin(origin);
    else void this.loadData(currentSpace(this.state)?.spaceDesignId);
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
    this.visual.changeAngle(viewId);
    const roomId = currentSpace(this.state)?.spaceDesignId;
    const picture = getCurrentViewPic(this.state, roomId);
    if (picture?.pictureUrl && !picture.isStale)
      this.visual.replaceSpaceImg({ roomId, uri: picture.pictureUrl });
    else this.render();
  };

  showMorePerspectives = (): void => {
    visualEvents.morePerspectives(ofSelectionPage);
    this.prompt('已收到你对查看多视角效果图的需求，该功能正在加紧开发中，敬请期待。');
  };

  openPanorama = (): void => {
    if (this.state.solutionGlobalViewURL) this.page.navigation.navigate('ScenePage', {});
    else Toast.info('该方案无全景图');
  };

  editPackages = (isUpdatePackage: boolean): void => {
    this.visual.offerPackages(isUpdatePackage);
    this.page.navigation.navigate('VisualSchemeEditPage', {});
  };

  rollBackSpace = (): void => {
    const action = () => {
      visualEvents.undo({ ...ofSelectionPage, room_type: currentSpace(this.state)?.spaceUsageName });
      void this.renders.oneKeyClearSpace();
    };
    this.prompt('是否确认还原该空间所做的选配操作？', [
      { label: '再想想' },
      { label: '确认', active: true, action },
    ]);
  };

  saveDraft = (): void => {
    const obstacle = this.isExperience ? experienceNotice : saveObstacle(this.state);
    if (obstacle) this.prompt(obstacle);
    else if (this.state.floorHeatingRefresh)
      void this.scope.run(() => this.visual.priceHeating(), {
        onBusy: loadingToast,
        onSuccess: (isOffered) =>
          isOffered
            ? this.saveVersion()
            : this.prompt('所选地暖不适用于当前的地暖空间，请替换后重新保存方案'),
      });
    else this.saveVersion();
  };

  private saveVersion = (): void => {
    const sent = this.state;
    const draft = visualDraft(sent);
    const version = versionSave(this.page.visit, {
      saver: 'visual',
      orderId: this.page.params.orderId,
      draft,
      origin: sent.origin,
      heatedRoomIds: heatedRoomIds(sent.spaceDesignList),
    });
    visualEvents.save(ofSelectionPage);
    void this.scope.write(version.save, {
      once: `save design ${this.page.params.orderId}`,
      find: version.find,
      onBusy: loadingToast,
      done: '保存成功',
      onSuccess: () => {
        const { origin } = this.page.visit.getState().solutionDetailModel;
        this.visual.noteSaved({ sent, draft, origin });
        // A slow save frees the page, and what was changed since then is not in this version.
        if (!getSelectedCount(this.state)) this.backPress();
      },
    });
  };

  backBtnClick = (): void => {
    const count = getSelectedCount(this.state);
    if (this.scope.isHeld) return;
    if (!count || this.isExperience || this.isActivity) {
      this.backPress();
      return;
    }
    // Closed for good, or the next report would cover the prompt.
    this.renders.progress.giveUp();
    this.prompt(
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
      leavePage(this.page.navigation, { to: 'pop' });
    });

  private async loadData(roomId = this.page.params.roomId): Promise<void> {
    const { params } = this.page;
    this.visual.clearModel();
    const isHeld = !!this.page.visit.getState().solutionDetailModel.draftData;
    const cancelToast = isHeld ? undefined : this.scope.after(200, () => Toast.loading());
    const failure = await this.visual.querySpaceDesignList(params).then(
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
    const tab = getTabIndex(this.state.spaceDesignList, roomId);
    if (tab >= 0) this.visual.spaceTabClick(tab);
    await this.renders.handleMsgRecord(tab < 0);
  }

  /** Runs as the page starts to leave, since the next visit may begin before this one has unmounted. */
  private signOff(): void {
    if (this.hasLeft) return;
    this.hasLeft = true;
    this.renders.leave();
    this.visual.closeAll();
    this.setExperience(this.wasExperience);
  }

  private setExperience(isExperience: unknown): void {
    this.page.visit.dispatch.solutionDetailModel.setExperienceVirtual(isExperience);
  }

  private prompt(
    subTitle: string,
    actions: Prompt['actions'] = [{ label: '好的', active: true }],
    title = '提示',
  ): void {
    this.visual.show({ publicModalInfo: { visible: true, title, subTitle, actions } });
  }
}
