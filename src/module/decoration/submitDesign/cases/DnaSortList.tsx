import '../models';
import { Icon } from 'dovra-design';
import { Press } from 'dovra-design/core';
import { PreColors, PreDimens } from 'pre_box';
import { StyleSheet, Text } from 'react-native';
import { store, useStore } from '../../store';
import { DropLayer } from '../components/DropLayer';
import { amber, looks } from '../components/demandLooks';
import { trackDemand } from '../demandTracking';

/** A press on the current rule leaves the list open. */
export function DnaSortList({ onChange, onClose }: { onChange(): void; onClose(): void }) {
  const sortRuleList = useStore(({ secondStepModel }) => secondStepModel.sortRuleList);
  const itemIndex = useStore(({ theThirdEasyStepModel }) => theThirdEasyStepModel.itemIndex);

  const handleFilterItem = (index: number) => {
    trackDemand.sort({ sel_value: sortRuleList[index] });
    if (index === itemIndex) return;
    store.dispatch.theThirdEasyStepModel.setState({ itemIndex: index });
    onChange();
  };

  return (
    <DropLayer onClose={onClose}>
      {sortRuleList.map(({ sortRuleCode, sortRuleName }, index) => (
        <Press key={sortRuleCode} onPress={() => handleFilterItem(index)} style={[looks.row, styles.rule]}>
          <Text style={[looks.text, index === itemIndex && looks.amber]}>{sortRuleName}</Text>
          {index === itemIndex && <Icon name="check" size={16} color={amber} />}
        </Press>
      ))}
    </DropLayer>
  );
}

const styles = StyleSheet.create({
  rule: {
    justifyContent: 'space-between',
    height: PreDimens.p120,
    marginHorizontal: PreDimens.p40,
    borderBottomWidth: PreDimens.PIXEL,
    borderColor: PreColors.line,
  },
});
