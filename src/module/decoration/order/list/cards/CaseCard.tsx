import { PlatformUtils, PreDimens } from 'pre_box';
import { Image, Text, View } from 'react-native';
import { ResImages } from '@/component/res';
import { looks } from '@/shared/goodsOrder/looks';
import { OrderGoodsRow } from '@/shared/goodsOrder/OrderGoodsRow';
import { OrderButton } from '../../goods/OrderButton';
import { CardFrame, CardLine, type CardProps } from './CardFrame';

export function CaseCard({ row, actions }: CardProps) {
  const solution = row.solutionDetail ?? {};
  const { solutionName, solutionStyleName, solutionSeriesName, solutionTotalItemCount } = solution;
  const adviser = solution.userInfo?.adviserMobileNum;
  return (
    <CardFrame
      icon={ResImages.icon_tavora}
      heading="Tavora"
      status="已选方案"
      onPress={() => actions.openCase(row)}
    >
      <View style={looks.spread}>
        <View style={looks.fill}>
          <OrderGoodsRow
            picture={solution.solutionHeadImgURL}
            pictureSize={PreDimens.p160}
            name={`${solutionName ?? ''} 个性搭配方案`}
            detail={`${solutionStyleName ?? ''}风格`}
          >
            {solutionTotalItemCount ? (
              <Text style={looks.note}>
                {solutionSeriesName} 共{solutionTotalItemCount}件家具
              </Text>
            ) : null}
          </OrderGoodsRow>
        </View>
        <Image source={ResImages.icon_arrow} resizeMode="contain" style={looks.arrow} />
      </View>
      <CardLine>
        <Text style={looks.text}>
          订单总价：
          <Text style={looks.amber}>
            ￥{solution.solutionTotalDiscountPrice || solution.solutionTotalSalePrice}
          </Text>
        </Text>
      </CardLine>
      <View style={looks.hairline} />
      <CardLine>
        <OrderButton label="联系置家顾问" onPress={() => adviser && PlatformUtils.callTel(adviser)} />
      </CardLine>
    </CardFrame>
  );
}
