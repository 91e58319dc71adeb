import { Press } from 'dovra-design/core';
import { type Navigation, PreColors, PreDimens } from 'pre_box';
import { memo } from 'react';
import { Image, StyleSheet, Text, View } from 'react-native';
import { AfterSalesImages } from '@/component/res';
import type { Id } from '@/services';
import type { ConstructionNode } from './ConstructionNode';

interface ConstructionNodeBarProps {
  navigation: Pick<Navigation, 'navigate'>;
  orderId?: Id;
  nodeStatusVos: ConstructionNode[];
  nodeIndex: number;
  handleNodePress(position: number): void;
  handleTipsIconPress(): void;
}

/** From the top of the bar to the lower edge of its question mark. */
export const tipsIconBottom = PreDimens.p190;

export const ConstructionNodeBar = memo(function ConstructionNodeBar(props: ConstructionNodeBarProps) {
  const { navigation, orderId, nodeStatusVos, nodeIndex } = props;
  return (
    <View>
      <Press onPress={() => navigation.navigate('UserBroadcastPage', { orderId })} style={styles.row}>
        <Text style={styles.heading}>施工播报</Text>
        <Image source={AfterSalesImages.icon_right_arrow_grey} style={styles.arrow} />
      </Press>
      <View style={styles.divider} />
      <View style={styles.row}>
        <Text style={styles.heading}>施工节点</Text>
        <Press aria-label="施工节点说明" guard={100} hitSlop={12} onPress={props.handleTipsIconPress}>
          <Image source={AfterSalesImages.icon_question} style={styles.question} />
        </Press>
      </View>
      <View role="tablist" style={styles.nodes}>
        {nodeStatusVos.map((node, position) => (
          <NodeTab
            key={node.nodeId ?? position}
            node={node}
            isSelected={position === nodeIndex}
            hasNext={position < nodeStatusVos.length - 1}
            onPress={() => props.handleNodePress(position)}
          />
        ))}
      </View>
    </View>
  );
});

interface NodeTabProps {
  node: ConstructionNode;
  isSelected: boolean;
  hasNext: boolean;
  onPress(): void;
}

const NodeTab = ({ node, isSelected, hasNext, onPress }: NodeTabProps) => (
  <Press
    role="tab"
    aria-label={node.nodeName ?? undefined}
    aria-selected={isSelected}
    guard={100}
    onPress={onPress}
    style={styles.node}
  >
    {node.iconSource ? (
      <Image source={AfterSalesImages[node.iconSource]} style={styles.picture} />
    ) : (
      <View style={styles.picture} />
    )}
    {node.status && node.nodeStatusStr ? (
      <Text style={[styles.mark, node.status === 2 && styles.doneMark]}>{node.nodeStatusStr}</Text>
    ) : null}
    {hasNext && (
      <View style={styles.dots}>
        {[0, 1, 2, 3].map((dot) => (
          <View key={dot} style={styles.dot} />
        ))}
      </View>
    )}
    <Text style={[styles.name, isSelected && styles.selectedName]}>{node.nodeName}</Text>
    <View style={styles.pointer}>
      {isSelected && <Image source={AfterSalesImages.icon_triangle} style={styles.pointer} />}
    </View>
  </Press>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: PreDimens.p100,
    paddingHorizontal: PreDimens.p30,
  },
  heading: { fontWeight: 'bold', fontSize: PreDimens.p32, color: PreColors.tvBlack4 },
  arrow: { width: PreDimens.p28, height: PreDimens.p28 },
  question: { width: PreDimens.p36, height: PreDimens.p36 },
  divider: { height: PreDimens.p20, backgroundColor: PreColors.grey_10 },
  nodes: { flexDirection: 'row', paddingHorizontal: PreDimens.p10 },
  node: { flex: 1, alignItems: 'center', gap: PreDimens.p12, paddingTop: PreDimens.p16 },
  picture: { width: PreDimens.p100, height: PreDimens.p100 },
  mark: {
    position: 'absolute',
    top: 0,
    right: PreDimens.p2,
    paddingHorizontal: PreDimens.p10,
    borderRadius: PreDimens.p14,
    overflow: 'hidden',
    lineHeight: PreDimens.p28,
    fontSize: PreDimens.p18,
    color: PreColors.white,
    backgroundColor: PreColors.Orange.orange_4,
  },
  doneMark: { backgroundColor: PreColors.brown_7 },
  dots: {
    position: 'absolute',
    top: PreDimens.p64,
    right: -PreDimens.p24,
    flexDirection: 'row',
    gap: PreDimens.p8,
  },
  dot: {
    width: PreDimens.p6,
    height: PreDimens.p6,
    borderRadius: PreDimens.p3,
    backgroundColor: PreColors.Grey.grey_13,
  },
  name: { fontSize: PreDimens.p26, color: PreColors.whiteFour },
  selectedName: { fontWeight: 'bold', color: PreColors.Black.black_3 },
  pointer: { width: PreDimens.p28, height: PreDimens.p14 },
});
