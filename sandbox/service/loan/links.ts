/*
 * Lists sample links into the loan pages. The numbers 5101 and 5103 must match the past loans in
 * loans.ts, while the links for open loans are made from openLoanSeeds, so a seed added there
 * brings its own.
 */
import type { SampleLink, SampleLinks } from '../sampleLinks';
import { openLoanSeeds } from './loans';

export const links: SampleLinks = [
  'rn://decoration/AboutLoanPage?orderId=10013633',
  'rn://decoration/LoanGuidePage?orderId=10013633',
  'rn://decoration/LoanHelpPage',
  'rn://decoration/LoanPage?orderId=10013633&state=4&adviserMobileNum=13900139000',
  'rn://decoration/LoanListPage?orderId=10012987',
  'rn://decoration/LoanDetailPage?orderId=10013633',
  'rn://decoration/LoanDetailPage?orderId=10012987&loanId=5101',
  'rn://decoration/LoanDetailPage?orderId=10012987&loanId=5103',
  ...openLoanSeeds.map(
    ({ orderId, loanId }): SampleLink => ({
      link: `rn://decoration/LoanDetailPage?orderId=${orderId}&loanId=${loanId}`,
      user: 'landlord',
    }),
  ),
];
