import type { DemandPopUp } from '@/shared/life/records';

/** What an article's reader is told instead of getting the demand form. */
export const demandPopUps = {
  noHouse: {
    copyWriter: '设计师需要先了解您的户型，添加房产后即可提交设计需求',
    hyperlinkText: '先看看设计案例',
    hyperlinkOpenUrl: 'rn://decoration/DnaListPage',
    buttonList: [
      { copyWriter: '再想想' },
      { copyWriter: '添加房产', openUrl: 'rn://decoration/PerfectApartmentPage?localFrom=EssayDetailPage' },
    ],
  },
  refusal: (copyWriter: string) => ({ copyWriter, buttonList: [{ copyWriter: '我知道了' }] }),
} satisfies Record<string, DemandPopUp | ((text: string) => DemandPopUp)>;
