import { BarPicture } from 'dovra-design/core';
import { type Navigation, PreDimens } from 'pre_box';
import { type ReactNode, useRef } from 'react';
import { StyleSheet } from 'react-native';
import { BackController } from '@/component/BackController';
import { leavePage } from '@/component/leavePage';
import { useLoad } from '@/component/load';
import { FocusPageContainer } from '@/component/page';
import shareIcon from '@/component/res/images/share_icon.png';
import type { ShareActionSheet } from '@/component/sheet/ShareActionSheet';
import { appBarStyle } from '@/component/title';
import { useBackPressed } from '@/component/useBackPressed';
import { InfoShareSheet, type SharedPage } from './InfoShareSheet';

interface InfoPageProps<Info> {
  // biome-ignore lint/suspicious/noExplicitAny: the shell serves pages with params of every type
  navigation: Navigation<any>;
  title: string | ((info: Info) => string | undefined);
  load: () => Promise<Info>;
  share: (target: number, info: Info) => SharedPage;
  /** Runs before the share sheet opens, and decides whether it does. */
  gate?: (open: () => void) => void;
  children: (info: Info) => ReactNode;
}

const openAtOnce = (open: () => void) => open();

/** A page that presents the service with what marketing has put there, and that can be shared. */
export function InfoPage<Info>({
  navigation,
  title,
  load,
  share,
  gate = openAtOnce,
  children,
}: InfoPageProps<Info>) {
  const { status, data: info } = useLoad(load, [], { failure: 'keepLoading' });
  const sheet = useRef<ShareActionSheet>(null);
  useBackPressed(navigation, BackController.backNative);

  const shareButton = (
    <BarPicture
      label="分享"
      source={shareIcon}
      style={styles.share}
      areaStyle={appBarStyle.barButton}
      onPress={() => gate(() => sheet.current?.open())}
    />
  );
  return (
    <FocusPageContainer
      title={typeof title === 'string' ? title : info && title(info)}
      onTitleLeftClick={() => leavePage(navigation, { to: 'pop' })}
      rightView={shareButton}
      indicator={{ status }}
    >
      {info ? (
        <>
          {children(info)}
          <InfoShareSheet ref={sheet} share={(target) => share(target, info)} />
        </>
      ) : null}
    </FocusPageContainer>
  );
}

const styles = StyleSheet.create({ share: { width: PreDimens.p40, height: PreDimens.p40 } });
