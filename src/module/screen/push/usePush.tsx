/*
 * Joins the screen list, the link and a `ScreenPush` into one hook for a page. The page passes
 * `pushTo` to `withScreens`; from there a push starts directly or after a choice in the sheet.
 * Link reports go to `push.hear`, and its boxes come back through `setBox` into `dialogs`.
 */
import { Toast } from 'dovra-design';
import { useNavigation } from 'pre_box';
import { useState } from 'react';
import { useNewest } from '@/services/bus/useNewest';
import { type Question, QuestionModal } from '../components/Question';
import { ScreenStatusModal, type StatusBox } from '../components/ScreenStatusModal';
import { useScreenLink } from '../link/useScreenLink';
import type { Screen } from '../records';
import { isApproved } from '../service/screens';
import type { PushRoad } from './pushRoads';
import { ScreenPickerSheet } from './ScreenPickerSheet';
import { ScreenPush, type SendPicture } from './ScreenPush';
import { useScreenList } from './useScreenList';

/** All of a push, from the tap to the screen's report. The page renders `dialogs`. */
export function usePush(road: PushRoad, send: SendPicture, onResult?: () => void) {
  const navigation = useNavigation();
  const { screens, withScreens } = useScreenList();
  const [box, setBox] = useState<StatusBox>();
  const [question, setQuestion] = useState<Question>();
  const [isPicking, setIsPicking] = useState(false);

  // `push` is declared further down, so this callback may run only after the first render has
  // reached it.
  const client = useScreenLink((report) => push.hear(report));
  const reportResult = useNewest(() => onResult?.());
  // Kept in state so that a running attempt survives renders. The road is therefore the one of the
  // first render, whereas `send` is passed anew with each start.
  const [push] = useState<ScreenPush>(
    () => new ScreenPush(road, { link: () => client.current, show: setBox, onResult: reportResult }),
  );

  const bind = (): void => navigation?.navigate('DeviceManagePage', { fromLocal: road.fromLocal });

  // No screen leads to the binding question, two or more open the sheet, and a single one is
  // pushed if approved, even when it is offline.
  function pushTo(list: Screen[]): void {
    if (!list.length) setQuestion({ text: road.texts.noScreen, buttons: [['再想想'], ['去绑定', bind]] });
    else if (list.length > 1) setIsPicking(true);
    else if (isApproved(list[0])) push.start(list, send);
    else Toast.info(road.texts.underReview);
  }

  const dialogs = (
    <>
      <ScreenPickerSheet
        screens={screens}
        visible={isPicking}
        onClose={() => setIsPicking(false)}
        actionButton={(chosen) => push.start(chosen, send)}
      />
      <QuestionModal question={question} onClose={() => setQuestion(undefined)} />
      <ScreenStatusModal box={box} closeModal={() => setBox(undefined)} />
    </>
  );
  // `ask` lets the page put its own question in the same modal, where it replaces an open one.
  return { screens, withScreens, pushTo, ask: setQuestion, dialogs };
}
