import { BottomSheet, Press } from 'dovra-design/core';
import { PreDimens } from 'pre_box';
import type { ReactNode } from 'react';
import { Image, StyleSheet, Text, View } from 'react-native';
import type { LeaveRule } from '@/component/leavePage';
import { FocusPageContainer, type FocusPageContainerProps, LightStatusBar } from '@/component/page';
import { backToOpener } from '@/component/useBack';
import type { Id } from '@/services';
import { ChatEntry } from '@/services/chat';
import { text } from '../components/look';
import * as NewRightsImages from './NewRightsImages';

export const BROWN = '#6A4727';

export interface OrderRightsParams {
  orderId?: Id | null;
  localFrom?: string;
}

export const leaveRule = (localFrom?: string): LeaveRule =>
  localFrom === 'UserHomePage' ? { to: 'host' } : { ...backToOpener(localFrom), to: 'pop' };

/** A page under the dark title bar, with a text at its right. */
export const DarkBarPage = ({
  right,
  onRight,
  ...props
}: FocusPageContainerProps & { right: string; onRight(): void }) => (
  <>
    <LightStatusBar />
    <FocusPageContainer
      {...props}
      textStyle={text.white}
      titleLeftImage={NewRightsImages.back}
      tittleStyle={styles.bar}
      tittleNoLine
      rightView={
        <Press guard={500} style={styles.right} onPress={onRight}>
          <Text style={[text.plain, text.white]}>{right}</Text>
        </Press>
      }
    />
  </>
);

export const ContactLink = ({ source }: { source: string }) => (
  <Press guard={1500} style={styles.contact} onPress={() => ChatEntry.push(source)}>
    <Text style={[text.plain, styles.brown]}>有疑问？联系客服</Text>
  </Press>
);

interface TitledSheetProps {
  title: string;
  visible: boolean;
  height: number;
  onClose(): void;
  children?: ReactNode;
}

export const TitledSheet = ({ title, visible, height, onClose, children }: TitledSheetProps) => (
  <BottomSheet visible={visible} swipeToClose={false} onClose={onClose} style={[styles.sheet, { height }]}>
    <View style={styles.sheetTitle}>
      <Text style={text.heading}>{title}</Text>
      <Press aria-label="关闭" style={styles.close} onPress={onClose}>
        <Image source={NewRightsImages.closeImage} style={styles.closeIcon} />
      </Press>
    </View>
    {children}
  </BottomSheet>
);

const styles = StyleSheet.create({
  bar: { backgroundColor: '#322B29' },
  right: {
    width: PreDimens.p160,
    alignSelf: 'flex-end',
    alignItems: 'flex-end',
    paddingRight: PreDimens.p30,
    opacity: 0.6,
  },
  contact: { alignItems: 'center', padding: PreDimens.p30 },
  brown: { color: BROWN },
  sheet: {
    borderTopLeftRadius: PreDimens.p24,
    borderTopRightRadius: PreDimens.p24,
    backgroundColor: 'white',
  },
  sheetTitle: { height: PreDimens.p112, alignItems: 'center', justifyContent: 'center' },
  close: { position: 'absolute', right: 0, padding: PreDimens.p36 },
  closeIcon: { width: PreDimens.p32, height: PreDimens.p32 },
});
