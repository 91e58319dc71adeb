import { PreColors, PreDimens, PreTouchView, type ScreenProps } from 'pre_box';
import { Image, StyleSheet, Text } from 'react-native';
import { leavePage } from '@/component/leavePage';
import { useRefreshed } from '@/component/load';
import { FocusPageContainer } from '@/component/page/FocusPageContainer';
import { Page } from '@/services/tracking';
import { looks } from '@/shared/mall/looks';
import type { Origin } from '../common/navigation';
import { MallImages } from '../MallImages';
import type { Candidate } from '../records';
import { store, useStore } from '../store';
import { CandidateGrid } from './CandidateGrid';
import { CustomizationSheet } from './CustomizationSheet';
import type { Subject } from './customizationProductModel';
import './customizationProductModel';

type Props = ScreenProps<Origin & Subject>;

const SHOWN = 6;
const model = store.dispatch.customizationProduct;

/** What was chosen among all candidates stays in sight. */
function firstCandidates(candidates: Candidate[], chosen?: Candidate): Candidate[] {
  const isChosen = ({ worksId, productId }: Candidate) =>
    worksId === chosen?.worksId && productId === chosen?.productId;
  const first = candidates.slice(0, SHOWN);
  return !chosen || first.some(isChosen) ? first : [chosen, ...first.slice(0, -1)];
}

function CustomizationProduct({ navigation }: Props) {
  const { productId, worksId } = navigation.state.params ?? {};
  const subject = { productId, worksId };
  const imgList = useStore((root) => root.customizationProduct.imgList);
  const chosen = useStore((root) => root.customizationProduct.held?.candidate);
  const pageIndicator = useStore((root) => root.customizationProduct.pageIndicator);
  const retry = useRefreshed(() => model.queryImageList(subject), [productId, worksId]);

  const more = (
    <PreTouchView onPress={() => model.showChooser()} style={[looks.row, looks.center, styles.more]}>
      <Image source={MallImages.more} style={looks.icon} />
      <Text style={looks.text}>查看更多</Text>
    </PreTouchView>
  );
  return (
    <FocusPageContainer
      title="艺术定制专区"
      indicator={pageIndicator}
      onIndicatorPress={retry}
      style={styles.page}
    >
      <CandidateGrid
        data={firstCandidates(imgList, chosen)}
        header={
          <Text style={[looks.heading, styles.heading]}>{productId ? '选择一幅画作' : '选择一件产品'}</Text>
        }
        footer={imgList.length > SHOWN ? more : null}
        onPress={(candidate) => model.queryCustomizationProduct({ subject, candidate })}
      />
      <CustomizationSheet subject={subject} onPayComplete={() => leavePage(navigation)} />
    </FocusPageContainer>
  );
}

export default Page<Props>({
  name: 'Kel商城-艺术定制',
  value({ navigation }) {
    const { productId, worksId } = navigation.state.params ?? {};
    return productId ? { productId } : { worksId };
  },
})(CustomizationProduct);

const styles = StyleSheet.create({
  page: { backgroundColor: PreColors.Grey.grey_14 },
  heading: { paddingHorizontal: PreDimens.p30, paddingTop: PreDimens.p30 },
  more: {
    height: PreDimens.p88,
    margin: PreDimens.p30,
    borderRadius: PreDimens.p12,
    backgroundColor: PreColors.white,
  },
});
