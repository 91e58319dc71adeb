/*
 * Keeps a row of nodes and a pager of panels on the same node. Both report to `choose`, which
 * passes a new id to `HomeMessageHandler`; the position then comes back through `home.state`, and
 * the effect moves the pager. Node, panel and scroll key are matched by page number, so
 * `scrollKeys` needs an entry for every node. The parent can select a node or reset the panels
 * through `ref`.
 */
import { Pager } from 'dovra-design/core';
import { PreColors, PreDimens } from 'pre_box';
import { type Ref, useEffect, useImperativeHandle, useRef } from 'react';
import { type ScrollView, StyleSheet, View } from 'react-native';
import { scrollKeys } from '../../mainFrame/HomeFrameConst';
import { headerHeight } from '../core/headerMotion';
import { HomeMessageHandler } from '../HomeMessageHandler';
import type { FrameHomeState, HomeView, NodeStrip } from '../HomeView';
import { NodePanel } from './NodePanel';
import { NodeRow } from './NodeRow';
import { nodesOf } from './stages';

interface TimelineProps {
  home: HomeView<FrameHomeState>;
  ref?: Ref<NodeStrip>;
}

/** The stages of the new home, and what there is to know and to do in the one in view. */
export function Timeline({ home, ref }: TimelineProps) {
  const { focusNodeId, itemPosition = focusNodeId, nodeList } = home.state;
  const nodes = nodesOf(nodeList);
  // An id that is not among the nodes gives -1, which becomes the first page.
  const index = Math.max(
    0,
    nodes.findIndex(({ nodeId }) => nodeId === itemPosition),
  );
  const pager = useRef<Pager>(null);
  const panels = useRef(new Map<number, ScrollView>()).current;

  const choose = (nodeId: number) => {
    const isKnown = nodes.some((node) => node.nodeId === nodeId);
    // Ignoring the node already in view ends the circle of page change, state change and
    // `setPage`. Unknown ids are dropped.
    if (isKnown && nodeId !== itemPosition) HomeMessageHandler.selectItemAction(home, headerHeight, nodeId);
  };
  useEffect(() => pager.current?.setPage(index), [index]);
  // Without a dependency list the handle is renewed on every render, so `selectItem` compares with
  // the current position and not an old one.
  useImperativeHandle(ref, () => ({
    selectItem: choose,
    clearSelectItem() {
      for (const panel of panels.values()) panel.scrollTo({ y: 0, animated: false });
    },
  }));

  return (
    <View style={styles.sheet}>
      <NodeRow nodes={nodes} index={index} onPress={choose} />
      <Pager
        ref={pager}
        count={nodes.length}
        initialPage={index}
        onPage={(page) => choose(nodes[page]!.nodeId)}
        renderPage={(page) => (
          <NodePanel
            home={home}
            node={nodes[page]!}
            scrollKey={scrollKeys[page]!}
            ref={(panel) => {
              // React calls this with null when a panel goes away; removing it keeps
              // `clearSelectItem` from scrolling a panel that is gone.
              if (panel) panels.set(page, panel);
              else panels.delete(page);
            }}
          />
        )}
        style={styles.panels}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  sheet: {
    flex: 1,
    marginTop: -PreDimens.p40,
    borderTopLeftRadius: PreDimens.p40,
    borderTopRightRadius: PreDimens.p40,
    overflow: 'hidden',
    backgroundColor: PreColors.Orange.orange_17,
  },
  panels: { flex: 1 },
});
