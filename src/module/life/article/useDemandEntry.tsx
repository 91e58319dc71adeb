import { Press } from 'dovra-design/core';
import { addQuery, warn } from 'pre_box';
import { useRef, useState } from 'react';
import { Text, View } from 'react-native';
import type { HomeHouseInfo } from '@/component/common/house/HomeHouseInfo';
import { chooseHouse } from '@/component/common/house/HouseInfo';
import { CacheStorage } from '@/component/common/storage/CacheStorage';
import { BottomButtonsAlert } from '@/component/dialog/BottomButtonsAlert';
import { loadingToast, usePageScope } from '@/component/page';
import { ask, FunNativeUtils, type Id, orNone, UrlDispatcher } from '@/services';
import { useMessage } from '@/services/bus/useMessage';
import { routeLink } from '@/services/link/routeLink';
import { EventFunc } from '@/services/tracking';
import { type HouseIds, LifeService } from '@/shared/life/LifeService';
import { lifeStyles } from '@/shared/life/lifeStyles';
import type { ArticleCase, DemandPopUp, LifeArticle } from '@/shared/life/records';
import { tokenAfterLogIn } from '../pageTools';

const openFrom = '文章详情';
const page_title = '文章详情页';

export function useDemandEntry(
  { articleId, tenantId, ...given }: HouseIds & { articleId: Id; tenantId?: Id },
  article?: LifeArticle,
) {
  const scope = usePageScope();
  const known = (id?: Id | null) => (id && id !== 'undefined' ? id : undefined);
  const house = useRef({ orderId: known(given.orderId), customerHouseId: known(given.customerHouseId) });
  const isRichText = useRef(false);
  const [popUp, setPopUp] = useState<DemandPopUp>();
  const design = article?.dnaInfos?.[0];
  const caseValues = {
    dnaId: design?.dnaId ?? undefined,
    dnaStyleName: design?.dnaStyleName ?? undefined,
    styleId: design?.dnaStyle ?? undefined,
  };

  /** Takes the house that the link names, else the one chosen on the home feed, else the first. */
  async function queryUserHouseList() {
    const { houseList } = await orNone(ask(LifeService.queryUserHouseList, { type: 2 }), {});
    const stored = await CacheStorage.get<HomeHouseInfo>('homeHouseInfo');
    const wanted = house.current.customerHouseId ?? stored?.customerHouseId;
    const { orderId, customerHouseId } = chooseHouse(houseList ?? [], 'customerHouseId', wanted) ?? {};
    house.current = { orderId: known(orderId), customerHouseId: known(customerHouseId) };
  }
  useMessage('action_user_login', () => {
    if (design) void scope.run(queryUserHouseList, { key: 'house', onError: warn });
  });

  function openProcess() {
    isRichText.current = false;
    UrlDispatcher.push(routeLink('decoration', 'SubmitDesignDemandProcess', { openFrom, ...house.current }));
  }

  async function enter(isFromLink: boolean) {
    if (!(await tokenAfterLogIn())) return;
    isRichText.current ||= isFromLink;
    await scope.run(
      async (step) => {
        if (!house.current.orderId) await step(queryUserHouseList());
        const { orderId = null, customerHouseId = null } = house.current;
        return ask(LifeService.queryOrderSubmitState, { orderId, customerHouseId });
      },
      {
        onBusy: loadingToast,
        onSuccess({ popUpData }) {
          EventFunc({ name: '提交需求入口', id: 'action_submit_design_entrance' })({
            page_title,
            dna_id: design?.dnaId ?? '',
            article_id: articleId,
          });
          if (popUpData) setPopUp(popUpData);
          else if (isRichText.current) scope.leave(openProcess);
          else
            scope.leave(() =>
              UrlDispatcher.push(
                routeLink('decoration', 'DnaSubmitDesignDemandPage', {
                  openFrom,
                  ...house.current,
                  ...caseValues,
                  tenantId,
                }),
              ),
            );
        },
      },
    );
  }

  function choose(func_scope: string, text?: string | null, open?: () => void) {
    setPopUp(undefined);
    EventFunc({ name: '二次确认弹窗', id: 'action_second_confirm_popup_window' })({
      page_title,
      func_scope,
      sel_value: text ?? '',
    });
    if (open) scope.after(200, open);
  }
  function follow(url: string) {
    if (isRichText.current && url.includes('rn://decoration/DnaSubmitDesignDemandPage')) openProcess();
    else UrlDispatcher.push(design ? addQuery(url, { ...caseValues, openFrom }) : url);
  }

  const buttons = popUp?.buttonList ?? [];
  const dialog = (
    <BottomButtonsAlert
      visible={buttons.length > 0}
      single={buttons.length === 1}
      close={() => setPopUp(undefined)}
      contain={() => (
        <View style={{ gap: 10, padding: 20 }}>
          <Text style={lifeStyles.body}>{popUp?.copyWriter}</Text>
          {popUp?.hyperlinkText ? (
            <Press
              onPress={() =>
                choose(openFrom, popUp.hyperlinkText, () => UrlDispatcher.push(popUp.hyperlinkOpenUrl ?? ''))
              }
            >
              <Text style={lifeStyles.action}>{popUp.hyperlinkText}</Text>
            </Press>
          ) : null}
        </View>
      )}
      bottom={buttons.slice(0, buttons.length === 2 ? 2 : 1).map(({ copyWriter, openUrl }, index) => ({
        title: copyWriter ?? '',
        onPress: () =>
          choose('文章详情提交需求', copyWriter, index && openUrl ? () => follow(openUrl) : undefined),
      }))}
    />
  );

  const openCase = ({ dnaId }: ArticleCase) =>
    UrlDispatcher.push(
      addQuery('native://decoration/dnaDetail', {
        dnaId: dnaId ?? '',
        ...house.current,
        index: 0,
        openFrom,
        tenantId,
      }),
    );

  async function openLink(url: string) {
    if (url.includes('detu_player_v3'))
      return FunNativeUtils.skipWebView(url, true, {
        page_from: page_title,
        target_url: url,
        page_name: '3D漫游页',
      });
    if (url.includes('rn://decoration/SubmitDesignDemandProcess')) return enter(true);
    const isChat = url.includes('rn://im/chat');
    if (!isChat && /https?:\/\//.test(url)) return UrlDispatcher.push(url);
    const token = await tokenAfterLogIn();
    if (token) UrlDispatcher.push(isChat ? routeLink('im', 'ChatRoom', { token }) : url);
  }
  return { enter, dialog, openCase, openLink };
}
