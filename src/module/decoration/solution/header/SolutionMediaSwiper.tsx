import { Pager, Picture, usePressGuard } from 'dovra-design/core';
import { PreColors, PreDimens } from 'pre_box';
import { useRef, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import type { Solution } from '../../decorate/types';
import { PlayButton } from '../pictures/PlayButton';
import type { MediaKind } from '../pictures/playMedia';
import { useIsStaffApp } from '../solutionStore';
import { AnimatedTabbar } from './AnimatedTabbar';

interface MediaTab {
  name: string;
  state: MediaKind | 'picture';
}

const mediaTabs = ({ solutionGlobalViewURL, solutionVideo }: Solution): MediaTab[] => [
  ...(solutionGlobalViewURL ? [{ name: '3D', state: 'threeD' } as const] : []),
  ...(solutionVideo ? [{ name: '视频', state: 'video' } as const] : []),
  { name: '图片', state: 'picture' },
];

/** The solution's pictures. The first ones are the covers of its 3D tour and its video. */
export function SolutionMediaSwiper({
  solution,
  didSelectItem,
}: {
  solution: Solution;
  didSelectItem(index: number): void;
}) {
  const pictures = solution.programImageDtoList ?? [];
  const tabs = mediaTabs(solution);
  const isMorvel = useIsStaffApp();
  const pager = useRef<Pager>(null);
  const [current, setCurrent] = useState(0);
  const { press } = usePressGuard(500);

  const renderPage = (index: number) => {
    const source = { uri: pictures[index].url };
    const kind = tabs[index]?.state ?? 'picture';
    if (kind === 'picture')
      return (
        <Picture
          aria-label="方案图片"
          source={source}
          onPress={() => press(() => didSelectItem(index))}
          style={styles.size}
        />
      );
    return (
      <>
        <Picture source={source} style={styles.size} />
        <PlayButton kind={kind} solution={solution} isMorvel={isMorvel} style={styles.play} />
      </>
    );
  };

  return (
    <View style={styles.swiper}>
      <Pager
        ref={pager}
        count={pictures.length}
        renderPage={renderPage}
        onPage={setCurrent}
        style={styles.size}
      />
      {tabs.length > 1 && (
        <View style={styles.tabs}>
          <AnimatedTabbar
            tabs={tabs}
            index={Math.min(current, tabs.length - 1)}
            onChange={(index) => pager.current?.setPage(index)}
          />
        </View>
      )}
      {tabs.length === 1 && pictures.length > 1 && (
        <View style={styles.counter}>
          <Text style={styles.count}>
            {current + 1}/{pictures.length}
          </Text>
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  swiper: { backgroundColor: PreColors.gray_five },
  size: { width: PreDimens.fill_width, height: 0.75 * PreDimens.fill_width },
  play: { top: PreDimens.p40 },
  tabs: { position: 'absolute', bottom: PreDimens.p20, alignSelf: 'center' },
  counter: {
    position: 'absolute',
    right: PreDimens.p20,
    bottom: PreDimens.p20,
    minWidth: PreDimens.p68,
    paddingHorizontal: PreDimens.p12,
    borderRadius: PreDimens.p24,
    backgroundColor: 'rgba(0,0,0,0.8)',
  },
  count: { fontSize: PreDimens.p24, lineHeight: PreDimens.p48, textAlign: 'center', color: PreColors.white },
});
