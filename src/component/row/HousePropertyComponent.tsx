/*
 * Draws a house as a card with up to three separate press targets: the description opens the
 * house, the edit button reports the house id, and the picture opens in the host's viewer. The
 * first two go to callbacks of the parent, while the picture request goes straight to the host as
 * JSON. Traits of the current bundle decide from which order state editing is offered and whether
 * the viewer is told who opened it. The card holds no state and follows its record.
 */
import { PreColors, PreDimens, PreStyles, PreText, PreTouchLayout } from 'pre_box';
import { Image, StyleSheet, Text, View } from 'react-native';
import { FunNativeUtils } from '@/services/host/FunNativeUtils';
import { ImageView } from '../basic/ImageView';
import { bundleTraits } from '../bundleTraits';
import { Code } from '../common/constants/Code';
import { type HouseInfo, type Id, realName } from '../common/house/HouseInfo';
import { ResImages } from '../res';
import { isHouseIncomplete } from './isHouseIncomplete';

interface HousePropertyComponentProps {
  rowData?: HouseInfo | null;
  onItemClick?: (house: HouseInfo) => void;
  updateClick?: (customerHouseId: Id) => void;
}

/**
 * Skips missing and empty parts, so no stray spaces appear: 三室 and 118㎡ give "三室 118㎡", and 三室
 * alone stays as it is. Without any part the result is an empty string, which hides the line.
 */
const joinParts = (...parts: (string | undefined)[]) => parts.filter(Boolean).join(' ');

/**
 * Both ends of the range are included. The type check comes first because a house without an order
 * state must not be editable, whatever the lower bound of the bundle is.
 */
const canEdit = ({ orderStatus }: HouseInfo) =>
  typeof orderStatus === 'number' &&
  orderStatus >= bundleTraits().firstEditableState &&
  orderStatus <= Code.state_sign;

function showPicture(imgUrl: string): void {
  const picture = { roomName: '', imgUrl, roomPraise: '', brandPraise: '', onlyTitle: true };
  // JSON.stringify drops undefined properties, so for a bundle that does not name the opener the
  // key is absent from the request rather than null.
  const openFrom = bundleTraits().namesOpener ? '我的房产列表' : undefined;
  FunNativeUtils.redirectLookBigImg(JSON.stringify({ imgListBeen: [picture], index: 0, openFrom }));
}

/** One of the user's houses, with its picture and, while its order allows changes, the way to edit it. */
export function HousePropertyComponent({
  rowData: house,
  onItemClick,
  updateClick,
}: HousePropertyComponentProps) {
  if (!house) return null;
  const { houseImage, houseType, handoverDate } = house;
  const owner = joinParts(realName(house.customerName), house.roomAddress);
  // The catch-all house type 其他户型 suppresses pattern and area even when the record has them.
  const layout = houseType === '其他户型' ? '' : joinParts(house.pattern, house.area);
  return (
    <View style={styles.card}>
      <View>
        <PreTouchLayout
          underlayColor={PreColors.transparent}
          onPress={onItemClick && (() => onItemClick(house))}
          style={styles.wide}
        >
          <PreText style={styles.title}>
            {[house.buildingAddress, houseType].filter(Boolean).join('·')}
          </PreText>
          {owner ? <Text style={[styles.line, styles.owner]}>{owner}</Text> : null}
          {layout ? <Text style={styles.line}>{layout}</Text> : null}
          {handoverDate ? <Text style={styles.line}>{handoverDate}交房</Text> : null}
        </PreTouchLayout>
        {canEdit(house) ? (
          <PreTouchLayout
            underlayColor={PreColors.transparent}
            // Not into the name above, which opens the house.
            hitSlop={{ left: 12, right: 12, bottom: 12 }}
            onPress={updateClick && (() => updateClick(house.customerHouseId))}
            style={styles.edit}
          >
            <View style={PreStyles.rowCenter}>
              <Image source={ResImages.icon_update_grey} style={styles.pencil} />
              <Text style={[styles.editText, house.needComplete && styles.urgent]}>
                {isHouseIncomplete(house) ? '房产信息不完善' : '编辑'}
              </Text>
            </View>
          </PreTouchLayout>
        ) : null}
      </View>
      {houseImage ? (
        <PreTouchLayout
          aria-label="房产图片"
          underlayColor={PreColors.transparent}
          onPress={() => showPicture(houseImage)}
          style={styles.picture}
        >
          <ImageView uri={houseImage} style={styles.image} />
        </PreTouchLayout>
      ) : null}
      <View style={styles.divider} />
    </View>
  );
}

/**
 * The card centres its children, so the p80 taken off here is split evenly between the left and
 * right margins. Description, picture and divider share this width to stay aligned.
 */
const width = PreDimens.fill_width - PreDimens.p80;

/**
 * The edit button is placed absolutely in the lower right corner of the description block. It is a
 * sibling of the description and comes after it, so it lies on top and takes its own presses.
 */
const styles = StyleSheet.create({
  card: { width: PreDimens.fill_width, alignItems: 'center', paddingTop: PreDimens.p40 },
  wide: { width },
  title: {
    minHeight: 24,
    fontSize: PreDimens.p34,
    lineHeight: 24,
    fontWeight: 'bold',
    color: PreColors.Brown.brown_1,
  },
  line: { ...PreStyles.tvH4, marginTop: PreDimens.p6, color: PreColors.warmGrey },
  owner: { marginTop: PreDimens.p10 },
  edit: { position: 'absolute', right: 0, bottom: 0, paddingHorizontal: PreDimens.p20 },
  pencil: { width: PreDimens.p32, height: PreDimens.p32, marginRight: PreDimens.p4 },
  editText: { ...PreStyles.tvH4, color: PreColors.Brown.brown_1 },
  urgent: { color: PreColors.Orange.orange_4 },
  picture: { marginTop: PreDimens.p10 },
  image: { width, height: PreDimens.p450 },
  divider: {
    width,
    height: PreDimens.p2,
    marginTop: PreDimens.p30,
    marginBottom: PreDimens.p20,
    backgroundColor: PreColors.Grey.grey_18,
  },
});
