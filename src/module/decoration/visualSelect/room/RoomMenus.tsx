import { statusBarHeight } from '@kelvra/platform';
import { BackPress, Press } from 'dovra-design/core';
import { PreColors, PreDimens } from 'pre_box';
import { useEffect, useState } from 'react';
import { Animated, Easing, Image, ScrollView, StyleSheet, Text } from 'react-native';
import { sameId } from '@/services';
import { DecorateService } from '../../decorate/DecorateService';
import type { SoftItem, Space } from '../../decorate/types';
import { PillButton } from '../stage/PillButton';
import * as Images from '../VisualSelectImages';
import { visualColors } from '../visualConstants';
import { useSlide } from './useSlide';

export const menuWidth = 50;
export const headerHeight = (): number => menuWidth + statusBarHeight();

interface RoomMenusProps {
  space: Space;
  selected?: SoftItem;
  isHidden: boolean;
  isDrawerOpen: boolean;
  onBack(): void;
  onSave(): void;
  onCategory(item: SoftItem): void;
  onToggleDrawer(): void;
}

function useHintBubble(): boolean {
  const [isShown, setIsShown] = useState(false);
  useEffect(() => DecorateService.isHintVisualBubble((flag) => setIsShown(flag !== false)), []);
  useEffect(() => {
    if (!isShown) return;
    const timer = setTimeout(() => {
      DecorateService.saveHintVisualBubble(false);
      setIsShown(false);
    }, 3000);
    return () => clearTimeout(timer);
  }, [isShown]);
  return isShown;
}

/** The header with the room's categories, and the menu column below it. */
export function RoomMenus({ space, selected, isHidden, isDrawerOpen, ...on }: RoomMenusProps) {
  const height = headerHeight();
  const translateY = useSlide(isHidden ? -height : 0, 200, Easing.linear);
  const translateX = useSlide(isHidden ? -(menuWidth + PreDimens.p60) : 0, 200, Easing.linear);
  const isNoticeMenuHintBubble = useHintBubble();
  return (
    <>
      <Animated.View
        style={[styles.header, { height, paddingTop: height - menuWidth, transform: [{ translateY }] }]}
      >
        <BackPress style={styles.square} onPress={on.onBack}>
          <Image source={Images.back} style={styles.icon} />
        </BackPress>
        <Text style={styles.name}>{space.spaceUsageName}</Text>
        <ScrollView horizontal showsHorizontalScrollIndicator={false}>
          {space.optionalSoftResponseList?.map((item) => {
            const isCurrent = sameId(item.defaultSkuId, selected?.defaultSkuId);
            return (
              <Press
                key={item.superKey}
                role="tab"
                aria-selected={isCurrent}
                onPress={() => on.onCategory(item)}
              >
                <Text style={[styles.category, isCurrent && styles.accent]}>{item.lastCategoryName}</Text>
              </Press>
            );
          })}
        </ScrollView>
        <PillButton label="保存" style={styles.save} onPress={on.onSave} />
      </Animated.View>
      <Animated.View style={[styles.menu, { top: height, transform: [{ translateX }] }]}>
        <Press style={styles.square} onPress={on.onToggleDrawer}>
          <Image source={isDrawerOpen ? Images.menu_active : Images.menu} style={styles.icon} />
          <Text style={[styles.menuLabel, isDrawerOpen && styles.accent]}>选配</Text>
        </Press>
      </Animated.View>
      {isNoticeMenuHintBubble && !isHidden && !isDrawerOpen && (
        <Image source={Images.menu_hint} style={[styles.hint, { top: height + 20 }]} />
      )}
    </>
  );
}

const styles = StyleSheet.create({
  header: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    flexDirection: 'row',
    alignItems: 'center',
    backgroundColor: visualColors.mask,
  },
  square: { width: menuWidth, height: menuWidth, alignItems: 'center', justifyContent: 'center' },
  icon: { width: 20, height: 20 },
  name: { marginRight: 6, fontSize: 18, fontWeight: 'bold', color: PreColors.white },
  category: { paddingHorizontal: 9, fontSize: 14, lineHeight: menuWidth, color: PreColors.gray_four },
  accent: { color: visualColors.accent },
  save: { width: 60, marginHorizontal: 10 },
  menu: { position: 'absolute', left: 0, bottom: 0, paddingTop: 12, backgroundColor: visualColors.mask },
  menuLabel: { marginTop: 3, fontSize: 12, color: PreColors.white },
  hint: { position: 'absolute', left: menuWidth + 4, width: 150, height: 34 },
});
