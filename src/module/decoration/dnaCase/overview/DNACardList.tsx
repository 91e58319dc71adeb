import { List } from 'dovra-design/core';
import { PlatformUtils } from 'pre_box';
import { memo, type ReactElement, useState } from 'react';
import { ScrollView } from 'react-native';
import { withKeys } from '@/component/list/withKeys';
import { scrollDirection } from '../components/scrollDirection';
import { DNASpaceCard, type DNASpaceCardProps, type SpaceItem } from './DNASpaceCard';
import { hasSameData } from './hasSameData';

interface DNACardListProps extends Omit<DNASpaceCardProps, 'spaceItem'> {
  spaceList?: SpaceItem[];
  /** Gets true when the user scrolls toward the top. */
  handleScroll(show: boolean): void;
  footer?: ReactElement;
}

const WHOLE_HOUSE = '全屋';

function CardList({ spaceList = [], handleScroll, footer, ...card }: DNACardListProps) {
  const [handlers] = useState(() => scrollDirection(handleScroll));
  const spaces = spaceList.filter(({ spaceName }) => spaceName !== WHOLE_HOUSE);
  return PlatformUtils.isWeb() ? (
    <ScrollView {...handlers} scrollEventThrottle={200}>
      {withKeys(spaces).map(({ item, key }) => (
        <DNASpaceCard key={key} {...card} spaceItem={item} />
      ))}
      {footer}
    </ScrollView>
  ) : (
    <List
      {...handlers}
      data={spaces}
      initialNumToRender={3}
      renderRow={(space) => <DNASpaceCard {...card} spaceItem={space} />}
      ListFooterComponent={footer}
    />
  );
}

export const DNACardList = memo(CardList, hasSameData);
