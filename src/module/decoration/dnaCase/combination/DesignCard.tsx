/*
 * Draws a design as a card, with its picture on the left and title, series and price on the right.
 * The design supplies the picture, series and price, while the caller words the title and the
 * extra line to suit its page.
 */
import { PreColors, PreDimens, PreImage, PreStyles } from 'pre_box';
import { StyleSheet, Text, View } from 'react-native';
import { Highlight } from '../components/BottomBar';
import type { SpaceDesign } from '../types';

interface DesignCardProps {
  design: SpaceDesign;
  title?: string;
  /**
   * Left out together with its row when empty or missing, so no blank line takes up space.
   */
  line?: string;
  /**
   * Printed straight after the price; without it the price stands alone behind the ￥ sign.
   */
  unit?: string;
}

/** A chosen design with its series and price. */
export const DesignCard = ({ design, title, line, unit }: DesignCardProps) => (
  <View style={styles.card}>
    <PreImage uri={design.headImgUrl} style={styles.picture} />
    <View style={styles.texts}>
      <Text numberOfLines={2} style={styles.title}>
        {title}
      </Text>
      {line ? <Text style={PreStyles.tvGray24}>{line}</Text> : null}
      <Text style={PreStyles.tvSmallGrayLight}>{design.spaceSeriesName}</Text>
      <Text style={PreStyles.tvGray28}>
        空间造价
        <Highlight>
          ￥{design.spacePrice}
          {unit}
        </Highlight>
      </Text>
    </View>
  </View>
);

/**
 * The texts take the width that the fixed square picture leaves and spread over the card's height.
 */
const styles = StyleSheet.create({
  card: { flexDirection: 'row', padding: PreDimens.p30, gap: PreDimens.p24 },
  picture: { width: PreDimens.p190, height: PreDimens.p190, borderRadius: PreDimens.p8 },
  texts: { flex: 1, justifyContent: 'space-between' },
  title: { fontSize: PreDimens.p30, fontWeight: 'bold', color: PreColors.tvBlack },
});
