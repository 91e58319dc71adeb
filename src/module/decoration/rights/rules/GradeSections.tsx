/*
 * Draws the privilege sections of one grade and reports a tapped item through onShow, leaving the
 * dialog to the parent. The versionFlag of the data decides which sections appear and whether they
 * are cards or icons. A shared helper, named, draws the title and grid for most of them, while the
 * liJianTeQuan section is laid out by hand because it reads other fields of its items.
 */
import { Press } from 'dovra-design/core';
import { PreDimens } from 'pre_box';
import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { recordsOf } from '@/services';
import { layout, Remote, rightsColors, text } from '../components/look';
import type { ShownPrivilege } from '../components/RightsDetailDialog';
import { BASIC_RIGHTS, ClassifyId, type GradeRights, type RightsItem, type RightsSection } from '../Rights';

/**
 * The p78 taken off makes room for the side margins and column gap in styles.cards. If those grow,
 * this has to grow too, or two cards no longer fit side by side.
 */
const CARD_WIDTH = (PreDimens.fill_width - PreDimens.p78) / 2;

/**
 * The customer note appears for the grade named 白银权益 alone. The loan wording needs an exact title
 * match, which the bare name of liJianTeQuan can give. Titles built by named end in two spaces and
 * the total, so they get the cash wording.
 */
function RightsSectionTitle({ title, noteSource }: { title?: string; noteSource?: string }) {
  return (
    <View style={styles.sectionTitle}>
      <Text style={text.heading}>{title}</Text>
      {noteSource === '白银权益' && (
        <Text style={text.note}>{title === 'Tavora立减特权' ? '仅贷款客户享有' : '仅现金客户享有'}</Text>
      )}
    </View>
  );
}

interface CellProps {
  uri?: string;
  title?: string;
  subtitle?: string;
  onPress(): void;
}

const RightsCardItem = ({ uri, title, subtitle, onPress }: CellProps) => (
  <Press style={styles.card} onPress={onPress}>
    <Remote uri={uri} style={styles.cardPicture} />
    <Text numberOfLines={1} style={[text.bold, styles.cardTitle]}>
      {title}
    </Text>
    <Text numberOfLines={1} style={styles.cardSubtitle}>
      {subtitle}
    </Text>
  </Press>
);

/**
 * Unlike a card, which keeps a fixed-height subtitle line even when empty, an icon leaves the line
 * out when there is no subtitle.
 */
const RightsIconItem = ({ uri, title, subtitle, size, onPress }: CellProps & { size: number }) => (
  <Press style={styles.icon} onPress={onPress}>
    <Remote uri={uri} resizeMode="contain" style={{ width: size, height: size }} />
    <Text numberOfLines={1} style={text.bold}>
      {title}
    </Text>
    {!!subtitle && (
      <Text numberOfLines={1} style={[text.note, styles.strong]}>
        {subtitle}
      </Text>
    )}
  </Press>
);

interface GradeSectionsProps {
  rights: GradeRights;
  hasGap: boolean;
  onShow(privilege: ShownPrivilege): void;
}

export function GradeSections({ rights, hasGap, onShow }: GradeSectionsProps) {
  const { versionFlag, gradelLevelName, liJianTeQuan } = rights;
  // Returns false for a section that is missing or has no name, and React then draws nothing, so
  // callers needn't check. An absent total leaves just the name and its spaces.
  const named = (
    section: RightsSection | undefined,
    isCards: boolean,
    cell: (item: RightsItem) => ReactNode,
    noteSource?: string,
  ) =>
    !!section?.cassificationName && (
      <>
        <RightsSectionTitle
          title={`${section.cassificationName}  ${section.total ?? ''}`}
          noteSource={noteSource}
        />
        <View style={[layout.grid, isCards && styles.cards]}>
          {recordsOf(section.classifyDetailList).map(cell)}
        </View>
      </>
    );
  const card = (item: RightsItem) => (
    <RightsCardItem
      key={item.itemId}
      uri={item.urlNew}
      title={item.itemPointName}
      subtitle={item.subtitle}
      onPress={() => onShow({ item })}
    />
  );
  const choice = (item: RightsItem) => (
    <RightsIconItem
      key={item.itemId}
      uri={item.url}
      title={item.itemPointName}
      subtitle={item.subtitle}
      size={PreDimens.p100}
      onPress={() => onShow({ item })}
    />
  );
  // Basic privileges pass no subtitle to the cell, and they hand BASIC_RIGHTS to the dialog along
  // with the item.
  const basic = (item: RightsItem) => (
    <RightsIconItem
      key={item.itemId}
      uri={item.url}
      title={item.itemPointName}
      size={versionFlag === 2 ? PreDimens.p60 : PreDimens.p68}
      onPress={() => onShow({ item, showItemName: BASIC_RIGHTS })}
    />
  );
  return (
    <>
      {liJianTeQuan?.classifyDetailList && (
        <>
          <RightsSectionTitle title={liJianTeQuan.cassificationName} noteSource={gradelLevelName} />
          <View style={[layout.grid, styles.cards]}>
            {recordsOf(liJianTeQuan.classifyDetailList).map((item) => (
              <RightsCardItem
                key={item.itemId}
                uri={item.urlNew}
                title={item.itemName}
                subtitle={item.itemSimpleTitle}
                onPress={() => onShow({ item: { ...item, classifyId: ClassifyId.REDUCTION } })}
              />
            ))}
          </View>
        </>
      )}
      {(versionFlag === 2 || versionFlag === 3) && named(rights.exclusiveRights, true, card, gradelLevelName)}
      {versionFlag === 1 && named(rights.tianJiangXiFu, true, card)}
      <View style={[styles.white, hasGap && styles.gap]}>
        {versionFlag === 1 && named(rights.qingYiWuJia, false, choice)}
        {named(rights.jiBenQuanYi, false, basic)}
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  sectionTitle: { height: PreDimens.p180, alignItems: 'center', justifyContent: 'center' },
  cards: {
    marginLeft: PreDimens.p30,
    marginRight: PreDimens.p20,
    columnGap: PreDimens.p18,
    rowGap: PreDimens.p20,
  },
  card: { width: CARD_WIDTH, borderRadius: PreDimens.p8, overflow: 'hidden', backgroundColor: 'white' },
  cardPicture: { width: CARD_WIDTH, height: CARD_WIDTH / 2.26 },
  cardTitle: { marginTop: PreDimens.p16, marginHorizontal: PreDimens.p20, fontSize: PreDimens.p34 },
  cardSubtitle: {
    height: PreDimens.p60,
    marginHorizontal: PreDimens.p20,
    fontSize: PreDimens.p28,
    color: rightsColors.gold,
  },
  icon: {
    width: '25%',
    alignItems: 'center',
    gap: PreDimens.p8,
    paddingHorizontal: PreDimens.p6,
    paddingBottom: PreDimens.p36,
  },
  strong: { fontWeight: 'bold' },
  white: { paddingBottom: PreDimens.p40, backgroundColor: 'white' },
  gap: { marginTop: PreDimens.p20 },
});
