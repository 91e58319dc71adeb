import { Colors, PageContainer } from 'dovra-design';
import type { Navigation } from 'pre_box';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { leavePage } from '@/component/leavePage';
import { usePageScope } from '@/component/page';
import { Title } from '@/component/title/Title';
import { useBackPressed } from '@/component/useBackPressed';

interface ScreenPageProps {
  navigation: Navigation<object>;
  title: string;
  /** By default one page back, or out of the bundle from its first page. */
  onBack?(): void;
  /** For a back key that differs from the title's arrow. */
  onBackKey?(): void;
  right?: { text: string; onPress(): void };
  noLine?: boolean;
  isGrey?: boolean;
  /** Without any, as after a link that lacks its params, the page says that there are no data. */
  children?: ReactNode;
}

export function ScreenPage({
  navigation,
  title,
  onBack,
  onBackKey,
  right,
  noLine,
  isGrey,
  children,
}: ScreenPageProps) {
  const scope = usePageScope();
  const back = () => scope.leave(onBack ?? (() => leavePage(navigation)));
  useBackPressed(navigation, onBackKey ? () => scope.leave(onBackKey) : back);
  return (
    <View style={[styles.page, isGrey && styles.grey]}>
      <Title
        title={title}
        onLeftClick={back}
        noLine={noLine}
        style={styles.bar}
        isRightShow={Boolean(right)}
        rightShowType="text"
        rightText={right?.text}
        rightTextStyle={styles.right}
        onRightClick={right?.onPress}
      />
      {children || <PageContainer indicator={{ status: 'no_data' }} />}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.White },
  grey: { backgroundColor: Colors.LightGrey },
  bar: { backgroundColor: Colors.White },
  right: { fontSize: 16, color: Colors.Orange },
});
