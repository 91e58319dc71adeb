import { hidden } from '@kelvra/platform';
import { Colors, PageContainer } from 'dovra-design';
import type { ScreenProps } from 'pre_box';
import { useMemo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useLoad } from '@/component/load';
import { useBack } from '@/component/useBack';
import { useEvent } from '@/services/bus/useEvent';
import { looks } from '../components/looks';
import type { Screen } from '../records';
import { isApproved } from '../service/screens';
import { UserScreenService } from '../service/UserScreenService';
import { MyScreenTitle, tabNames } from './MyScreenTitle';
import { PlayingTab } from './PlayingTab';
import { CollectionTab, PurchasedTab } from './paintingTabs';
import { UploadTab } from './UploadTab';

interface TabsProps {
  screens?: Screen[];
  page: number;
  retry(): void;
  refresh(): void;
}

/** All four tabs stay mounted, each with its own list and scroll position. */
function Tabs({ screens, page, retry, refresh }: TabsProps) {
  const tabs = useMemo(() => {
    const screenList = screens?.filter(isApproved) ?? [];
    const whyNone = screens ? (screens.length ? 'underReview' : 'noScreen') : 'unknownScreens';
    return [
      <PlayingTab
        key="playing"
        screenList={screenList}
        emptyKind={whyNone}
        retry={retry}
        refresh={refresh}
      />,
      <PurchasedTab key="purchased" />,
      <CollectionTab key="collection" />,
      <UploadTab key="uploads" emptyKind={screens && !screenList.length ? whyNone : 'uploads'} />,
    ];
  }, [screens, retry, refresh]);
  return (
    <View style={looks.fill}>
      {tabs.map((tab, index) => (
        <View
          key={tabNames[index]}
          aria-hidden={index !== page}
          style={[StyleSheet.absoluteFill, index !== page && hidden]}
        >
          {tab}
        </View>
      ))}
    </View>
  );
}

export default function MyScreenPage({ navigation }: ScreenProps) {
  const back = useBack({ navigation }, { to: 'host' });
  const [page, setPage] = useState(0);
  // Purchases and the collection don't need a screen, so the tabs open after a failure too.
  const list = useLoad(UserScreenService.queryScreenList, [], { failure: () => ({ status: 'success' }) });
  useEvent('deviceListRefresh', () => list.refresh());
  return (
    <View style={styles.page}>
      <MyScreenTitle page={page} jump={setPage} disable={list.status === 'loading'} onLeftClick={back} />
      <PageContainer indicator={list}>
        <Tabs screens={list.data} page={page} retry={list.retry} refresh={list.refresh} />
      </PageContainer>
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: Colors.LightGrey } });
