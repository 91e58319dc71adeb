import { bottomInset, hasHomeIndicator } from '@kelvra/platform';
import { p } from 'dovra-design/core';
import { PreDimens } from 'pre_box';
import type { ImageSourcePropType } from 'react-native';
import * as GuideImages from './GuideImages';

type Place = Partial<Record<'top' | 'bottom' | 'left' | 'right', number>>;

interface GuideStep {
  pictures: [source: ImageSourcePropType, width: number, height: number, place: Place][];
  /** Every second part of a text is highlighted. */
  texts: [place: Place, ...parts: string[]][];
  buttonBottom: number;
  /** What the screen is asked to do with its space section when the step ends. */
  showsSpace?: boolean;
}

const planListText =
  '在“我的方案”页面，您可以方便地找到与您有关的所有方案信息，比如签约方案、专属方案、方案草稿等。';

export function stepsOf(guideType: number): GuideStep[] {
  const { fill_width: width, fill_height: height } = PreDimens;
  const foot = bottomInset();
  const notch = hasHomeIndicator() ? 30 : 0;
  const cardWidth = width - p(40);
  const barHeight = (cardWidth * 120) / 710;
  const up = (place: Place): GuideStep['pictures'][0] => [GuideImages.arrow_up, p(88), p(120), place];
  const down = (place: Place): GuideStep['pictures'][0] => [
    GuideImages.arrow_down,
    p(90),
    p(124),
    { right: p(50), ...place },
  ];

  const steps: Record<number, GuideStep[]> = {
    1: [
      {
        pictures: [
          [GuideImages.special_solution, p(234), p(78), { top: p(240 + notch), right: p(28) }],
          [GuideImages.special_arrow, p(70), p(126), { top: p(264), right: p(288) }],
        ],
        texts: [[{ top: p(392) }, planListText]],
        buttonBottom: p(100),
      },
    ],
    2: [
      {
        pictures: [
          [GuideImages.solution_goods, p(280), p(104), { top: p(40 + notch) + 20, right: p(126) }],
          up({ top: p(76) + 20, right: p(440) }),
          [GuideImages.solution_tip, p(212), p(212), { right: p(20), bottom: p(230) }],
          down({ bottom: p(470) }),
        ],
        texts: [
          [{ top: p(200) + 20 }, '您可以在这里方便快捷地查看方案或草稿下的', '软硬装商品清单'],
          [
            { bottom: p(600) },
            '轻松一点即可直达【空间设计】板块，在那里您可以查看各空间的设计效果图和商品清单。',
          ],
        ],
        buttonBottom: p(64),
        showsSpace: true,
      },
      {
        pictures: [
          [GuideImages.solution_goods_small, p(200), p(100), { top: p(650 + notch), right: p(20) }],
          down({ top: p(500 + notch) }),
        ],
        texts: [
          [
            { bottom: height - p(510 + notch) },
            '点这里查看对应空间下商品清单，签约前在选方案的过程中，部分商品支持',
            '个性化选配',
            '。',
          ],
        ],
        buttonBottom: p(64),
        showsSpace: false,
      },
      {
        pictures: [
          [GuideImages.solution_price, width, p(120), { bottom: foot }],
          down({ bottom: p(162) + foot }),
        ],
        texts: [[{ bottom: p(288) + foot }, planListText]],
        buttonBottom: p(512),
      },
    ],
    3: [
      {
        pictures: [
          [GuideImages.hard_edit, p(100), p(56), { top: p(56 + notch), right: p(30) }],
          up({ top: p(76), right: p(152) }),
        ],
        texts: [
          [
            { top: p(200) },
            '签约前在选方案的过程中，如果觉得部分商品不合适，打开',
            '编辑模式',
            '，自己尝试选配替换看看效果如何。',
          ],
        ],
        buttonBottom: p(64),
      },
    ],
    4: [
      {
        pictures: [
          [GuideImages.hard_price, cardWidth, barHeight, { left: p(20), bottom: p(200) }],
          down({ bottom: barHeight + p(210) }),
          up({ left: p(120), bottom: barHeight + p(480) }),
          [
            GuideImages.hard_cell,
            cardWidth,
            (cardWidth * 208) / 710,
            { left: p(20), bottom: barHeight + p(620) },
          ],
        ],
        texts: [
          [
            { bottom: barHeight + p(334) },
            '编辑模式下，部分商品支持选配替换。操作后别忘了点击“',
            '保存',
            '”，如果不想保存的话点击“取消”即可。',
          ],
        ],
        buttonBottom: p(64),
      },
    ],
  };
  return steps[guideType] ?? [];
}
