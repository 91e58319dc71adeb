/*
 * Draws the two lists of the choice page: the whole-home solutions, and the designs for one room.
 * Both read the page's state and keep none themselves; a press goes back through the page or
 * `DecorateAction`, and the new state draws the list again. They share the notice on top and the
 * offer to submit a demand at the end. Without any solution the first list gives way to an
 * explanation, and without a chosen solution the second one links back to the first.
 */
import { PreColors, PreDimens } from 'pre_box';
import { Fragment } from 'react';
import { Image, ScrollView, StyleSheet, Text, View } from 'react-native';
import { sameId } from '@/services';
import { EventFunc } from '@/services/tracking';
import { DecorateAction } from '../../decorate/DecorateAction';
import { solutionDown } from '../../decorate/draft/draftErrors';
import type { DraftSolution, SpaceMark } from '../../decorate/types';
import { DecorateImages } from '../../res/DecorateImages';
import { HomeDesignImages } from '../../res/HomeDesignImages';
import { DecorateTextStyles as Texts } from '../DecorateTextStyles';
import { EmptyNote } from '../EmptyNote';
import { NoticeStrip } from '../NoticeStrip';
import { SolutionCard, SpaceDesignCard } from './cards';
import { type DesignChoice, trackClick } from './DesignChoice';
import { icon_ruler } from './DesignImages';
import { isLoanOnly, isVirtual, solutionChangeTips } from './designRules';

interface ListProps {
  page: DesignChoice;
}

/**
 * The comparison with `false` is strict on purpose: while `userHasDemond` is still undefined
 * nothing is offered, so the offer can't appear and then vanish for someone who has a demand.
 */
const offersDemand = ({ state }: DesignChoice) => state.userHasDemond === false && !isVirtual(state);

/**
 * A `Text` rather than a button, because it stands inside a sentence and has to wrap with the
 * words around it.
 */
const Link = ({ onPress, children }: { onPress(): void; children: string }) => (
  <Text role="link" onPress={onPress} style={styles.link}>
    {children}
  </Text>
);

const Designing = ({ title }: { title: string }) => (
  <View style={styles.designing}>
    <Text style={Texts.txtColorBlack1Size17Bold}>{title}</Text>
    <Image source={HomeDesignImages.drawing} resizeMode="contain" style={styles.designingPicture} />
  </View>
);

/**
 * Two checks work together: `solutionDown` decides whether the strip is there,
 * `solutionChangeTips` what it says. The outer view stays in both cases, so the margin above the
 * first card doesn't depend on the notice.
 */
function Top({ page: { state } }: ListProps) {
  return (
    <View style={styles.top}>
      {solutionDown(state.draftCache) && <NoticeStrip text={solutionChangeTips(state.draftCache)} />}
    </View>
  );
}

function Footer({ page }: ListProps) {
  if (!offersDemand(page)) return null;
  const submit = () => {
    trackClick('提交设计需求');
    page.submitDemand();
  };
  return (
    <View style={styles.footer}>
      <View style={[Texts.rowCenter, styles.ruled]}>
        <View style={styles.rule} />
        <Image source={icon_ruler} style={styles.ruler} />
        <View style={styles.rule} />
      </View>
      <Text style={[Texts.txtColorGray1Size14, styles.centred]}>
        方案都不满意？您可以<Link onPress={submit}>提交设计需求</Link>
      </Text>
    </View>
  );
}

/**
 * Submitting from here is tracked as an entrance event of its own, unlike the same link in
 * `Footer`, which reports a plain click.
 */
function NoSolutions({ page }: ListProps) {
  const submit = () => {
    EventFunc({ name: '提交需求入口', id: 'action_submit_design_entrance' })({
      page_title: '选择全屋设计方案',
    });
    page.submitDemand();
  };
  return (
    <View>
      <Designing title="您的户型还没有对应方案" />
      {offersDemand(page) && (
        <Text style={[Texts.txtColorGray1Size14, styles.centred]}>
          您可以<Link onPress={submit}>提交设计需求</Link>，我们将为您定制专属方案
        </Text>
      )}
    </View>
  );
}

export function SolutionList({ page }: ListProps) {
  const { data, initSolutionSelected, solutionSelected, customizedSolutionCount, hasTask, userHasDemond } =
    page.state;
  const all = data?.solutionEffectInfoList ?? [];
  // Tested before the initial solution is taken out, so a list holding nothing but that solution
  // still shows its card instead of the explanation.
  if (!all.length) return <NoSolutions page={page} />;
  // The initial solution gets its own card at the top; left in here it would appear twice.
  const others = all.filter(({ solutionId }) => !sameId(solutionId, initSolutionSelected?.solutionId));
  const isOwnHouse = !isVirtual(page.state);

  // Card and detail action receive the same `choose`, so a solution is chosen by the same call
  // from either.
  const card = (solution: DraftSolution) => {
    const isSelected = sameId(solution.solutionId, solutionSelected?.solutionId);
    const choose = () => page.pressSolution(solution);
    return (
      <SolutionCard
        solution={solution}
        isSelected={isSelected}
        onSelect={choose}
        onOpen={() => DecorateAction.onSolutionDetailAction(page, solution.solutionId, isSelected, choose)}
      />
    );
  };
  const title = userHasDemond ? '本户型的其他设计方案' : '本户型的设计方案';
  // In the user's own house the title depends on `userHasDemond` and has to wait for it. In the
  // virtual mode it doesn't wait: undefined there gives the plain title.
  const isTitleKnown = userHasDemond !== undefined || !isOwnHouse;
  // A single solution needs no title, so a thin line takes its place, as it does while the title
  // is unknown.
  const heading =
    all.length < 2 || !isTitleKnown ? (
      <View style={styles.divider} />
    ) : (
      <Text role="heading" style={[Texts.txtColorBlack1Size17Bold, styles.heading]}>
        {title}
      </Text>
    );

  // The heading separates the first `customizedSolutionCount` cards of `others` from the rest.
  // With a count of 2 it follows index 1, the second card. With a count of 0 no index matches -1,
  // so it is placed ahead of the loop instead, and only for the user's own house.
  return (
    <ScrollView contentContainerStyle={styles.list}>
      <Top page={page} />
      {initSolutionSelected && card(initSolutionSelected)}
      {hasTask && isOwnHouse && <Designing title="您的专属方案正在设计中" />}
      {!customizedSolutionCount && isOwnHouse && heading}
      {others.map((solution, index) => (
        <Fragment key={solution.solutionId}>
          {card(solution)}
          {index === customizedSolutionCount - 1 && heading}
        </Fragment>
      ))}
      <Footer page={page} />
    </ScrollView>
  );
}

export function SpaceDesignList({ page, mark }: ListProps & { mark: SpaceMark }) {
  const { solutionSelected: solution, spaceDesignReplaceMap } = page.state;
  if (!solution) {
    // Position 0 is where the whole-home solutions are chosen, so the link changes the tab within
    // the page and opens no other one.
    const showSolutions = () => {
      page.setState({ spaceSelectPosition: 0 });
      trackClick('选择整屋效果');
    };
    return (
      <EmptyNote picture={DecorateImages.ic_decorate_choose_solution_tips}>
        请先<Link onPress={showSolutions}>选择整屋效果</Link>
      </EmptyNote>
    );
  }

  // Comparing both answers works in two directions: a loan-only solution lists nothing but
  // loan-only designs, and any other solution lists none of them.
  const designs = DecorateAction.sortSpaceDesignList(page, solution, mark).filter(
    (design) => isLoanOnly(design) === isLoanOnly(solution),
  );
  // Can be missing; selecting a design then passes the design itself as the default.
  const byDefault = DecorateAction.getSpaceDefaultDesign(page, solution, mark);
  // The note about other solutions goes above the card at this index, so the sorted list must
  // begin with the solution's own designs. With a count of 3 it stands above the fourth card, and
  // with only 3 designs it is left out.
  const ownCount = DecorateAction.getSpaceSolutionDesignCount(solution, mark);
  return (
    <ScrollView contentContainerStyle={styles.list}>
      <Top page={page} />
      {designs.map((design, index) => (
        <Fragment key={design.spaceDesignId}>
          {index === ownCount && (
            <Text style={[Texts.txtColorGray1Size12, styles.centred, styles.heading]}>
              以下效果来自其他整屋设计方案，您也可以进行自由搭配选择
            </Text>
          )}
          <SpaceDesignCard
            design={design}
            byDefault={byDefault}
            isSelected={DecorateAction.isSpaceDesignSelected(spaceDesignReplaceMap, design)}
            onSelect={() => DecorateAction.onSpaceDesignSelectedAction(page, design, byDefault ?? design)}
          />
        </Fragment>
      ))}
      <Footer page={page} />
    </ScrollView>
  );
}

/**
 * These constants may stand below the components, which read `styles` only when they render.
 */
const { p20, p30, p40 } = PreDimens;

const styles = StyleSheet.create({
  // Room for the compare entry, which floats above the end of the list.
  list: { paddingBottom: PreDimens.p120 },
  top: { marginBottom: p30 },
  link: { color: PreColors.Orange.orange_4 },
  centred: { textAlign: 'center' },
  heading: { marginHorizontal: p30, marginBottom: p30 },
  divider: { height: 1, marginHorizontal: p30, marginBottom: p30, backgroundColor: PreColors.line },
  designing: { alignItems: 'center', padding: p40, gap: p30 },
  designingPicture: { width: PreDimens.p400, height: PreDimens.p260 },
  footer: { gap: p20 },
  ruled: { marginHorizontal: PreDimens.p120, gap: p20 },
  rule: { flex: 1, height: 1, backgroundColor: PreColors.line },
  ruler: { width: p40, height: p40 },
});
