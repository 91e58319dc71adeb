import { FootBar } from 'dovra-design/core';
import '../models';
import { PreColors, PreDimens } from 'pre_box';
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { isStaffApp } from '@/services/session/isStaffApp';
import type { AppInfo } from '../../appModel';
import { useStore } from '../../store';
import { BOTTOM_BAR_HEIGHT } from './demandLooks';
import { PillButton } from './PillButton';

interface DemandBottomBarProps {
  stepIndex?: number;
  /** The bar saves supplementary material instead of leading through the wizard. */
  isSupplement?: boolean;
  disabled?: boolean;
  onPress(): void;
  leftOnPress?(): void;
}

function mainButtonText(appInfo: AppInfo, stepIndex: number | undefined, selectEasyDesign: boolean): string {
  const isStaff = isStaffApp(appInfo);
  if (stepIndex !== (isStaff ? 3 : 2)) return '下一步';
  if (isStaff && appInfo.appAlias !== 'orlin') return '发送给用户';
  return selectEasyDesign ? '确认选择' : '完成配置';
}

export const ButtonBar = ({ children }: { children: ReactNode }) => (
  <FootBar style={styles.bar}>{children}</FootBar>
);

/** The last child of a step's page. */
export function DemandBottomBar({
  stepIndex,
  isSupplement,
  disabled,
  onPress,
  leftOnPress,
}: DemandBottomBarProps) {
  const appInfo = useStore(({ appModel }) => appModel.appInfo);
  const isEasy = useStore(({ submitDesignDemandModel }) => submitDesignDemandModel.selectEasyDesign);
  const hasBack = isStaffApp(appInfo) && !isSupplement && stepIndex !== 0;
  return (
    <ButtonBar>
      {hasBack && <PillButton isOutlined text="上一步" onPress={leftOnPress} style={styles.left} />}
      <PillButton
        text={isSupplement ? '保存' : mainButtonText(appInfo, stepIndex, isEasy)}
        disabled={disabled}
        onPress={onPress}
        style={styles.main}
      />
    </ButtonBar>
  );
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    gap: PreDimens.p24,
    height: BOTTOM_BAR_HEIGHT,
    paddingTop: PreDimens.p28,
    paddingHorizontal: PreDimens.p40,
    backgroundColor: PreColors.white,
    boxShadow: '0 -2px 4px rgba(0,0,0,0.05)',
  },
  left: { width: PreDimens.p220 },
  main: { flex: 1 },
});
