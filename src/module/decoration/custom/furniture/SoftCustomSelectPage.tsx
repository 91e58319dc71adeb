import { PreDimens, PrePopUpWindow, type ScreenProps } from 'pre_box';
import { Fragment, useState } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { callParam } from '@/component/common/utils/callParam';
import { LoadView, useLoad } from '@/component/load';
import { paramsOf } from '@/component/page/paramsOf';
import { BusyOverlay } from '@/component/page/views/BusyOverlay';
import { DebouncedTouchable } from '@/component/press';
import type { Id } from '@/services';
import { Page } from '@/services/tracking';
import { SkuPicture } from '../../sku/components/ChoiceRow';
import { SaveTitle } from '../../sku/components/SaveTitle';
import { SectionHeading } from '../../sku/components/SectionHeading';
import { skuStyles } from '../../sku/components/skuStyles';
import type { SoftSelectionItemParams } from '../../sku/item/softSave';
import type { CustomNode } from '../../sku/types';
import { CardRow, cardStyles, EnterLabel } from '../partCards';
import { useEditor } from '../useEditor';
import { CustomAttrSelectModal } from './CustomAttrSelectModal';
import { CustomSkuAction } from './CustomSkuAction';
import { customizable, pictureOf, summaryOf, withAttribute } from './customTree';

export interface SoftCustomSelectParams extends SoftSelectionItemParams {
  /** The SKU that the slot holds now. */
  skuId?: Id;
  title?: string;
}

const AttributeCard = ({ attribute, onPress }: { attribute: CustomNode; onPress(): void }) => (
  <DebouncedTouchable aria-label={attribute.name} onPress={onPress} style={cardStyles.card}>
    <SkuPicture uri={pictureOf(attribute)} style={cardStyles.picture} />
    <EnterLabel text={attribute.name} />
    <Text style={skuStyles.note}>{summaryOf(attribute)}</Text>
  </DebouncedTouchable>
);

function SoftCustomSelectPage(props: ScreenProps<SoftCustomSelectParams>) {
  const [params] = useState(() => paramsOf(props));
  const loaded = useLoad(() => CustomSkuAction.queryCustomAttrs(params.skuId));
  const firstData = loaded.data?.customItemList;
  const [edited, setEdited] = useState<CustomNode[]>();
  const [open, setOpen] = useState<{ group: CustomNode; attribute: CustomNode }>();
  const [isSaving, updateLoadingStatus] = useState(false);
  const data = edited ?? firstData;
  const editor = useEditor(props.navigation, {
    isChanged: JSON.stringify(data) !== JSON.stringify(firstData),
    backKeyAsks: true,
  });

  // Without its tree the SKU would be saved as the default, in place of an earlier choice.
  const save = () =>
    data &&
    CustomSkuAction.createCustomSku(
      { scope: editor.scope, updateLoadingStatus },
      params.softItemDefault ?? {},
      data,
      (sku) => editor.leave(() => callParam(params.softSelectionChangeCallBack, sku)),
    );

  return (
    <View style={skuStyles.page}>
      <SaveTitle title={params.title} look="text" onBack={editor.askToLeave} onSave={save} />
      <LoadView {...loaded}>
        {({ imageUrl }) => (
          <ScrollView>
            <SkuPicture uri={imageUrl} resizeMode="cover" style={styles.head} />
            {data?.map((group) => (
              <Fragment key={group.id}>
                <SectionHeading title={group.name} look="short">
                  <Text style={skuStyles.note}>{`${customizable(group).length}项可定制`}</Text>
                </SectionHeading>
                <CardRow>
                  {customizable(group).map((attribute) => (
                    <AttributeCard
                      key={attribute.id}
                      attribute={attribute}
                      onPress={() => setOpen({ group, attribute })}
                    />
                  ))}
                </CardRow>
              </Fragment>
            ))}
            <View style={skuStyles.end} />
          </ScrollView>
        )}
      </LoadView>
      {open && data ? (
        <CustomAttrSelectModal
          data={open.attribute.attrs ?? []}
          modalTitle={[open.group.name, open.attribute.name].filter(Boolean).join('-')}
          changeData={(attrs) => setEdited(withAttribute(data, open.group, { ...open.attribute, attrs }))}
          close={() => setOpen(undefined)}
        />
      ) : null}
      <PrePopUpWindow
        showWindow={editor.isAsking}
        title="若直接返回首页，则本次调整将不会被保存，确定直接返回吗？"
        leftText="取消"
        rightText="确定"
        leftClick={editor.close}
        rightClick={editor.button('确定', editor.back).onPress}
      />
      <BusyOverlay isBusy={isSaving} />
    </View>
  );
}

const styles = StyleSheet.create({ head: { width: PreDimens.fill_width, height: PreDimens.p600 } });

export default Page({ name: '定制品选择' })(SoftCustomSelectPage);
