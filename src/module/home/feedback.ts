import { Toast } from 'dovra-design';
import { createModel } from '@/shell';
import { addModel } from './store';

/** The kit's loading indicator. @public */
export const loading = createModel({
  state: { show: false },
  reducers: {
    show() {
      Toast.loading('');
      return { show: true };
    },
    dismiss() {
      Toast.stop();
      return { show: false };
    },
  },
});

/** The kit's short messages. */
export const toast = createModel({
  state: {},
  reducers: {
    show(state, text: string) {
      Toast.info(text);
      return state;
    },
  },
});

declare module './store' {
  interface Models {
    loading: typeof loading;
    toast: typeof toast;
  }
}
addModel({ loading });
addModel({ toast });
