import { Colors, Dimens } from 'dovra-design';
import { Picture } from 'dovra-design/core';
import { PreColors, PreStyles } from 'pre_box';
import { Image, StyleSheet, Text, View } from 'react-native';
import type { SpecialSubject } from '../SpecialSubjectApi';
import { SpecialSubjectImages } from '../SpecialSubjectImages';
import { subjectStyles } from './subjectStyles';

export const SpecialSubjectHeader = ({
  subject,
  tagItems,
}: {
  subject: SpecialSubject;
  tagItems: string[];
}) => (
  <View style={styles.header}>
    <View style={PreStyles.space_between}>
      <View style={styles.left}>
        <Image source={SpecialSubjectImages.subject_icon} style={styles.icon} />
        <Text style={[subjectStyles.title, styles.name]}>{subject.name}</Text>
        <View style={styles.tags}>
          {tagItems.map((tag) => (
            <Text key={tag} style={styles.tag}>
              # {tag}
            </Text>
          ))}
        </View>
      </View>
      <Picture source={{ uri: subject.headImage }} style={styles.picture} />
    </View>
    <Text style={subjectStyles.text}>{subject.desc}</Text>
  </View>
);

const styles = StyleSheet.create({
  header: { padding: Dimens.p30, marginBottom: Dimens.p20, backgroundColor: Colors.White },
  left: { width: Dimens.fill_width - Dimens.p250 },
  icon: { width: Dimens.p150, height: Dimens.p48 },
  name: { fontSize: Dimens.p38 },
  tags: { flexDirection: 'row', flexWrap: 'wrap', gap: Dimens.p12, marginVertical: Dimens.p16 },
  tag: {
    paddingHorizontal: Dimens.p14,
    borderRadius: Dimens.p8,
    fontSize: Dimens.p22,
    lineHeight: Dimens.p40,
    color: Colors.LightDark,
    backgroundColor: PreColors.gray_five,
  },
  picture: { width: Dimens.p160, height: Dimens.p160, borderRadius: Dimens.p16 },
});
