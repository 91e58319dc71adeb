/*
 * Supplies a list component for each of four privilege categories, looked up by ClassifyId in
 * classifyLists. The lists share one props shape, so a caller can render whichever it finds
 * without knowing which it got. Rows are mostly RightsItemRow, with the first current row starting
 * open. The choice list is the plain list with a header on top, while the loan list shows full
 * descriptions and a floating contact button.
 */
import { bottomInset } from '@kelvra/platform';
import { Picture, Press } from 'dovra-design/core';
import { PreDimens } from 'pre_box';
import { type ComponentType, type ReactElement, useRef } from 'react';
import { FlatList, Image, ScrollView, StyleSheet, Text, View } from 'react-native';
import { ChatEntry } from '@/services/chat';
import { layout, text } from '../components/look';
import { gradeLook } from '../grades';
import { ClassifyId, type RightsItem } from '../Rights';
import { RightsGrade } from '../RightsConst';
import { daikuan_icon, xianjin_icon } from '../RightsImages';
import { ItemDescription, RightsItemRow } from './RightsItemRow';

const LOAN_ITEM = 8;

interface ListProps {
  currentList: RightsItem[];
  futureList: RightsItem[];
  gradeId: number;
}

function RightsPlainList({
  currentList,
  header,
}: Pick<ListProps, 'currentList'> & { header?: ReactElement }) {
  // Lets an opened row ask the list to bring it to the middle of the viewport.
  const list = useRef<FlatList<RightsItem>>(null);
  return (
    <FlatList
      ref={list}
      data={currentList}
      initialNumToRender={currentList.length || 1}
      keyExtractor={({ itemId }) => String(itemId)}
      ListHeaderComponent={header}
      renderItem={({ item, index }) => (
        <RightsItemRow
          data={item}
          subtitle={item.itemSimpleTitle}
          startsOpen={index === 0}
          onOpened={() => list.current?.scrollToIndex({ index, viewPosition: 0.5 })}
        />
      )}
    />
  );
}

const RightsLoanList = ({ currentList }: ListProps) => (
  <>
    <ScrollView contentContainerStyle={styles.loans}>
      {currentList.map((item) => (
        <View key={item.itemId}>
          <View style={layout.row}>
            <Image source={item.itemId === LOAN_ITEM ? daikuan_icon : xianjin_icon} style={styles.loanIcon} />
            <Text style={[text.bold, styles.loanName]}>{item.itemPointName}</Text>
          </View>
          <ItemDescription item={item} />
        </View>
      ))}
    </ScrollView>
    <Press guard={1500} style={styles.contact} onPress={() => ChatEntry.push('Kelvra贷')}>
      <Text style={text.link}>联系客服</Text>
    </Press>
  </>
);

/**
 * Current and future items are separate child arrays, so an itemId present in both causes no key
 * clash. Future rows don't start open, and they show their grade unless the order is at NORMAL.
 */
const RightsCurrentFutureList = ({ currentList, futureList, gradeId }: ListProps) => (
  <ScrollView>
    {currentList.map((item, index) => (
      <RightsItemRow key={item.itemId} data={item} subtitle={item.itemSimpleTitle} startsOpen={index === 0} />
    ))}
    {futureList.length > 0 && <View style={layout.divider} />}
    {futureList.map((item) => (
      <RightsItemRow
        key={item.itemId}
        data={item}
        subtitle={item.itemSimpleTitle}
        showsGrade={gradeId !== RightsGrade.NORMAL}
      />
    ))}
  </ScrollView>
);

/**
 * A grade without an entry, such as NORMAL, gets neither the name picture nor a sentence in the
 * choice header.
 */
const choiceTexts: Record<number, string | undefined> = {
  [RightsGrade.GOLD]: '以下特权任选5项',
  [RightsGrade.PLATINUM]: '以下特权任选8项',
  [RightsGrade.DIAMONDS]: '可获得以下全部特权',
};

function RightsGradeChoiceList({ currentList, gradeId }: ListProps) {
  const header = (
    <>
      <View style={styles.choiceHeader}>
        {choiceTexts[gradeId] && (
          <Picture
            fallback={null}
            source={{ uri: gradeLook(gradeId).nameText() }}
            resizeMode="contain"
            style={styles.gradeName}
          />
        )}
        <Text style={text.plain}>{choiceTexts[gradeId]}</Text>
      </View>
      <View style={layout.divider} />
    </>
  );
  return <RightsPlainList currentList={currentList} header={header} />;
}

/**
 * An id outside these four yields undefined, which the caller has to handle before rendering.
 * RightsPlainList's header isn't part of ListProps, so the BASIC list appears without one.
 */
export const classifyLists: Record<number, ComponentType<ListProps> | undefined> = {
  [ClassifyId.BASIC]: RightsPlainList,
  [ClassifyId.REDUCTION]: RightsLoanList,
  [ClassifyId.GIFTS]: RightsCurrentFutureList,
  [ClassifyId.CHOICE]: RightsGradeChoiceList,
};

const styles = StyleSheet.create({
  loans: { padding: PreDimens.p40, paddingBottom: PreDimens.p160, gap: PreDimens.p60 },
  loanIcon: { width: PreDimens.p56, height: PreDimens.p56, marginRight: PreDimens.p16 },
  loanName: { fontSize: PreDimens.p40 },
  contact: { position: 'absolute', alignSelf: 'center', bottom: Math.max(PreDimens.p40, bottomInset()) },
  choiceHeader: { alignItems: 'center', gap: PreDimens.p12, paddingVertical: PreDimens.p40 },
  gradeName: { width: PreDimens.p226, height: PreDimens.p56 },
});
