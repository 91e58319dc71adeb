import { PreColors, type ScreenProps } from 'pre_box';
import { type ReactNode, useEffect, useState } from 'react';
import { View } from 'react-native';
import { PageLoading, usePageScope } from '@/component/page';
import { usePageFocus } from '@/component/page/FocusPageContainer';
import { Title } from '@/component/title';
import { useBack } from '@/component/useBack';
import { lifeStyles } from '@/shared/life/lifeStyles';

const loadingTime = 3000;

export function TestPageBase({ children, ...props }: ScreenProps & { children: ReactNode }) {
  const back = useBack(props, { to: 'pop' });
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
