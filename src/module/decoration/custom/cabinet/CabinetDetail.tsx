/*
 * Loads and draws the read-only description of a set of cabinet groups. The hook starts with
 * showLoading true and lets CustomGoodsAction fill the page state, whose data the caller then
 * passes to CabinetDetail as cabinetTypes. Drawing descends from type to group to property, and a
 * missing or empty text appears as a dash.
 */
import { PreColors, PreDimens } from 'pre_box';
import { Fragment, type ReactNode, useContext } from 'react';
import { StyleSheet, View } from 'react-native';
import { ImageView } from '@/component/basic/ImageView';
import { useLoadingPage } from '@/component/page';
import { DetailLook, DetailText } from '../../sku/components/DetailLook';
import { SectionHeading } from '../../sku/components/SectionHeading';
import { skuStyles } from '../../sku/components/skuStyles';
import { ProductName } from '../../sku/detail/parts';
import { type CabinetDetailState, CustomGoodsAction } from '../CustomGoodsAction';
import type { CabinetGroupDetail, CabinetQueryItem } from '../types';
import defaultCabinet from './images/default_cabinet.png';

/**
 * Callers may hold null, which the request type does not admit, so it becomes undefined.
 */
export const useCabinetDetail = (queryList?: CabinetQueryItem[] | null) =>
  useLoadingPage<CabinetDetailState>({ showLoading: true }, (page) =>
    CustomGoodsAction.queryGroupListDetailByGroupListForCabinet(page, { queryList: queryList ?? undefined }),
  );

/**
 * Taken from the response type, so that it follows changes made there.
 */
type Group = NonNullable<CabinetGroupDetail['groupList']>[number];

/**
 * Draws a divider below the group unless it is the last of its type. The line style from
 * DetailLook comes after styles.closed, so it wins where both set the same property. Pictures use
 * a ternary because && would pass an empty string on as a child of the View, where React Native
 * does not accept text.
 */
function CabinetGroup({ group, isLast }: { group: Group; isLast: boolean }) {
  const { line } = useContext(DetailLook);
  return (
    <View style={[styles.group, !isLast && [styles.closed, line]]}>
      <DetailText style={[skuStyles.name, skuStyles.bold]}>{group.groupName || '-'}</DetailText>
      {group.groupImage ? <ImageView uri={group.groupImage} style={styles.groupPicture} /> : null}
      {group.propertyList?.map(({ propertyName, propertyValue, imageUrl, remark }) => (
        <View key={`${propertyName}:${propertyValue}`}>
          <View style={[skuStyles.row, styles.property]}>
            {imageUrl ? <ImageView uri={imageUrl} style={styles.propertyPicture} /> : null}
            <DetailText style={skuStyles.name}>{propertyName || '-'}</DetailText>
            <DetailText style={[skuStyles.name, styles.value]}>{propertyValue || '-'}</DetailText>
          </View>
          <DetailText style={skuStyles.note}>{remark || '-'}</DetailText>
        </View>
      ))}
    </View>
  );
}

interface CabinetDetailProps {
  title: string;
  headerImage?: string | null;
  cabinetTypes?: CabinetGroupDetail[];
  /** Rendered over the header picture. */
  hint?: ReactNode;
}

/**
 * The key joins the type name with the name of its first group, so two entries of the same type
 * stay apart as long as their first groups differ. The last group is recognised by identity rather
 * than by name, so a repeated name does not remove a divider too early.
 */
export const CabinetDetail = ({ title, headerImage, cabinetTypes, hint }: CabinetDetailProps) => (
  <>
    <View>
      <ImageView uri={headerImage} defaultImage={defaultCabinet} resizeMode="cover" style={styles.header} />
      {hint}
    </View>
    <ProductName>{title}</ProductName>
    {cabinetTypes?.map(({ cabinetTypeName, groupList }) => (
      <Fragment key={`${cabinetTypeName}:${groupList?.[0]?.groupName}`}>
        <SectionHeading title={cabinetTypeName || '-'} />
        {groupList?.map((group) => (
          <CabinetGroup key={group.groupName} group={group} isLast={group === groupList.at(-1)} />
        ))}
      </Fragment>
    ))}
  </>
);

const { fill_width, p8, p20, p24, p30, p80, p160, p608, PIXEL } = PreDimens;

const styles = StyleSheet.create({
  header: { width: fill_width, height: p608 },
  group: { gap: p24, marginHorizontal: p30 },
  closed: { marginBottom: p30, paddingBottom: p30, borderBottomWidth: PIXEL, borderColor: PreColors.line },
  groupPicture: { width: p160, height: p160, borderRadius: p8 },
  property: { gap: p20 },
  propertyPicture: { width: p80, height: p80, borderRadius: p8 },
  value: { flexGrow: 1, textAlign: 'right' },
});
