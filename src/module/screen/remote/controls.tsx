/*
 * Draws two rows that steer one screen: brightness with an automatic mode, and orientation.
 * Through useOwnCopy each row keeps its own copy of the value passed in, so a change shows at once
 * and goes out as a command without waiting for a response. The copy gives way as soon as the
 * owner passes a different value.
 */
import { Colors } from 'dovra-design';
import { Press } from 'dovra-design/core';
import { PreDimens } from 'pre_box';
import { useState } from 'react';
import { Image, StyleSheet, Text, View } from 'react-native';
import { Slider } from '@/component/slider/Slider';
import { looks } from '../components/looks';
import { ScreenImages } from '../ScreenImages';
import { GalleryService } from '../service/GalleryService';
import { rowStyle, Toggle } from './rows';

/**
 * Scales with the width of the page: 1.9 where fill_width is 750, 0.95 where it is 375.
 */
const DRAG_RATE = (1.9 * PreDimens.fill_width) / 750;

/** A control shows its new value at once, until its owner passes another one. */
function useOwnCopy<Value>(given: Value) {
  // `given` records which passed value the copy belongs to. With 40 passed and 70 chosen, the
  // state is { given: 40, value: 70 }, and 70 is shown for as long as the owner keeps passing 40.
  const [held, setHeld] = useState({ given, value: given });
  // Setting state while rendering makes React render again at once, before the outdated value
  // reaches the screen. The comparison ends the loop, so `given` has to be a plain value; an
  // object built anew on each render would never settle.
  if (held.given !== given) setHeld({ given, value: given });
  return [held.value, (value: Value) => setHeld({ given, value })] as const;
}

interface BrightnessRowProps {
  macId: string;
  brightness: number;
  /** Automatic brightness is on. */
  brightState: boolean;
}

export function BrightnessRow({ macId, brightness, brightState }: BrightnessRowProps) {
  const [isAutomatic, setIsAutomatic] = useOwnCopy(brightState);
  const [level, setLevel] = useOwnCopy(brightness);
  // Mode and level travel together in one command, so each caller also passes the part it does not
  // change.
  const send = (isOn: boolean, light: number) =>
    GalleryService.send(macId, 'setBrightness', { light: { open: Number(isOn), light } });
  const flip = (isOn: boolean) => {
    setIsAutomatic(isOn);
    // A flip goes back to the level the owner passed, not the one last released. With 40 passed
    // and the slider left at 70, it shows and sends 40.
    setLevel(brightness);
    send(isOn, brightness);
  };
  // The slider is drawn only while the automatic mode is off, so `open` goes out as 0 from here.
  const release = (light: number) => {
    setLevel(light);
    send(isAutomatic, light);
  };
  return (
    <View style={styles.block}>
      <View style={rowStyle}>
        <Text style={looks.text}>亮度调节</Text>
        <View style={looks.inline}>
          <Text style={looks.note}>自动</Text>
          <Toggle label="自动" value={isAutomatic} onValueChange={flip} />
        </View>
      </View>
      {isAutomatic ? null : (
        <View style={styles.sliderRow}>
          <Image source={ScreenImages.shape} style={styles.sun} />
          <Slider
            label="亮度"
            value={level}
            min={1}
            max={100}
            step={1}
            dragRate={DRAG_RATE}
            onRelease={release}
            color={Colors.Orange}
            thumb={<Image source={ScreenImages.touch_point} style={styles.thumb} />}
            trackStyle={styles.track}
            style={styles.slider}
          />
          <Image source={ScreenImages.deep_shape} style={styles.sun} />
        </View>
      )}
    </View>
  );
}

/**
 * The position in this array is the value that is compared and sent, so portrait has to stay first
 * and landscape second.
 */
const orientations = [
  { name: '竖屏模式', chosen: ScreenImages.s_hl_slices, other: ScreenImages.s_n_slices },
  { name: '横屏模式', chosen: ScreenImages.h_hl_slices, other: ScreenImages.h_n_slices },
];

/** `horizontal`: 0 portrait, 1 landscape. */
export function OrientationRow({ macId, horizontal }: { macId: string; horizontal: number }) {
  const [current, setCurrent] = useOwnCopy(horizontal);
  const choose = (value: number) => {
    // The command takes the orientation as text, '0' or '1', while the row compares numbers.
    GalleryService.send(macId, 'setHorizontal', { horizontal: String(value) });
    setCurrent(value);
  };
  return (
    <View style={styles.block}>
      <View style={rowStyle}>
        <Text style={looks.text}>屏幕方向</Text>
      </View>
      <View style={styles.choices}>
        {orientations.map(({ name, chosen, other }, value) => (
          <Press
            key={name}
            role="radio"
            aria-checked={value === current}
            onPress={() => choose(value)}
            style={styles.choice}
          >
            <Image source={value === current ? chosen : other} style={styles.orientation} />
            <Text style={[looks.text, value === current && looks.orange]}>{name}</Text>
          </Press>
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  block: { backgroundColor: Colors.White },
  sliderRow: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    padding: PreDimens.p36,
  },
  sun: { width: PreDimens.p44, height: PreDimens.p44 },
  slider: { width: PreDimens.fill_width - PreDimens.p236 },
  track: { height: PreDimens.p6, backgroundColor: Colors.Grey },
  thumb: { width: PreDimens.p56, height: PreDimens.p56 },
  choices: { flexDirection: 'row', paddingVertical: PreDimens.p40 },
  choice: { flex: 1, alignItems: 'center', gap: PreDimens.p16 },
  orientation: { width: PreDimens.p180, height: PreDimens.p180 },
});
