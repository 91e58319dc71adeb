import { Hono } from 'hono';
import { type Endpoints, number, Refusal, text } from '../endpoint';
import { type Env, feature } from '../feature';
import { type SmsKind, sendSms, smsInbox } from './sms';

const kindsByType: Record<number, SmsKind | undefined> = { 1: 'invitation', 2: 'survey', 3: 'demand' };

const handlers: Endpoints = {
  '/account/sendlogsms': ({ mobile, smsType }, { world }) => {
    const kind = kindsByType[number(smsType)];
    if (!kind) throw new Refusal('短信类型不正确');
    sendSms(world, { mobile: text(mobile), kind });
    return {};
  },
};

const inbox = new Hono<Env>().get('/', (context) => context.json(smsInbox(context.get('world'))));

export default feature({ handlers, routes: { '/sms': inbox } });
