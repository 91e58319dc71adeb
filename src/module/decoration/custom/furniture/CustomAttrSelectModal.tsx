import { BottomSheet } from 'dovra-design/core';
import { PreDimens, PreStyles } from 'pre_box';
import { Fragment, useState } from 'react';
import { LayoutAnimation, ScrollView, StyleSheet, Text, View } from 'react-native';
import { sameId } from '@/services';
import { FootButton, sheetStyles } from '../../sku/components/sheetParts';
import { skuStyles } from '../../sku/components/skuStyles';
import { Tile, TileGrid } from '../../sku/components/TileGrid';
import type { CustomNode } from '../../sku/types';
import { sectionsOf, withOption } from './customTree';

interface CustomAttrSelectModalProps {
  data: CustomNode[];
  modalTitle: string;
  changeData(nodes: CustomNode[]): void;
  /** Called once the sheet has slid out. */
  close(): void;
}

/** Mounted for each opening; it edits a copy, which only "我选好了" applies. */
export function CustomAttrSelectModal({ data, modalTitle, changeData, close }: CustomAttrSelectModalProps) {
  const [visible, setVisible] = useState(true);
  const [nodes, setNodes] = useState(data);
  function choose(option: CustomNode) {
    LayoutAnimation.easeInEaseOut();
    setNodes(withOption(nodes, option));
  }
  function apply() {
    changeData(nodes);
    setVisible(false);
  }

  return (
    <BottomSheet
      visible={visible}
      swipeToClose={false}
      shade="rgba(0,0,0,0.8)"
      slide={slide}
      onClose={() => setVisible(false)}
      onClosed={close}
      style={[sheetStyles.sheet, styles.sheet]}
    >
      <View style={PreStyles.padding}>
        <Text style={skuStyles.heading}>{modalTitle}</Text>
        <Text style={skuStyles.note}>调整定制项目可能会产生差价，定制完成后可查看具体差价</Text>
      </View>
      <View style={PreStyles.line} />
      <ScrollView>
        {sectionsOf(nodes).map(({ title, options, selectedId }) => (
          <Fragment key={`${title}:${options[0].id}`}>
            <Text style={[skuStyles.name, skuStyles.bold, styles.title]}>{title}</Text>
            <TileGrid>
              {options.map((option) => (
                <Tile
                  key={option.id}
                  picture={option.imageUrl}
                  name={option.name}
                  isChosen={sameId(option.id, selectedId)}
                  onPress={() => choose(option)}
                />
              ))}
            </TileGrid>
          </Fragment>
        ))}
        <View style={skuStyles.end} />
      </ScrollView>
      <FootButton onPress={apply}>我选好了</FootButton>
    </BottomSheet>
  );
}

const slide = { duration: 300 };

const styles = StyleSheet.create({
  sheet: { height: PreDimens.p1040 },
  title: { margin: PreDimens.p30, marginBottom: PreDimens.p20 },
});
