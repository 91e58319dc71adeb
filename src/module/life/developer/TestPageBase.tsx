import { PreColors } from 'pre_box';
import { type ReactNode, useEffect, useState } from 'react';
import { View } from 'react-native';
import { PageLoading, usePageScope } from '@/component/page';
import { usePageFocus } from '@/component/page/FocusPageContainer';
import { Title } from '@/component/title';
import { lifeStyles } from '@/shared/life/lifeStyles';
import { useBack } from '../pageTools';

const loadingTime = 3000;

export function TestPageBase({
  navigation,
  children,
}: {
  navigation: Parameters<typeof useBack>[0];
  children: ReactNode;
}) {
  const back = useBack(navigation);
  const scope = usePageScope();
  const didFocus = usePageFocus();
  const [loadingEnd, setLoadingEnd] = useState(false);
  const [loadData] = useState(() => () => scope.after(loadingTime, () => setLoadingEnd(true)));
  useEffect(() => loadData(), [loadData]);
  return (
    <View style={lifeStyles.page}>
      <Title title="测试页面" noLine style={{ backgroundColor: PreColors.Grey.grey_16 }} onLeftClick={back} />
      {loadingEnd ? (
        <View style={[lifeStyles.fill, lifeStyles.centered]}>{children}</View>
      ) : (
        didFocus && <PageLoading refreshListener={loadData} />
      )}
    </View>
  );
}
