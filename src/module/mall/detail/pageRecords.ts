import type { PageState } from 'dovra-design';
import { loading } from '../common/pageState';

interface PageRecord<Goods> {
  pageIndicator: PageState;
  record?: Goods;
}

/** One entry for each open detail page, so that pages of one stack never show each other's goods. */
export function pageRecords<Goods>() {
  type State = { productMap: Record<string, PageRecord<Goods> | undefined> };
  const withEntry = ({ productMap }: State, key: string, entry: PageRecord<Goods>): State => ({
    productMap: { ...productMap, [key]: entry },
  });
  return {
    state: { productMap: {} } as State,
    reducers: {
      /** Goods that are on show stay until newer ones arrive. */
      addPage: (state: State, key: string) =>
        state.productMap[key]?.record ? state : withEntry(state, key, { pageIndicator: loading }),
      /** A response for a page that has closed is dropped, and so is a failure to load the goods on show again. */
      setState(state: State, { key, ...changes }: { key: string } & Partial<PageRecord<Goods>>) {
        const entry = state.productMap[key];
        const isKept = entry?.record && 'record' in changes && !changes.record;
        return entry && !isKept ? withEntry(state, key, { ...entry, ...changes }) : state;
      },
      cleanData({ productMap: { ...productMap } }: State, key: string): State {
        delete productMap[key];
        return { productMap };
      },
    },
  };
}
