import { Gradient, type GradientProps } from '@kelvra/platform';

interface GradientViewProps extends Omit<GradientProps, 'colors'> {
  color?: GradientProps['colors'];
}

/** A box on a background that fades from light grey to white, or between colours of its own. */
export const GradientView = ({
  color = ['#F5F5F5', '#FFFFFF'],
  start = { x: 0, y: 0 },
  end = { x: 0, y: 1 },
  ...props
}: GradientViewProps) => <Gradient {...props} colors={color} start={start} end={end} />;
