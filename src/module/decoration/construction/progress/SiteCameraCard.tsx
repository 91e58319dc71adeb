/*
 * Shows the camera of a building site as a cover picture with a play icon, or a still image if the
 * camera's `bindStatus` is not 0. A tap first records the event, then opens the host's live page
 * with the camera's data as a JSON string.
 */
import { Picture, Press } from 'dovra-design/core';
import { PreColors, PreDimens } from 'pre_box';
import { memo } from 'react';
import { Image, StyleSheet, Text } from 'react-native';
import { AfterSalesImages } from '@/component/res';
import { FunNativeUtils, type Id } from '@/services';
import { EventFunc } from '@/services/tracking';
import { DecorationHomeImages } from '../../res/DecorationHomeImages';
import type { SiteCamera } from '../DeliveryService';

interface SiteCameraCardProps {
  cameraDetailVo: SiteCamera;
  orderId?: Id;
}

/**
 * Built once when the module loads; each tap calls it with the order at hand.
 */
const trackOpening = EventFunc({ name: '打开摄像头', id: 'action_live_open_camera' });

/**
 * `memo` compares props shallowly, so a new camera object causes a render even if its contents are
 * equal.
 */
export const SiteCameraCard = memo(function SiteCameraCard({
  cameraDetailVo: camera,
  orderId,
}: SiteCameraCardProps) {
  // A missing status also ends up here, and this image cannot be pressed.
  if (camera.bindStatus !== 0) return <Image source={AfterSalesImages.video_no} style={styles.band} />;
  // The fallbacks use `||`, so empty strings are replaced as well as missing values: a
  // `deviceVersion` of '' is sent as '1.0'.
  const openLive = () => {
    trackOpening({ orderId });
    FunNativeUtils.redirectStuffLivePage(
      JSON.stringify({
        orderId,
        type: camera.brand || 0,
        sn: camera.cameraSn || '',
        token: camera.mokanToken || '',
        deviceVersion: camera.deviceVersion || '1.0',
      }),
    );
  };
  return (
    <Press guard={1500} onPress={openLive} style={styles.band}>
      <Image source={DecorationHomeImages.default_image} style={styles.cover} />
      <Picture
        fallback={null}
        source={camera.url ? { uri: camera.url } : AfterSalesImages.ic_live_camera_def}
        style={styles.cover}
      />
      <Image source={AfterSalesImages.icon_play} style={styles.play} />
      <Text style={styles.label}>施工工地视频</Text>
    </Press>
  );
});

/**
 * `cover` is absolute, so both pictures stack in the band and the play icon alone is centred by
 * it.
 */
const styles = StyleSheet.create({
  band: { width: '100%', height: PreDimens.p420, alignItems: 'center', justifyContent: 'center' },
  cover: { position: 'absolute', width: '100%', height: '100%' },
  play: { width: PreDimens.p100, height: PreDimens.p100 },
  label: {
    position: 'absolute',
    top: PreDimens.p24,
    left: PreDimens.p30,
    paddingHorizontal: PreDimens.p16,
    paddingVertical: PreDimens.p6,
    borderRadius: PreDimens.p8,
    overflow: 'hidden',
    fontSize: PreDimens.p24,
    color: PreColors.white,
    backgroundColor: PreColors.modal_transparent_3,
  },
});
