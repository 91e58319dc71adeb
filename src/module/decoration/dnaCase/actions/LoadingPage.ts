import type { ChangingPage, PageViews } from '@/component/page';
import type { WizardRun } from '../CaseWizardState';

/** A calling page that belongs to a run of the wizard. */
export type RunPage<State = object> = ChangingPage<State> & { run: WizardRun };

/** One that may show a `PageLoading` while it waits. */
export type LoadingPage<State> = RunPage<State> & { refs?: Pick<PageViews, 'loading'> };
