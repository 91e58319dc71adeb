import type { ScreenProps } from 'pre_box';
import { useEffect, useState } from 'react';
import { ScrollView, View } from 'react-native';
import { callParam } from '@/component/common/utils/callParam';
import { LoadView, useLoad } from '@/component/load';
import { paramsOf } from '@/component/page/paramsOf';
import type { Id } from '@/services';
import { Page } from '@/services/tracking';
import '../../decorate/models';
import type { Group } from '../../decorate/types';
import { SaveTitle } from '../../sku/components/SaveTitle';
import { SectionHeading } from '../../sku/components/SectionHeading';
import { skuStyles } from '../../sku/components/skuStyles';
import { HeadPicture } from '../../sku/detail/parts';
import { useVisitStore } from '../../store';
import { CustomGoodsAction } from '../CustomGoodsAction';
import { showCustomPictures } from '../detail/CustomGoodsDetailView';
import { CardRow } from '../partCards';
import type { CurtainComponent, CurtainMaterial } from '../types';
import { SavePrompt, useEditor } from '../useEditor';
import { changeItemComponents, groupFlag, hasCancelItem, judgeSelected, replaceId } from './curtainParts';
import { PartCard } from './PartCard';

export interface CurtainMaterialsParams {
  softItemDefault?: Group | null;
  defaultGroupId?: Id;
  replaceGroupId?: Id;
  roomId?: Id;
  freeAble?: number;
  curtainSelectionChangeCallBack?(group: Group): void;
}

const pageName = '窗帘订制品组合页';

function CurtainMaterialsPage(props: ScreenProps<CurtainMaterialsParams>) {
  const { navigation } = props;
  const { theGiftsModel: gifts } = useVisitStore().dispatch;
  const [params] = useState(() => paramsOf(props));
  const { softItemDefault, defaultGroupId, replaceGroupId, roomId, freeAble } = params;
  const defaultGroupNum = softItemDefault?.itemCount;
  const curtain = useLoad(() =>
    CustomGoodsAction.queryGroupReplaceDetail({
      defaultGroupId,
      replaceGroupId,
      roomId,
      defaultGroupNum,
      freeAble,
    }),
  );
  const loaded = curtain.data?.componentList ?? [];
  const [edited, setEdited] = useState<CurtainComponent[]>();
  const parts = edited ?? loaded;
  const editor = useEditor(navigation, { isChanged: judgeSelected(parts, loaded) });
  useEffect(() => () => void gifts.clearGiftsCache(), [gifts]);

  function save() {
    // Without its parts the group would be saved as the default, in place of an earlier choice.
    if (!curtain.data) return;
    const materialReplaceList = parts.map((part) => ({
      componentId: part.componentId,
      replaceMaterialId: replaceId(part),
    }));
    CustomGoodsAction.saveGroup(
      editor.scope,
      { defaultGroupId, defaultGroupNum, materialReplaceList },
      groupFlag(parts, softItemDefault?.showFreeFlag),
      (fields) =>
        editor.leave(() =>
          callParam(params.curtainSelectionChangeCallBack, { ...softItemDefault, ...fields }),
        ),
    );
  }

  const openDetail = (part: CurtainComponent) =>
    navigation.navigate('CurtainSkuDetailPage', {
      type: 2,
      info: { ...part, groupId: replaceGroupId, defaultGroupId },
    });
  const openMaterials = (info: CurtainComponent) =>
    navigation.navigate('CurtainMaterialsSelectPage', {
      info,
      freeAble,
      defaultYarnPrice: curtain.data?.defaultYarnPrice,
      componentCategoryId: info.componentCategoryId,
      defaultGroupId,
      defaultGroupNum,
      replaceGroupId,
      changeItem: (material: CurtainMaterial) =>
        setEdited(parts.map((part) => (part === info ? changeItemComponents(part, material) : part))),
    });

  return (
    <View style={skuStyles.page}>
      <SaveTitle title="定制窗帘" onBack={editor.askToLeave} onSave={save} />
      <LoadView {...curtain}>
        {({ replaceGroupName, replaceGroupImageList: pictures }) => (
          <ScrollView>
            <HeadPicture
              uri={pictures?.[0]?.bigImage}
              onPress={() => showCustomPictures(pictures, 0, pageName)}
            />
            <SectionHeading title={replaceGroupName} look="short" />
            <CardRow>
              {parts.map((part) => (
                <PartCard
                  key={part.componentId}
                  part={part}
                  hasCancelItem={hasCancelItem(parts)}
                  onOpen={() => openDetail(part)}
                  onReplace={() => openMaterials(part)}
                />
              ))}
            </CardRow>
            <View style={skuStyles.end} />
          </ScrollView>
        )}
      </LoadView>
      <SavePrompt editor={editor} onSave={save} />
    </View>
  );
}

export default Page({ name: pageName })(CurtainMaterialsPage);
