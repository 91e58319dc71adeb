import { PreColors, PreDimens } from 'pre_box';
import { Fragment } from 'react';
import { Caption, Carousel, Paragraph, PictureRows } from './parts';
import { Section, SectionCard } from './SectionCard';

const { fill_width: W, p80 } = PreDimens;
const color = PreColors.orange_10;
const airWidth = (W - p80 - PreDimens.p28) / 2;
const cleanWidth = (W - p80 - PreDimens.p46) / 2;

const files = (group: number, count: number) =>
  Array.from({ length: count }, (_, index) => `banner${group}${index + 1}.jpg`);

/** Residential communities where homes were handed over, with their pictures. */
const communities = {
  成都·锦屿花园: files(1, 4),
  郑州·云栖里: files(2, 3),
  武汉·江岸壹号院: files(3, 4),
  西安·曲水雅苑: files(5, 4),
};

export const UserCaseSection = () => (
  <Section>
    <SectionCard title="免费甲醛检测" color={color}>
      <Paragraph>装修完工后，Kelvra免费上门检测室内空气中的甲醛含量，数据当场可看，达标再入住。</Paragraph>
      <PictureRows
        names={['jia1.jpg', 'jia2.jpg']}
        width={airWidth}
        height={(airWidth * 220) / 160}
        sentWidth={W / 2}
      />
    </SectionCard>
    <SectionCard title="免费精保洁服务" color={color}>
      <Paragraph>完工后免费为您做一次全屋精保洁，从窗槽到柜内，推开门就能住。</Paragraph>
      <Caption>下列为精保洁现场后实拍</Caption>
      <PictureRows
        names={['baojie1.jpg', 'baojie2.jpg']}
        width={cleanWidth}
        height={(cleanWidth * 110) / 156}
        sentWidth={W / 2}
      />
    </SectionCard>
    <SectionCard title="Tavora交付实拍" color={color}>
      {Object.entries(communities).map(([community, names]) => (
        <Fragment key={community}>
          <Caption>{community}</Caption>
          <Carousel names={names} />
        </Fragment>
      ))}
    </SectionCard>
  </Section>
);
