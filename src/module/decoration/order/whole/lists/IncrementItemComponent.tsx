import type { Navigation } from 'pre_box';
import { Text } from 'react-native';
import { ResImages } from '@/component/res';
import { Card, cardText, More } from '../cards/Card';
import type { WholeOrder } from '../WholeOrder';

interface IncrementItemProps {
  obj: Pick<WholeOrder, 'incrementItemInfo'>;
  navigation: Pick<Navigation, 'navigate'>;
}

export function IncrementItemComponent({ obj: { incrementItemInfo }, navigation }: IncrementItemProps) {
  if (!incrementItemInfo?.incrementItemTotalCount) return null;
  const title = (
    <Text>
      增减项目清单{' '}
      <Text style={cardText.note}>
        (合计<Text style={cardText.orange}>{incrementItemInfo.totalAmount}</Text>元)
      </Text>
    </Text>
  );
  return (
    <Card
      isStub
      icon={ResImages.icon_increment}
      title={title}
      right={<More />}
      onPress={() => navigation.navigate('IncrementListPage', { incrementItemInfo })}
    />
  );
}
