import { Dimens } from 'dovra-design';
import { Picture, Press } from 'dovra-design/core';
import { PreStyles } from 'pre_box';
import { Image, StyleSheet, Text, View } from 'react-native';
import { GradientView } from '@/component/basic/GradientView';
import type { SubjectArticle } from '../SpecialSubjectApi';
import { SpecialSubjectImages } from '../SpecialSubjectImages';
import { subjectStyles } from './subjectStyles';

interface SubjectArticleItemProps {
  article: SubjectArticle;
  onPress(article: SubjectArticle): void;
}

export const SubjectArticleItem = ({ article, onPress }: SubjectArticleItemProps) => (
  <Press onPress={() => onPress(article)} style={subjectStyles.row}>
    <View style={styles.cover}>
      <Picture source={{ uri: article.coverUrl }} style={StyleSheet.absoluteFill} />
      <GradientView
        color={['rgba(0,0,0,0)', 'rgba(0,0,0,0.6)']}
        start={{ x: 0, y: 0 }}
        end={{ x: 0, y: 1 }}
        style={[PreStyles.rowCenter, styles.strip]}
      >
        <Image source={SpecialSubjectImages.browse} style={subjectStyles.icon} />
        <Text style={PreStyles.tvNormalWhite}>{article.browseCount ?? 0}</Text>
      </GradientView>
    </View>
    <Text style={subjectStyles.title}>{article.title}</Text>
    <Text numberOfLines={2} style={subjectStyles.text}>
      {article.summary}
    </Text>
  </Press>
);

const styles = StyleSheet.create({
  cover: { height: Dimens.p380, justifyContent: 'flex-end', borderRadius: Dimens.p12, overflow: 'hidden' },
  strip: { height: Dimens.p70, justifyContent: 'flex-end', paddingHorizontal: Dimens.p20 },
});
