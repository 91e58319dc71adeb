import { NavigationBar, PageContainer } from 'dovra-design';
import { PreStyles } from 'pre_box';
import { type ReactNode, useState } from 'react';
import { ScrollView, View } from 'react-native';
import { BarMetrics } from '@/component/title';
import { useEvent } from '@/services/bus/useEvent';

interface FadingTitleViewProps {
  title: string;
  isLoading: boolean;
  onRetry(): void;
  onBack(): void;
  children: ReactNode;
}

const TITLE_OFFSET = 5;
/** A phone may report a status bar without height. */
const fadeDistance = BarMetrics.statusBarHeight || 1;
const lastChange = Math.max(fadeDistance, TITLE_OFFSET + 1);

/** Scrolling content whose header picture runs under a title bar that fades in. */
export function FadingTitleView({ title, isLoading, onRetry, onBack, children }: FadingTitleViewProps) {
  const [yOffset, setYOffset] = useState(0);
  const [isLogInDue, setIsLogInDue] = useState(false);
  useEvent('logInDue', () => setIsLogInDue(true));
  const retry = () => {
    setIsLogInDue(false);
    onRetry();
  };
  const hasTitle = yOffset > TITLE_OFFSET;
  const opacity = Math.min(1, Math.max(0, yOffset / fadeDistance));
  return (
    <View style={PreStyles.container}>
      <NavigationBar
        title={hasTitle ? title : ''}
        type={hasTitle ? 'normal' : 'simple'}
        gradient={!isLoading}
        noLine
        onLeftClick={onBack}
        style={{ backgroundColor: `rgba(255, 255, 255, ${opacity})` }}
      />
      <PageContainer
        indicator={isLoading ? (isLogInDue ? 'business_error' : 'loading') : 'success'}
        pressWhileLoading
        onIndicatorPress={retry}
      >
        <ScrollView
          showsVerticalScrollIndicator={false}
          keyboardShouldPersistTaps="handled"
          scrollEventThrottle={1}
          onScroll={({ nativeEvent }) => setYOffset(Math.min(nativeEvent.contentOffset.y, lastChange))}
        >
          {children}
        </ScrollView>
      </PageContainer>
    </View>
  );
}
