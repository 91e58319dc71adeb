/*
 * Shows the card at the top of a node's panel: picture, state badge, title, text and a row of
 * buttons. `stageOf` derives the wording and the steps from the node id, the loaded content and
 * the house. A step is a label paired with the name of an entry in `exits`, so the card needs no
 * knowledge of what a button does; it looks the name up and calls it with the home.
 */
import { Button } from 'dovra-design';
import { PreColors, PreDimens } from 'pre_box';
import { Image, StyleSheet, Text, View } from 'react-native';
import { HomeFrameConst } from '../../mainFrame/HomeFrameConst';
import type { FrameNode } from '../../mainFrame/MainFrame';
import { DecorationHomeImages } from '../../res/DecorationHomeImages';
import type { FrameHomeState, HomeView } from '../HomeView';
import { Card } from './Card';
import { exits } from './exits';
import { nodePictures, stageOf } from './stages';

const { node_show_did, node_show_doing, node_show_will } = HomeFrameConst;

/**
 * Keyed by the node's status. A status without an entry here gets no badge, so a new status needs
 * a text in this table to be shown.
 */
const states: Record<number, string> = {
  [node_show_did]: '已完成',
  [node_show_doing]: '进行中',
  [node_show_will]: '即将开始',
};

/** Where the stage stands, and the next step. */
export function StageCard({ home, node }: { home: HomeView<FrameHomeState>; node: FrameNode }) {
  const { data, houseInfo } = home.state;
  const { nodeId = 0, status = 0 } = node;
  // While the content has not arrived, `stageOf` gets an empty object and must still return a
  // title, a text and a list of steps.
  const { title, text, steps } = stageOf(nodeId, data?.contentResponse ?? {}, houseInfo);
  return (
    <Card>
      <View>
        <Image
          source={nodePictures[nodeId] ?? DecorationHomeImages.default_image}
          resizeMode="cover"
          style={styles.picture}
        />
        {states[status] ? (
          <Text style={[styles.state, status === node_show_doing && styles.doing]}>{states[status]}</Text>
        ) : null}
      </View>
      <Text style={styles.title}>{title}</Text>
      <Text style={styles.text}>{text}</Text>
      {steps.length ? (
        <View style={styles.steps}>
          {steps.map(([label, exit], place) => {
            // The last step is the main one, so the order of `steps` decides which button stands
            // out. A lone step is both first and last and therefore main. The label also serves as
            // the React key, so labels within a stage must differ.
            const isMain = place === steps.length - 1;
            return (
              <Button
                key={label}
                onPress={() => exits[exit](home)}
                titleStyle={styles.label}
                type={isMain ? 'primary' : 'second'}
                style={[styles.step, isMain && styles.mainStep]}
              >
                {label}
              </Button>
            );
          })}
        </View>
      ) : null}
    </Card>
  );
}

/**
 * Step buttons share the row by `flex`: with two steps, 2 to 3, the main one gets three fifths of
 * the width left after the gap.
 */
const styles = StyleSheet.create({
  picture: { width: '100%', height: PreDimens.p360, borderRadius: PreDimens.p16 },
  state: {
    position: 'absolute',
    top: PreDimens.p20,
    left: PreDimens.p20,
    borderRadius: PreDimens.p20,
    overflow: 'hidden',
    paddingHorizontal: PreDimens.p18,
    fontSize: PreDimens.p22,
    lineHeight: PreDimens.p40,
    color: PreColors.white,
    backgroundColor: 'rgba(74,59,40,0.6)',
  },
  doing: { backgroundColor: PreColors.Orange.orange_4 },
  title: {
    marginTop: PreDimens.p28,
    fontSize: PreDimens.p34,
    lineHeight: PreDimens.p48,
    fontWeight: 'bold',
    color: PreColors.Brown.brown_9,
  },
  text: {
    marginTop: PreDimens.p8,
    fontSize: PreDimens.p26,
    lineHeight: PreDimens.p40,
    color: PreColors.Brown.brown_3,
  },
  steps: { flexDirection: 'row', gap: PreDimens.p20, marginTop: PreDimens.p30 },
  step: { flex: 2, width: 'auto', height: PreDimens.p88, borderRadius: PreDimens.p44 },
  mainStep: { flex: 3 },
  label: { fontSize: PreDimens.p30 },
});
