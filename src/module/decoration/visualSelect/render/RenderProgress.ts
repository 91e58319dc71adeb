export const RenderStep = { queued: 0, rendering: 1, waiting: 2, failed: 3, tooLong: 4 } as const;

export interface ProgressState {
  show: boolean;
  renderStep: (typeof RenderStep)[keyof typeof RenderStep];
  /** From 0 to 1, or slightly more. */
  progress: number;
  desc: string;
  /** Nothing has come for too long, so a tap may close the overlay. */
  fail: boolean;
  lastCount: number;
  currentTip: string;
}

const hidden: ProgressState = {
  show: false,
  renderStep: RenderStep.queued,
  progress: 0,
  desc: '',
  fail: false,
  lastCount: 0,
  currentTip: '',
};

const Delay = { tick: 100, tip: 3000, fail: 3000, reconnect: 5000, wait: 10_000, timeout: 20_000 };
type TimerName = keyof typeof Delay | 'close' | `stage${number}`;

export const renderingText = '渲染中';

/** The state and the timers of the render overlay. It is outside the store, so only the overlay renders on a tick. */
export class RenderProgress {
  state = hidden;
  /** A progress was shown, and its picture's flash is still due. */
  isProgressExsit = false;
  private totalProgress = 0;
  private stageCount = 0;
  private onClosed?: () => void;
  private readonly timers = new Map<TimerName, ReturnType<typeof setTimeout>>();
  private readonly listeners = new Set<() => void>();

  constructor(
    /** Runs when the overlay closes without a picture. */
    private readonly goBack: () => void,
    /** Runs when nothing is heard of a render. */
    private readonly listenAgain: () => void,
  ) {}

  subscribe = (listener: () => void): (() => void) => {
    this.listeners.add(listener);
    return () => this.listeners.delete(listener);
  };

  runWaitingQueue(): void {
    this.dismissProgress();
    this.set({ show: true, renderStep: RenderStep.waiting });
    this.start('reconnect', Delay.reconnect, this.listenAgain);
    this.start('wait', Delay.wait, () => {
      this.stopAll();
      this.set({ renderStep: RenderStep.tooLong, fail: true });
    });
  }

  runQueue(lastCount: number): void {
    this.stop('wait', 'reconnect');
    this.set({ show: true, renderStep: RenderStep.queued, lastCount, fail: false });
  }

  /** Moves the bar by `progress` over `duration` seconds; a list of stages shares both evenly. */
  runProgress(duration: number, progress: number, nodeMessage: string | string[] = ''): void {
    this.watchForStall();
    if (!Array.isArray(nodeMessage)) {
      this.move(duration, progress, nodeMessage);
      return;
    }
    const share = 1 / nodeMessage.length;
    const stage = () => this.move(duration * share, progress * share, renderingText);
    nodeMessage.forEach((_, index) => {
      if (index) this.start(`stage${this.stageCount++}`, index * duration * share * 1000, stage);
      else stage();
    });
  }

  runProgressForRecord(progress: number): void {
    this.watchForStall();
    this.jumpTo(this.totalProgress + progress);
  }

  runQueueFail(): void {
    this.dismissProgress();
    this.set({ show: true, renderStep: RenderStep.failed });
    this.start('fail', Delay.fail, this.giveUp);
  }

  closeComp(callback: () => void): void {
    this.closeAfter(1500, callback);
    this.totalProgress = this.state.progress;
    this.move(1, Math.max(0, 1 - this.state.progress), this.state.desc);
  }

  closeCompForRecord(callback: () => void): void {
    this.closeAfter(500, callback);
    this.jumpTo(1);
  }

  dismissProgress(): void {
    this.hide();
    this.isProgressExsit = false;
  }

  giveUp = (): void => {
    this.dismissProgress();
    this.goBack();
  };

  setTips(tips: string[]): void {
    if (!this.state.show) return;
    this.start('tip', Delay.tip, () => {
      this.set({ currentTip: tips[Math.floor(10 * Math.random()) % tips.length] ?? '' });
      this.setTips(tips);
    });
  }

  stopAll(): void {
    this.stop(...this.timers.keys());
  }

  private closeAfter(delay: number, callback: () => void): void {
    this.stopAll();
    this.onClosed?.();
    this.onClosed = callback;
    this.set({ fail: false });
    this.start('close', delay, () => this.hide());
  }

  /** A picture that has come is delivered however the overlay closes. */
  private hide(): void {
    const { onClosed } = this;
    this.stopAll();
    this.onClosed = undefined;
    this.totalProgress = 0;
    this.set(hidden);
    onClosed?.();
  }

  private watchForStall(): void {
    this.stop('wait', 'reconnect');
    this.set({ fail: false });
    this.start('timeout', Delay.timeout, () => {
      this.stop('tick');
      this.set({ show: true, renderStep: RenderStep.rendering, fail: true });
    });
  }

  private jumpTo(progress: number): void {
    this.isProgressExsit = true;
    this.totalProgress = progress;
    this.set({ show: true, renderStep: RenderStep.rendering, desc: '', progress });
  }

  private move(duration: number, increment: number, desc: string): void {
    this.isProgressExsit = true;
    this.totalProgress += increment;
    const [target, step] = [this.totalProgress, increment / (10 * duration)];
    const tick = () => {
      this.set({ progress: Math.min(target, this.state.progress + step) });
      if (this.state.progress < target) this.start('tick', Delay.tick, tick);
    };
    this.set({ show: true, renderStep: RenderStep.rendering, desc });
    if (step > 0) this.start('tick', Delay.tick, tick);
  }

  private start(name: TimerName, delay: number, callback: () => void): void {
    this.stop(name);
    this.timers.set(name, setTimeout(callback, delay));
  }

  private stop(...names: TimerName[]): void {
    for (const name of names) {
      clearTimeout(this.timers.get(name));
      this.timers.delete(name);
    }
  }

  private set(fields: Partial<ProgressState>): void {
    this.state = { ...this.state, ...fields };
    for (const listener of this.listeners) listener();
  }
}
