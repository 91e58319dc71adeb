import { ImageBackground, PreColors, PreDimens, PreStyles, PreTouchLayout } from 'pre_box';
import { Animated, Image, type ImageSourcePropType, StyleSheet, Text, View } from 'react-native';
import * as DnaCaseImages from '../DnaCaseImages';

interface ListFooterProps {
  hasRuler: boolean;
  isRevealed: boolean;
  /** From 0, closed, to 1. */
  open: Animated.Value;
  showDNADemandBtn?: boolean;
  onCombine(): void;
  onDemand(): void;
}

const WayOut = ({
  text,
  picture,
  onPress,
}: {
  text: string;
  picture: ImageSourcePropType;
  onPress(): void;
}) => (
  <PreTouchLayout onPress={onPress} underlayColor={PreColors.transparent}>
    <ImageBackground source={picture} style={styles.button}>
      <Text style={styles.label}>{text}</Text>
    </ImageBackground>
  </PreTouchLayout>
);

export const ListFooter = ({
  hasRuler,
  isRevealed,
  open,
  showDNADemandBtn,
  onCombine,
  onDemand,
}: ListFooterProps) => (
  <View style={styles.footer}>
    {hasRuler ? (
      <>
        <View style={styles.ruler}>
          <Image source={DnaCaseImages.dotted} style={styles.dots} />
          <Image source={DnaCaseImages.ruler} style={styles.rulerPicture} />
          <Image source={DnaCaseImages.dotted} style={styles.dots} />
        </View>
        <Text style={styles.title}>
          {isRevealed ? '方案都不满意？您还可以' : '方案都不满意？继续上拉试试'}
        </Text>
      </>
    ) : null}
    {isRevealed ? (
      <Animated.View style={[styles.buttons, { height: Animated.multiply(open, PreDimens.p360) }]}>
        <WayOut text="多空间自由搭配" picture={DnaCaseImages.btn_match} onPress={onCombine} />
        <WayOut
          text={showDNADemandBtn ? '个性化设计定制' : '我的个性化定制'}
          picture={DnaCaseImages.btn_custom}
          onPress={onDemand}
        />
      </Animated.View>
    ) : null}
  </View>
);

const styles = StyleSheet.create({
  footer: { paddingHorizontal: PreDimens.p30, paddingTop: PreDimens.p20 },
  ruler: { ...PreStyles.centerRow, gap: PreDimens.p20 },
  dots: { width: PreDimens.p240, height: 1 },
  rulerPicture: { width: PreDimens.p120, height: PreDimens.p32 },
  title: { ...PreStyles.tvGray28, marginVertical: PreDimens.p24, textAlign: 'center' },
  buttons: { gap: PreDimens.p30, overflow: 'hidden' },
  button: { justifyContent: 'center', height: PreDimens.p120 },
  label: { marginLeft: PreDimens.p40, fontSize: PreDimens.p34, fontWeight: 'bold', color: PreColors.white },
});
