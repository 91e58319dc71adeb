/*
 * Fetches customers' stories and shows them as a grid of film covers between a top and a bottom
 * picture. InfoPage runs `load` and gives the answer to the render function, which hands the
 * bottom picture to InfoScroll and lays out the rest itself. Each entry of `resourceList` becomes
 * a card, and a press on its cover sends the story on to `playStory`.
 */
import { Picture, Press } from 'dovra-design/core';
import { PreDimens, type ScreenProps } from 'pre_box';
import { Image, StyleSheet, Text, View } from 'react-native';
import { ask } from '@/services';
import { Page } from '@/services/tracking';
import { InfoPage } from './InfoPage';
import { InfoScroll } from './InfoScroll';
import { InfoService, type Story } from './InfoService';
import type { SharedPage } from './InfoShareSheet';
import playMark from './images/play.png';
import { ProportionImage } from './ProportionImage';
import { playStory } from './playStory';
import { brandThumbnail } from './staticPicture';

/**
 * Used three times: as the title, as the name under which Page tracks the visit, and as the
 * `openFrom` of each film played from here.
 */
const name = '首席交付官';

const share = (): SharedPage => ({
  page: 'WebUserStoryPage',
  title: '23省，400余楼盘，已为逾20万业主提供家装方案',
  desc: '快来听听业主们的真实评价',
  url: brandThumbnail(),
});

/**
 * The label's box stays even when a story has no label, so the names below line up across a row.
 */
const StoryCard = (story: Story) => (
  <View style={styles.story}>
    <Press aria-label={`播放：${story.resourceName}`} onPress={() => playStory(story, name)}>
      <Picture source={{ uri: story.coverImage }} style={styles.cover} />
      <Image source={playMark} style={styles.play} />
    </Press>
    <View style={styles.label}>
      {story.label ? <Picture source={{ uri: story.label }} style={styles.labelPicture} /> : null}
    </View>
    <Text numberOfLines={2} style={styles.name}>
      {story.resourceName}
    </Text>
  </View>
);

/**
 * `resourceName` is the key of a card, so two stories in one answer must not share it. Without a
 * `resourceList` the grid is simply empty between the two pictures.
 */
const UserStoryPage = ({ navigation }: ScreenProps) => (
  <InfoPage
    navigation={navigation}
    title={name}
    load={() => ask(InfoService.queryUserStory, null)}
    share={share}
  >
    {({ topImage, resourceList, bottomImage }) => (
      <InfoScroll last={bottomImage}>
        <ProportionImage {...topImage} />
        <View style={styles.grid}>
          {resourceList?.map((story) => (
            <StoryCard key={story.resourceName} {...story} />
          ))}
        </View>
      </InfoScroll>
    )}
  </InfoPage>
);

export default Page({ name })(UserStoryPage);

/**
 * Both the cover's style and the place of the play mark use this size. With p326 at 163 and p150
 * at 75, the mark sits (163 - 75) / 2 = 44 from the left.
 */
const coverSize = { width: PreDimens.p326, height: PreDimens.p340 };
const labelSize = { width: PreDimens.p180, height: PreDimens.p40 };

/**
 * `columnGap` parts only the cards within a row; the space between rows comes from the
 * `marginBottom` of `story`.
 */
const styles = StyleSheet.create({
  grid: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    columnGap: PreDimens.p34,
    width: PreDimens.fill_width - PreDimens.p60,
    marginHorizontal: PreDimens.p30,
    paddingTop: PreDimens.p30,
  },
  story: { width: PreDimens.p326, marginBottom: 30 },
  cover: { ...coverSize, borderRadius: PreDimens.p16 },
  play: {
    position: 'absolute',
    left: (coverSize.width - PreDimens.p150) / 2,
    top: (coverSize.height - PreDimens.p150) / 2,
    width: PreDimens.p150,
    height: PreDimens.p150,
  },
  label: { ...labelSize, marginTop: PreDimens.p22 },
  labelPicture: labelSize,
  name: { marginTop: PreDimens.p16, fontSize: PreDimens.p28, color: '#423F3D' },
});
