import '../../models';
import './submitDetailRecordModel';
import { host } from '@kelvra/platform';
import { type Navigation, NavigatorStack } from 'pre_box';
import { useEffect, useLayoutEffect } from 'react';
import type { PageScope } from '@/component/page';
import { useEvent } from '@/services/bus/useEvent';
import { store, useStore } from '../../../store';
import { loadRecord, RESULT_PAGE, type RecordParams, recordKeyOf } from './recordActions';

const { dispatch } = store;

/** The model's `recordKey` until the app's kind, and with it the record's id, is known. */
const OPENING = '';
const heldKey = () => store.getState().submitDetailRecordModel.recordKey;

/** The wizard below the result page goes on with the record that is to be changed. */
const isWizardOnTop = () => NavigatorStack.currentRoutes()?.at(-1)?.routeName === 'SubmitDesignDemandProcess';

/** Loads the record, keeps it the page's own, and cleans up after it. */
export function useRecordLifetime(
  { addListener }: Pick<Navigation, 'addListener'>,
  scope: PageScope,
  params: RecordParams,
): void {
  useLayoutEffect(() => {
    async function open() {
      await dispatch.appModel.loadAppInfo();
      if (scope.isOpen) await loadRecord(params);
      if (scope.isOpen) host.NativeUtil?.gesturesEnabled?.(!params.isBackToTop);
    }
    dispatch.submitDetailRecordModel.clearSubmitDetailModel();
    dispatch.submitDetailRecordModel.setState({ recordKey: OPENING });
    void open();
    return () => {
      host.NativeUtil?.gesturesEnabled?.(true);
      if (params.localFrom === RESULT_PAGE && isWizardOnTop()) return;
      dispatch.submitDesignDemandModel.clearAllData();
      dispatch.submitDetailRecordModel.clearSubmitDetailModel();
    };
  }, [scope, params]);

  // Changing the demand opens the new record over this one, in the same model.
  useEffect(
    () =>
      addListener('didFocus', () => {
        if (heldKey() === OPENING || heldKey() === recordKeyOf(params)) return;
        dispatch.submitDetailRecordModel.clearSubmitDetailModel();
        void loadRecord(params);
      }).remove,
    [addListener, params],
  );

  // A record that a link opened over this one clears the model when it closes.
  const isCleared = useStore((root) => root.submitDetailRecordModel.recordKey === undefined);
  useEffect(() => {
    if (isCleared && scope.isOpen && heldKey() === undefined) void loadRecord(params);
  }, [isCleared, scope, params]);

  useEvent('supplementaryMaterialGoBack', () => void loadRecord(params));
}
