import { Logger } from '../utils/Logger';
import { log, warn } from '../utils/log';
import { redactRequest } from '../utils/redact';

/** What a client logs during a request. */
export interface Trace {
  onSend?(request: object): void;
  onReply?(text: string, ms: number): void;
  onEnd?(text: string): void;
}

const tag = 'NetUtil:';
const headline = (title: string) => `${'-'.repeat(29)}${title}${'-'.repeat(32)}`;

export const requestTrace = (url: string, body?: object, writeTime = warn): Trace => ({
  onReply(text, ms) {
    writeTime(`接口请求耗时————${ms}ms;耗时接口:${url}`);
    log(headline('Post请求'));
    Logger.log(tag, `请求地址:${url}`);
    Logger.log(tag, () => `Post请求参数${redactRequest(body)}`);
    Logger.log(tag, `Post响应数据${text}`);
  },
  onEnd: () => log(headline('请求结束')),
});

/** Of a private request only the encrypted texts are written. */
export const sealedTrace = (url: string): Trace => ({
  onSend: (request) => log(url, request),
  onEnd(text) {
    Logger.log(tag, `Post请求地址${url}`);
    Logger.log(tag, `Post响应数据${text}`);
  },
});

export const addressTrace = (url: string): Trace => ({ onSend: () => log(url) });
