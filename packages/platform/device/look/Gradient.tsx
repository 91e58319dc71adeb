import { View, type ViewStyle } from 'react-native';
import type { GradientProps } from './Gradient.types';
import { gradientStyle } from './gradientStyle';

export function Gradient({ colors, locations, start, end, style, ...props }: GradientProps) {
  const [from, to] = [start ?? { x: 0.5, y: 0 }, end ?? { x: 0.5, y: 1 }];
  const angle = 90 + (Math.atan2(to.y - from.y, to.x - from.x) * 180) / Math.PI;
  const stops = colors.map((color, index) => {
    const place = locations?.[index];
    return place === undefined ? String(color) : `${String(color)} ${place * 100}%`;
  });
  const image = colors.length > 1 ? `linear-gradient(${angle}deg, ${stops.join(', ')})` : undefined;
  const ground: ViewStyle = image ? gradientStyle(image) : { backgroundColor: colors[0] };
  return <View {...props} style={[ground, style]} />;
}
