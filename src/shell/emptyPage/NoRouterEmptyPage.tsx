import { bundleName } from '@kelvra/platform';
import { PreColors, type ScreenProps } from 'pre_box';
import { StyleSheet } from 'react-native';
import { FocusPageContainer } from '@/component/page';
import { useBack } from '@/component/useBack';
import { UpdateNotice } from './UpdateNotice';

/** Stands in for a page that this version doesn't have. */
export default function NoRouterEmptyPage(props: ScreenProps) {
  const back = useBack(props, { to: 'pop' });
  return (
    <FocusPageContainer
      title={bundleName() === 'im' ? '温馨提示' : '系统异常'}
      tittleNoLine
      onTitleLeftClick={back}
      style={styles.page}
    >
      <UpdateNotice />
    </FocusPageContainer>
  );
}

const styles = StyleSheet.create({ page: { backgroundColor: PreColors.white } });
