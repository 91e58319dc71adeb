import type { BundleName, HostAdapter, PhoneOS, Settings } from '@kelvra/platform';
import { bridge, type HostCall, type Realm } from './bridge';
import { Album } from './device/Album';
import { DeviceStore } from './device/DeviceStore';
import { openCamera } from './device/openCamera';
import { openMicrophone } from './device/openMicrophone';
import { Chat } from './messages/Chat';
import { hostModules } from './modules';
import {
  type ModelName,
  models,
  type Notice,
  newPhone,
  type Phone,
  type PhoneChanges,
  type Screen,
} from './Phone';
import { RenderView } from './RenderView';
import { ServiceLink, type Session } from './service';

interface HostOptions {
  model: ModelName;
  /** kelvra, or one of the staff apps: tessik, orlin, pavex */
  app: string;
  world: string;
  /** Address of the service. */
  service: string;
  phone?: PhoneChanges;
  /** The bundles go on running when somebody else logs in. */
  keepsBundles?: boolean;
  /** Overrides what the service's connection sets. */
  settings?: Partial<Settings>;
}

type Hook = (...values: unknown[]) => void;

export interface RunningBundle {
  name: BundleName;
  adapter: HostAdapter;
  /** Callbacks that the bundle registered with the host, by operation. Each is called once. */
  hooks: Map<string, Hook>;
}

/** The host application and the phone, as the bundles see them. Everything visible belongs to `Screen`. */
export class Host {
  readonly log: HostCall[] = [];
  readonly phone: Phone;
  /** Texts that all bundles share while the host application runs. */
  readonly memory = new Map<string, string>();
  /** The person's houses, an envelope as JSON text, and the order of the one that was selected last. */
  readonly home: {
    houses?: string;
    orderId?: string;
    /** The order of the house on the home feed. The decoration home may have shown another one since. */
    feedOrderId?: string;
    /** What the decoration home starts with, and for whom and which order it was read. */
    kept?: { data: Promise<string>; token: string; orderId?: string };
  } = {};
  readonly store: DeviceStore;
  readonly album: Album;
  readonly chat: Chat;
  readonly renderView = new RenderView();
  session?: Session;
  /** The video that the phone's player controls follow. */
  video?: { title: string; isPlaying: boolean };
  /** The number on the application's icon. */
  iconCount = 0;
  private bundles: RunningBundle[] = [];
  private waitingForLogIn: ((token: string) => void)[] = [];
  /** The id of whoever the running bundles were last logged in as. */
  private owner?: number;

  private constructor(
    readonly options: HostOptions,
    readonly service: ServiceLink,
    readonly screen: Partial<Screen>,
  ) {
    this.phone = {
      ...newPhone,
      ...options.phone,
      permissions: { ...newPhone.permissions, ...options.phone?.permissions },
    };
    this.store = new DeviceStore(`kelvra/${options.world}/`);
    this.chat = new Chat(this);
    this.album = new Album(service);
    this.album.fill(this.phone.album);
  }

  static async start(options: HostOptions, screen: Partial<Screen> = {}): Promise<Host> {
    const host = new Host(options, await ServiceLink.open(options.service, options.world), screen);
    if (host.phone.user !== 'none') host.session = await host.service.logIn(host.phone.user);
    host.owner = host.session?.user.id;
    return host;
  }

  get model() {
    return models[this.options.model];
  }

  get os(): PhoneOS {
    return this.model.os;
  }

  get isAndroid() {
    return this.os === 'android';
  }

  get token() {
    return this.session?.accessToken ?? '';
  }

  /** Connects a bundle's adapter to this host; `realm` is the window that the bundle runs in. */
  connect(name: BundleName, adapter: Partial<HostAdapter>, realm: Realm): void {
    const bundle: RunningBundle = { name, adapter: adapter as HostAdapter, hooks: new Map() };
    const record = (call: HostCall) => {
      this.log.push(call);
      this.screen.refresh?.();
    };
    Object.assign(adapter, {
      os: this.os,
      modules: bridge(hostModules(this, bundle), this, realm, record),
      settings: { ...this.service.settings, ...this.options.settings },
      store: this.store,
      album: { read: (query) => this.readAlbum(query), save: (uri) => this.album.save(uri) },
      openCamera: () => openCamera(this),
      openMicrophone: () =>
        this.phone.permissions.microphone
          ? openMicrophone()
          : Promise.reject(new Error('The microphone was refused.')),
      dial: (number) => {
        record({ module: 'Linking', operation: 'openURL', args: [`tel:${number}`] });
        this.screen.openPage?.({ kind: 'call', number });
      },
      statusBarHeight: this.model.statusBar,
      // The sandbox's bar finds its colour itself.
      setBarStyle: (style) => record({ module: 'StatusBar', operation: 'setBarStyle', args: [style] }),
      homeIndicatorHeight: this.model.homeIndicator,
      isDarkMode: () => this.phone.dark,
      isOnline: () => this.phone.online,
    } satisfies HostAdapter);
    // A reloaded frame replaces its earlier entry.
    this.bundles = [...this.bundles.filter((other) => other.name !== name), bundle];
  }

  disconnectBundles(): void {
    this.bundles = [];
    this.memory.clear();
    this.renderView.change(5);
    this.video = undefined;
    this.waitingForLogIn = [];
  }

  async set({ user, permissions, ...changes }: PhoneChanges): Promise<void> {
    Object.assign(this.phone, changes);
    Object.assign(this.phone.permissions, permissions);
    if (changes.album !== undefined) this.album.fill(changes.album);
    if (changes.dark !== undefined) void this.emit('appearanceChanged');
    if (changes.online !== undefined) this.chat.reportConnection();
    if (changes.online) void this.emit('reconnected');
    if (user !== undefined && user !== this.phone.user) {
      if (this.token) await this.logOut();
      if (user !== 'none') await this.logIn(user);
    }
    this.screen.refresh?.();
  }

  async logIn(user: string): Promise<void> {
    Object.assign(this.home, { houses: undefined, orderId: undefined });
    // The phone's chat store holds one person's conversation.
    this.chat.logOut();
    this.chat.remove(() => true);
    this.session = await this.service.logIn(user);
    this.phone.user = user;
    this.welcome(this.session.user.id);
    for (const answer of this.waitingForLogIn.splice(0)) answer(this.token);
    this.callHooks('getUserInfo');
    await this.send('action_user_login');
    this.screen.closePage?.('login');
  }

  /** What the bundles hold and show belongs to one person: for another they begin anew. */
  private welcome(id: number): void {
    const isSuccessor = this.owner !== undefined && this.owner !== id;
    this.owner = id;
    if (!isSuccessor || this.options.keepsBundles) return;
    this.screen.restart?.();
    this.screen.popToHome?.();
  }

  async logOut(): Promise<void> {
    const { token } = this;
    Object.assign(this.home, { houses: undefined, orderId: undefined });
    this.session = undefined;
    this.phone.user = 'none';
    if (token) await this.service.logOut(token);
    this.callHooks('getUserInfo');
    await this.send('action_user_logout');
    await this.service.logInToShop('');
    await this.send('action_you_zan_logout');
  }

  /** The token, after the log-in page if need be; '' when the person leaves that page. */
  async askForLogIn(): Promise<string> {
    if (this.token) return this.token;
    this.screen.openPage?.({ kind: 'login' });
    return new Promise((resolve) => this.waitingForLogIn.push(resolve));
  }

  async giveUpLogIn(): Promise<void> {
    for (const answer of this.waitingForLogIn.splice(0)) answer('');
    await this.send('action_user_not_login');
  }

  /** Sends a bus message to every running bundle. */
  send(action: string, payload: unknown = {}): Promise<void> {
    return this.emit('dovra.message', { action, data: JSON.stringify(payload) });
  }

  /** A named event to all bundles, after the call that caused it has returned. */
  async emit(event: string, payload?: unknown): Promise<void> {
    await undefined;
    for (const { adapter } of this.bundles) adapter.receive?.(event, payload);
  }

  /** Emits the event to all bundles; on Android also calls the callbacks that they registered for it. */
  async raise(name: string): Promise<void> {
    await this.emit(name);
    if (this.isAndroid) this.callHooks(name);
  }

  callHooks(name: string, ...values: unknown[]): void {
    for (const { hooks } of this.bundles) {
      const hook = hooks.get(name);
      hooks.delete(name);
      hook?.(...values);
    }
  }

  /** The bundle is seen again, after a page above it has closed. */
  async reappear(name: BundleName): Promise<void> {
    await this.send(`action_${name}_bundle_appear`);
    if (name !== 'decoration') return;
    await this.raise('refreshNodeStatus');
    await this.raise('checkTimeLine');
  }

  /**
   * The home feed reloads on the message, the decoration home on the event. On Android the latter registers a
   * callback in response to the event, and reloads when that is called.
   */
  async refreshHome(): Promise<void> {
    await this.emit('refreshHomeRn');
    await this.send('refreshHomeRn');
    this.callHooks('refreshHomePage');
  }

  /** The phone's player controls steer the video that a bundle plays. */
  steerVideo(act: 'start' | 'pause' | 'stop'): void {
    if (this.isAndroid) this.callHooks(`${act}VideoCallback`);
    else void this.emit(act === 'start' ? 'remoteControlPlay' : 'remoteControlPause');
  }

  /** A staff action for the signed-in person, by default on the order of the home's chosen house. */
  staff(label?: string, orderId: number | string | undefined = this.home.orderId): Promise<void> {
    return this.service.staff(label, { user: this.phone.user, orderId });
  }

  notify(notice: Notice): void {
    if (this.phone.permissions.notifications) this.screen.notify?.(notice);
  }

  /** The back button of an Android phone. */
  back(): void {
    if (this.screen.back) this.screen.back();
    else this.bundles.at(-1)?.adapter.pressBack?.();
  }

  private async readAlbum(query: { first: number; after?: string }) {
    const { albumFails, albumDelay } = this.phone;
    if (albumDelay) await new Promise((resolve) => setTimeout(resolve, albumDelay));
    if (!albumFails) return this.album.read(query);
    this.phone.albumFails = false;
    throw new Error('the album cannot be read');
  }
}
