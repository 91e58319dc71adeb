/*
 * Lets the owner choose a city from a list grouped by letter, or take the one the phone is in, and
 * returns the choice to the form. The cities live in the store: `load` asks for them when there
 * are none, and `connect` hands them back as `cityData`, from which the rows are derived. The
 * phone's position is looked up separately and matched to the cities by name. Every choice goes
 * through `choose`, which pops to 'PerfectApartmentPage' with the result in its params.
 */
import { Press } from 'dovra-design/core';
import { PreColors, PreDimens, PreStyles, type ScreenProps } from 'pre_box';
import { useCallback, useEffect, useMemo, useRef, useState } from 'react';
import { Image, ScrollView, StyleSheet, Text, View } from 'react-native';
import { AppUtils } from '@/component/common/utils/AppUtils';
import { useLoad } from '@/component/load';
import { PageLoading } from '@/component/page/views/PageLoading';
import { ResImages } from '@/component/res';
import { Title } from '@/component/title/Title';
import { DURATION, ToastView } from '@/component/toast/ToastView';
import { useBack } from '@/component/useBack';
import { FunNativeUtils } from '@/services';
import { Page } from '@/services/tracking';
import { connect } from '../../store';
import type { City } from '../HouseInfo';
import type { PickedCity } from '../houseForm';
import { type CityRow, decorateFlatCity } from './decorateFlatCity';
import '../houseModel';
import { preparePinyin } from './pinyinOf';

interface CityPickProps extends ScreenProps {
  cityData: City[];
  /**
   * Undefined counts as true in the component, so the loading view shows until the store sets a
   * value.
   */
  showLoading: boolean | undefined;
  loadCities: () => Promise<void>;
}

/** The name of the city that the phone is in, and how to ask for it again. */
function useLocation() {
  // Undefined means no position has arrived yet, and the page then shows only the label. An empty
  // string means a position without a city name, which leads to the hint to choose by hand.
  const [place, setPlace] = useState<string>();
  // Kept stable by `useCallback`, so the effect below runs once on mount instead of after each
  // render. The button for locating again calls the same function.
  const locate = useCallback(async () => {
    // Without a location the last one stays.
    const position = await FunNativeUtils.requestPosition()?.catch(() => undefined);
    if (position) setPlace(position.cityName ?? '');
  }, []);
  useEffect(() => {
    locate();
  }, [locate]);
  return { place, locate };
}

/**
 * Keyed by row type: 1 for a letter, 2 for a city. The styles and `showLetter` both read these
 * heights; a row drawn at another height would make the jumps land in the wrong place.
 */
const rowHeights = { 1: PreDimens.p60, 2: PreDimens.p100 };

/** The cities of the service by their letters, with the one that the phone is in above them. */
function CityPick({ navigation, cityData, showLoading = true, loadCities }: CityPickProps) {
  const loading = useRef<PageLoading>(null);
  const toast = useRef<ToastView>(null);
  const list = useRef<ScrollView>(null);
  // Grouping is repeated only when the store hands over a new `cityData`, not when a position
  // arrives.
  const rows = useMemo(() => decorateFlatCity(cityData), [cityData]);

  const load = async () => {
    // The store may still hold the cities from an earlier visit; then nothing is requested.
    if (rows.length) return;
    preparePinyin();
    await loadCities();
  };
  const { retry } = useLoad(load, [], {
    failure: 'keepLoading',
    // A thrown value that isn't an `Error`, or one with an empty message, shows the general
    // network text. The toast is mounted outside the loading branch, so it can appear while the
    // loading view remains.
    onError(error) {
      const text = error instanceof Error && error.message;
      toast.current?.show(text || '网络异常，请重试', DURATION.LENGTH_SHORT);
      loading.current?.processContent();
    },
  });

  const { place, locate } = useLocation();
  // Worked out on each render, so it doesn't matter whether the cities or the position arrive
  // first. The names must be exactly equal.
  const located = cityData.find(({ cityName }) => cityName === place);

  const back = useBack({ navigation }, { to: 'pop' });
  // Builds a new `data` object on each press, which the form relies on: it compares by identity to
  // notice a new result. 'CityPick' in `localFrom` tells it how to read that object.
  const choose = (type: PickedCity['type'], data: City) =>
    AppUtils.popToPage(navigation, 'PerfectApartmentPage', {
      localFrom: 'CityPick',
      data: { type, city: { data } } satisfies PickedCity,
    });
  const chooseLocated = () => {
    // A city with buildings is passed as type 1, one with an empty or missing `buildingList` as
    // type 3. Without a match the page stays open and asks to locate again.
    if (located) choose(located.buildingList?.length ? 1 : 3, located);
    else toast.current?.show('未获取城市信息，请重新定位', DURATION.LENGTH_SHORT);
  };
  // Adds up the heights of the rows above the letter. With one letter and three cities before it,
  // `y` is one p60 plus three p100. The letter must come from `rows`, as it does in the index: for
  // an unknown one `findIndex` gives -1, and `slice(0, -1)` would sum nearly the whole list.
  const showLetter = (letter: string) => {
    const first = rows.findIndex((row) => row.letter === letter);
    const y = rows.slice(0, first).reduce((sum, { type }) => sum + rowHeights[type], 0);
    list.current?.scrollTo({ y, animated: false });
  };

  // Letters and cities are siblings in one list, so their keys, a letter and a city id, must not
  // coincide.
  const renderRow = (row: CityRow) =>
    row.type === 1 ? (
      <View key={row.letter} style={styles.head}>
        <Text style={styles.letter}>{row.letter}</Text>
      </View>
    ) : (
      <Press
        key={row.data.cityId}
        onPress={() => choose(1, row.data)}
        pressedStyle={styles.pressed}
        style={styles.row}
      >
        <Text style={styles.city}>{row.data.cityName}</Text>
      </Press>
    );

  return (
    <View style={PreStyles.container}>
      <Title title="选择城市" onLeftClick={back} />
      {showLoading ? (
        <PageLoading ref={loading} refreshListener={retry} />
      ) : (
        <>
          <View style={styles.location}>
            <Press onPress={chooseLocated} style={styles.located}>
              <Image source={ResImages.icon_dingwei} style={styles.pin} />
              <Text style={styles.city}>
                当前定位城市:{place !== undefined && (located?.cityName ?? '请手动选择')}
              </Text>
            </Press>
            <Press onPress={locate} style={styles.again}>
              <Text style={styles.link}>重新定位</Text>
            </Press>
          </View>
          <View style={styles.list}>
            <ScrollView ref={list}>{rows.map(renderRow)}</ScrollView>
            <View style={styles.index}>
              {rows
                .filter(({ type }) => type === 1)
                .map(({ letter }) => (
                  <Press
                    key={letter}
                    aria-label={`字母${letter}`}
                    // They touch each other.
                    hitSlop={0}
                    onPress={() => showLetter(letter)}
                    style={styles.indexRow}
                  >
                    <Text style={styles.indexLetter}>{letter}</Text>
                  </Press>
                ))}
            </View>
          </View>
        </>
      )}
      <ToastView ref={toast} position="center" />
    </View>
  );
}

/**
 * The index lies over the right edge of the list, and `box-none` lets touches between its letters
 * reach the list. City rows keep a right margin of p80, the width of an index letter, so the two
 * don't overlap.
 */
const styles = StyleSheet.create({
  location: { flexDirection: 'row', alignItems: 'center', height: PreDimens.p110 },
  located: { flex: 1, flexDirection: 'row', alignItems: 'center', paddingLeft: PreDimens.p30 },
  pin: { width: PreDimens.p36, height: PreDimens.p36, marginRight: PreDimens.p10 },
  again: { padding: PreDimens.p30 },
  link: { fontSize: PreDimens.p28, color: PreColors.Orange.orange_4 },
  list: { flex: 1 },
  head: {
    height: rowHeights[1],
    paddingHorizontal: PreDimens.p30,
    justifyContent: 'center',
    backgroundColor: PreColors.Grey.grey_16,
  },
  letter: { fontSize: PreDimens.p26, textTransform: 'uppercase', color: PreColors.warmGrey },
  row: {
    height: rowHeights[2],
    marginLeft: PreDimens.p30,
    marginRight: PreDimens.p80,
    justifyContent: 'center',
    borderBottomWidth: PreDimens.p1,
    borderBottomColor: PreColors.Grey.grey_17,
  },
  pressed: { backgroundColor: PreColors.Grey.grey_16 },
  city: { fontSize: PreDimens.p30, color: PreColors.tvBlack4 },
  index: {
    position: 'absolute',
    top: 0,
    right: 0,
    bottom: 0,
    justifyContent: 'center',
    pointerEvents: 'box-none',
  },
  // All letters share the height of the list.
  indexRow: { flexShrink: 1, justifyContent: 'center', width: PreDimens.p80, height: PreDimens.p80 },
  indexLetter: {
    fontSize: PreDimens.p24,
    textAlign: 'center',
    textTransform: 'uppercase',
    color: PreColors.Orange.orange_4,
  },
});

/**
 * `loadCities` returns no cities to the page; they arrive through `cityData`, and `showLoading`
 * from the same model switches between the loading view and the list.
 */
export default Page({ name: '选择城市' })(
  connect(
    ({ houseModel: { cityData, showLoading } }) => ({ cityData, showLoading }),
    ({ houseModel: { loadCities } }) => ({ loadCities }),
  )(CityPick),
);
