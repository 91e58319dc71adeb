import { Press } from 'dovra-design/core';
import { PreDimens } from 'pre_box';
import { StyleSheet, View } from 'react-native';
import { FunNativeUtils } from '@/services';
import { Photo } from '@/shared/life/Photo';
import type { PostPicture } from '@/shared/life/records';
import { pictureSide } from './postRules';

export function PostImageGrid({ data, isDetail }: { data?: PostPicture[] | null; isDetail?: boolean }) {
  const pictures = data?.filter(({ smallImage }) => smallImage) ?? [];
  const side = pictureSide(pictures.length);
  const gotoImageBrowser = (index: number) =>
    FunNativeUtils.redirectLookBigImg(
      JSON.stringify({
        index,
        imgListBeen: pictures.map(({ bigImage }) => ({
          roomName: '',
          imgUrl: bigImage,
          roomPraise: '',
          brandPraise: '',
        })),
        ...(isDetail ? { showTabbar: true } : { showTabbar: false, openFrom: '我秀我家' }),
      }),
    );
  return (
    <View style={styles.grid}>
      {pictures.map(({ smallImage }, index) => (
        <Press key={smallImage} aria-label="查看大图" guard={500} onPress={() => gotoImageBrowser(index)}>
          <Photo uri={smallImage} style={{ width: side, height: side, borderRadius: PreDimens.p2 }} />
        </Press>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({ grid: { flexDirection: 'row', flexWrap: 'wrap', gap: PreDimens.p14 } });
