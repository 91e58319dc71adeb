/*
 * Draws the privileges of an order: the loan and cash reductions as wide pictures, and each
 * classification as a titled grid. classifyHead decides title, line, contact and marks, and
 * badgeOf picks the badge from the item and the consume list. A tap on a privilege goes up through
 * onShow, which hands the page what its dialog shall show; the contact entry leads to the
 * assistant's chat instead.
 */
import { Press } from 'dovra-design/core';
import { PreDimens } from 'pre_box';
import { Image, StyleSheet, Text, View } from 'react-native';
import { FunNativeUtils, recordsOf, UrlDispatcher } from '@/services';
import { routeLink } from '@/services/link/routeLink';
import { layout, Remote, rightsColors, text } from '../components/look';
import { badgeOf } from '../components/privilegeStates';
import type { ShownPrivilege } from '../components/RightsDetailDialog';
import { MarkPicture } from '../components/StateBlockView';
import { BASIC_RIGHTS, ClassifyId, type ClassifyInfo, type MineRightsInfo, type RightsItem } from '../Rights';
import * as RightsImages from '../RightsImages';
import { classifyHead } from './mineRules';

interface Props {
  rights: MineRightsInfo;
  onShow(privilege: ShownPrivilege): void;
}

/**
 * Keyed by the loan's reward quota as a number. The order inside a pair matters, since size below
 * is used as the index.
 */
const loanPictures: Record<string, [small: number, big: number]> = {
  1: [RightsImages.kelvradai_one_small, RightsImages.kelvradai_one_big],
  2: [RightsImages.kelvradai_two_small, RightsImages.kelvradai_two_big],
  3: [RightsImages.kelvradai_three_small, RightsImages.kelvradai_three_big],
};

export function ReductionPrivileges({ rights: { loan, cash, rightsItemConsumeDtoList }, onShow }: Props) {
  // Two reductions share the row and take the small pictures (index 0); a single one stretches
  // over the whole row and takes the big one (index 1).
  const size = loan && cash ? 0 : 1;
  const picture = (label: string, item: RightsItem, pictures: number[]) => (
    <Press aria-label={label} style={styles.reduction} onPress={() => onShow({ item })}>
      <Image source={pictures[size]} resizeMode="stretch" style={layout.backdrop} />
      <MarkPicture mark={badgeOf(item, rightsItemConsumeDtoList)} style={styles.topBadge} />
    </Press>
  );
  // Returns nothing at all, as an empty row would still take up its top margin.
  if (!loan && !cash) return null;
  // Number() makes a quota such as '2.0' find key 2. A quota without a pair, say 5 or a missing
  // one, falls back to the pictures of 1.
  return (
    <View style={styles.reductions}>
      {loan && picture('Solvi贷', loan, loanPictures[Number(loan.itemRewardQuota)] ?? loanPictures[1])}
      {cash && picture('现金付', cash, [RightsImages.xianjinfu_small, RightsImages.xianjinfu_big])}
    </View>
  );
}

/** Unlike `ChatEntry`, this sends no click event. */
const askAssistant = () =>
  FunNativeUtils.fetchTokenEvents(
    (token) => token && UrlDispatcher.push(routeLink('im', 'ChatRoom', { token })),
  );

/**
 * Also serves the basic rights, whose pictures are smaller and whose title gets no suffix from
 * classifyHead.
 */
export function ClassifyBlock({ classify, rights, onShow }: Props & { classify: ClassifyInfo }) {
  const { title, line, contact, marks, isSpecial } = classifyHead(classify, rights.gradeId);
  const size = classify.classifyName === BASIC_RIGHTS ? PreDimens.p68 : PreDimens.p100;
  const cell = (item: RightsItem) => {
    // With marks 'all' every cell is ticked, with 'chosen' those whose consumeStatus is neither
    // missing nor 0, and the rest fade. Without marks nothing is ticked and nothing fades, which
    // is why the fading tests marks as well as isChosen.
    const isChosen = marks === 'all' || (marks === 'chosen' && !!item.consumeStatus);
    // A faded cell can still be pressed to read its details. For a special head the
    // classification's name is left out of what the dialog gets.
    return (
      <Press
        key={item.itemId}
        style={styles.cell}
        onPress={() => onShow({ item, showItemName: isSpecial ? undefined : classify.classifyName })}
      >
        <View style={styles.pictureBox}>
          <Remote
            uri={item.url}
            style={[{ width: size, height: size }, marks && !isChosen && styles.faded]}
          />
          {isChosen && <Image source={RightsImages.icon_rights_select} style={styles.tick} />}
          <MarkPicture mark={badgeOf(item, rights.rightsItemConsumeDtoList)} style={styles.bottomBadge} />
        </View>
        <Text numberOfLines={1} style={[text.plain, item.classifyId === ClassifyId.GIFTS && styles.small]}>
          {item.itemPointName}
        </Text>
        {!!item.subtitle && (
          <Text numberOfLines={1} style={text.note}>
            {item.subtitle}
          </Text>
        )}
      </Press>
    );
  };
  // Line and contact share one centred row, so a 'link' completes the sentence that the line
  // leaves open: '如需重选请' is followed by '联系小Kel'. A 'button' comes without a line and therefore
  // carries the longer wording itself.
  return (
    <View style={styles.block}>
      <Text style={[text.heading, text.centred]}>{title}</Text>
      <View style={styles.line}>
        {line && <Text style={text.note}>{line}</Text>}
        {contact && (
          <Press
            guard={1500}
            hitSlop={12}
            style={contact === 'button' && styles.button}
            onPress={askAssistant}
          >
            <Text style={[text.link, styles.small]}>
              {contact === 'button' ? '联系小Kel选择权益' : '联系小Kel'}
            </Text>
          </Press>
        )}
      </View>
      <View style={layout.grid}>{recordsOf(classify.itemDetailList).map(cell)}</View>
    </View>
  );
}

/**
 * The cell width of 25% makes four columns. The bottom badge has a negative offset and hangs over
 * the picture's lower edge, into the margin kept by pictureBox.
 */
const styles = StyleSheet.create({
  reductions: {
    flexDirection: 'row',
    gap: PreDimens.p22,
    marginHorizontal: PreDimens.p40,
    marginTop: PreDimens.p40,
  },
  reduction: { flex: 1, height: PreDimens.p160 },
  topBadge: { position: 'absolute', top: PreDimens.p12, right: PreDimens.p12 },
  block: { marginTop: PreDimens.p64 },
  line: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', marginTop: PreDimens.p10 },
  button: {
    paddingHorizontal: PreDimens.p28,
    paddingVertical: PreDimens.p8,
    borderWidth: 1,
    borderRadius: PreDimens.p30,
    borderColor: rightsColors.orange,
  },
  cell: { width: '25%', alignItems: 'center', marginTop: PreDimens.p32, paddingHorizontal: PreDimens.p6 },
  pictureBox: { alignItems: 'center', marginBottom: PreDimens.p14 },
  faded: { opacity: 0.4 },
  tick: { position: 'absolute', top: 0, right: 0, width: PreDimens.p28, height: PreDimens.p28 },
  bottomBadge: { position: 'absolute', bottom: -PreDimens.p8 },
  small: { fontSize: PreDimens.p24 },
});
