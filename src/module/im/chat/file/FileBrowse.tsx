import { downloads, phoneOS, statusBarHeight } from '@kelvra/platform';
import { PdfView } from '@kelvra/platform/pdf';
import { PageContainer, Toast } from 'dovra-design';
import { BackPress, DialogWindow, Press } from 'dovra-design/core';
import type { ScreenProps } from 'pre_box';
import { useEffect, useState } from 'react';
import { Image, type ImageSourcePropType, StyleSheet, Text, View } from 'react-native';
import { leavePage } from '@/component/leavePage';
import { COMMON_TITLE_HEIGHT, chatColors } from '../chatLayout';
import { chatLog } from '../chatLog';
import { ImNativeUtils } from '../ImNativeUtils';
import backIcon from '../images/icon_back.png';
import downloadIcon from '../images/icon_file_download.png';
import shareIcon from '../images/icon_file_share.png';
import { fileTitle, textOf } from '../message/messageLooks';
import { FileSharePanel } from './FileSharePanel';
import { savedName } from './savedName';

export interface FileBrowseParams {
  fileUrl?: string;
  fileName?: string;
}

const failure = { status: 'business_error', message: '文件加载失败，点击重试' } as const;

interface BarButtonProps {
  /** The way back, when it is that. */
  as?: typeof Press;
  label: string;
  icon: ImageSourcePropType;
  size?: number;
  onPress(): void;
}

const BarButton = ({ as: Button = Press, label, icon, size = 24, onPress }: BarButtonProps) => (
  <Button aria-label={label} style={styles.button} onPress={onPress}>
    <Image source={icon} resizeMode="contain" style={{ width: size, height: size }} />
  </Button>
);

export default function FileBrowse({ navigation }: ScreenProps<FileBrowseParams>) {
  const fileUrl = textOf(navigation.state.params?.fileUrl);
  const fileName = textOf(navigation.state.params?.fileName);
  const [showShare, setShowShare] = useState(false);
  const [showDownloading, setShowDownloading] = useState(false);
  const [progress, setProgress] = useState(0);
  const [hasFailed, setHasFailed] = useState(false);
  useEffect(() => chatLog.debug('enter in fileBrowse page'), []);

  async function fileDownload() {
    setProgress(0);
    setShowDownloading(true);
    try {
      const path = await downloads.save(
        fileUrl,
        savedName(fileName),
        { Accept: 'application/pdf' },
        setProgress,
      );
      Toast.info(`文件保存至${path}`);
    } catch (error) {
      chatLog.error('fileDownload ', error);
      Toast.info('下载失败，请稍后再试');
    }
    setShowDownloading(false);
  }

  function shareFile(type: number) {
    setShowShare(false);
    ImNativeUtils.shareFile(type, fileUrl, { desc: '', title: fileName, url: '' }, (isShared) => {
      if (isShared) Toast.info('分享成功');
    });
  }

  return (
    <View style={styles.page}>
      <View style={styles.bar}>
        <Text numberOfLines={1} style={styles.title}>
          {fileTitle(fileName, 8)}
        </Text>
        <BarButton
          as={BackPress}
          label="返回"
          icon={backIcon}
          size={20}
          onPress={() => leavePage(navigation)}
        />
        <View style={styles.buttons}>
          {phoneOS() === 'android' && <BarButton label="下载" icon={downloadIcon} onPress={fileDownload} />}
          <BarButton label="分享" icon={shareIcon} onPress={() => setShowShare(true)} />
        </View>
      </View>
      <PageContainer indicator={hasFailed ? failure : null} onIndicatorPress={() => setHasFailed(false)}>
        <PdfView
          source={{ uri: fileUrl, cache: true }}
          style={styles.document}
          onLoadComplete={(pages) => chatLog.debug(`pdf loaded : ${pages} pages`)}
          onError={(error) => {
            chatLog.error('pdf error : ', error);
            setHasFailed(true);
          }}
        />
      </PageContainer>
      {showShare && <FileSharePanel onCancel={() => setShowShare(false)} onShare={shareFile} />}
      <DialogWindow visible={showDownloading} shade={chatColors.dim} onBack={() => setShowDownloading(false)}>
        <View role="progressbar" style={styles.track}>
          <View style={[styles.progress, { width: `${progress * 100}%` }]} />
        </View>
      </DialogWindow>
    </View>
  );
}

const BUTTON_WIDTH = 48;

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: chatColors.page },
  bar: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    paddingTop: statusBarHeight(),
    backgroundColor: chatColors.white,
  },
  title: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    paddingHorizontal: 2 * BUTTON_WIDTH,
    lineHeight: COMMON_TITLE_HEIGHT,
    textAlign: 'center',
    fontSize: 17,
    color: chatColors.contentColor,
  },
  buttons: { flexDirection: 'row' },
  button: {
    width: BUTTON_WIDTH,
    height: COMMON_TITLE_HEIGHT,
    alignItems: 'center',
    justifyContent: 'center',
  },
  document: { flex: 1, marginTop: 1 },
  track: { width: '50%', height: 6, borderRadius: 3, backgroundColor: chatColors.white },
  progress: { height: 6, borderRadius: 3, backgroundColor: chatColors.rightBubbleBackground },
});
