import { Hono } from 'hono';
import { number, Refusal, text } from '../endpoint';
import { type Env, feature } from '../feature';
import type { Handlers } from '../handlers';
import { type SmsKind, sendSms, smsInbox } from './sms';

const kindsByType: Record<number, SmsKind | undefined> = { 1: 'invitation', 2: 'survey', 3: 'demand' };

const handlers: Handlers = {
  '/account/sendlogsms': ({ mobile, smsType }, { world }) => {
    const kind = kindsByType[number(smsType)];
    if (!kind) throw new Refusal('短信类型不正确');
    sendSms(world, { mobile: text(mobile), kind });
  },
};

const inbox = new Hono<Env>().get('/', (context) => context.json(smsInbox(context.get('world'))));

export default feature({ handlers, routes: { '/sms': inbox } });
