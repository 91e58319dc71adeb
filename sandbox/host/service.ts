import type { Settings } from '@kelvra/platform';
import type { ResponseEnvelope } from 'pre_box';
import type { HistoryRow } from '@/module/im/chat/ChatService';
import type { Sms } from '../service/account/sms';
import { shopHome, shopOrders } from '../service/outsideMall/address';
import type { ListedLink } from '../service/sampleLinks';
import type { DisplayView } from '../service/screen/Display';
import { type RequestCipher, requestCipher } from '../service/server/cipher';
import { CIPHER_KEY } from '../service/site/cipherKey';
import type { StaffOffer, StaffQuery } from '../service/staffActions';
import { request } from './network';

interface Person {
  id: number;
  nickName: string;
  sex: number;
  mobile: string;
  avatar: string;
}

export interface Session {
  accessToken: string;
  user: Person;
}

interface Connection {
  requestKey: string;
  brokerUrl: string;
  brokerPassword: string;
  screenLogin: { username: string; password: string };
}

/** What the host application itself asks of the service, in one world. */
export class ServiceLink {
  private constructor(
    private readonly origin: string,
    readonly url: string,
    readonly connection: Connection,
    readonly cipher: RequestCipher,
  ) {}

  static async open(origin: string, world: string) {
    const url = `${origin}/worlds/${encodeURIComponent(world)}`;
    const connection: Connection = await (await request(`${url}/connection`)).json();
    return new ServiceLink(origin, url, connection, requestCipher(connection.requestKey));
  }

  /** The table of addresses that the host hands to the bundles. */
  get hosts() {
    return {
      apiServer: `${this.url}/api/`,
      mSiteServer: `${this.url}/site/`,
      fileHost: `${this.url}/unifyfile`,
      activityWebHost: `${this.url}/activity`,
      imSocketServer: new URL(this.url).hostname,
      imUploadUrl: this.url,
      tessikApi: `${this.url}/api`,
      tessikPort: Number(new URL(this.url).port),
      iop: `${this.url}/iop`,
      env: 'dev',
    };
  }

  /** What an installation sets at build time. */
  get settings(): Partial<Settings> {
    const { brokerUrl, brokerPassword, screenLogin } = this.connection;
    return {
      apiHost: `${this.url}/api`,
      webHost: `${this.url}/site`,
      fileHost: this.url,
      activityHost: `${this.url}/activity`,
      staticHost: `${this.origin}/pictures`,
      chatApiHost: `${this.url}/api`,
      chatUploadHost: this.url,
      iopHost: `${this.url}/iop`,
      collectorHost: `${this.url}/collector`,
      collectorKey: 'sandbox',
      labelBrokerUrl: brokerUrl,
      labelBrokerPassword: brokerPassword,
      renderBrokerUrl: brokerUrl,
      renderBrokerPreUrl: brokerUrl,
      renderBrokerUser: 'home',
      renderBrokerPassword: brokerPassword,
      screenBrokerUrl: brokerUrl,
      screenBrokerUser: screenLogin.username,
      screenBrokerPassword: screenLogin.password,
      cipherKey: CIPHER_KEY,
      demandToolUsers: '9001,9002,9003',
      appDownloadPage: `${this.url}/site/download`,
      serviceTel: '400-800-0000',
      loanBankTel: '95000',
      shopHome: `${this.url}/${shopHome}`,
      shopOrders: `${this.url}/${shopOrders}`,
      weChatAppId: 'sandbox-account',
      weChatPayAppId: 'sandbox-pay',
      weChatAuthorizeUrl: `${this.url}/wechat/connect/oauth2/authorize`,
      productionApiHostName: 'api.kelvra.example',
      environment: 'dev',
      keepConsole: '1',
    };
  }

  picture(name: string) {
    return `${this.origin}/pictures/${name}`;
  }

  media(name: string) {
    return `${this.origin}/media/${name}`;
  }

  async logIn(user: string): Promise<Session> {
    const response = await this.send('POST', 'session', { user });
    if (!response.ok) throw new Error(`the service knows no person "${user}"`);
    return response.json();
  }

  async logOut(accessToken: string) {
    await this.send('DELETE', 'session', { accessToken });
  }

  /** Logs the person in to the shop at the outside mall, or with an empty id out of it. */
  async logInToShop(openId: string) {
    await this.send('PUT', 'shop/customer', { openId });
  }

  /** What the order's present stage still costs; nothing for orders that the service counts elsewhere. */
  async amountDue(accessToken: string, orderId: unknown): Promise<number | undefined> {
    const path = 'api/programOrder/queryPaymentResultByOrderId';
    const { obj } = await (await this.send('POST', path, { accessToken, orderId })).json();
    return obj?.stageRemainAmount;
  }

  /** Whether the service has booked it, with its reason for a refusal. */
  async tryToPay(accessToken: string, payment: object): Promise<{ isBooked: boolean; reason?: string }> {
    const response = await this.send('POST', 'payments', { accessToken, ...payment });
    return { isBooked: response.ok, reason: (await response.json()).ext?.msg };
  }

  /** The bank's verdict. */
  async payByCard(gatewayUrl: string): Promise<{ ret_code: string; ret_msg: string }> {
    return (await request(gatewayUrl, { method: 'POST' })).json();
  }

  /** One of the host's own requests to the service's API. */
  async call<Payload>(accessToken: string, path: string, body: object): Promise<ResponseEnvelope<Payload>> {
    return (await this.send('POST', `api/${path}`, { accessToken, ...body })).json();
  }

  /** A call of the host's chat client; nothing when the service refuses it. */
  async chat(action: 'send' | 'news', accessToken: string, message = {}): Promise<HistoryRow | undefined> {
    return (
      await (await this.send('POST', `api/tessik-im/transport/${action}`, { ...message, accessToken })).json()
    ).data;
  }

  async noteCaseVisit(accessToken: string, dnaId: number) {
    await this.send('POST', 'api/footMark/addCase', { accessToken, dnaId });
  }

  async links(): Promise<ListedLink[]> {
    return (await request(`${this.url}/links`)).json();
  }

  async staffOffer({ user = '', orderId = '' }: StaffQuery): Promise<StaffOffer> {
    return (await request(`${this.url}/actions?user=${user}&orderId=${orderId}`)).json();
  }

  /** Runs a staff action by its label, or without one the order's next step. Throws unless it is offered. */
  async staff(label: string | undefined, query: StaffQuery): Promise<void> {
    const response = await this.send('POST', 'actions', { ...query, label });
    if (!response.ok) throw new Error(await response.text());
  }

  /** Has the service render a picture and publish its progress on that topic. */
  async render(topic: string) {
    await this.send('POST', 'api/demo/render', { topic });
  }

  /** What the simulated picture screens show. */
  async displays(): Promise<DisplayView[]> {
    return (await request(`${this.url}/displays`)).json();
  }

  async setDisplayMode(macId: string, mode: string) {
    await this.send('POST', 'displays/mode', { macId, mode });
  }

  async dropScreenLinks() {
    await this.send('POST', 'displays/drop', {});
  }

  /** The person's houses, as JSON text. */
  async houses(accessToken: string) {
    const answer = await this.send('POST', 'api/productprogram/queryUserHouseList', { accessToken, type: 2 });
    return answer.text();
  }

  /** The first of the stores that serve the person, with its partner company's id if it has one. */
  async firstStore(accessToken: string): Promise<{ storeId: number; tenantId: number }> {
    const { obj } = await (
      await this.send('POST', 'api/store/queryStoreListByToken', { accessToken })
    ).json();
    return { storeId: (obj.storeInfolist ?? obj)[0].storeId, tenantId: obj.tenantId ?? 0 };
  }

  /** The person's home as the service sees it, as JSON text. */
  async mainFrame(accessToken: string, orderId: unknown) {
    const answer = await this.send('POST', 'api/mainPage/v530/mainFrame', {
      accessToken,
      orderId,
      version: 2,
    });
    return answer.text();
  }

  /** The requests that the service received in this world, in order. */
  async smsInbox(): Promise<Sms[]> {
    return (await request(`${this.url}/sms`)).json();
  }

  async log() {
    return (await request(`${this.url}/log`)).json();
  }

  /** Forces the response to the next requests to a path. */
  async force(answer: object) {
    await this.send('POST', 'answers', answer);
  }

  private send(method: string, path: string, body: object) {
    return request(`${this.url}/${path}`, { method, body: JSON.stringify(body) });
  }
}
