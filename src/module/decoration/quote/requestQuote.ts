import { Toast } from 'dovra-design';
import { loadingToast, type PageScope } from '@/component/page';
import { ask, FunNativeUtils, UrlDispatcher } from '@/services';
import { store } from '../store';
import { QuoteApi } from './QuoteApi';
import './quoteDecorationModel';
import { missingInput, queryOf } from './quoteForm';

export function requestQuote(scope: PageScope, openResult: () => void): void {
  const { dispatch, getState } = store.current();
  const { setQuoteData } = dispatch.quoteDecorationModel;
  const query = queryOf(getState().quoteDecorationModel);
  const missing = missingInput(query);
  if (missing) {
    Toast.info(missing, 1000);
    return;
  }
  const request = () => {
    setQuoteData(null);
    return ask(QuoteApi.queryQuotePrice, query);
  };
  FunNativeUtils.fetchToken((token) => {
    if (!token) return UrlDispatcher.push('native://user/login');
    scope.run(request, {
      onBusy: loadingToast,
      onSuccess(quote) {
        setQuoteData(quote);
        scope.leave(openResult);
      },
    });
  });
}
