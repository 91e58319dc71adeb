/*
 * Explains in three fixed cards how the plan is confirmed, the start scheduled and the progress
 * followed. Each card pairs a paragraph with a static picture.
 */
import { PreDimens } from 'pre_box';
import { StyleSheet } from 'react-native';
import { Paragraph, StaticImage } from './parts';
import { Section, SectionCard } from './SectionCard';

/**
 * Picture heights are fractions of this width, so they grow with the window: `(W * 258) / 375` is
 * 258 at a width of 375 and 516 at 750.
 */
const { fill_width: W } = PreDimens;

export const ConstructionPlanSection = () => (
  <Section>
    <SectionCard title="进行方案确认" isTight>
      <Paragraph>
        Kelvra为您指派一位专属管家。在您所在小区交房日前100天，系统自动启动需求确认；您在App中确认方案后，开工计划随即确定。
      </Paragraph>
      <StaticImage name="icon_program_confirmation.png" height={W} style={styles.picture} />
    </SectionCard>
    <SectionCard title="设置开工计划" isTight>
      <Paragraph>
        开工计划确定后，水电、泥瓦、木作、油漆、安装每个阶段的预计日程，您都能在App中看到。
      </Paragraph>
      <StaticImage name="icon_project_start.png" height={(W * 258) / 375} style={styles.picture} />
    </SectionCard>
    <SectionCard title="查看施工计划" isTight>
      <Paragraph>哪支队伍哪天进场、哪天完工，随时打开App就能查到，不必再打电话追问。</Paragraph>
      <StaticImage name="icon_construction_program.png" height={(W * 417) / 375} style={styles.picture} />
    </SectionCard>
  </Section>
);

const styles = StyleSheet.create({ picture: { marginTop: PreDimens.p28 } });
