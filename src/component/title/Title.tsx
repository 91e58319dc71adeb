import { BarPicture, BarRight, type BarRightProps, cutTitle, Press, titleArrow } from 'dovra-design/core';
import { PreColors, PreDimens } from 'pre_box';
import {
  Image,
  type ImageSourcePropType,
  type StyleProp,
  StyleSheet,
  Text,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { ServiceChatBadge } from '@/services/chat';
import { bundleTraits } from '../bundleTraits';
import { BarLeft, type BarLeftProps, iconSize } from './BarLeft';
import { TitleFrame } from './TitleFrame';
import { type ScrollFadeProps, useScrollFade } from './useScrollFade';

export interface TitleProps extends BarLeftProps, BarRightProps, ScrollFadeProps {
  title?: string;
  /** For a fixed title that fits, though it is longer than those that are cut. */
  isTitleUncut?: boolean;
  textStyle?: StyleProp<TextStyle>;
  /** A press on the title does something, which an arrow after it shows. */
  isTitleShowClick?: boolean;
  onTitleClick?: () => void;
  isTitleShowLeftIcon?: boolean;
  titleLeftIcon?: ImageSourcePropType;
  titleLeftIconLabel?: string;
  titleLeftIconPress?: () => void;
  isTitleShowRightIcon?: boolean;
  titleRightIcon?: ImageSourcePropType;
  titleRightIconLabel?: string;
  titleRightIconPress?: () => void;
  /** "text", "image", "button" or "customerService". */
  rightShowType?: string;
  /** Merged into the style of the bar and the strip under the status bar. */
  style?: StyleProp<ViewStyle>;
  noLine?: boolean;
}

/** The title bar of most pages. Give it the page's own props, and it handles going back. */
export function Title(props: TitleProps) {
  const { gradient, isTitleShowClick, noLine, style } = props;
  const { isHidden, fadeStyle } = useScrollFade(props);
  const hasIcons = bundleTraits().hasTitleIcons;

  const content = (
    <>
      {hasIcons && props.isTitleShowLeftIcon ? (
        <BarPicture
          label={props.titleLeftIconLabel}
          source={props.titleLeftIcon}
          style={styles.icon}
          onPress={props.titleLeftIconPress}
        />
      ) : null}
      <Text role="heading" numberOfLines={1} style={[styles.text, props.textStyle]}>
        {props.isTitleUncut ? props.title : cutTitle(props.title)}
      </Text>
      {hasIcons && props.isTitleShowRightIcon ? (
        <BarPicture
          label={props.titleRightIconLabel}
          source={props.titleRightIcon}
          style={styles.icon}
          onPress={props.titleRightIconPress}
        />
      ) : null}
    </>
  );
  // A disabled button around the icons would disable them too.
  const title = isTitleShowClick ? (
    <Press onPress={props.onTitleClick} style={styles.title}>
      {content}
      <Image source={titleArrow} style={styles.arrow} />
    </Press>
  ) : (
    <View style={styles.title}>{content}</View>
  );
  return (
    <TitleFrame
      rowHeight={rowHeight}
      gradient={gradient}
      barStyle={fadeStyle}
      noLine={noLine}
      style={style}
      title={title}
      left={<BarLeft {...props} />}
      right={
        props.isRightShow && props.rightShowType === 'customerService' ? (
          <Press
            aria-label="客服"
            hitSlop={8}
            onPress={() => props.onRightClick?.()}
            disabled={props.rightDisabled}
            style={styles.service}
          >
            <ServiceChatBadge />
          </Press>
        ) : (
          <BarRight
            {...props}
            rightImageStyle={props.rightImageStyle ?? iconSize}
            look={{ textStyle: rightText, space: iconSize, textDisabled: isHidden, textGuard: 1500 }}
          />
        )
      }
    />
  );
}

const rowHeight = 44;
export const rightText = { fontSize: 16, color: PreColors.light_orange };

const styles = StyleSheet.create({
  title: { flexDirection: 'row', height: rowHeight, alignItems: 'center', justifyContent: 'center' },
  text: { fontSize: 17, color: '#333333' },
  icon: { width: 16, height: 16, marginHorizontal: 8 },
  arrow: { width: PreDimens.p20, height: PreDimens.p12, marginLeft: PreDimens.p12 },
  service: { width: PreDimens.p88, height: PreDimens.p58 },
});
