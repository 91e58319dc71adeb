/*
 * Connects the core card to the home store. While refreshMainCard is set a skeleton fills the
 * frame; otherwise CoreBody reads the data and hands its parts to the head, the content and the
 * buttons, which all report presses through the one pushAndAction here. The frame writes its
 * measured height back to the store, where HeaderBackdrop takes it as the distance over which to
 * fade.
 */
import { useEffect } from 'react';
import { EventFunc } from '@/services/tracking';
import { CardFrame } from '../CardFrame';
import { actionInfoToActionArray } from '../model/homeAdaptors';
import { SkipBroken } from '../SkipBroken';
import { home, useHome } from '../useHome';
import { CoreAreaSkeleton } from './CoreAreaSkeleton';
import { CoreButtons } from './CoreButtons';
import { CoreContent } from './CoreContent';
import { CoreHead } from './CoreHead';
import type { PushAndAction } from './PushAndAction';
import { TipBubble } from './TipBubble';

/**
 * The parts may pass undefined for either argument. The defaults turn it into an empty string, so
 * the event name never ends in the word undefined. EventFunc returns a function, and the second
 * pair of brackets is what runs it.
 */
const pushAndAction: PushAndAction = (url = '', label = '') => {
  EventFunc({ name: `核心操作区-${label}`, id: 'action_home_core_action' })();
  home.pushAndAction(url);
};

/** The large card on top of the feed: where the selected house stands, and the next step. */
export function CoreOperationArea() {
  const { refreshMainCard } = useHome('refreshMainCard');
  return (
    <CardFrame
      look="main"
      onLayout={({ nativeEvent }) => home.setMainFunctionCardHeight(nativeEvent.layout.height)}
    >
      {refreshMainCard ? <CoreAreaSkeleton /> : <CoreBody />}
    </CardFrame>
  );
}

const tipTime = 30_000;

function CoreBody() {
  const { coreOperationAreaInfo, tipVisible } = useHome('coreOperationAreaInfo', 'tipVisible');
  // Covers a null info as well as an undefined one; the three parts are then undefined, and
  // spreading them below adds no props.
  const { headInfo, contentInfo, actionInfo } = coreOperationAreaInfo || {};
  const tip = actionInfo?.popuCopywriting;

  // The timer is never cleared: whichever tip shows when it fires has been visible long enough.
  useEffect(() => {
    if (tip) setTimeout(() => home.setTipVisible(false), tipTime);
  }, [tip]);

  // This runs in CoreBody itself, before SkipBroken renders, and is called even when there is no
  // info.
  const { actionType, buttons } = actionInfoToActionArray({ coreOperationAreaInfo });
  return (
    <SkipBroken of={coreOperationAreaInfo}>
      <CoreHead {...headInfo} pushAndAction={pushAndAction} />
      <CoreContent {...contentInfo} pushAndAction={pushAndAction} />
      <CoreButtons actionType={actionType} buttons={buttons} pushAndAction={pushAndAction} />
      {tip && tipVisible ? <TipBubble text={tip} onClose={() => home.setTipVisible(false)} /> : null}
    </SkipBroken>
  );
}
