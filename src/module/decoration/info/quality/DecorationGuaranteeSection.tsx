/*
 * Presents the guarantees in four fixed cards: enforced rights, the guarantee fund with its film,
 * loans, and service after delivery. Sizes derive from the window's width, so the pictures keep
 * their proportions. The only action is the film's cover, which passes a link to the host.
 */
import { PreColors, PreDimens, PreTouchLayout } from 'pre_box';
import { Image, StyleSheet } from 'react-native';
import { FunNativeUtils } from '@/services';
import { DecorationHomeImages } from '../../res/DecorationHomeImages';
import { staticFile } from '../staticPicture';
import { Paragraph, PictureRows, StaticImage } from './parts';
import { Section, SectionCard } from './SectionCard';

const { fill_width: W } = PreDimens;
/**
 * The cover leaves p80 of the width free, shared by the margins of `video`. At a width of 375 with
 * p80 at 40 it measures 335 by 222.
 */
const cover = { width: W - PreDimens.p80, height: ((W - PreDimens.p80) * 222) / 335 };
/**
 * Half of what remains beside a gap of p46: with p46 at 23 and p80 at 40, (375 - 40 - 23) / 2 =
 * 156, which makes the height 110.
 */
const loanWidth = (W - PreDimens.p80 - PreDimens.p46) / 2;

/**
 * The link is put together at each press, not when the module loads. The title and the film's
 * address travel in its query.
 */
const playFund = () =>
  FunNativeUtils.skipToBannerDetail(
    `native://page_id=1?title=亿元置家保障金&url=${staticFile('file/guarantee_fund.mp4')}`,
  );

export const DecorationGuaranteeSection = () => (
  <Section>
    <SectionCard title="平台多频交易 强制维权" isTight>
      <Paragraph>
        施工方在平台上长期接单，每一单都关系到下一单。有这份约束，平台能为您强制维权，也让不合格的施工方没有立足之地。
      </Paragraph>
      <StaticImage name="icon_safeguard_legal_rights.png" height={(W * 238) / 375} style={styles.picture} />
    </SectionCard>
    <SectionCard title="亿元置家保障金 无忧置家 ">
      <Paragraph>Kelvra设立一亿元置家保障金。一旦您的权益受损，先行赔付，绝不让您一个人扛。</Paragraph>
      <StaticImage name="icon_security_payments.png" height={(W * 262) / 375} style={styles.picture} />
      <PreTouchLayout
        aria-label="播放视频"
        underlayColor={PreColors.transparent}
        onPress={playFund}
        style={styles.video}
      >
        <StaticImage name="icon_cover.png" {...cover} style={styles.cover} />
        <Image source={DecorationHomeImages.icon_play} style={styles.play} />
      </PreTouchLayout>
    </SectionCard>
    <SectionCard title=" 贷款支持">
      <Paragraph>与合作银行推出联名信用卡，提供家装贷款与免息分期，先住进喜欢的家，再慢慢还。</Paragraph>
      <PictureRows
        names={[1, 2, 3, 4].map((number) => `icon_loan_support_${number}.png`)}
        width={loanWidth}
        height={(loanWidth * 110) / 156}
        sentWidth={W - PreDimens.p75}
      />
    </SectionCard>
    <SectionCard title=" 交付闪电售后 无患舒心生活" isTight>
      <Paragraph>入住后的小毛病马上解决：在线提交快修，24小时内处理完成。</Paragraph>
      <StaticImage name="icon_after_sale.png" height={(W * 409) / 375} style={styles.picture} />
    </SectionCard>
  </Section>
);

/**
 * Used for the mark's size and for centring it, so both change together. At 50, on a cover of 335
 * by 222, it sits 142.5 from the left and 86 from the top.
 */
const playSize = PreDimens.p100;

const styles = StyleSheet.create({
  picture: { marginTop: PreDimens.p28 },
  video: { marginTop: PreDimens.p28, marginHorizontal: PreDimens.p40 },
  cover: { borderRadius: PreDimens.p8 },
  play: {
    position: 'absolute',
    left: (cover.width - playSize) / 2,
    top: (cover.height - playSize) / 2,
    width: playSize,
    height: playSize,
  },
});
