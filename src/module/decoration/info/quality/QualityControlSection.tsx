import { PreDimens } from 'pre_box';
import { StyleSheet } from 'react-native';
import { DecorationHomeImages } from '../../res/DecorationHomeImages';
import { Caption, Paragraph, PictureRows, StaticImage } from './parts';
import { Section, SectionCard } from './SectionCard';

const { fill_width: W, p16: band } = PreDimens;
const placeholder = DecorationHomeImages.default_image;
const square = (W - 2 * PreDimens.p46 - PreDimens.p24) / 2;

export const QualityControlSection = () => (
  <Section>
    <SectionCard title="精选放心合作方" band={band} isTight>
      <Paragraph>
        每一家合作方都要先过审核关：营业执照与资质逐项核验，工地与厂房实地查看，再考察施工队伍、交付能力、用料品质和市场口碑。全部达标，才有资格走进您的家。
      </Paragraph>
      <StaticImage
        name="quality_partner.png"
        height={(W * 300) / 375}
        sentWidth={0}
        placeholder={placeholder}
        style={[styles.picture, { marginBottom: PreDimens.p20 }]}
      />
    </SectionCard>
    <SectionCard title="聚集优质品牌资源" band={band} isTight>
      <Paragraph>
        瓷砖、地板、橱柜、洁具等硬装主材，水管、电线、防水等辅材，以及沙发、床品、灯具等软装，均来自优质品牌，看不见的地方也一样讲究。
      </Paragraph>
      <Caption>下列是Kelvra部分合作品牌</Caption>
      <StaticImage
        name="quality_brand.png"
        height={(W * 384) / 375}
        sentWidth={0}
        placeholder={placeholder}
        style={[styles.picture, { marginBottom: PreDimens.p46 }]}
      />
    </SectionCard>
    <SectionCard title="全程Kel管家跟踪 专人为您服务" band={band}>
      <Paragraph>
        您的专属管家替您审核预算、验收主材、把控质量与工期；代您监督施工、巡检工地，直到家具安装到位、全屋清洁完成。您安心上班，家里有人盯着。
      </Paragraph>
      <PictureRows
        names={['one', 'two', 'three', 'four'].map((name) => `quality_service_${name}.jpg`)}
        width={square}
        height={square}
        sentWidth={W / 3}
        placeholder={placeholder}
        margin={PreDimens.p46}
        rowGap={PreDimens.p20}
      />
    </SectionCard>
  </Section>
);

const styles = StyleSheet.create({ picture: { marginTop: PreDimens.p28 } });
