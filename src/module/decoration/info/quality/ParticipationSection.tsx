import { PreColors, PreDimens, PreStyles, PreTouchLayout } from 'pre_box';
import { Image, StyleSheet, Text, View } from 'react-native';
import { FunNativeUtils } from '@/services';
import { DecorationHomeImages } from '../../res/DecorationHomeImages';
import { staticFile } from '../staticPicture';
import { Carousel, Paragraph, PictureRows, StaticImage } from './parts';
import { Section, SectionCard } from './SectionCard';

const { fill_width: W, p40, p80 } = PreDimens;
const color = PreColors.orange_10;
const giftWidth = (W - p80 - PreDimens.p46) / 2;

const neighbours = Array.from({ length: 9 }, (_, index) => `newlife${index + 1}.jpg`);
const gifts = [
  ['为每位用户提供', '专属家装回忆相册'],
  ['有机会入选', '年度Kelvra生活人物志'],
];

const playCamera = () =>
  FunNativeUtils.skipToBannerDetail(
    `native://page_id=1?title=小Kel帮帮帮&url=${staticFile('staticImage/%E6%91%84%E5%83%8F%E5%A4%B4%E4%BD%93%E9%AA%8C.mp4')}`,
  );

export const ParticipationSection = () => (
  <Section>
    <SectionCard title="开工仪式" color={color}>
      <Paragraph>
        您的家开工那天，我们为您准备一场开工仪式；整个小区集中开工时，还有更热闹的开工盛典。仪式是开始，精工细作、高效交付才是我们的承诺。
      </Paragraph>
    </SectionCard>
    <SectionCard title="青禾美术馆·艺术家之夜" color={color}>
      <Paragraph>同期开工的业主受邀走进青禾美术馆，与艺术家面对面，为新家挑一幅喜欢的画。</Paragraph>
      <PictureRows
        names={[1, 2, 3, 4].map((number) => `activi${number}.jpg`)}
        width={PreDimens.p314}
        height={PreDimens.p220}
        sentWidth={W / 2}
      />
    </SectionCard>
    <SectionCard title="巩义新生活·好邻居筑造家活动" color={color}>
      <Paragraph>同一小区的业主一起开工、一起见证。一场开工典礼，让邻居从装修时就成了朋友。</Paragraph>
      <Carousel names={neighbours} />
    </SectionCard>
    <SectionCard title="实时监控" color={color} isTight>
      <Paragraph>开工后，工地装上全景摄像头。您在App里24小时都能看到现场，人不在，心也踏实。</Paragraph>
      <StaticImage name="yourjoin1.png" width={W - p80} height={PreDimens.p480} style={styles.camera} />
      <View style={[PreStyles.line, styles.line]} />
      <PreTouchLayout onPress={playCamera}>
        <View style={styles.link}>
          <Text style={styles.linkText}>短视频了解一下</Text>
          <Image source={DecorationHomeImages.arrow_right_one} style={styles.arrow} />
        </View>
      </PreTouchLayout>
    </SectionCard>
    <SectionCard title="打分由您决策" color={color} isTight>
      <Paragraph>每个阶段完工，由您为合作方打星。您的评价，决定他们的质保金扣留多少。</Paragraph>
      <StaticImage name="yourjoin2.png" height={PreDimens.p686} style={styles.rating} />
    </SectionCard>
    <SectionCard title="您的更多权益在路上" color={color}>
      <Paragraph>更多专属权益，正在向您走来。</Paragraph>
      <PictureRows
        names={['yourjoin5.png', 'yourjoin6.png']}
        width={giftWidth}
        height={(giftWidth * 110) / 156}
        sentWidth={W / 2}
      />
      <View style={styles.gifts}>
        {gifts.map((lines) => (
          <Text key={lines[0]} style={styles.gift}>
            {lines.join('\n')}
          </Text>
        ))}
      </View>
    </SectionCard>
  </Section>
);

const styles = StyleSheet.create({
  camera: { marginTop: p40, marginHorizontal: p40, borderRadius: PreDimens.p8 },
  line: { marginTop: p40, marginHorizontal: p40 },
  link: { flexDirection: 'row', height: PreDimens.p108, alignItems: 'center', justifyContent: 'center' },
  linkText: { fontSize: PreDimens.p28, color: PreColors.tvGray },
  arrow: { width: PreDimens.p12, height: PreDimens.p20, marginLeft: PreDimens.p12 },
  rating: { marginTop: PreDimens.p28, marginLeft: PreDimens.p20 },
  gifts: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    marginTop: p40,
    marginHorizontal: p40,
  },
  gift: {
    width: giftWidth,
    fontSize: PreDimens.p28,
    lineHeight: PreDimens.p40,
    fontWeight: 'bold',
    textAlign: 'center',
    color: PreColors.greyishBrown,
  },
});
