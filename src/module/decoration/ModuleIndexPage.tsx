import { UrlDispatcher } from '@/services';
import { routeLink } from '@/services/link/routeLink';
import { RouteList } from '@/shell/RouteList';
import { routes } from './routes';

export default function ModuleIndexPage() {
  const open = (routeName: string) =>
    UrlDispatcher.push(routeLink('decoration', routeName as RouteNames['decoration']));
  return <RouteList title="Decoration Module" routes={routes} open={open} />;
}
