/*
 * Holds the shared building blocks of the order page: the card with its optional head line, the
 * label and value row, the perforated rule, the bottom bar, and the text styles and money format
 * the cards use. A card decides from its props which parts to render and whether it can be
 * pressed. The page colour is shared as well, because the notches of the rule must match the
 * background behind the cards.
 */
import { bottomInset } from '@kelvra/platform';
import { Press } from 'dovra-design/core';
import { PreColors, PreDimens, PreStyles } from 'pre_box';
import type { ReactNode } from 'react';
import { Image, type ImageSourcePropType, StyleSheet, Text, View } from 'react-native';
import { DashLine } from '@/component/basic/DashLine';
import { amount } from '@/component/common/money/amount';
import { ResImages } from '@/component/res';

/**
 * The amount with grouped digits, followed by the currency word.
 */
export const yuan = (value?: number | null) => `${amount(value, { grouped: true })}元`;

interface CardProps {
  icon?: ImageSourcePropType;
  title?: ReactNode;
  /**
   * Left out, the title may wrap over any number of lines.
   */
  titleLines?: number;
  /** Hangs the card from the one above it, like a ticket's stub. */
  isStub?: boolean;
  /** The right end of the head line. */
  right?: ReactNode;
  /** Renders a hairline under the head line. */
  isRuled?: boolean;
  onPress?(): void;
  children?: ReactNode;
}

/** A white card of the two order pages. */
export function Card({ isStub, icon, title, titleLines, right, isRuled, onPress, children }: CardProps) {
  // The head line exists only with an icon or a title, so a value in right is not shown without
  // one of them.
  const content = (
    <>
      {isStub ? <Perforation /> : null}
      {icon || title ? (
        <View style={styles.head}>
          {icon ? <Image source={icon} style={styles.icon} /> : null}
          <Text numberOfLines={titleLines} style={styles.title}>
            {title}
          </Text>
          {right}
        </View>
      ) : null}
      {isRuled ? <View style={PreStyles.line} /> : null}
      {children}
    </>
  );
  const style = [styles.card, isStub && styles.stub];
  // Without a handler the card is a plain view and gives no press feedback.
  if (!onPress) return <View style={style}>{content}</View>;
  return (
    <Press onPress={onPress} guard={1500} style={style} pressedStyle={styles.pressed}>
      {content}
    </Press>
  );
}

/** A grey text with an arrow, for the right end of a head line. */
export const More = ({ text }: { text?: string }) => (
  <View style={PreStyles.rowCenter}>
    {text ? <Text style={cardText.note}>{text}</Text> : null}
    <Image source={ResImages.icon_right} style={styles.arrow} />
  </View>
);

/**
 * The children are rendered inside a Text, so pass strings, numbers or nested Text.
 */
interface CardRowProps {
  label: string;
  children: ReactNode;
  /** A link after the value. */
  link?: { text: string; onPress(): void };
}

/**
 * The link sits outside the value's Text as its own press target, and hitSlop widens its touch
 * area by 12 on each side. A long value shrinks instead of pushing the link out.
 */
export const CardRow = ({ label, children, link }: CardRowProps) => (
  <View style={styles.row}>
    <Text style={cardText.note}>{label}</Text>
    <View style={styles.value}>
      <Text style={cardText.value}>{children}</Text>
      {link ? (
        <Press onPress={link.onPress} hitSlop={12}>
          <Text style={[cardText.value, cardText.gold]}>{link.text}</Text>
        </Press>
      ) : null}
    </View>
  </View>
);

/**
 * Rounded up so the rule is not short: a width of 375 gives 93.75, hence 94. The dashes style
 * hides whatever runs past the space between the notches.
 */
const dashes = Math.ceil(PreDimens.fill_width / 4);

/** A dashed rule across a card, with a notch in each edge. */
export const Perforation = () => (
  <View style={styles.perforation}>
    <View style={styles.notch} />
    <View style={styles.dashes}>
      <DashLine len={dashes} />
    </View>
    <View style={styles.notch} />
  </View>
);

/**
 * Children line up at the right end, unless one of them has flex 1 and takes the free width.
 */
export const BottomBar = ({ children }: { children: ReactNode }) => (
  <View style={styles.bar}>{children}</View>
);

const { p10, p12, p20, p24, p26, p28, p30, p32 } = PreDimens;

/**
 * Also fills the notches, which look cut out of the card only while this equals the colour behind
 * it.
 */
export const pageColor = PreColors.gray_five;

/**
 * Colour-only entries such as gold and orange go after a base style in the array, so that they
 * override its colour.
 */
export const cardText = StyleSheet.create({
  note: { fontSize: p26, color: PreColors.warmGrey },
  value: { flexShrink: 1, fontSize: p26, color: PreColors.tvBlack4 },
  strong: { flexShrink: 1, fontSize: p30, fontWeight: 'bold', color: PreColors.tvBlack4 },
  gold: { color: PreColors.orange_10 },
  orange: { color: PreColors.Orange.orange_4 },
  tag: {
    paddingHorizontal: p10,
    paddingVertical: PreDimens.p4,
    borderRadius: PreDimens.p4,
    overflow: 'hidden',
    fontSize: PreDimens.p22,
    color: PreColors.white,
    backgroundColor: PreColors.orange_10,
  },
});

/**
 * The perforation's negative margin cancels the card's p30 padding and goes p12 further, the notch
 * radius, so each notch is centred on a card edge. A stub moves up by the same p12 to overlap the
 * card above, and its upper corners are square to join it. Change these values together. The bar's
 * bottom padding is worked out once, when the module loads.
 */
const styles = StyleSheet.create({
  card: {
    gap: p20,
    marginTop: p20,
    marginHorizontal: p20,
    padding: p30,
    borderRadius: p12,
    backgroundColor: PreColors.white,
  },
  stub: { marginTop: -p12, paddingTop: 0, borderTopLeftRadius: 0, borderTopRightRadius: 0 },
  pressed: { backgroundColor: PreColors.bgBgPress },
  head: { ...PreStyles.rowCenter, gap: p12 },
  icon: { width: p32, height: p32 },
  title: { ...cardText.strong, flex: 1 },
  arrow: { width: p28, height: p28, marginLeft: PreDimens.p4 },
  row: { ...PreStyles.space_between, alignItems: 'center', gap: p20 },
  value: { ...PreStyles.rowCenter, flexShrink: 1, gap: p20 },
  perforation: { ...PreStyles.rowCenter, marginHorizontal: -p30 - p12 },
  notch: { width: p24, height: p24, borderRadius: p12, backgroundColor: pageColor },
  dashes: { flex: 1, overflow: 'hidden' },
  bar: {
    ...PreStyles.rowCenter,
    justifyContent: 'flex-end',
    gap: p20,
    minHeight: PreDimens.p110,
    paddingHorizontal: p30,
    paddingTop: p20,
    paddingBottom: Math.max(p20, bottomInset()),
    borderTopWidth: PreDimens.PIXEL,
    borderTopColor: PreColors.line,
    backgroundColor: PreColors.white,
  },
});
