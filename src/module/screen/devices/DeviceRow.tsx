import { Colors } from 'dovra-design';
import { PreColors, PreDimens, PreTouchView } from 'pre_box';
import { StyleSheet, Text, View } from 'react-native';
import { looks } from '../components/looks';
import type { Screen } from '../records';
import { codeOf, isApproved } from '../service/screens';
import { QRCodeImage } from './QRCodeImage';

export const BindStatus = (binding: Pick<Screen, 'bindState'>) =>
  isApproved(binding) ? (
    <Text style={[looks.note, styles.bound]}>已绑定</Text>
  ) : (
    <Text style={[looks.note, looks.orange]}>待审核</Text>
  );

interface DeviceRowProps {
  screen: Screen;
  pressImage(): void;
  pressDetail(): void;
}

export function DeviceRow({ screen, pressImage, pressDetail }: DeviceRowProps) {
  const { bindType, bindState, facilityName, userNikeName, macId, bindTime } = screen;
  const id = `设备ID：${macId ?? ''}`;
  const [title, ...lines] =
    bindType === 0
      ? [userNikeName, `设备名称：${facilityName ?? ''}`, id]
      : [facilityName, id, `绑定时间：${bindTime ?? ''}`];
  return (
    <View style={styles.row}>
      <PreTouchView aria-label={`${facilityName ?? '画屏'}的二维码`} onPress={pressImage}>
        <QRCodeImage url={codeOf(screen)} size={PreDimens.p200} />
      </PreTouchView>
      <PreTouchView onPress={pressDetail} style={styles.texts}>
        <View style={[looks.spread, styles.head]}>
          <Text numberOfLines={1} style={[looks.name, looks.fill]}>
            {title}
          </Text>
          <BindStatus bindState={bindState} />
        </View>
        {lines.map((line) => (
          <Text key={line} numberOfLines={1} style={looks.note}>
            {line}
          </Text>
        ))}
      </PreTouchView>
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    gap: PreDimens.p24,
    marginTop: PreDimens.p20,
    padding: PreDimens.p28,
    backgroundColor: Colors.White,
  },
  texts: { flex: 1, justifyContent: 'center', gap: PreDimens.p10 },
  head: { marginBottom: PreDimens.p14 },
  bound: { color: PreColors.Green.green_1 },
});
