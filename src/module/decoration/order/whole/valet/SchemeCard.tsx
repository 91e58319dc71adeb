/*
 * Renders the design scheme part of the valet order page. `schemeFaceOf` sorts the order into a
 * kind, and the kind decides between a chosen scheme, a grid of offers, a placeholder text and no
 * card. Offers that may be chosen also lower the hide flag in the shared `caseList`, which the
 * `designs` exit reads when a picture is pressed. Navigation goes through the exits passed in,
 * while a wish to choose again is only reported upwards through `onChooseAgain`.
 */
import { Press } from 'dovra-design/core';
import { PreDimens } from 'pre_box';
import { useEffect } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { ImageView } from '@/component/basic/ImageView';
import { Button } from '@/component/button/Button';
import { Code } from '@/component/common/constants/Code';
import { ResImages } from '@/component/res';
import { Card, cardText } from '../cards/Card';
import { NoDesign } from '../cards/NoDesign';
import { getSelectCaseInfo, schemeFaceOf } from '../stage/stageTexts';
import type { WholeOrder } from '../WholeOrder';
import { caseList, type ValetExits } from './valetExits';

interface SchemeCardProps {
  order: WholeOrder;
  exits: ValetExits;
  onChooseAgain(): void;
}

export function SchemeCard(props: SchemeCardProps) {
  const face = schemeFaceOf(props.order);
  switch (face?.kind) {
    case 'chosen':
      return <ChosenScheme {...props} />;
    case 'offer':
      return <OfferedSchemes {...props} mayChoose={face.mayChoose} />;
    case 'placeholder':
      return (
        <Card icon={face.title ? ResImages.v1_case : undefined} title={face.title}>
          <NoDesign text={face.text} />
        </Card>
      );
    // An order without a face has an undefined kind and ends here too, so the card simply drops
    // out of the column.
    default:
      return null;
  }
}

function OfferedSchemes({ order, exits, mayChoose }: SchemeCardProps & { mayChoose: boolean }) {
  useEffect(() => {
    // The flag belongs to the module, not to this card, so it keeps its value after the card is
    // gone. It is written in an effect because rendering must stay free of side effects. The
    // `designs` exit copies it at the moment of the press, so it sees the lowered value.
    if (mayChoose) caseList.isHideSelectCase = false;
  }, [mayChoose]);
  const { selectSolutionNum, solutionList } = order.selectSolutionInfo ?? {};
  return (
    <Card
      icon={ResImages.v1_case}
      title={`${order.userInfo?.houseName ?? ''}现有${selectSolutionNum}套方案供您选择`}
    >
      <View style={styles.grid}>
        {solutionList?.map(({ headImgUrl, name }) => (
          <Press key={`${name}${headImgUrl}`} onPress={exits.designs} style={styles.cell}>
            <ImageView uri={headImgUrl} style={styles.picture} />
            <Text style={[cardText.value, styles.name]}>{name}</Text>
          </Press>
        ))}
      </View>
      {mayChoose ? (
        <View style={styles.action}>
          <Button type="middle_normal" text="去选方案" onClick={exits.chooseDesign} />
        </View>
      ) : null}
    </Card>
  );
}

function ChosenScheme({ order, exits, onChooseAgain }: SchemeCardProps) {
  const solution = order.solutionOrderInfo;
  // Being of kind 'chosen' is not enough: without a solution id or without the hard construction
  // info nothing is drawn, and the rest of the function may rely on both being there.
  if (!solution?.solutionId || !order.hardConstructInfo) return null;
  const { caseTitle, styleName, seriesName, isStacked, constructTime } = getSelectCaseInfo(order);
  return (
    <Card icon={ResImages.v1_case} title={caseTitle}>
      <Press onPress={exits.chosenSolution} style={styles.chosen}>
        <ImageView uri={solution.headImgUrl} style={styles.picture} />
        <View style={styles.texts}>
          <Text style={cardText.value}>
            {[styleName, seriesName].filter(Boolean).join(isStacked ? '\n' : '　')}
          </Text>
          <Text style={cardText.note}>{solution.category}</Text>
          <Text style={cardText.note}>
            {constructTime || (order.completeTime && `完工日期：${order.completeTime}`)}
          </Text>
        </View>
      </Press>
      {order.state === Code.state_sign ? (
        <View style={styles.action}>
          <Button type="small_secondary" text="重选方案" onClick={onChooseAgain} />
        </View>
      ) : null}
    </Card>
  );
}

const { p8, p16, p205 } = PreDimens;

/**
 * Built after the components are defined, which works because they read `styles` only while
 * rendering, when the module has finished loading.
 */
const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', gap: p16 },
  cell: { width: p205, gap: p8 },
  picture: { width: p205, height: p205, borderRadius: p8 },
  name: { textAlign: 'center' },
  chosen: { flexDirection: 'row', gap: PreDimens.p24 },
  texts: { flex: 1, justifyContent: 'space-around' },
  action: { alignItems: 'flex-end' },
});
