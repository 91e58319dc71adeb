import type { ChatBody } from '@kelvra/platform';

const topics: [RegExp, string][] = [
  [/支付|付款|定金|尾款|贷款/, '您可以在“我的-收银台”查看待支付金额，支持支付宝、微信和银行卡支付。'],
  [/工地|施工|进度|验收/, '施工进度每天更新，您可以在订单里点“施工进度”查看当天的工地播报。'],
  [/方案|设计|风格|户型/, '设计师会在提交需求后的3天内出方案，方案完成后我会第一时间通知您。'],
  [/维修|报修|漏水|坏/, '已为您记录，您也可以在“我的-快速报修”上传照片，管家会在24小时内联系您。'],
];

/** The assistant's reply to a message. */
export function assistantReply({ msgType, content }: ChatBody): ChatBody {
  if (msgType !== 1) return { content: '收到啦，小Kel这就帮您看一下～' };
  const [, answer = '您好，我是小Kel，请问有什么可以帮您？'] =
    topics.find(([words]) => words.test(String(content))) ?? [];
  return { content: answer };
}
