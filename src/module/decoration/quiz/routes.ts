/*
 * Maps the quiz's screen names to their pages, which share one title and are imported when their
 * screen function runs.
 */
import type { RouteTable } from '@/shell';

const name = '家庭地位大比拼';

export const routes = {
  ColorAnalysisPage: { name, screen: () => import('./ColorAnalysisPage') },
  ColorAnalysisResultPage: { name, screen: () => import('./ColorAnalysisResultPage') },
  WebColorAnalysisPage: { name, screen: () => import('./WebColorAnalysisPage') },
  WebColorAnalyzeResultPage: { name, screen: () => import('./WebColorAnalyzeResultPage') },
} satisfies RouteTable<'decoration'>;
