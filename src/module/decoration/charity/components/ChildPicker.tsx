import { FootBar, Press } from 'dovra-design/core';
import { PreColors, PreDimens, PreListView, PreStyles } from 'pre_box';
import { useState } from 'react';
import { StyleSheet, Text } from 'react-native';
import { OrangeButton } from '@/component/button/OrangeButton';
import type { Id } from '@/services';
import type { Child } from '../CharityService';
import { cancelSelectUser, clearSearch, search, selectAllButtonTouch, selectUser } from '../childSelection';
import { ChildRow, SelectionMark } from './ChildRow';
import { ChildSearchBar } from './ChildSearchBar';

export function ChildPicker({ list, onSubmit }: { list: Child[]; onSubmit(liveIdList: Id[]): void }) {
  const [keyword, setKeyword] = useState('');
  const [selection, setSelection] = useState(() => selectAllButtonTouch(list, list, false));
  const { dataList, showDataList, liveIdList, selectNum, isSelectedAll } = selection;

  function changeKeyword(text: string) {
    setKeyword(text);
    setSelection({ ...selection, ...(text ? search(dataList, text) : clearSearch(dataList)) });
  }

  const toggle = (child: Child) =>
    setSelection((child.isSelected ? cancelSelectUser : selectUser)(dataList, showDataList, child));

  return (
    <>
      <ChildSearchBar keyword={keyword} onChange={changeKeyword} />
      <PreListView
        data={showDataList}
        keyProps="childrenId"
        noRefresh
        renderRow={(child) => <ChildRow child={child} onPress={() => toggle(child)} />}
        ListFooterComponent={
          <Text style={styles.footer}>{showDataList.length === 0 ? '没有找到相关儿童' : ''}</Text>
        }
      />
      <FootBar style={styles.bar}>
        <Press
          role="checkbox"
          aria-checked={isSelectedAll}
          onPress={() => setSelection(selectAllButtonTouch(dataList, showDataList, !isSelectedAll))}
          style={styles.all}
        >
          <SelectionMark isSelected={isSelectedAll} />
          <Text style={styles.label}>全选</Text>
        </Press>
        <Text style={styles.count}>{`已选${selectNum}人`}</Text>
        <OrangeButton
          text="提交"
          disabled={selectNum === 0}
          onPress={() => onSubmit(liveIdList)}
          style={styles.submit}
        />
      </FootBar>
    </>
  );
}

const styles = StyleSheet.create({
  footer: {
    marginVertical: PreDimens.p20,
    fontSize: PreDimens.p28,
    textAlign: 'center',
    color: PreColors.warmGrey,
  },
  bar: {
    ...PreStyles.rowCenter,
    height: PreDimens.p120,
    paddingHorizontal: PreDimens.p30,
    backgroundColor: PreColors.white,
  },
  all: { ...PreStyles.centerRow, gap: PreDimens.p16, width: PreDimens.p160, height: PreDimens.p120 },
  label: { fontSize: PreDimens.p28, color: PreColors.tvBlack4 },
  count: {
    flex: 1,
    marginRight: PreDimens.p24,
    fontSize: PreDimens.p26,
    textAlign: 'right',
    color: PreColors.warmGrey,
  },
  submit: { width: PreDimens.p220, height: PreDimens.p84, borderRadius: PreDimens.p42 },
});
