import type { ComponentOf, Subscription } from '@kelvra/platform';
import { log, type ScreenProps } from 'pre_box';
import { Component, type ComponentType, type ContextType } from 'react';
import { ReactReduxContext } from 'react-redux';
import { whenKnown } from './clickTrackers';
import { trackerTag } from './dispatchTrack';
import { firstDispatch } from './firstDispatch';
import {
  type Attributes,
  type Dispatch,
  EventType,
  TrackDispatchMode,
  type TrackingEvent,
} from './TrackingEvent';

// biome-ignore lint/suspicious/noExplicitAny: a page reads its attributes from params of every type
type AnyScreenProps = ScreenProps<any>;

interface PageConfig<Props = AnyScreenProps> {
  name?: string;
  id?: string;
  /** `root` is the state of the page's own visit. When the focus leaves, the bundle's `store` is the next one's already. */
  value?: Attributes | ((props: Props, root: never) => Attributes);
  dispatch?: Dispatch;
}

/** What a tracked screen gets besides its own props. */
export interface PageTrackerProps {
  /** Adds to the attributes of this screen's later page events. */
  addTrackerPageProps(attributes: Attributes): void;
}

/** Writes the event to the log and sends nothing. */
export const dispatchTrackingEvent: Dispatch = (event) => log(trackerTag, event);
export const trackDispatch = dispatchTrackingEvent;

/** A no-op that roots call with their route table; the screens count their own views. */
export function PageAnalytics(_routes: object): void {}

const chooseDispatch = firstDispatch();

/**
 * Counts the views of a screen: one event when it gets the focus and one, with the time that it had it,
 * when it loses it. A screen without navigation reports nothing.
 */
export const Page =
  <Props = AnyScreenProps>(config: PageConfig<Props> = { dispatch: dispatchTrackingEvent }) =>
  <Own extends object>(
    Screen: ComponentOf<Own> & { displayName?: string },
  ): ComponentType<Omit<Own, keyof PageTrackerProps>> => {
    const { id = '', value, dispatch } = config;
    const name = config.name || Screen.displayName || Screen.name || 'Component';
    const Tracked = Screen as ComponentType<object>;

    return class TrackedPage extends Component<Omit<Own, keyof PageTrackerProps>> {
      static contextType = ReactReduxContext;
      private started = 0;
      private added: Attributes = {};
      private subscriptions: Subscription[] = [];

      componentDidMount() {
        log(trackerTag, 'mount', name);
        this.started = Date.now();
        const { navigation } = this.props as Partial<AnyScreenProps>;
        if (!navigation) return;
        this.subscriptions = [
          navigation.addListener('didFocus', this.start),
          navigation.addListener('didBlur', this.stop),
        ];
      }

      componentWillUnmount() {
        for (const subscription of this.subscriptions) subscription.remove();
        log(trackerTag, 'unmount', name);
      }

      private start = () => {
        this.started = Date.now();
        this.report('start', TrackDispatchMode.SENSORSDATA, ({ navigation }) => ({
          attributes: { page_origin: navigation.state.params?.page_origin ?? '' },
          timestamp: this.started,
          payload: {},
        }));
      };

      private stop = () => {
        const [startTime, endTime] = [this.started, Date.now()];
        this.report('stop', TrackDispatchMode.DOVRAKIT, () => ({
          duration: endTime - startTime,
          payload: { startTime, endTime },
        }));
      };

      private report(
        step: string,
        mode: TrackDispatchMode,
        own: (props: AnyScreenProps) => Partial<TrackingEvent>,
      ) {
        log(trackerTag, step, name);
        whenKnown(this.props as unknown, (props) => {
          const chosen = chooseDispatch(dispatch);
          const event = own(props as AnyScreenProps);
          const root = (this.context as ContextType<typeof ReactReduxContext>)?.store.getState();
          const values = typeof value === 'function' ? value(props as Props, root as never) : value;
          const attributes = { ...values, ...this.added, ...event.attributes };
          return chosen({ id, name, type: EventType.PAGE, duration: 0, ...event, attributes }, mode);
        });
      }

      private addTrackerPageProps = (attributes: Attributes) => {
        Object.assign(this.added, attributes);
      };

      render() {
        return <Tracked {...this.props} {...{ addTrackerPageProps: this.addTrackerPageProps }} />;
      }
    };
  };
