import type { Navigation } from 'pre_box';
import { useEffect, useState } from 'react';
import { type PageViews, useChangingPage } from '@/component/page';
import { useNewest } from '@/services/bus/useNewest';
import type { RunPage } from '../actions/LoadingPage';
import { useWizardRun } from '../CaseWizardState';

interface StepFlags {
  showPreLoading?: boolean;
  showPopUpWindow?: boolean;
  /** The build-up of the price is open. */
  isShowActionSheet?: boolean;
}

/** The calling page of the wizard's actions. */
export type WizardPage<State = object> = RunPage<State & StepFlags> & {
  props: { navigation: Omit<Navigation<object>, 'setParams'> };
  refs: Pick<PageViews, 'loading'>;
};

export function useWizardPage<State extends object>(
  props: WizardPage['props'],
  initial: State,
): WizardPage<State> {
  const page = useChangingPage<State & StepFlags>(initial);
  const run = useWizardRun();
  const [refs] = useState({});
  return Object.assign(page, { props, refs, run });
}

/** Calls back whenever the page comes to the top, before it can take a press. */
export function useFocus({ props: { navigation } }: WizardPage, callback: () => void): void {
  const onFocus = useNewest(callback);
  const { addListener } = navigation;
  useEffect(() => {
    const subscriptions = (['willFocus', 'didFocus'] as const).map((event) => addListener(event, onFocus));
    return () => {
      for (const subscription of subscriptions) subscription.remove();
    };
  }, [addListener, onFocus]);
}
