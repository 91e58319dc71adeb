import { phoneOS } from '@kelvra/platform';
import { Colors } from 'dovra-design';
import { Picture } from 'dovra-design/core';
import { PreDimens } from 'pre_box';
import { StyleSheet, Text, View } from 'react-native';
import { ResImages } from '@/component/res';
import { looks } from '../components/looks';
import type { Album } from '../records';
import { BrowseCount } from './BrowseCount';
import { Cover } from './cards';
import { GallerySection, normalWeight } from './GallerySection';

interface AlbumHeaderProps {
  album: Album;
  count?: number;
  totalCount?: number;
  onExplain(): void;
}

export function AlbumHeader({ album, count, totalCount = 0, onExplain }: AlbumHeaderProps) {
  const { groupImage, groupName, groupAuthor, groupTagView, groupIntro } = album;
  return (
    <View>
      <Picture
        source={groupImage ? { uri: groupImage } : null}
        placeholder={phoneOS() === 'android' ? ResImages.default_img : null}
        resizeMode="cover"
        blurRadius={5}
        style={styles.band}
      />
      <View style={styles.names}>
        <Text style={[looks.name, styles.name]}>{groupName || '--'}</Text>
        {groupAuthor ? <Text style={looks.note}>{groupAuthor}</Text> : null}
        {groupTagView ? <Text style={[looks.note, styles.tags]}>{groupTagView}</Text> : null}
      </View>
      <Cover uri={groupImage} style={styles.thumbnail} />
      <View style={styles.count}>
        <BrowseCount count={count} />
      </View>
      {groupIntro ? (
        <GallerySection title="画集简介" iconName="hp_hjjj" titleStyle={normalWeight} action={onExplain}>
          <Text numberOfLines={2} onPress={onExplain} style={styles.intro}>
            {groupIntro}
          </Text>
        </GallerySection>
      ) : null}
      <Text style={[looks.name, styles.total]}>全部作品({totalCount})</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  band: { width: '100%', height: PreDimens.p278, overflow: 'hidden' },
  names: {
    alignItems: 'center',
    gap: PreDimens.p12,
    paddingTop: PreDimens.p100,
    paddingHorizontal: PreDimens.p28,
  },
  name: { fontSize: PreDimens.p44 },
  tags: { color: Colors.Gold },
  thumbnail: {
    position: 'absolute',
    top: PreDimens.p140,
    alignSelf: 'center',
    width: PreDimens.p200,
    height: PreDimens.p200,
    borderWidth: 2,
    borderColor: Colors.White,
    borderRadius: PreDimens.p12,
    overflow: 'hidden',
  },
  count: { position: 'absolute', top: PreDimens.p224, right: PreDimens.p18 },
  intro: { fontSize: PreDimens.p28, lineHeight: PreDimens.p48, color: 'black' },
  total: { marginVertical: PreDimens.p20, textAlign: 'center' },
});
