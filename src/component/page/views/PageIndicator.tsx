import { PageIndicatorStatus, type PageState, type PageStatus } from 'dovra-design';
import { LoadingPicture, StateFace, stateFaces } from 'dovra-design/core';
import { PreDimens } from 'pre_box';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { bundleTraits } from '../../bundleTraits';

interface PageIndicatorProps extends PageState {
  onIndicatorPress?: (status: PageStatus) => void;
}

const isError = (status?: PageStatus) => status === PageIndicatorStatus.BUSINESS_ERROR;

/** The state of a page in place of its content. The strips beside the picture take no press. */
export function PageIndicator({ status, message, onIndicatorPress }: PageIndicatorProps) {
  if (status === PageIndicatorStatus.LOADING) {
    const isPicture = bundleTraits().busyView === 'picture';
    return (
      <StateFace
        isLoading
        picture={isPicture ? <LoadingPicture size={PreDimens.p300} /> : <ActivityIndicator size="large" />}
      />
    );
  }
  const face = status && stateFaces[status];
  const own = isError(status) ? { title: message, hint: undefined } : undefined;
  return (
    <View style={styles.page}>
      {face ? (
        <StateFace
          {...face}
          {...own}
          onPress={() => onIndicatorPress?.(status)}
          isRetry={status !== PageIndicatorStatus.NO_DATA}
          style={styles.column}
        />
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center' },
  column: {
    width: PreDimens.fill_width - PreDimens.p240,
    paddingHorizontal: 0,
    paddingBottom: PreDimens.p200,
  },
});
