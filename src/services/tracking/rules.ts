import { maskSecrets, redact } from 'pre_box';
import { type Attributes, EventType, type TrackingEvent } from './TrackingEvent';

/** What the log leaves out because of its name stays out of events too. */
const isSecret = (name: string) => redact({ [name]: '' }) === '{}';

/** Only a field's name tells a phone number: ids may look like one. */
function maskField(name: string, field: unknown): unknown {
  const isText = typeof field === 'string';
  if ((isText || typeof field === 'number') && /phone|mobile/i.test(name)) return redact(field);
  return isText ? maskSecrets(field) : field;
}

function withoutSecrets(value: unknown): unknown {
  if (value === undefined) return undefined;
  const json = JSON.stringify(value, (name, field) => (isSecret(name) ? undefined : maskField(name, field)));
  return json && JSON.parse(json);
}

/** The event without functions, without the screen's navigation and without tokens, passwords or phone numbers. */
export function cleanEvent(event: TrackingEvent): TrackingEvent & { attributes: Attributes } {
  const { navigation, ...attributes } = { ...event.attributes } as Attributes;
  return {
    ...event,
    attributes: withoutSecrets(attributes) as Attributes,
    payload: withoutSecrets(event.payload),
  };
}

/** Names arrive as text, also those that their page did not know. */
export const hasName = ({ name }: TrackingEvent): boolean => !['', 'undefined', 'null'].includes(name ?? '');

/** Gives each page event the name of the one before it. */
export function pageChain() {
  let last = '';
  return <Event extends TrackingEvent>(event: Event): Event => {
    if (event.type !== EventType.PAGE) return event;
    const previous = last;
    last = event.name ?? '';
    return { ...event, previous };
  };
}

/** When the page was opened, 0 for an event that does not know. */
export const startTime = ({ payload }: TrackingEvent): number =>
  (payload as { startTime?: number } | undefined)?.startTime || 0;
