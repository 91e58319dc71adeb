/*
 * Shows the estimated price and the packages of a quote. The quote usually lies in the store
 * already, put there before this page opened, and is then shown without a request; otherwise the
 * page asks for it with the form from the same store. On leaving, it raises the count of owners
 * who got a quote, which the input page displays. From here the user goes on to a package's
 * details or to choosing one freely.
 */
import { Colors, Dimens } from 'dovra-design';
import { PreStyles, type ScreenProps } from 'pre_box';
import { useEffect } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { DashLine } from '@/component/basic/DashLine';
import { GradientView } from '@/component/basic/GradientView';
import { amount } from '@/component/common/money/amount';
import { AppUtils } from '@/component/common/utils/AppUtils';
import { LoadView, useLoad } from '@/component/load';
import { DebouncedTouchable } from '@/component/press';
import { Title } from '@/component/title';
import { useBack } from '@/component/useBack';
import { ask, FunNativeUtils, listOf } from '@/services';
import { Page } from '@/services/tracking';
import { useStore, useVisitStore } from '../store';
import { PackageCard } from './components/PackageCard';
import { QuoteApi } from './QuoteApi';
import './quoteDecorationModel';
import { queryOf } from './quoteForm';

function QuoteDecorationPage(props: ScreenProps) {
  const form = useStore((root) => root.quoteDecorationModel);
  // The input page has asked for it already.
  const known = form.quoteData ?? undefined;
  // With a known quote the loader returns it and no request goes out. It still answers
  // asynchronously, so LoadView below gets the status and data overridden, and the quote is there
  // on the first render. queryOf cuts the form down to the query's own seven fields, which keeps
  // display state such as areaStr out of the request.
  const load = useLoad(async () => known ?? ask(QuoteApi.queryQuotePrice, queryOf(form)));
  const back = useBack(props);
  // The count is read through getState on leaving, not through useStore. As a dependency of the
  // effect, it would run the cleanup whenever it changed, and each cleanup would change it again.
  const { dispatch, getState } = useVisitStore();
  useEffect(
    () => () => {
      // This owner counts too when the input page shows again.
      const { quotePriceCount: others } = getState().quoteDecorationModel;
      // A count of 120 becomes 121. An undefined count stays undefined, so the input page goes on
      // hiding its line instead of showing a made-up number.
      if (others !== undefined) dispatch.quoteDecorationModel.setQuotePriceCount(others + 1);
    },
    [dispatch, getState],
  );

  const tryOut = () =>
    AppUtils.redirectPage(props.navigation, 'VisualSelectVirtualPage', {
      experienceVirtual: true,
      localFrom: 'HomePage',
    });

  // The number of packages in the text and the cards below come from the same list, so they agree.
  // A card passes on the id of the whole quote along with its own, and its index serves as key
  // when it has no id.
  return (
    <GradientView color={['#D5DEE8', '#F6F8FA']} style={PreStyles.container}>
      <Title title="装修报价" noLine onLeftClick={back} style={styles.bar} />
      <LoadView {...load} {...(known && { status: 'success', data: known })}>
        {({ minDnaExpectPrice, quotePriceDetail, quotePriceId }) => (
          <ScrollView bounces={false} contentContainerStyle={styles.column}>
            <View style={styles.card}>
              <Text style={styles.label}>预估参考价</Text>
              <Text style={styles.currency}>
                ¥<Text style={styles.price}>{amount(minDnaExpectPrice, { grouped: true })}</Text>
              </Text>
              <Text style={styles.hint}>不合预算？试试自主选配，总有适合你的方案</Text>
              <DebouncedTouchable onPress={tryOut} style={styles.pill}>
                <Text style={styles.pillText}>立即体验</Text>
              </DebouncedTouchable>
            </View>
            <DashLine len={30} />
            <Text style={styles.label}>
              根据我们的服务经验，为你预估了{listOf(quotePriceDetail).length}套报价方案
            </Text>
            {listOf(quotePriceDetail).map((item, index) => (
              <PackageCard
                key={item.dnaId ?? index}
                item={item}
                onPress={() => FunNativeUtils.skipToDnaDetail(item.dnaId, quotePriceId)}
              />
            ))}
          </ScrollView>
        )}
      </LoadView>
    </GradientView>
  );
}

/**
 * The price is nested in the currency text, so both stand on one line, and the price takes over
 * weight and colour while setting only its own size.
 */
const styles = StyleSheet.create({
  bar: { backgroundColor: 'transparent' },
  column: { gap: Dimens.p32, padding: Dimens.p32, paddingBottom: Dimens.p80 },
  card: {
    alignItems: 'center',
    gap: Dimens.p16,
    padding: Dimens.p44,
    borderRadius: Dimens.p24,
    backgroundColor: Colors.White,
  },
  label: { fontSize: Dimens.p28, textAlign: 'center', color: Colors.Dark },
  currency: { fontSize: Dimens.p40, fontWeight: 'bold', color: Colors.Dark },
  price: { fontSize: Dimens.p84 },
  hint: { fontSize: Dimens.p24, color: Colors.LightDark },
  pill: {
    justifyContent: 'center',
    height: Dimens.p76,
    marginTop: Dimens.p16,
    paddingHorizontal: Dimens.p80,
    borderRadius: Dimens.p38,
    backgroundColor: Colors.Orange,
  },
  pillText: { fontSize: Dimens.p30, color: Colors.White },
});

export default Page({ name: '装修报价-结果页', id: '_1000019' })(QuoteDecorationPage);
