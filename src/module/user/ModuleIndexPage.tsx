import { uncheckedRoute } from '@kelvra/platform';
import type { ScreenProps } from 'pre_box';
import { PageNavigator } from '@/shell';
import { RouteList } from '@/shell/RouteList';
import { routes } from './routes';

export default function ModuleIndexPage({ navigation }: ScreenProps) {
  const open = (routeName: string) => PageNavigator.push(navigation, uncheckedRoute(routeName));
  return <RouteList title="User Module" routes={routes} open={open} />;
}
