/*
 * Collects the floor area and the house type for a quote and opens the result page once one is
 * there. The input lives in the quote model of the store rather than in the page: the text field
 * and the picker dispatch to it, and the page draws what comes back. The button passes the page's
 * scope and the way onwards to requestQuote. The same store entry carries the form to the result
 * page, so clearing it has to fit the life of this page.
 */
import { hasHomeIndicator } from '@kelvra/platform';
import { Colors, Dimens } from 'dovra-design';
import { Picture } from 'dovra-design/core';
import { PreColors, PreStyles, type ScreenProps } from 'pre_box';
import { useLayoutEffect, useState } from 'react';
import { Image, Keyboard, ScrollView, StyleSheet, Text, TextInput, View } from 'react-native';
import { AppUtils } from '@/component/common/utils/AppUtils';
import { useRefreshed } from '@/component/load';
import { usePageScope } from '@/component/page';
import { paramsOf } from '@/component/page/paramsOf';
import { DebouncedTouchable } from '@/component/press';
import { Title } from '@/component/title';
import { useBack } from '@/component/useBack';
import type { Id } from '@/services';
import { Page } from '@/services/tracking';
import { staticPicture } from '../info/staticPicture';
import { useStore, useVisitStore } from '../store';
import { field, QuoteHouseTypePicker } from './components/QuoteHouseTypePicker';
import * as QuoteImages from './QuoteImages';
import './quoteDecorationModel';
import { requestQuote } from './requestQuote';

export interface DecorationQuoteParams {
  orderId?: Id;
}

function DecorationQuotePage(props: ScreenProps<DecorationQuoteParams>) {
  // The initialiser runs on the first render only, so the order stays the same for the whole visit
  // even if the props change.
  const [{ orderId }] = useState(() => paramsOf<DecorationQuoteParams>(props));
  const quote = useStore((root) => root.quoteDecorationModel);
  const model = useVisitStore().dispatch.quoteDecorationModel;
  const scope = usePageScope();
  const back = useBack(props, { to: 'host' });
  // A layout effect runs before the screen is painted, so input from an earlier visit is cleared
  // in time. Clearing must come before setting the order number, because it resets that field as
  // well.
  useLayoutEffect(() => {
    model.chearData();
    model.setOrderNum(orderId ?? '');
    // Clearing on the way out drops the area, the house type and the quote, but the model keeps
    // the list of house types.
    return () => void model.chearData();
  }, [model, orderId]);
  useRefreshed(model.queryQuotePriceInfo);
  // Independent of the request above. If it fails the list stays as it was, and an empty list
  // still gives the picker its usual columns.
  useRefreshed(model.queryHousePattern);

  // No params are needed, since the result page reads the form and the quote from the store. This
  // page has to stay mounted meanwhile, as unmounting it clears both.
  const openResult = () => AppUtils.redirectPage(props.navigation, 'QuoteDecorationPage', {});
  const background = staticPicture(hasHomeIndicator() ? 'quote_bg_tall.png' : 'quote_bg.png');

  // The counter line is left out while the count is undefined, which means not loaded; a loaded 0
  // is shown. The picker reports when it opens, and the keyboard is dismissed then so that it
  // doesn't cover the wheels.
  return (
    <View style={PreStyles.container}>
      <Picture fallback={null} source={{ uri: background }} style={StyleSheet.absoluteFill} />
      <Title title="装修报价" noLine onLeftClick={back} style={styles.bar} />
      <ScrollView keyboardShouldPersistTaps="handled" bounces={false} contentContainerStyle={styles.column}>
        <Picture
          source={quote.headerImageUrl ? { uri: quote.headerImageUrl } : null}
          fallback={null}
          style={styles.header}
        />
        {quote.quotePriceCount === undefined ? null : (
          <Text style={styles.counter}>
            今天已有<Text style={styles.count}>{quote.quotePriceCount}+</Text>业主获取了装修报价
          </Text>
        )}
        <Text style={styles.question}>你家面积是多少？</Text>
        <View style={field.box}>
          <TextInput
            value={quote.areaStr}
            onChangeText={(text) => model.setArea(text)}
            placeholder="输入房屋面积"
            placeholderTextColor={PreColors.gray_three}
            keyboardType="numeric"
            maxLength={20}
            style={[field.text, styles.input]}
          />
          <Text style={styles.unit}>m²</Text>
        </View>
        <Text style={styles.question}>你家是什么户型？</Text>
        <QuoteHouseTypePicker
          chamberRoomList={quote.chamberRoomList}
          confirm={model.dataPickerComfirm}
          statusChange={(isShowing) => isShowing && Keyboard.dismiss()}
        />
        <View style={styles.space} />
        <DebouncedTouchable aria-label="立即获取报价" onPress={() => requestQuote(scope, openResult)}>
          <Image source={QuoteImages.quote_button} style={styles.button} />
        </DebouncedTouchable>
      </ScrollView>
    </View>
  );
}

/**
 * The column grows to at least the height of the scroll view, and the flexible space takes what is
 * left, which pushes the button to the bottom. When the content is too tall, the space shrinks to
 * p60 and the page scrolls.
 */
const styles = StyleSheet.create({
  bar: { backgroundColor: 'transparent' },
  column: { flexGrow: 1, paddingHorizontal: Dimens.p40, paddingTop: Dimens.p20, paddingBottom: Dimens.p80 },
  header: { width: Dimens.p670, height: Dimens.p386, borderRadius: Dimens.p24 },
  counter: { marginTop: Dimens.p28, fontSize: Dimens.p26, textAlign: 'center', color: Colors.LightDark },
  count: { fontSize: Dimens.p32, fontWeight: 'bold', color: Colors.Orange },
  question: {
    marginTop: Dimens.p48,
    marginBottom: Dimens.p20,
    fontSize: Dimens.p34,
    fontWeight: 'bold',
    color: Colors.Dark,
  },
  input: { minWidth: 0, height: '100%', padding: 0 },
  unit: { fontSize: Dimens.p30, color: Colors.Dark },
  space: { flex: 1, minHeight: Dimens.p60 },
  button: { width: Dimens.p670, height: Dimens.p120 },
});

export default Page({ name: '装修报价', id: '_1000018' })(DecorationQuotePage);
