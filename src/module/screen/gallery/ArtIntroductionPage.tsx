import { PreDimens, type ScreenProps } from 'pre_box';
import { StyleSheet } from 'react-native';
import { paramsOf } from '@/component/page/paramsOf';
import { HtmlFrame } from '@/component/web/HtmlFrame';
import { ScreenPage } from '../components/ScreenPage';

const documentOf = (body: string) => `<!doctype html><html><head>
<meta charset="UTF-8">
<meta name="referrer" content="no-referrer">
<style>
img { width: ${PreDimens.fill_width - PreDimens.p32}px }
* { font-size: 15px; color: #423F3D; line-height: 25px; text-align: justify }
body { font-family: sans-serif }
</style></head><body>${body}</body></html>`;

export default function ArtIntroductionPage(props: ScreenProps<{ text?: string }>) {
  const { text } = paramsOf(props);
  return (
    <ScreenPage navigation={props.navigation} title="画集详解">
      <HtmlFrame html={documentOf(text ?? '')} style={styles.view} />
    </ScreenPage>
  );
}

const styles = StyleSheet.create({ view: { flex: 1, backgroundColor: 'transparent' } });
