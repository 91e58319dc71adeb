/*
 * Draws the nodes as a horizontal row of round pictures joined by short lines, with the one at
 * `index` highlighted. Pressing a node reports its id through `onPress`; the row changes nothing
 * itself and follows when a new `index` comes in, scrolling that node towards the middle. One
 * animated value drives the entrance of the whole row, and `entranceOf` cuts a staggered slice out
 * of it for every place.
 */
import { nativeDriver } from '@kelvra/platform';
import { Press } from 'dovra-design/core';
import { PreColors, PreDimens } from 'pre_box';
import { useEffect, useRef } from 'react';
import { Animated, Image, ScrollView, StyleSheet, Text, View } from 'react-native';
import { HomeFrameConst } from '../../mainFrame/HomeFrameConst';
import { DecorationHomeImages } from '../../res/DecorationHomeImages';
import { NewHomeService } from '../NewHomeService';
import { nodeName, nodePictures, type nodesOf } from './stages';

const { node_show_did, node_show_doing, node_show_will } = HomeFrameConst;

interface NodeRowProps {
  nodes: ReturnType<typeof nodesOf>;
  /** Of the node in view. */
  index: number;
  onPress: (nodeId: number) => void;
}

/** The nodes come in one after the other when the home is seen for the first time in a while. */
function useEntrance() {
  // Starts at 0, so the nodes are invisible until `getIsNodeAnimated` calls back.
  const entrance = useRef(new Animated.Value(0)).current;
  useEffect(() => {
    NewHomeService.getIsNodeAnimated((isAnimated) => {
      if (isAnimated) {
        // Already played: jumps to the end state without an animation.
        entrance.setValue(1);
        return;
      }
      Animated.timing(entrance, { toValue: 1, duration: 900, useNativeDriver: nativeDriver }).start();
      NewHomeService.saveIsNodeAnimated(true);
    });
  }, [entrance]);
  // Place 0 grows while the value runs from 0 to 0.4, place 3 from 0.36 to 0.76 and place 5 from
  // 0.6 to 1. A place above 5 would end beyond 1 and never reach full size, so the step and the
  // span have to fit the number of nodes.
  return (place: number) =>
    entrance.interpolate({
      inputRange: [place * 0.12, place * 0.12 + 0.4],
      outputRange: [0, 1],
      extrapolate: 'clamp',
    });
}

export function NodeRow({ nodes, index, onPress }: NodeRowProps) {
  const row = useRef<ScrollView>(null);
  const entranceOf = useEntrance();
  useEffect(() => {
    // Puts the node's centre at the middle of the screen. With a screen of 750 and nodes of 156,
    // index 3 gives 468 - 297 = 171, while index 1 gives -141, which is raised to 0.
    const x = index * nodeWidth - (PreDimens.fill_width - nodeWidth) / 2;
    row.current?.scrollTo({ x: Math.max(0, x), animated: true });
  }, [index]);

  return (
    <ScrollView
      ref={row}
      horizontal
      showsHorizontalScrollIndicator={false}
      style={styles.row}
      contentContainerStyle={styles.content}
    >
      {nodes.map(({ nodeId, status }, place) => {
        const isInView = place === index;
        const name = nodeName(nodeId, nodes);
        const entrance = entranceOf(place);
        return (
          <Animated.View key={nodeId} style={{ opacity: entrance, transform: [{ scale: entrance }] }}>
            {place ? <View style={[styles.way, status !== node_show_will && styles.wayDone]} /> : null}
            <Press
              role="tab"
              aria-selected={isInView}
              aria-label={name}
              onPress={() => onPress(nodeId)}
              style={styles.node}
            >
              <View style={[styles.ring, isInView && styles.ringInView]}>
                <Image
                  source={nodePictures[nodeId] ?? DecorationHomeImages.default_image}
                  style={[styles.picture, status === node_show_will && styles.pale]}
                />
              </View>
              {status === node_show_did ? (
                <Image source={DecorationHomeImages.icon_done} style={styles.done} />
              ) : null}
              <Text numberOfLines={1} style={[styles.name, isInView && styles.nameInView]}>
                {name}
              </Text>
              <Text style={styles.state}>{status === node_show_doing ? '进行中' : ''}</Text>
            </Press>
          </Animated.View>
        );
      })}
    </ScrollView>
  );
}

/**
 * Used both for the node's style and for the scroll position above, so the two stay in step. It
 * has to stand before `styles`, which reads it while the module loads.
 */
const nodeWidth = PreDimens.p156;
const ringSize = PreDimens.p108;

/**
 * `state` has a fixed height, so nodes with an empty state text are as tall as the one in
 * progress.
 */
const styles = StyleSheet.create({
  row: { flexGrow: 0, flexShrink: 0 },
  content: { paddingTop: PreDimens.p30, paddingHorizontal: PreDimens.p8 },
  node: { width: nodeWidth, alignItems: 'center' },
  way: {
    position: 'absolute',
    top: ringSize / 2,
    left: (ringSize - nodeWidth) / 2,
    width: nodeWidth - ringSize,
    height: PreDimens.p4,
    backgroundColor: PreColors.Brown.brown_8,
  },
  wayDone: { backgroundColor: PreColors.Orange.orange_14 },
  ring: {
    width: ringSize,
    height: ringSize,
    borderRadius: ringSize / 2,
    borderWidth: PreDimens.p4,
    borderColor: PreColors.white,
    overflow: 'hidden',
    backgroundColor: PreColors.white,
  },
  ringInView: { borderColor: PreColors.Orange.orange_2 },
  picture: { width: '100%', height: '100%' },
  pale: { opacity: 0.45 },
  done: {
    position: 'absolute',
    top: ringSize - PreDimens.p34,
    right: (nodeWidth - ringSize) / 2,
    width: PreDimens.p32,
    height: PreDimens.p32,
  },
  name: { marginTop: PreDimens.p12, fontSize: PreDimens.p26, color: PreColors.Brown.brown_3 },
  nameInView: { fontWeight: 'bold', color: PreColors.Brown.brown_9 },
  state: { height: PreDimens.p32, fontSize: PreDimens.p20, color: PreColors.Orange.orange_4 },
});
