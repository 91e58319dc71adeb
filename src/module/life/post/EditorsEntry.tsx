import { Press } from 'dovra-design/core';
import { PreDimens } from 'pre_box';
import { memo } from 'react';
import { Image, StyleSheet, Text, View } from 'react-native';
import { FunNativeUtils } from '@/services';
import { Avatar } from '@/shared/life/Avatar';
import { lifeStyles } from '@/shared/life/lifeStyles';
import { Photo } from '@/shared/life/Photo';
import type { ShareOrderPost } from '@/shared/life/records';
import { LikeButton } from '../IconButton';
import { LifeImages } from '../LifeImages';
import { HomeSunRowStyles } from './PostView';
import { praiseOf } from './postRules';
import type { PostActions } from './usePostActions';

export const OrnateHeading = ({ text }: { text: string }) => (
  <View style={[lifeStyles.line, lifeStyles.centered]}>
    <Image source={LifeImages.ornament} style={lifeStyles.icon} />
    <Text style={lifeStyles.heading}>{text}</Text>
    <Image source={LifeImages.ornament} style={[lifeStyles.icon, styles.mirrored]} />
  </View>
);

export const EditorsEntry = memo(function EditorsEntry({
  post,
  actions,
}: {
  post: ShareOrderPost;
  actions: PostActions;
}) {
  if (!post.buildingTopicData) return null;
  const { openPage, headImgData, authorImg, author, clickCount } = post.buildingTopicData;
  return (
    <View style={HomeSunRowStyles.rowItem}>
      <OrnateHeading text="文章" />
      <Press
        aria-label="阅读文章"
        guard={1000}
        onPress={() => openPage && FunNativeUtils.redirectWebPage(openPage)}
      >
        <Photo uri={headImgData?.bigImage} style={styles.picture} />
      </Press>
      <View style={[lifeStyles.line, styles.info]}>
        <Avatar uri={authorImg} size={24} />
        <Text style={[lifeStyles.note, lifeStyles.fill]}>{author}</Text>
        <LikeButton {...praiseOf(post)} onPress={() => actions.praise(post)} />
        <Image source={LifeImages.page_view} style={lifeStyles.icon} />
        <Text style={lifeStyles.note}>{clickCount ?? 0}</Text>
      </View>
    </View>
  );
});

const styles = StyleSheet.create({
  mirrored: { transform: [{ scaleX: -1 }] },
  picture: { width: '100%', height: PreDimens.p360 },
  info: { paddingBottom: PreDimens.p16 },
});
