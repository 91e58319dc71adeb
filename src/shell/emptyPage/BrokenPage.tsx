import { StateFace, stateFaces } from 'dovra-design/core';
import { PreColors, type ScreenProps } from 'pre_box';
import { StyleSheet } from 'react-native';
import { FocusPageContainer } from '@/component/page';
import { useBack } from '@/component/useBack';

interface BrokenPageProps extends Pick<ScreenProps, 'navigation'> {
  onRetry(): void;
}

/** Stands in for a page that broke, and that may have left a dead `backPressed` behind. */
export function BrokenPage({ navigation, onRetry }: BrokenPageProps) {
  const back = useBack({ navigation }, { to: 'pop' });
  return (
    <FocusPageContainer tittleNoLine onTitleLeftClick={back} style={styles.page}>
      <StateFace {...stateFaces.business_error} title="页面出错了，非常抱歉！" onPress={onRetry} isRetry />
    </FocusPageContainer>
  );
}

const styles = StyleSheet.create({ page: { backgroundColor: PreColors.white } });
