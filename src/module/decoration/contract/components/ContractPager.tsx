/*
 * Shows a set of contracts as swipeable PDF pages, with an optional side tab that opens a list to
 * jump from. One index in state drives it: swiping and picking from the list both go through
 * choose, which also reports the contract's name to the parent. What the documents report, their
 * local file and their zoom, is kept by page index, so the entry of the page on show decides which
 * file the parent hears of and whether swiping is locked.
 */
import { PdfView } from '@kelvra/platform/pdf';
import { PageContainer, ViewPager } from 'dovra-design';
import { Press } from 'dovra-design/core';
import { PreColors, PreDimens } from 'pre_box';
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, Text } from 'react-native';
import type { ContractSet } from '../EContractAction';
import { ContractMenuModal } from './ContractMenuModal';

interface ContractPagerProps extends ContractSet {
  contractAmount?: number | null;
  onNameChange(typeName: string): void;
  /** The local copy of the contract on show, once it has loaded. */
  onFileChange(file?: string): void;
}

export function ContractPager({ onNameChange, onFileChange, ...props }: ContractPagerProps) {
  const { contractList, offlineContractList, hasMenu } = props;
  // Page indexes count through this joined list: with 2 entries in contractList, the first of
  // offlineContractList is page 2.
  const contracts = [...contractList, ...offlineContractList];
  const pager = useRef<ViewPager>(null);
  // Undefined until a page is swiped to or picked. Until then the menu marks props.activeIndex,
  // while file and zoom are read for page 0.
  const [chosenIndex, setChosenIndex] = useState<number>();
  // The prop gives just the first value; later changes to it neither open nor close the menu.
  const [showListMenu, setShowListMenu] = useState(props.showListMenu);
  const [files, setFiles] = useState<Record<number, string>>({});
  const activeIndex = chosenIndex ?? props.activeIndex;
  const [scales, setScales] = useState<Record<number, number>>({});
  const shownIndex = chosenIndex ?? 0;
  const file = files[shownIndex];
  // The cleanup withdraws the old file before the next one is reported, and again on unmount, so
  // the parent does not keep the file of a page that has gone. A new onFileChange identity reruns
  // this too, so the parent should pass a stable function.
  useEffect(() => {
    onFileChange(file);
    return () => onFileChange(undefined);
  }, [file, onFileChange]);

  const choose = (index: number) => {
    setChosenIndex(index);
    // The index must lie within contracts, since destructuring a missing entry throws. A contract
    // without a typeName leaves the last reported name standing.
    const { typeName } = contracts[index];
    if (typeName) onNameChange(typeName);
  };
  const skipToSelectedPage = (index: number) => {
    // Picking the entry already marked changes nothing and leaves the menu open.
    if (index === activeIndex) return;
    choose(index);
    setShowListMenu(false);
    pager.current?.setPage(index);
  };

  return (
    <>
      <ViewPager
        ref={pager}
        dataSource={contracts}
        // An enlarged page moves under the finger itself.
        locked={scales[shownIndex] > 1.01}
        onPageSelected={choose}
        style={styles.pager}
        renderItem={({ item, index }) => (
          <ContractDocument
            uri={item.filePath ?? ''}
            onLoad={(loaded) => setFiles((old) => ({ ...old, [index]: loaded }))}
            onScale={(scale) => setScales((old) => ({ ...old, [index]: scale }))}
          />
        )}
      />
      {hasMenu && (
        <Press aria-label="合同目录" onPress={() => setShowListMenu(!showListMenu)} style={styles.tab}>
          <Text style={styles.tabText}>合同目录</Text>
        </Press>
      )}
      <ContractMenuModal
        {...props}
        visible={hasMenu && showListMenu}
        activeIndex={activeIndex}
        onPress={skipToSelectedPage}
        onClose={() => setShowListMenu(false)}
      />
    </>
  );
}

interface ContractDocumentProps {
  uri: string;
  onLoad(file: string): void;
  onScale(scale: number): void;
}

function ContractDocument({ uri, onLoad, onScale }: ContractDocumentProps) {
  const [hasFailed, setHasFailed] = useState(false);
  return (
    <PageContainer
      indicator={hasFailed ? { status: 'business_error', message: '合同加载失败，点击重试' } : null}
      onIndicatorPress={() => setHasFailed(false)}
    >
      <PdfView
        source={{ uri, cache: true }}
        onLoadComplete={(_, file) => onLoad(file)}
        onScaleChanged={onScale}
        onError={() => setHasFailed(true)}
      />
    </PageContainer>
  );
}

const styles = StyleSheet.create({
  pager: { flex: 1 },
  tab: {
    position: 'absolute',
    top: PreDimens.p296,
    right: 0,
    paddingHorizontal: PreDimens.p12,
    paddingVertical: PreDimens.p20,
    borderTopLeftRadius: PreDimens.p16,
    borderBottomLeftRadius: PreDimens.p16,
    backgroundColor: PreColors.Orange.orange_4,
  },
  tabText: {
    width: PreDimens.p32,
    textAlign: 'center',
    lineHeight: PreDimens.p34,
    fontSize: PreDimens.p26,
    color: PreColors.white,
  },
});
