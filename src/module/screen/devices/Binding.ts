import { events } from '@kelvra/platform';
import { Toast } from 'dovra-design';
import { CacheUtil } from 'pre_box';
import { BackController } from '@/component/BackController';
import type { PageScope } from '@/component/page';
import { FunNativeUtils, failText } from '@/services';
import { BoxType, resultBox, type StatusBox } from '../components/ScreenStatusModal';
import { type LinkReport, MqttLinkStatus } from '../link/ScreenMqtt';
import { type BindRequest, DeviceService } from './DeviceService';

interface BindingPage {
  scope: PageScope;
  show(box?: StatusBox): void;
  /** The screen has not confirmed in time. */
  askAboutScreen(): void;
  toFirstPage(): void;
}

const BIND_FLAG = 'com.kelvra.device.bind.success';
const SCREEN_WAIT = 5000;
const LEAVE_DELAY = 2000;

/** An administrator's binding is confirmed by the service or by the screen; a member's waits for approval. */
export class Binding {
  private isFirstOfPhone = false;
  private isDone = false;
  private showsScreenMessage = true;
  private cancelWait?: () => void;

  constructor(
    private readonly request: BindRequest,
    private readonly page: BindingPage,
  ) {
    void CacheUtil.read(BIND_FLAG, (flag) => {
      this.isFirstOfPhone = !flag;
    });
  }

  submit(typed: string): void {
    const { request, page } = this;
    const name = typed.trim();
    if (!name) {
      Toast.info(request.isAdmin ? '请填写设备名称' : '请填写用户名称');
      return;
    }
    void page.scope.write(() => DeviceService.bindScreen(request, name), {
      once: `bind screen ${request.macId}`,
      onBusy: (isBusy) => {
        if (isBusy) page.show({ modalStatus: BoxType.stored, textDesc: '画屏绑定中...' });
        // An administrator's box stays until the screen confirms.
        else if (!request.isAdmin) page.show(undefined);
        if (isBusy && request.isAdmin) this.waitForScreen();
      },
      find: () => DeviceService.findBinding(request.macId),
      onDone: () => events.emit('deviceListRefresh'),
      onSuccess: (bindState) => {
        if (!request.isAdmin) {
          this.markDone();
          this.succeed('绑定成功，等待管理员审核');
        } else if (bindState) this.succeed('画屏绑定成功！');
      },
      onError: (error) => {
        this.cancelWait?.();
        page.show(resultBox('failure', failText(error, '')));
      },
    });
  }

  hear({ code }: LinkReport): void {
    if (code !== MqttLinkStatus.bindSuccess) return;
    if (this.request.isAdmin && this.showsScreenMessage) this.succeed('画屏绑定成功！');
    this.markDone();
  }

  leave(delay = 0): void {
    this.page.scope.leave(() => {
      if (!this.isFirstOfPhone || !this.isDone) return this.page.toFirstPage();
      // Each of the two exists on one platform only.
      FunNativeUtils.showScreenUserGuide();
      FunNativeUtils.saveScreenGuideFlag();
      BackController.backNative();
    }, delay);
  }

  private waitForScreen(): void {
    this.cancelWait?.();
    this.cancelWait = this.page.scope.after(SCREEN_WAIT, () => {
      this.showsScreenMessage = false;
      this.page.show(undefined);
      this.page.askAboutScreen();
    });
  }

  private succeed(text: string): void {
    this.showsScreenMessage = false;
    this.cancelWait?.();
    this.page.show(resultBox('success', text));
    this.leave(LEAVE_DELAY);
  }

  private markDone(): void {
    this.isDone = true;
    CacheUtil.save(BIND_FLAG, { data: BIND_FLAG }, null);
  }
}
