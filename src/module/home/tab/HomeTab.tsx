import type { ScreenProps } from 'pre_box';
import { TabPages } from '@/shell';
import { TabBar } from './TabBar';
import { tabs } from './tabs';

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
