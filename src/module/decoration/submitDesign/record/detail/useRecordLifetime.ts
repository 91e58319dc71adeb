import '../../models';
import './submitDetailRecordModel';
import { host } from '@kelvra/platform';
import type { Navigation } from 'pre_box';
import { useEffect, useLayoutEffect } from 'react';
import type { PageScope } from '@/component/page';
import { useEvent } from '@/services/bus/useEvent';
import { store } from '../../../store';
import { loadRecord, RESULT_PAGE, type RecordParams, recordKeyOf } from './recordActions';

const { dispatch } = store;

/** Loads the record, keeps it the page's own, and cleans up after it. */
export function useRecordLifetime({ addListener }: Pick<Navigation, 'addListener'>, scope: PageScope, params: RecordParams): void {
  useLayoutEffect(() => {
    async function open() {
      await dispatch.appModel.loadAppInfo();
      if (scope.isOpen) await loadRecord(params);
      if (scope.isOpen) host.NativeUtil?.gesturesEnabled?.(!params.isBackToTop);
    }
    dispatch.submitDetailRecordModel.clearSubmitDetailModel();
    void open();
    return () => {
      // The wizard below this page goes on with the record.
      if (params.localFrom === RESULT_PAGE) return;
      dispatch.submitDesignDemandModel.clearAllData();
      dispatch.submitDetailRecordModel.clearSubmitDetailModel();
      host.NativeUtil?.gesturesEnabled?.(true);
    };
  }, [scope, params]);

  // Changing the demand opens the new record over this one, in the same model.
  useEffect(
    () =>
      addListener('didFocus', () => {
        const { recordKey } = store.getState().submitDetailRecordModel;
        if (recordKey === undefined || recordKey === recordKeyOf(params)) return;
        dispatch.submitDetailRecordModel.clearSubmitDetailModel();
        void loadRecord(params);
      }).remove,
    [addListener, params],
  );

  useEvent('supplementaryMaterialGoBack', () => void loadRecord(params));
}
