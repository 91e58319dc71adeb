/*
 * Renders the cards that stand under a stage's own card on the decoration home, picked by the
 * stage's node id. `Sections` looks the id up in `sections`, renders what it finds there and
 * closes with the banner. The parts of a group get the same `home` and `content`, and each decides
 * alone whether it has enough data, returning null if not, so the groups hold no conditions.
 * Nothing is stored here: data comes in through the props, and presses go out through `exits`,
 * which get `home`, or through `UrlDispatcher`.
 */
import { maxFontSizeMultiplier } from '@kelvra/platform';
import { Button } from 'dovra-design';
import { Picture, Press } from 'dovra-design/core';
import { PreColors, PreDimens } from 'pre_box';
import type { ComponentType } from 'react';
import { Image, ScrollView, StyleSheet, Text, View } from 'react-native';
import { amount } from '@/component/common/money/amount';
import { Stars } from '@/component/rating/Stars';
import { ResImages } from '@/component/res';
import { UrlDispatcher } from '@/services';
import { HomeFrameConst } from '../../mainFrame/HomeFrameConst';
import type { FrameContent } from '../../mainFrame/MainFrame';
import { DecorationHomeImages } from '../../res/DecorationHomeImages';
import type { FrameHomeState, HomeView } from '../HomeView';
import { Card } from './Card';
import { exits } from './exits';
import { canChooseDesign } from './stages';

/**
 * Both fields are passed on by spreading, so a field added here reaches the sections without a
 * change to the groups.
 */
interface SectionProps {
  home: HomeView<FrameHomeState>;
  /**
   * Parts of it can be missing, hence the optional chaining and the `?? {}` in the sections.
   */
  content: FrameContent;
}

const { NODE_ID } = HomeFrameConst;

/**
 * One type for single cards and for groups, which lets `Comments` be a part of a group and also
 * stand in for one.
 */
type Section = ComponentType<SectionProps>;

const money = (value: number) => amount(value, { grouped: true, prefix: '¥' });

/** How many characters of full size a third of the card holds. */
const fullSizeLength = 9;

/**
 * `write` runs only for a known value, and its whole result is measured, unit included: 12 written
 * as `12个` counts as 3 characters. The name is also the React key, so the names in one row have to
 * differ.
 */
type Figure = [name: string, value: number | null | undefined, write: (value: number) => string];

/** Figures side by side, each over its name. The longest one sets the size of all; an unknown one is left out. */
const Figures = (props: { figures: Figure[] }) => {
  // Only null and undefined drop out. A 0 is a known value and stays, so an order with nothing
  // paid yet still shows that figure.
  const figures = props.figures.flatMap(([name, value, write]) =>
    value == null ? [] : [[name, write(Number(value))] as const],
  );
  // Both callers make sure that one figure is known, by testing `userNum` or `totalPrice` first.
  // With none, `Math.max` would get no arguments and return -Infinity.
  const longest = Math.max(...figures.map(([, value]) => value.length));
  // Below 1 the text is too long for full size, above 1 there is space to spare. A longest text of
  // 12 characters gives 9 / 12 = 0.75, one of 6 gives 1.5.
  const room = fullSizeLength / longest;
  // Shrinks but never enlarges: 0.75 gives three quarters of `p36`, while 1.5 stays at `p36`.
  const fontSize = PreDimens.p36 * Math.min(1, room);
  // Spare space goes to the user's system font setting: at 1.5 the text may grow by half, if the
  // app's general limit allows that much. At 0.75 the cap is 1, so that enlarged system text can't
  // undo the shrinking and be cut off on its single line.
  const fontScale = Math.min(maxFontSizeMultiplier, Math.max(1, room));
  return (
    <View style={styles.figures}>
      {figures.map(([name, value]) => (
        <View key={name} style={styles.figure}>
          <Text numberOfLines={1} maxFontSizeMultiplier={fontScale} style={[styles.value, { fontSize }]}>
            {value}
          </Text>
          <Text style={styles.small}>{name}</Text>
        </View>
      ))}
    </View>
  );
};

/**
 * `userNum` decides for the whole card: if it is missing or 0, nothing shows, even when the other
 * two numbers are known.
 */
const AboutUs: Section = ({ content: { aboutUsInfo } }) =>
  aboutUsInfo?.userNum ? (
    <Card heading="值得托付的理由">
      <Figures
        figures={[
          ['服务省份', aboutUsInfo.provinceNum, (provinces) => `${provinces}个`],
          ['合作楼盘', aboutUsInfo.projectNum, (projects) => `${projects}个`],
          ['安心入住', aboutUsInfo.userNum, (homes) => `${amount(homes, { grouped: true })}家`],
        ]}
      />
    </Card>
  ) : null;

/**
 * An entry needs no more than its text to be shown: missing pictures are given as a null source
 * with a placeholder, and a missing star count becomes 0.
 */
const Comments: Section = ({ home, content: { aboutUsInfo } }) => {
  // Null entries and those without words go first, since the text is also the item's key. Testing
  // the filtered list below prevents a card with a heading and no comments.
  const comments = aboutUsInfo?.commentList?.filter((entry) => entry?.comment) ?? [];
  return comments.length ? (
    <Card heading="业主说">
      <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.comments}>
        {comments.map(({ userName, headImgUrl, projectName, comment, starNum = 0, imgList }) => (
          <View key={comment} style={styles.comment}>
            <Picture
              source={imgList?.[0] ? { uri: imgList[0] } : null}
              placeholder={DecorationHomeImages.default_image}
              style={styles.commentPicture}
            />
            <View style={styles.row}>
              <Picture
                source={headImgUrl ? { uri: headImgUrl } : null}
                placeholder={ResImages.default_head}
                style={styles.face}
              />
              <View style={styles.owner}>
                <Text style={styles.name}>{userName}</Text>
                <Text numberOfLines={1} style={styles.small}>
                  {projectName}
                </Text>
              </View>
              <Stars
                value={starNum}
                lit={DecorationHomeImages.icon_star_active}
                unlit={DecorationHomeImages.icon_star_default}
                size={PreDimens.p22}
                gap={0}
              />
            </View>
            <Text numberOfLines={3} style={styles.words}>
              {comment}
            </Text>
          </View>
        ))}
      </ScrollView>
      <Press onPress={() => exits.comments(home)} style={styles.allComments}>
        <Text style={styles.small}>全部评论</Text>
      </Press>
    </Card>
  ) : null;
};

/** The selection that the owner left off with, as long as the order can still take it. */
const Draft: Section = ({ home, content }) => {
  const { solutionDraftInfo, solutionInfo, masterOrderInfo } = content;
  const isOrdered = solutionDraftInfo?.draftProgress === 1;
  // This check goes through `confirmBlockType`, so in the delivery stage, which shares this card,
  // a chosen solution with a filled `deliveryInfo` hides it.
  const canChoose = canChooseDesign(content, home.state.houseInfo);
  // A `paidMoney` of 0, null or undefined counts alike as nothing paid and hides the card.
  if (!solutionDraftInfo || isOrdered || !canChoose || !masterOrderInfo?.paidMoney) return null;
  // Label and action are picked as a pair, so the button can't say one thing and do the other.
  const [label, exit] = solutionInfo?.solutionId
    ? ['换成它', exits.replaceDesign]
    : ['用它装新家', exits.createOrder];
  return (
    <Card heading="您上次挑选的方案">
      <View style={styles.row}>
        <Image source={DecorationHomeImages.icon_design_ing} style={styles.mark} />
        <View style={styles.owner}>
          <Text style={styles.name}>房间与商品都为您留着</Text>
          <Text style={styles.small}>确认后就按它装新家</Text>
        </View>
        <Button onPress={() => exit(home)} titleStyle={styles.buttonText} style={styles.button}>
          {label}
        </Button>
      </View>
    </Card>
  );
};

const Price: Section = ({ content: { masterOrderInfo } }) => {
  const { totalPrice, paidMoney, unpaidMoney } = masterOrderInfo ?? {};
  // A total of 0 ends here too, which keeps the bar's width below from being a division by zero.
  if (!totalPrice) return null;
  // An unknown `paidMoney` drops the bar along with its figure, while 0 leaves an empty track.
  // 30000 paid of 120000 fills 25%, and paying more than the total stops at 100%.
  return (
    <Card heading="方案价格">
      <Figures
        figures={[
          ['全屋总价', totalPrice, money],
          ['已支付', paidMoney, money],
          ['待支付', unpaidMoney, money],
        ]}
      />
      {paidMoney == null ? null : (
        <View style={styles.track}>
          <View style={[styles.paid, { width: `${Math.min(100, (paidMoney / totalPrice) * 100)}%` }]} />
        </View>
      )}
    </Card>
  );
};

/** What the order's member grade gives, once the owner has any rights. */
const Rights: Section = ({ home, content: { masterOrderInfo } }) => {
  // `showHouse` sets this to null when another house is selected, so the card goes away instead of
  // offering the former order's rights.
  const { rightMine } = home.state;
  if (!rightMine) return null;
  // The first row is there whenever the card is; the loan row needs `loan` in the rights. The
  // texts serve as keys and have to differ.
  const rows = [
    { icon: DecorationHomeImages.icon_label, text: '我的会员权益', onPress: exits.rights },
    ...(rightMine.loan
      ? [{ icon: DecorationHomeImages.apply_loan, text: '装修贷款', onPress: exits.loan }]
      : []),
  ];
  return (
    <Card heading={`${masterOrderInfo?.gradeName || '会员'}礼遇`}>
      {rows.map(({ icon, text, onPress }) => (
        <Press key={text} guard={500} onPress={() => onPress(home)} style={[styles.row, styles.link]}>
          <Image source={icon} resizeMode="contain" style={styles.linkIcon} />
          <Text style={[styles.name, styles.owner]}>{text}</Text>
          <Image source={DecorationHomeImages.right_arrow_gray_2} style={styles.arrow} />
        </Press>
      ))}
    </Card>
  );
};

const BannerPicture: Section = ({ home }) => {
  // The banner comes from the page's state, where `fillHome` puts it with each frame, and not from
  // `content`. A picture is enough to show it; a link isn't required.
  const { imgUrl, openUrl } = home.state.banner ?? {};
  return imgUrl ? (
    <Press
      aria-label="了解Tavora全屋装修"
      guard={500}
      onPress={() => UrlDispatcher.push(openUrl ?? '')}
      style={styles.banner}
    >
      <Picture source={{ uri: imgUrl }} resizeMode="cover" style={styles.bannerPicture} />
    </Press>
  ) : null;
};

const AboutSections: Section = (props) => (
  <>
    <AboutUs {...props} />
    <Comments {...props} />
  </>
);

/**
 * `Price` is not among these parts: the order's amounts appear only through `OrderSections`.
 */
const DesignSections: Section = (props) => (
  <>
    <Draft {...props} />
    <Rights {...props} />
    <Comments {...props} />
  </>
);

const OrderSections: Section = (props) => (
  <>
    <Price {...props} />
    <Draft {...props} />
    <Rights {...props} />
  </>
);

/**
 * The table is built while the module loads and reads constants, so it has to stand below the
 * groups. The check and maintenance stages have no entry and take the fallback in `Sections`.
 */
const sections: Record<number, Section> = {
  [NODE_ID.aboutUs]: AboutSections,
  [NODE_ID.designHome]: DesignSections,
  [NODE_ID.confirmCase]: OrderSections,
  [NODE_ID.delivery]: OrderSections,
};

/** The sections below a stage's card. */
export function Sections({ nodeId = 0, ...props }: SectionProps & { nodeId?: number }) {
  // A stage without a group of its own gets the comments, which depend on no order.
  const Own = sections[nodeId] ?? Comments;
  return (
    <>
      <Own {...props} />
      <BannerPicture {...props} />
    </>
  );
}

/**
 * Standing last is fine because the components read `styles` only when they render. The fixed line
 * height of `value` keeps the row's height steady when the font shrinks, `owner` takes up a row's
 * spare width, and `track` and `banner` clip their children to the rounded corners.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  small: { marginTop: PreDimens.p6, fontSize: PreDimens.p24, color: PreColors.Brown.brown_3 },
  figures: { flexDirection: 'row', gap: PreDimens.p12 },
  figure: { flex: 1, alignItems: 'center' },
  value: { lineHeight: PreDimens.p50, fontWeight: 'bold', color: PreColors.Orange.orange_16 },
  allComments: { position: 'absolute', top: 0, right: 0, padding: PreDimens.p28 },
  comments: { gap: PreDimens.p20 },
  comment: { width: PreDimens.p480 },
  commentPicture: {
    width: PreDimens.p480,
    height: PreDimens.p280,
    marginBottom: PreDimens.p16,
    borderRadius: PreDimens.p16,
  },
  face: { width: PreDimens.p60, height: PreDimens.p60, borderRadius: PreDimens.p30 },
  owner: { flex: 1, marginHorizontal: PreDimens.p16 },
  name: { fontSize: PreDimens.p28, color: PreColors.Brown.brown_9 },
  words: {
    marginTop: PreDimens.p12,
    fontSize: PreDimens.p26,
    lineHeight: PreDimens.p40,
    color: PreColors.Brown.brown_4,
  },
  mark: { width: PreDimens.p80, height: PreDimens.p80 },
  button: { width: PreDimens.p196, height: PreDimens.p64, borderRadius: PreDimens.p32 },
  buttonText: { fontSize: PreDimens.p26 },
  track: {
    height: PreDimens.p12,
    marginTop: PreDimens.p24,
    borderRadius: PreDimens.p6,
    overflow: 'hidden',
    backgroundColor: PreColors.Orange.orange_1,
  },
  paid: { height: '100%', borderRadius: PreDimens.p6, backgroundColor: PreColors.Orange.orange_2 },
  link: { height: PreDimens.p88 },
  linkIcon: { width: PreDimens.p44, height: PreDimens.p44 },
  arrow: { width: PreDimens.p24, height: PreDimens.p24 },
  banner: { borderRadius: PreDimens.p28, overflow: 'hidden' },
  bannerPicture: { width: '100%', height: PreDimens.p184 },
});
