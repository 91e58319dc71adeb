import { Emitter } from '@kelvra/platform';
import { eventually } from '@sandbox/testing/eventually';
import type { FocusEvent, Navigation, ScreenProps } from 'pre_box';
import { createRoot } from 'react-dom/client';
import { Provider } from 'react-redux';
import { expect, test, vi } from 'vitest';
import { Page, type PageTrackerProps } from './Page';
import { EventType, TrackDispatchMode } from './TrackingEvent';

let screen: PageTrackerProps | undefined;
function OrderPage(props: ScreenProps & PageTrackerProps) {
  screen = props;
  return null;
}

test('a screen reports each view with what it knows by then', async () => {
  const dispatch = vi.fn();
  const focus = new Emitter();
  const navigation = {
    state: {
      routeName: 'OrderPage',
      key: 'k',
      params: { orderId: 7, houseName: '湖畔', page_origin: '我的' },
    },
    addListener: (event: FocusEvent, listener: () => void) => focus.addListener(event, listener),
  } as unknown as Navigation;

  const broken = () => {
    throw new Error('broken values');
  };
  const Broken = Page({ value: broken, dispatch })(OrderPage);
  const Tracked = Page({
    name: '订单',
    id: '_1000013',
    value: ({ navigation }, house: object) => ({ orderId: navigation.state.params.orderId, ...house }),
    dispatch: vi.fn(),
  })(OrderPage);

  // The first page that gets the focus decides for all, also when it fails to report.
  const root = createRoot(document.createElement('div'));
  const store = { getState: () => ({ houseName: '湖畔' }), subscribe: () => () => {} };
  root.render(
    <Provider store={store as never}>
      <Broken navigation={navigation} />
      <Tracked navigation={navigation} />
    </Provider>,
  );
  await eventually(() => expect(screen).toBeDefined());

  const clock = vi.spyOn(Date, 'now').mockReturnValue(1000);
  focus.emit('didFocus');
  screen?.addTrackerPageProps({ state: '进度' });
  clock.mockReturnValue(6000);
  focus.emit('didBlur');
  clock.mockRestore();
  root.unmount();
  focus.emit('didFocus');

  const event = { id: '_1000013', name: '订单', type: EventType.PAGE };
  expect(dispatch.mock.calls).toEqual([
    [
      {
        ...event,
        attributes: { orderId: 7, houseName: '湖畔', page_origin: '我的' },
        duration: 0,
        timestamp: 1000,
        payload: {},
      },
      TrackDispatchMode.SENSORSDATA,
    ],
    [
      {
        ...event,
        attributes: { orderId: 7, houseName: '湖畔', state: '进度' },
        duration: 5000,
        payload: { startTime: 1000, endTime: 6000 },
      },
      TrackDispatchMode.DOVRAKIT,
    ],
  ]);
});
