export interface Bank {
  id: string;
  bankName: string;
  /** The first digits of its debit cards. */
  prefix: string;
  singleAmount: number;
  dayAmount: number;
  color: string;
}

const bank = (
  id: string,
  bankName: string,
  prefix: string,
  singleAmount: number,
  dayAmount: number,
  color: string,
): Bank => ({ id, bankName, prefix, singleAmount, dayAmount, color });

export const banks = [
  bank('zhaoshang', '招商银行', '6214', 500_000, 500_000, '#b5232e'),
  bank('gongshang', '工商银行', '6222', 50_000, 200_000, '#d0362f'),
  bank('jianshe', '建设银行', '6217', 100_000, 200_000, '#1f5aa6'),
  bank('nongye', '农业银行', '6228', 20_000, 50_000, '#1a8f7a'),
  bank('zhongguo', '中国银行', '6216', 50_000, 100_000, '#a3243b'),
  bank('youchu', '邮储银行', '6221', 5000, 10_000, '#2b7d3c'),
];

export const testCards = {
  passes: '6214830012345678',
  /** Passes every check, and is then declined by its bank. */
  declined: '6217000012340002',
  lowLimit: '6221880012349012',
  credit: '6225750012343456',
};

/** The ID numbers that are on record, by person. Anybody else may give any. */
export const idNumbers: Record<string, string | undefined> = {
  owner: '330106198806121234',
  resident: '33010619910324562X',
};
