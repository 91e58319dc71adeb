import { ImageBackground, PageContainer } from 'dovra-design';
import { DialogWindow, Press } from 'dovra-design/core';
import { PreColors, PreDimens, PreStyles } from 'pre_box';
import { useMemo, useRef, useState } from 'react';
import { Image, ScrollView, StyleSheet, Text, View } from 'react-native';
import { ResImages } from '@/component/res';
import type { Checklist } from './Checklist';
import navigationHandle from './images/icon_form_navigation.png';
import navigationButton from './images/navigation_button.png';
import { ChecklistHeaderComponent, giftColor } from './rows';
import { sectionsOf } from './sections';

/** The sections of the checklist, with buttons and a drawer that scroll to each. */
export function ChecklistView({ checklist }: { checklist: Checklist }) {
  const sections = useMemo(() => sectionsOf(checklist), [checklist]);
  const list = useRef<ScrollView>(null);
  const offsets = useRef<Record<string, number>>({}).current;
  const [isDrawerOpen, setIsDrawerOpen] = useState(false);
  const closeDrawer = () => setIsDrawerOpen(false);

  function jumpTo(title: string) {
    closeDrawer();
    list.current?.scrollTo({ y: offsets[title] ?? 0, animated: true });
  }

  if (sections.length === 0) return <PageContainer indicator={{ status: 'no_data' }} />;
  return (
    <View style={PreStyles.container}>
      <ScrollView ref={list} contentContainerStyle={styles.list}>
        <View style={styles.grid}>
          {sections.map(({ title }) => (
            <Press key={title} onPress={() => jumpTo(title)}>
              <ImageBackground source={navigationButton} style={styles.button}>
                <Text style={styles.buttonLabel}>{title}</Text>
              </ImageBackground>
            </Press>
          ))}
        </View>
        {sections.map(({ title, body, hasHeader }) => (
          <View
            key={title}
            onLayout={({ nativeEvent }) => {
              offsets[title] = nativeEvent.layout.y;
            }}
          >
            {hasHeader ? <ChecklistHeaderComponent title={title} /> : null}
            {body}
          </View>
        ))}
      </ScrollView>
      <Press aria-label="清单导航" onPress={() => setIsDrawerOpen(true)} style={styles.handle}>
        <Image source={navigationHandle} style={styles.handlePicture} />
      </Press>
      <DialogWindow
        visible={isDrawerOpen}
        label="清单导航"
        shade={PreColors.modal_transparent_3}
        onShadePress={closeDrawer}
        onBack={closeDrawer}
      >
        <View style={styles.drawer}>
          <Text style={styles.heading}>清单导航</Text>
          {sections.map(({ title }, index) => (
            <Press key={title} onPress={() => jumpTo(title)} style={styles.entry}>
              {index < sections.length - 1 ? <View style={styles.joint} /> : null}
              <Image source={ResImages.menu_check} style={styles.dot} />
              <Text style={PreStyles.tvGray28}>{title}</Text>
            </Press>
          ))}
        </View>
      </DialogWindow>
    </View>
  );
}

const { p24, p40, p56, p96 } = PreDimens;

const styles = StyleSheet.create({
  list: { paddingBottom: PreDimens.p240 },
  grid: {
    ...PreStyles.space_between,
    flexWrap: 'wrap',
    rowGap: p56,
    paddingHorizontal: p56,
    paddingVertical: p40,
  },
  button: { ...PreStyles.center, width: PreDimens.p300, height: PreDimens.p72 },
  buttonLabel: { fontSize: PreDimens.p28, color: giftColor },
  handle: { position: 'absolute', right: 0, bottom: PreDimens.p160 },
  handlePicture: { width: PreDimens.p88, height: p96 },
  drawer: {
    position: 'absolute',
    top: 0,
    right: 0,
    bottom: 0,
    width: PreDimens.p420,
    paddingTop: PreDimens.p160,
    paddingLeft: PreDimens.p50,
    backgroundColor: PreColors.white,
  },
  heading: { ...PreStyles.tvBlack32Bold, marginBottom: p24 },
  entry: { ...PreStyles.rowCenter, gap: p24, height: p96 },
  dot: { width: p24, height: p24 },
  joint: {
    position: 'absolute',
    top: p96 / 2,
    left: PreDimens.p11,
    width: PreDimens.p2,
    height: p96,
    backgroundColor: PreColors.line_orange,
  },
});
