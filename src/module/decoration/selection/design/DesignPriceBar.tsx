import { FootBar, Press } from 'dovra-design/core';
import { PreDimens } from 'pre_box';
import { StyleSheet, Text, View } from 'react-native';
import { amount } from '@/component/common/money/amount';
import { DecorateAction } from '../../decorate/DecorateAction';
import { solutionDown } from '../../decorate/draft/draftErrors';
import { DecorateImages } from '../../res/DecorateImages';
import { DecorateTextStyles as Texts } from '../DecorateTextStyles';
import { BarButton, DetailLink, PriceBarFrame } from '../PriceBarFrame';
import { type DesignChoice, trackClick } from './DesignChoice';

export function DesignPriceBar({ page }: { page: DesignChoice }) {
  const { solutionSelected, isSolutionDetailShown: isOpen, draftCache } = page.state;
  if (!solutionSelected) return <FootBar />;
  const toggle = () => {
    page.setState({ isSolutionDetailShown: !isOpen });
    trackClick('方案明细');
  };
  return (
    <PriceBarFrame>
      <Press aria-expanded={isOpen} onPress={toggle} style={styles.toggle}>
        <DetailLink
          title="方案明细"
          arrow={isOpen ? DecorateImages.ic_decorate_detail_tips : DecorateImages.ic_arrow_small_down}
        />
      </Press>
      <View style={styles.total}>
        <Text style={Texts.txtColorGray1Size12}>方案总价</Text>
        <Text style={Texts.txtColorOrange1Size16Bold}>
          {amount(DecorateAction.getSolutionSpaceDesignReplaceTotalPrice(page), {
            grouped: true,
            unit: '元',
          })}
        </Text>
      </View>
      <BarButton
        title="确定"
        look={solutionDown(draftCache) ? 'greyed' : 'primary'}
        onPress={page.showTips}
      />
    </PriceBarFrame>
  );
}

const styles = StyleSheet.create({
  toggle: { justifyContent: 'center', paddingHorizontal: PreDimens.p30 },
  total: { flex: 1, alignItems: 'flex-end', justifyContent: 'center', paddingRight: PreDimens.p30 },
});
