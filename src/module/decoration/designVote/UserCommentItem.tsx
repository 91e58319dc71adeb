/*
 * Lays out one user comment as a list row: stars and date on top, then the text, the user's name
 * with `mobileHide`, and the project name cut to one line. It holds no state and loads nothing, so
 * what it shows depends on its two props alone.
 */
import { Colors, Dimens } from 'dovra-design';
import { PreColors } from 'pre_box';
import { StyleSheet, Text, View } from 'react-native';
import { Stars } from '@/component/rating/Stars';
import type { UserComment } from '../mainFrame/MainFrame';
import { DecorationHomeImages } from '../res/DecorationHomeImages';

export function UserCommentItem({ commentItem, hasLine }: { commentItem?: UserComment; hasLine: boolean }) {
  // Without a comment the row takes no space at all, not even its padding or line.
  if (!commentItem) return null;
  // `mobileHide` is shown just as it arrives; nothing is masked here. Only `starNum` gets a
  // fallback, so a comment without a rating shows 0 lit stars.
  const { starNum, commentDate, comment, userName, mobileHide, projectName } = commentItem;
  return (
    <View style={[styles.item, hasLine && styles.line]}>
      <View style={[styles.row, styles.apart]}>
        <Stars
          value={starNum ?? 0}
          lit={DecorationHomeImages.icon_star_active}
          unlit={DecorationHomeImages.icon_star_default}
          size={Dimens.p28}
          gap={Dimens.p6}
        />
        <Text style={styles.note}>{commentDate}</Text>
      </View>
      <Text style={styles.comment}>{comment}</Text>
      <View style={styles.row}>
        <Text style={styles.name}>{userName}</Text>
        <Text style={styles.note}>{mobileHide}</Text>
      </View>
      <Text numberOfLines={1} style={styles.note}>
        {projectName}
      </Text>
    </View>
  );
}

/**
 * `note` styles the date, `mobileHide` and the project name alike, so a change to it reaches all
 * three.
 */
const styles = StyleSheet.create({
  item: { gap: Dimens.p8, paddingVertical: Dimens.p36 },
  line: { borderBottomWidth: StyleSheet.hairlineWidth, borderColor: PreColors.Grey.grey_11 },
  row: { flexDirection: 'row', alignItems: 'center', gap: Dimens.p16 },
  apart: { justifyContent: 'space-between' },
  comment: { marginVertical: Dimens.p12, fontSize: Dimens.p28, lineHeight: Dimens.p46, color: Colors.Dark },
  name: { fontSize: Dimens.p26, fontWeight: 'bold', color: Colors.Dark },
  note: { fontSize: Dimens.p24, color: Colors.LightDark },
});
