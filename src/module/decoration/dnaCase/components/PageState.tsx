import { PageLoading } from '@/component/page';
import type { WizardPage } from '../steps/WizardPage';

/** The loading and error view that the page's loads report to. */
export const PageState = ({ page, onRetry }: { page: Pick<WizardPage, 'refs'>; onRetry(): void }) => (
  <PageLoading
    refreshListener={onRetry}
    ref={(view) => {
      page.refs.loading = view ?? undefined;
    }}
  />
);
