import type { ScreenProps } from 'pre_box';
import { loadScreen, TabPages } from '@/shell';
import { TabBar } from './TabBar';
import { tabs } from './tabs';

/** Begins with the first tab. */
export const preload = () => ({
  response: loadScreen(tabs.Home).then((screen) => screen.preload?.({}).response),
});

/** The main screens of the app, side by side. */
export default function HomeTab({ navigation }: ScreenProps) {
  return (
    <TabPages
      tabs={tabs}
      navigation={navigation}
      renderBar={(selected, select) => <TabBar selected={selected} select={select} />}
    />
  );
}
