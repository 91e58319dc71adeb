import { type ClickConfig, chooseDispatch, whenKnown } from './clickTrackers';
import type { PageTrackerProps } from './Page';
import { type Attributes, buildEvent, EventType } from './TrackingEvent';

// biome-ignore lint/suspicious/noExplicitAny: trackers wrap methods of every shape
type Method = (this: any, ...values: any[]) => any;

interface EventConfig extends ClickConfig {
  /** The click's payload, or what works it out from the arguments and the result; else the result itself. */
  value?: unknown;
}

/**
 * Counts each call of a method as a click, with the time that the method took: `save = Event(config)(save)`.
 * The result also serves as a method decorator.
 */
export function Event({ id, name, dispatch, value }: EventConfig = {}) {
  const chosen = chooseDispatch(dispatch);
  return <M extends Method>(method: M & { id?: string }, context?: ClassMethodDecoratorContext): M => {
    if (typeof method !== 'function') {
      throw new Error('called makeClassMemberDecorator on unsupported descriptor');
    }
    const ownName = name ?? String(context?.name ?? method.name);
    const tracked: Method = function (...values) {
      const start = Date.now();
      const result = method.apply(this, values);
      const event = buildEvent(id ?? method.id, ownName, values, Date.now() - start, EventType.CLICK);
      whenKnown(result, (known) =>
        chosen(event(typeof value === 'function' ? value(values, known) : (value ?? (known || '')))),
      );
      return result;
    };
    return tracked as M;
  };
}

/** Adds what a screen's method returns to the attributes of the screen's later page events. */
export function PageProps() {
  return <M extends Method>(method: M, context?: ClassMethodDecoratorContext): M => {
    const ownName = String(context?.name ?? method.name);
    const tracked: Method = function (this: { props?: Partial<PageTrackerProps> }, ...values) {
      const result = method.apply(this, values);
      whenKnown(result, (known: string | Attributes) =>
        this.props?.addTrackerPageProps?.(typeof known === 'string' ? { [ownName]: known } : known),
      );
      return result;
    };
    return tracked as M;
  };
}
