/*
 * Registers the comparison screens under their route names, with imports that run when a screen is
 * first asked for.
 */
import type { RouteTable } from '@/shell';

export const routes = {
  DNAComparePage: { name: 'DNA方案比较', screen: () => import('./solutions/DNAComparePage') },
  HardComparePage: { name: '选择对比方案', screen: () => import('./drafts/select/DraftContrastSelectPage') },
  selectedDraftContrastPage: { name: '方案对比', screen: () => import('./drafts/SelectedDraftContrastPage') },
} satisfies RouteTable<'decoration'>;
