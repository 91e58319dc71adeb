import { Colors, Icon } from 'dovra-design';
import { Press } from 'dovra-design/core';
import { PreDimens } from 'pre_box';
import { Image, ScrollView, StyleSheet, Text, View } from 'react-native';
import type { Screen } from '../records';
import { ScreenImages } from '../ScreenImages';
import { isOnline, isUsable, screenState } from '../service/screens';
import { looks } from './looks';
import { type Closable, Sheet } from './Sheet';

interface ScreenSheetProps extends Closable {
  screens: Screen[];
  isChosen(screen: Screen): boolean;
  role: 'checkbox' | 'radio';
  onTap(screen: Screen): void;
  onDone(): void;
}

const MOST_CENTRED = 3;

export function ScreenSheet({ screens, isChosen, role, onTap, onDone, ...sheet }: ScreenSheetProps) {
  const cells = screens.map((screen) => {
    const chosen = isChosen(screen);
    return (
      <Press
        key={screen.facilityId}
        role={role}
        aria-checked={chosen}
        onPress={() => onTap(screen)}
        style={styles.cell}
      >
        <View style={[styles.ring, chosen && styles.chosenRing]}>
          {chosen ? (
            <Image source={ScreenImages.yes} style={styles.tick} />
          ) : (
            <Icon name="toupin" size={PreDimens.p52} color={isOnline(screen) ? Colors.Dark : Colors.Grey} />
          )}
        </View>
        <Text
          numberOfLines={1}
          style={[looks.text, !isUsable(screen) && styles.grey, chosen && looks.orange]}
        >
          {screen.facilityName}
        </Text>
        <Text style={[looks.note, isUsable(screen) && looks.orange]}>{screenState(screen)}</Text>
      </Press>
    );
  });
  return (
    <Sheet {...sheet} title="请选择画屏设备" button={{ title: '完成', onPress: onDone }}>
      {cells.length > MOST_CENTRED ? (
        <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.scrolled}>
          {cells}
        </ScrollView>
      ) : (
        <View style={styles.centred}>{cells}</View>
      )}
    </Sheet>
  );
}

const styles = StyleSheet.create({
  centred: { flexDirection: 'row', justifyContent: 'center' },
  scrolled: { alignItems: 'center', paddingLeft: PreDimens.p80, paddingRight: PreDimens.p100 },
  cell: { width: PreDimens.p200, alignItems: 'center', gap: PreDimens.p6, paddingHorizontal: PreDimens.p10 },
  ring: {
    width: PreDimens.p112,
    height: PreDimens.p112,
    marginBottom: PreDimens.p8,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: Colors.Thin,
    borderRadius: PreDimens.p56,
  },
  chosenRing: { borderColor: Colors.Orange },
  tick: { width: PreDimens.p56, height: PreDimens.p56 },
  grey: { color: Colors.LightDark },
});
