import { UrlDispatcher } from '@/services';
import { RouteList } from '@/shell/RouteList';
import { routes } from './routes';

export default function ModuleIndexPage() {
  const open = (routeName: string) => UrlDispatcher.push(`rn://decoration/${routeName}`);
  return <RouteList title="Decoration Module" routes={routes} open={open} />;
}
