/*
 * Shows a single package with its larger picture, summary, style and selling points. The whole
 * record travels in the navigation parameters from the pressed card, so nothing is looked up or
 * loaded. The package can't be chosen from this page; it can only be left again.
 */
import { Picture } from 'dovra-design/core';
import type { ScreenProps } from 'pre_box';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { paramsOf } from '@/component/page/paramsOf';
import { useLandscape } from '@/component/page/useLandscape';
import { useBack } from '@/component/useBack';
import { visualColors } from '../visualConstants';
import { PackageSummary } from './PackageCardGrid';
import type { PackageRecord } from './PackageCatalogue';
import { PackageScreen } from './PackageScreen';

export default function SuitDetailPage(props: ScreenProps<{ detail?: PackageRecord }>) {
  // The record may be missing. Without it, or without a name in it, the page still shows its title
  // and the back arrow, so the user can get out.
  const { detail } = paramsOf(props);
  useLandscape({ hidesStatusBar: true });
  const back = useBack({ navigation: props.navigation }, { to: 'pop' });
  return (
    <PackageScreen title="套餐详情" onBack={back}>
      {detail?.setName && (
        <ScrollView style={styles.body} contentContainerStyle={styles.content}>
          <Picture source={{ uri: detail.picUrl }} style={styles.picture} />
          <View style={styles.texts}>
            <PackageSummary record={detail} />
            {detail.style !== '-' && <Text style={styles.text}>风格：{detail.style}</Text>}
            <Text style={styles.text}>{detail.sellingPoints}</Text>
          </View>
        </ScrollView>
      )}
    </PackageScreen>
  );
}

/**
 * The top margin keeps the content below the title, which the screen lays over its children.
 * Picture and texts stand side by side from a width of 736 (400 + 24 + 280 and twice 16 of
 * padding); in a narrower window the texts wrap below.
 */
const styles = StyleSheet.create({
  body: { marginTop: 60 },
  content: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'flex-start',
    justifyContent: 'center',
    gap: 24,
    padding: 16,
  },
  picture: { width: 400, maxWidth: '100%', height: 266, borderRadius: 10 },
  texts: { width: 280, gap: 14 },
  text: { fontSize: 14, lineHeight: 22, color: visualColors.lightText },
});
