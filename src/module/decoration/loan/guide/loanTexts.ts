export const LoanFaqData = [
  ['贷款最长可以分多少期？', '可选1至8年，即12至96期，按月还款。6年及以上的期限仅限部分地区。'],
  ['最高可以贷多少钱？', '单笔最高50万元，且不超过订单剩余应付金额。实际额度以银行审批结果为准。'],
  [
    '首付比例最低是多少？',
    '交纳定金并选定设计方案后即可申请，已付款项计入首付。具体比例以贷款银行的要求为准。',
  ],
  [
    '审批需要多长时间？',
    '提交申请后，置家顾问会于48小时之内与您沟通。\n面签并交齐资料后，约7-15个工作日放款。',
  ],
  [
    '申请需要满足哪些条件？',
    '1.年满18周岁，具有完全民事行为能力；\n2.是装修房产的产权人或其配偶；\n3.收入稳定，信用记录良好。',
  ],
  [
    '需要准备哪些资料？',
    '身份证、户口本、购房合同、购房发票、收入证明、Tavora协议和首付款pos单。\n已婚业主还需准备结婚证和夫妻双方收入证明。',
  ],
  [
    '利息是怎么计算的？',
    '总利息＝贷款金额×年利率×年限，与本金一起按月平摊。\n例如贷款10万元，年利率3.5%，期限2年：\n总利息：100000×3.5%×2＝7000元\n月还款：107000÷24＝4458.33元',
  ],
  [
    '首付和贷款金额怎么计算？',
    '首付＝合同总价－贷款金额。\n例如合同总价20万元，贷款14万元：\n首付：200000－140000＝60000元，已付定金计入首付。',
  ],
].map(([title, content], index) => ({ id: index + 1, title, content }));

export const LoanStepsData = [
  ['拥有申请资格', '选择Tavora设计方案，交纳首付款'],
  ['在线提交申请', '填写贷款金额与年限，置家顾问48小时内与您沟通'],
  ['银行办理贷款', '准备贷款资料，银行人员与您预约面签'],
  ['银行审批放款', '审核通过后约7-15个工作日放款'],
  ['贷款入账', '贷款直接计入装修合同款，您只需按月还款'],
].map(([title, content], index) => ({ step: index + 1, title, content }));

interface AboutLoanStep {
  title: string;
  content: string;
  contentSecondOrange?: string;
  contentSecondDefault?: string;
  contentThirdOrange?: string;
  contentThirdDefault?: string;
}

const documents = {
  contentSecondOrange: '基本资料：',
  contentSecondDefault: '身份证、户口本、购房合同与发票、收入证明',
  contentThirdOrange: '已婚业主：',
  contentThirdDefault: '另需结婚证、夫妻双方收入证明',
};

export const AboutLoanSteps: AboutLoanStep[] = LoanStepsData.map(({ step, title, content }) => ({
  title,
  content,
  ...(step === 3 && documents),
}));
