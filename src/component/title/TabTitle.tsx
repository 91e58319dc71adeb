import { BarRight, type BarRightProps, cutTitle, Press } from 'dovra-design/core';
import { PreDimens } from 'pre_box';
import { type StyleProp, StyleSheet, Text, type TextStyle, View } from 'react-native';
import { type BarLeftProps, InsetBarLeft, iconSize } from './BarLeft';
import { BarMetrics } from './BarMetrics';
import { rightText } from './Title';
import { TitleFrame } from './TitleFrame';
import { type ScrollFadeProps, useScrollFade } from './useScrollFade';

/** What a house is decorated with, and so which lists its selection page has. */
const DecorateClass = { hardSoft: 0, soft: 1, softService: 2, hardSoftService: 3 } as const;

/** The pages whose tabs each class shows, and the space between two tabs. */
const tabsOf: Record<number, { pages: number[]; gap: number }> = {
  [DecorateClass.hardSoft]: { pages: [0, 1], gap: PreDimens.p100 },
  [DecorateClass.softService]: { pages: [1, 2], gap: PreDimens.p80 },
  [DecorateClass.hardSoftService]: { pages: [0, 1, 2], gap: PreDimens.p80 },
};

interface TabTitleProps extends BarLeftProps, BarRightProps, Pick<ScrollFadeProps, 'gradient' | 'yOffset'> {
  /** A value of `TabTitle.DecorateClass`. */
  model?: number;
  /** The current page: 0, 1 or 2. */
  page?: number;
  jump?: (page: number) => void;
  leftText?: string;
  /** Names the page 1, and is the text at the right end of the bar. */
  rightText?: string;
  veryRightText?: string;
  disable?: boolean;
  /** For the class that has one list only: its title can be pressed with `isTitleShowClick`. */
  onTitleClick?: () => void;
  isTitleShowClick?: boolean;
  textStyle?: StyleProp<TextStyle>;
  /** Text of the button at the right end. */
  rightShowText?: string;
  noLine?: boolean;
}

function Tabs({ model = -1, page, jump, disable, ...props }: TabTitleProps) {
  const names = [props.leftText, props.rightText, props.veryRightText];
  const { pages, gap } = tabsOf[model] ?? { pages: [], gap: 0 };
  return (
    <View role="tablist" style={[styles.tabs, { gap }]}>
      {pages.map((tab) => (
        <Press
          key={tab}
          role="tab"
          aria-selected={tab === page}
          disabled={disable}
          pressedStyle={styles.pressed}
          style={styles.tab}
          onPress={() => jump?.(tab)}
        >
          <Text style={[styles.name, tab === page && styles.currentName]}>{names[tab]}</Text>
          <View style={[styles.mark, tab === page && styles.currentMark]} />
        </Press>
      ))}
    </View>
  );
}

/** A bar whose title is a row of tabs; the page keeps which one is current. */
export function TabTitle(props: TabTitleProps) {
  const { model, isLeftShow = true, rightShowType, isRightShow } = props;
  const { isHidden } = useScrollFade(props);
  const isButton = rightShowType === 'button';
  const imageMargin = props.isSecondaryRightShow ? PreDimens.p12 : PreDimens.p20;
  return (
    <TitleFrame
      barStyle={styles.bar}
      style={styles.ground}
      noLine={props.noLine}
      titleStyle={model === DecorateClass.hardSoft && styles.wideTabs}
      title={
        model === DecorateClass.soft ? (
          <Press onPress={props.onTitleClick} disabled={!props.isTitleShowClick}>
            <Text role="heading" style={[styles.title, props.textStyle]}>
              {cutTitle(props.rightText)}
            </Text>
          </Press>
        ) : (
          <Tabs {...props} />
        )
      }
      left={isLeftShow ? <InsetBarLeft {...props} /> : <View />}
      right={
        <BarRight
          {...props}
          isRightShow={isRightShow}
          rightText={isButton ? props.rightShowText : props.rightText}
          rightImageStyle={props.rightImageStyle ?? iconSize}
          look={{
            textStyle: rightText,
            textDisabled: isHidden,
            margin: isButton ? PreDimens.p30 : imageMargin,
          }}
        />
      }
    />
  );
}

TabTitle.DecorateClass = DecorateClass;

const styles = StyleSheet.create({
  bar: { height: BarMetrics.titleBarHeight, zIndex: 2 },
  ground: { backgroundColor: '#F9F9F9' },
  wideTabs: { left: 80, width: PreDimens.fill_width - 160, zIndex: 3 },
  title: { fontSize: 17, color: '#333333' },
  tabs: { flexDirection: 'row' },
  tab: { height: PreDimens.p88, alignItems: 'center', justifyContent: 'flex-end' },
  pressed: { opacity: 0.8 },
  name: { marginBottom: PreDimens.p20, fontSize: PreDimens.p32, color: '#8D8B8A' },
  currentName: { fontWeight: 'bold', color: '#423F3D' },
  mark: { width: PreDimens.p38, height: PreDimens.p6, borderRadius: PreDimens.p4 },
  currentMark: { backgroundColor: '#383533' },
});
