/*
 * Holds the state that the two quote pages share: the form, the count and header picture, the
 * house types and the quote received. Reducers turn typed text and picked labels into numbers, and
 * the effects load from the service and store the answers through those reducers. Importing the
 * module registers the model, so both pages import it for that alone.
 */
import { ask, type Id } from '@/services';
import { createModel } from '@/shell';
import { addModel, type Dispatch } from '../store';
import { type HousePatternEntry, QuoteApi, type QuoteQuery, type QuoteResult } from './QuoteApi';
import { cleanArea } from './quoteForm';

interface QuoteState extends QuoteQuery {
  areaStr: string;
  quotePriceCount?: number;
  headerImageUrl: string;
  chamberRoomList: HousePatternEntry[];
  quoteData: QuoteResult | null;
}

/**
 * Negative, so that a 0 the user entered stays apart from a missing value.
 */
const NOT_GIVEN = -1;

const initial: QuoteState = {
  area: NOT_GIVEN,
  areaStr: '',
  chamber: NOT_GIVEN,
  hall: NOT_GIVEN,
  kitchen: NOT_GIVEN,
  toilet: NOT_GIVEN,
  balcony: NOT_GIVEN,
  headerImageUrl: '',
  chamberRoomList: [],
  quoteData: null,
  orderNum: '',
};

export const quoteDecorationModel = createModel({
  state: initial,
  reducers: {
    setOrderNum: (state, orderNum: Id) => ({ ...state, orderNum }),
    setQuotePriceCount: (state, quotePriceCount?: number) => ({ ...state, quotePriceCount }),
    setHeaderImageUrl: (state, headerImageUrl: string) => ({ ...state, headerImageUrl }),
    setChamberRoomList: (state, chamberRoomList: HousePatternEntry[]) => ({ ...state, chamberRoomList }),
    setQuoteData: (state, quoteData: QuoteResult | null) => ({ ...state, quoteData }),
    // Keeps text and number apart, so that typing isn't disturbed: "5." stays on display with its
    // dot, ready for more digits, while the area is 5.
    setArea(state, text: string) {
      const areaStr = cleanArea(text);
      const area = Number.parseFloat(areaStr);
      return { ...state, areaStr, area: Number.isNaN(area) ? NOT_GIVEN : area };
    },
    dataPickerComfirm(state, values: string[]) {
      // Relies on five values in this order, as countsOf gives them: 2, 1, 0, 1, 0 means two
      // rooms, one hall and one toilet. A shorter list would leave the last counts undefined.
      const [chamber, hall, kitchen, toilet, balcony] = values.map((value) => Number.parseInt(value, 10));
      return { ...state, chamber, hall, kitchen, toilet, balcony };
    },
    // Keeps the house types, so the picker has its columns before they are loaded again. The count
    // isn't part of the initial state and becomes undefined.
    chearData: ({ chamberRoomList }) => ({ ...initial, chamberRoomList }),
  },
  effects: (dispatch: Dispatch) => ({
    async queryQuotePriceInfo() {
      const { quotePriceCount, imageUrl } = await ask(QuoteApi.queryQuotePriceInfo, null);
      // An answer without a count is stored as 0, because undefined means not loaded and hides the
      // line on the page.
      dispatch.quoteDecorationModel.setQuotePriceCount(quotePriceCount ?? 0);
      dispatch.quoteDecorationModel.setHeaderImageUrl(imageUrl ?? '');
    },
    async queryHousePattern() {
      const { configList } = await ask(QuoteApi.queryHousePattern, null);
      dispatch.quoteDecorationModel.setChamberRoomList(configList ?? []);
    },
  }),
});

declare module '../store' {
  interface Models {
    quoteDecorationModel: typeof quoteDecorationModel;
  }
}
addModel({ quoteDecorationModel });
