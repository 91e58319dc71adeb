import { PreDimens } from 'pre_box';
import { Text, View } from 'react-native';
import { looks } from '@/shared/mall/looks';
import { MallSheet } from '../common/MallSheet';
import { TagSelectGroup } from '../common/TagSelectGroup';
import { SpecSheet } from '../spec/SpecSheet';
import { store, useStore } from '../store';
import { CandidateGrid, nameOf, pictureOf } from './CandidateGrid';
import type { Subject } from './customizationProductModel';
import './customizationProductModel';

function PictureChooser({ subject }: { subject: Subject }) {
  const { changeImgList, styleTypeDtos, chosenStyles } = useStore((root) => root.customizationProduct);
  const { chooseStyles, queryCustomizationProduct } = store.dispatch.customizationProduct;
  return (
    <>
      <View style={[looks.hairline, { gap: PreDimens.p24, padding: PreDimens.p30 }]}>
        <Text style={looks.heading}>{subject.productId ? '全部画作' : '全部产品'}</Text>
        <TagSelectGroup
          data={styleTypeDtos}
          keyName="styleName"
          idName="styleId"
          type="single"
          value={chosenStyles}
          onChange={(styles) => chooseStyles({ subject, chosenStyles: styles })}
        />
      </View>
      <CandidateGrid
        data={changeImgList}
        onPress={(candidate) => queryCustomizationProduct({ subject, candidate })}
      />
    </>
  );
}

export function CustomizationSheet({ subject, onPayComplete }: { subject: Subject; onPayComplete(): void }) {
  const { isShowModel, showModalType, held } = useStore((root) => root.customizationProduct);
  const { setState, closeModal } = store.dispatch.customizationProduct;
  return (
    <MallSheet isOpen={isShowModel} swipeToClose={false} closeModal={() => closeModal()}>
      {showModalType === 'spec' && held ? (
        <SpecSheet
          idField="skuId"
          goods={{
            name: nameOf(held.candidate),
            picture: pictureOf(held.candidate),
            price: held.candidate.minPrice,
            specialFlag: held.spec.specialFlag,
          }}
          spec={held.spec}
          choice={held.choice}
          onChange={(choice) => setState({ held: { ...held, choice } })}
          onPayComplete={() => {
            closeModal();
            onPayComplete();
          }}
        />
      ) : (
        <PictureChooser subject={subject} />
      )}
    </MallSheet>
  );
}
