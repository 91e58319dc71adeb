/*
 * Shows the default hard-fitting standard of a scheme, room by room, followed by the options
 * already ordered, if there are any. DnaHardCompareModal decides which headings appear and where,
 * Standard lays out the rooms, and Cell styles a single label or material. It keeps no state: the
 * caller controls visibility through showWindow and onClickClose.
 */
import { PreColors, PreDimens, PreImage, PreStyles } from 'pre_box';
import { StyleSheet, Text, type TextStyle, View } from 'react-native';
import { withKeys } from '@/component/list/withKeys';
import { CardWindow } from '../components/CardWindow';
import * as DnaCaseImages from '../DnaCaseImages';
import type { HardStandardSpace, OrderedOption } from '../types';

interface HardListProps {
  showWindow?: boolean;
  seriesName?: string;
  /**
   * Null leaves out the whole standard section, while an empty array still shows its introductory
   * text.
   */
  hardStandardList?: HardStandardSpace[] | null;
  fromMyDnaCasePage?: boolean;
  updateList?: OrderedOption[];
  onClickClose(): void;
}

/**
 * Drops spaces whose itemList is null or empty, so that no room heading stands without rows under
 * it. The keys are made after filtering.
 */
export const spacesWithItems = (spaces?: HardStandardSpace[] | null) =>
  withKeys(spaces?.filter(({ itemList }) => itemList?.length));

const Chip = ({ text }: { text: string }) => <Text style={styles.chip}>{text}</Text>;

function Cell({ text, style }: { text: string; style: TextStyle }) {
  // Text of 23 characters or more switches to the tvH3 style, and 22 does not. The two listed
  // labels are short but take that style as well; they match with their full-width colon because
  // Standard appends it before calling Cell.
  const isLong = text.length > 22 || ['地面和踢脚线：', '吊顶：'].includes(text);
  const shown = !isLong && text.slice(-4).includes('\r\n') ? text.slice(0, -4) : text;
  return <Text style={[styles.cell, style, isLong && PreStyles.tvH3]}>{shown}</Text>;
}

const Standard = ({ spaces }: { spaces: HardStandardSpace[] }) => (
  <>
    <Text style={styles.intro}>
      硬装与业内领先施工单位合作，为您提供专业的施工服务。除了方案内默认的硬装交付内容，若您有额外的施工需求，可在选方案时自主选择。
    </Text>
    <Text style={PreStyles.tvLightOrange24}>选配项目可能会支出额外的费用。</Text>
    {spacesWithItems(spaces).map(({ item: space, key }) => (
      <View key={key}>
        <Text style={styles.space}>{space.spaceName}</Text>
        {withKeys(space.itemList).map(({ item, key }) => (
          <View key={key} style={styles.item}>
            <Cell text={`${item.subjectName ?? ''}：`} style={styles.subject} />
            <Cell text={item.material ?? ''} style={styles.material} />
          </View>
        ))}
      </View>
    ))}
  </>
);

export function DnaHardCompareModal(props: HardListProps) {
  const { showWindow, hardStandardList, updateList, onClickClose } = props;
  // Lets a caller keep the modal in its tree and just flip showWindow. No hook is used in this
  // component; one added below this return would break React's hook order.
  if (!showWindow) return null;
  const series = props.seriesName ?? '';
  const hasOptions = Boolean(updateList?.length);
  // With ordered options on the page that sets fromMyDnaCasePage, the title moves from the card's
  // header into its body, so that the standard and the options each get a heading. Elsewhere the
  // header keeps the title, and the 已选配 heading still appears above any options.
  const hasSections = props.fromMyDnaCasePage && hasOptions;
  return (
    <CardWindow
      label="硬装清单"
      shade={PreColors.modal_transparent}
      header={hasSections ? null : <Chip text={`${series}硬装清单`} />}
      onClose={onClickClose}
    >
      {hasSections ? <Chip text={`${series}硬装标准`} /> : null}
      {hardStandardList ? <Standard spaces={hardStandardList} /> : null}
      {hasOptions ? <Chip text="已选配" /> : null}
      {withKeys(updateList).map(({ item: { productImage, categoryName, productName }, key }) => (
        <View key={key} style={styles.option}>
          {productImage ? (
            <PreImage uri={productImage} defaultImage={DnaCaseImages.default_img} style={styles.picture} />
          ) : null}
          <View style={styles.material}>
            {categoryName ? <Text style={styles.category}>{categoryName}</Text> : null}
            <Text style={styles.product}>{productName}</Text>
          </View>
        </View>
      ))}
    </CardWindow>
  );
}

const styles = StyleSheet.create({
  chip: {
    alignSelf: 'center',
    marginVertical: PreDimens.p20,
    paddingHorizontal: PreDimens.p30,
    lineHeight: PreDimens.p48,
    borderRadius: PreDimens.p24,
    overflow: 'hidden',
    fontSize: PreDimens.p28,
    color: PreColors.white,
    backgroundColor: PreColors.tvOrange3,
  },
  intro: { ...PreStyles.tvSmallNormalGray, marginBottom: PreDimens.p8 },
  space: {
    marginTop: PreDimens.p36,
    textAlign: 'center',
    fontSize: 16,
    fontWeight: 'bold',
    color: PreColors.tvBlack4,
  },
  item: { flexDirection: 'row', paddingVertical: PreDimens.p16 },
  cell: { color: PreColors.warmGrey },
  subject: { width: PreDimens.p220, textAlign: 'right' },
  material: { flex: 1 },
  option: { ...PreStyles.rowCenter, marginBottom: PreDimens.p20, gap: PreDimens.p20 },
  picture: { width: PreDimens.p120, height: PreDimens.p120 },
  category: { fontSize: PreDimens.p30, color: PreColors.warmGrey },
  product: { fontSize: PreDimens.p34, fontWeight: 'bold', color: PreColors.tvBlack4 },
});
