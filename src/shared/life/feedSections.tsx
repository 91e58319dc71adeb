/*
 * Supplies the building blocks that `FeedBody` stacks: titled sections, a horizontal scroller,
 * grey placeholders, category buttons and turning banners. They hold no feed data and report
 * presses through callbacks. Only the banners keep something between renders, the time of the last
 * accepted press.
 */
import { Pager, Press } from 'dovra-design/core';
import { PreColors, PreDimens } from 'pre_box';
import { type ReactNode, useRef } from 'react';
import { Image, ScrollView, StyleSheet, Text, View } from 'react-native';
import { Avatar } from './Avatar';
import showHome from './images/show_home.png';
import { lifeStyles } from './lifeStyles';
import { Photo } from './Photo';
import type { LifeBanner, LifeCategory } from './records';

export const LifeSectionHeader = ({
  label,
  action,
  children,
}: {
  label?: string | null;
  /**
   * Without it the header shows no 查看全部 link, as for the editors' picks.
   */
  action?(): void;
  children: ReactNode;
}) => (
  <View>
    <View style={styles.header}>
      <Text style={lifeStyles.heading}>{label}</Text>
      {action && (
        <Press guard={1000} onPress={action}>
          <Text style={lifeStyles.note}>查看全部</Text>
        </Press>
      )}
    </View>
    {children}
  </View>
);

/**
 * The padding belongs to the content and not to the scroller, so cards can slide right up to the
 * screen's edges while the first one still starts 20 in.
 */
export const CardRow = ({ children }: { children: ReactNode }) => (
  <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.cards}>
    {children}
  </ScrollView>
);

/** Grey shapes that stand for what has not loaded. */
export const GreyShapes = ({ count, width, height }: { count: number; width: number; height: number }) => (
  <View style={styles.shapes}>
    {Array.from(Array(count).keys(), (place) => (
      <View key={place} style={[styles.shape, { width, height }]} />
    ))}
  </View>
);

/**
 * Each button takes an equal share of the row through `flex: 1`, so more categories make narrower
 * buttons and do not wrap.
 */
const CategoryButton = ({
  label,
  icon,
  onPress,
}: {
  label?: string | null;
  icon: ReactNode;
  onPress(): void;
}) => (
  <Press guard={1000} onPress={onPress} style={styles.category}>
    {icon}
    <Text style={styles.label}>{label}</Text>
  </Press>
);

export const CategoryButtons = ({
  data,
  openPosts,
  open,
}: {
  data: LifeCategory[];
  /**
   * Its presence puts the 我秀我家 button before the categories; leaving it out removes the button.
   */
  openPosts?(): void;
  open(category: LifeCategory): void;
}) => (
  <View style={styles.categories}>
    {openPosts && (
      <CategoryButton
        label="我秀我家"
        icon={<Image source={showHome} style={styles.icon} />}
        onPress={openPosts}
      />
    )}
    {data.map((category) => (
      <CategoryButton
        key={category.categoryId}
        label={category.categoryName}
        icon={<Avatar uri={category.iconUrl} size={30} />}
        onPress={() => open(category)}
      />
    ))}
  </View>
);

/**
 * Opens a banner by its index, since the pager reports a place and not a record.
 */
export const Banners = ({ data, open }: { data: LifeBanner[]; open(banner: LifeBanner): void }) => {
  // A ref, because the time has no effect on what is drawn. Starting at 0 lets the first press
  // through.
  const lastPress = useRef(0);
  const press = (index: number) => {
    // Drops presses within a second of the last accepted one. With presses at 0, 600 and 1100 ms,
    // the first and third open; the dropped one does not extend the wait.
    if (Date.now() - lastPress.current < 1000) return;
    lastPress.current = Date.now();
    open(data[index]);
  };
  // A page is as wide as a banner plus its two side margins of 5, hence the 10. At a fill width of
  // 360 that is 302.4 + 10 = 312.4. A change to the banner's width or margin has to be made here
  // as well, or the pages drift from the pictures.
  return (
    <Pager
      count={data.length}
      loop
      autoTurn={3000}
      pageWidth={PreDimens.fill_width * 0.84 + 10}
      onPagePress={press}
      renderPage={(index) => <Photo uri={data[index]?.coverUrl} style={styles.banner} />}
      style={styles.banners}
    />
  );
};

const styles = StyleSheet.create({
  header: {
    ...lifeStyles.row,
    justifyContent: 'space-between',
    paddingHorizontal: 20,
    paddingTop: 24,
    paddingBottom: 14,
  },
  cards: { gap: 12, paddingLeft: 20, paddingRight: 25 },
  shapes: { flexDirection: 'row', gap: 12, marginLeft: 20, marginBottom: 12, overflow: 'hidden' },
  shape: { borderRadius: 6, backgroundColor: PreColors.gray_five },
  categories: { flexDirection: 'row', paddingHorizontal: 8, paddingBottom: 20 },
  category: { flex: 1, alignItems: 'center', gap: 6 },
  label: { fontSize: 12, color: PreColors.tvBlack4 },
  icon: { width: 30, height: 30 },
  banners: { flexGrow: 0, flexBasis: 'auto', height: PreDimens.p220, marginBottom: 12 },
  banner: {
    width: PreDimens.fill_width * 0.84,
    height: PreDimens.p220,
    marginHorizontal: 5,
    borderRadius: 8,
  },
});
