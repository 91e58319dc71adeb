/*
 * Builds the side panel with which a person changes the simulated phone. Most controls show a
 * value of `host.phone` and pass changes to `host.set`. System and application are different: they
 * go into the page's query, which loads everything anew. The buttons at the end trigger events
 * such as pushes, a rendered picture or a chat message. The controls hold no state of their own
 * that outlives a drawing, so the panel must be built again to show a change.
 */
import type { Host } from '../Host';
import { people } from '../people';
import { h } from './h';

/**
 * Maps each option's value to the text shown for it.
 */
type Choice = Record<string, string>;

const systems: Choice = { android: 'Android', ios: 'iOS' };
const apps: Choice = {
  kelvra: 'Kelvra 客户端',
  tessik: 'Tessik 员工端',
  orlin: 'Orlin 员工端',
  pavex: 'Pavex 员工端',
};
const cities: Choice = { 上海市: '上海市', 杭州市: '杭州市', 成都市: '成都市', '': '已关闭' };
/**
 * Keys that look like integers are listed in ascending order, however they are written here.
 */
const albums: Choice = { 0: '空相册', 12: '12张', 700: '700张' };

function select(label: string, choices: Choice, chosen: string, change: (value: string) => void) {
  const box = h(
    'select',
    {},
    ...Object.entries(choices).map(([value, text]) => h('option', { value }, text)),
  );
  // Set once the options exist, as a select can only take the value of an option it has. Setting
  // it from code doesn't fire `change`, so drawing the panel changes nothing on the phone.
  box.value = chosen;
  box.onchange = () => change(box.value);
  return h('label', {}, label, box);
}

function check(label: string, checked: boolean, change: (isOn: boolean) => void) {
  const box = h('input', { type: 'checkbox', className: 'switch', checked });
  box.onchange = () => change(box.checked);
  return h('label', {}, label, box);
}

const button = (text: string, onclick: () => void) => h('button', { onclick }, text);
const group = (title: string, ...rows: Node[]) => h('fieldset', {}, h('legend', {}, title), ...rows);

/** A choice that makes another phone: the page starts anew with it. */
function restartWith(name: string, value: string) {
  // Starts from the current query, so choosing a system keeps the chosen application, and the
  // other way round. Assigning `location.search` reloads the page.
  const query = new URLSearchParams(location.search);
  query.set(name, value);
  location.search = query.toString();
}

async function pushCases({ service, token, home, screen }: Host) {
  // The toast shows the text with which the service answers.
  screen.toast?.(await service.pushCases(token, home.orderId));
}

/** Plays the page that has a picture drawn, from the topic to the view of its progress. */
async function renderPicture(host: Host) {
  // The same topic goes to the listening side and to the service, so both must get this one value.
  const topic = `render/${host.options.world}`;
  // The topic is announced, and the progress view started, before the service is asked to render,
  // so that progress has somewhere to arrive.
  await host.send('MQTT_HOME_DECORATION_LISTEN_TOPIC', { topic });
  host.memory.set('MQTT_RENDER_PROGRESS', 'sample');
  host.renderView.start();
  await host.service.render(topic);
}

/** What a person can change of the phone, drawn anew whenever the phone has changed. */
export function controlPanel(host: Host): Node[] {
  const { phone, options, video } = host;
  const { permissions } = phone;
  // Merges one change into the permissions read when the panel was drawn. That is why a redraw
  // must follow each change: from an old panel, turning off photos after the camera would turn the
  // camera on again.
  const allow = (changed: Partial<typeof permissions>) =>
    void host.set({ permissions: { ...permissions, ...changed } });

  // Options carry strings, so the album's size is converted both ways: 12 selects '12', and
  // choosing '700' sets 700. The slow album is a delay of 3000, and any delay above 0 shows as
  // checked. The last group exists only while the host has a video.
  return [
    group(
      '手机',
      select('系统', systems, options.os, (os) => restartWith('os', os)),
      select('应用', apps, options.app, (app) => restartWith('app', app)),
      select('用户', { ...people, none: '未登录' }, phone.user, (user) => void host.set({ user })),
    ),
    group(
      '环境',
      check('网络', phone.online, (online) => void host.set({ online })),
      check('Wi-Fi', phone.wifi, (wifi) => void host.set({ wifi })),
      check('深色模式', phone.dark, (dark) => void host.set({ dark })),
      select('定位', cities, phone.location ?? '', (city) => void host.set({ location: city || null })),
      select('相册', albums, String(phone.album), (count) => void host.set({ album: Number(count) })),
      check('相册读取慢', phone.albumDelay > 0, (isSlow) => void host.set({ albumDelay: isSlow ? 3000 : 0 })),
      check('下次读取失败', phone.albumFails, (albumFails) => void host.set({ albumFails })),
    ),
    group(
      '权限与结果',
      check('相机', permissions.camera, (camera) => allow({ camera })),
      check('照片', permissions.photos, (photos) => allow({ photos })),
      check('通知', permissions.notifications, (notifications) => allow({ notifications })),
      check('已实名认证', phone.verified, (verified) => void host.set({ verified })),
      check('分享成功', phone.shareSucceeds, (shareSucceeds) => void host.set({ shareSucceeds })),
    ),
    group(
      '推送',
      button('推送新推荐', () => void pushCases(host)),
      button('渲染效果图', () => void renderPicture(host)),
      button('小Kel来消息', () => host.chat.receive({ content: '您好，设计方案有新的进展啦，点我查看～' })),
    ),
    ...(video
      ? [
          group(
            `正在播放：${video.title}`,
            button(video.isPlaying ? '暂停' : '播放', () =>
              host.steerVideo(video.isPlaying ? 'pause' : 'start'),
            ),
            button('停止', () => host.steerVideo('stop')),
          ),
        ]
      : []),
  ];
}
