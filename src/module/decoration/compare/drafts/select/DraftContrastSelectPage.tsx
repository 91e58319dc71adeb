/*
 * Lets the user tick the drafts to compare and opens the comparison with them. The drafts are
 * loaded into the page state, and their `select` flags are the only record of the selection: a tap
 * replaces the list, and the keys for the next page are derived from it on each render. A tap that
 * would select too many leaves the list as it is and shows a hint bubble for a while.
 */
import { bottomInset } from '@kelvra/platform';
import { Colors } from 'dovra-design';
import { List, Press } from 'dovra-design/core';
import { PreDimens, type ScreenProps } from 'pre_box';
import { useState } from 'react';
import { Image, StyleSheet, Text, View } from 'react-native';
import { useLoadingPage } from '@/component/page';
import { paramsOf } from '@/component/page/paramsOf';
import { Title } from '@/component/title';
import { useBack } from '@/component/useBack';
import type { Id } from '@/services';
import { Page } from '@/services/tracking';
import { compareStyles } from '../../compareStyles';
import { DraftContrastImages } from '../../DraftContrastImages';
import { DraftContrastAction } from '../DraftContrastAction';
import type { DraftListItem } from '../types';
import { DraftRow } from './DraftRow';
import { compareKeysOf, toggle } from './selection';

export interface DraftContrastSelectParams {
  orderId?: Id;
}

const BUBBLE_TIME = 2000;

function DraftContrastSelectPage(props: ScreenProps<DraftContrastSelectParams>) {
  // The lazy initialiser parses the parameters once, so `orderId` keeps its value from mount for
  // the query and the navigation.
  const [{ orderId }] = useState(() => paramsOf(props));
  const { page, loadingView } = useLoadingPage<{ data?: DraftListItem[] }>({}, (page) =>
    DraftContrastAction.queryDraftList(page, orderId),
  );
  const [beyond, setBeyond] = useState(false);
  const back = useBack(props);
  const { data } = page.state;
  // Before the drafts have arrived this is an empty list, which keeps the button disabled.
  const draftSimpleList = compareKeysOf(data ?? []);
  // A comparison needs two drafts, and `toggle` refuses a fourth, so the button works with two or
  // three.
  const isDisabled = draftSimpleList.length < 2;

  function tap(draft: DraftListItem) {
    // Starts from the list in the page state at the time of the tap. The result is a new list, or
    // undefined if the tap is refused.
    const next = toggle(page.state.data ?? [], draft);
    setBeyond(!next);
    // An accepted tap has just hidden the bubble above; a refused one leaves the list unchanged
    // and hides the bubble after `BUBBLE_TIME`.
    if (next) page.setState({ data: next });
    else page.scope.after(BUBBLE_TIME, () => setBeyond(false));
  }

  return (
    <View style={compareStyles.page}>
      <Title title="选择对比方案" noLine style={compareStyles.titleBar} onLeftClick={back} />
      {data ? (
        <List
          data={data}
          renderRow={(draft) => <DraftRow draft={draft} onPress={() => tap(draft)} />}
          ListFooterComponent={<View style={styles.end} />}
        />
      ) : (
        loadingView
      )}
      <View style={styles.bottom}>
        {beyond && (
          <Image
            aria-label="最多只能选择三个方案对比"
            source={DraftContrastImages.hint_bubble}
            style={styles.bubble}
          />
        )}
        <Press
          guard={500}
          disabled={isDisabled}
          onPress={() => props.navigation.navigate('selectedDraftContrastPage', { draftSimpleList, orderId })}
          style={[styles.button, isDisabled && styles.disabled]}
        >
          <Text style={styles.label}>开始对比</Text>
        </Press>
      </View>
    </View>
  );
}

export default Page({ name: '选择对比方案' })(DraftContrastSelectPage);

const { p34, p100, p110, p252 } = PreDimens;

/**
 * The bottom block lies over the list, and `box-none` lets touches beside the bubble through to
 * the rows. The button adds the bottom inset to both height and padding: with an inset of 34 it is
 * p100 + 34 high, and the label stays centred in the upper p100.
 */
const styles = StyleSheet.create({
  end: { height: p100 },
  bottom: { position: 'absolute', left: 0, right: 0, bottom: 0, pointerEvents: 'box-none' },
  bubble: { width: p252, height: p110, alignSelf: 'center' },
  button: {
    height: p100 + bottomInset(),
    paddingBottom: bottomInset(),
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.Orange,
  },
  disabled: { backgroundColor: '#F8C89D' },
  label: { fontSize: p34, color: Colors.White },
});
