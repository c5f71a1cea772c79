import { Platform } from 'react-native';
import { host } from '#/platform/host';
import type { Photo, PhotoOptions } from '#/platform/host/contract';
import { ANSWER } from '#/platform/navigation';
import { getRecord, setRecord } from '#/platform/storage';
import { takingPhoto } from '#/shell/common/photosUnderWay';
import { salesSpms } from '#/telemetry/sales/salesSpms';
import { colors } from '#/ui/common/theme/colors';
import { nativeBridge } from '../nativeBridge';
import { navigatorRegistry } from '../navigatorRegistry';
import { sessionInfo } from '../session';

/** The app's own camera tells no more than where the picture lies. */
export type Picture = Pick<Photo, 'path'> & Partial<Photo>;
type Report = (virtualPage: string, id: number, params: Record<string, unknown>) => void;

export const STORAGE_IMAGE_PICKER_ERROR_INFO = 'STORAGE_IMAGE_PICKER_ERROR_INFO_V2';
export const STORAGE_CAMERA_TYPE = 'customCamera';

/** So many failures make the app suggest its own camera. */
const FAILURES_TO_TELL = 3;

const onAndroid = Platform.OS === 'android';

let failures = { errorCountAndroid: 0, isNotNoticeAgain: false };
let isCustomCameraAndroid = false;
let isCameraOpen = false;
/** Reports clicks for the page that left while the system's camera was open. */
let leftMeanwhile: Report | undefined;

if (onAndroid) {
  getRecord<Partial<typeof failures>>(STORAGE_IMAGE_PICKER_ERROR_INFO)
    .then(stored => Object.assign(failures, stored))
    .catch(console.log);
  getRecord(STORAGE_CAMERA_TYPE)
    .then(stored => {
      isCustomCameraAndroid = Number(stored) === 1;
    })
    .catch(console.log);
}

function saveFailures(change: Partial<typeof failures>) {
  failures = { ...failures, ...change };
  setRecord(STORAGE_IMAGE_PICKER_ERROR_INFO, failures).catch(console.log);
}

async function suggestOwnCamera() {
  const grey = { textColor: colors.grey, backgroundColor: colors.white };
  const key = await nativeBridge.alert({
    title: '温馨提示',
    msg: '检测到系统相机异常，建议到设置切换自定义相机以提升拍照体验',
    direction: 'column',
    buttons: [
      { name: '跳转到设置', key: 'confirm', textColor: colors.blue, backgroundColor: colors.white },
      { name: '坚持使用', key: 'cancel', ...grey },
      { name: '不再提醒', key: 'notNotice', ...grey },
    ],
  });
  if (key === 'confirm') navigatorRegistry.goPage('ViewSettings');
  if (key === 'notNotice') saveFailures({ isNotNoticeAgain: true });
}

function countFailure(report: Report) {
  const errorCountAndroid = failures.errorCountAndroid + 1;
  saveFailures({ errorCountAndroid });
  if (errorCountAndroid >= FAILURES_TO_TELL && !failures.isNotNoticeAgain) suggestOwnCamera();
  const { sales_id } = sessionInfo.app;
  report('ViewVirtualStore', salesSpms.camera.androidError, {
    sale_id: sales_id,
    error_count: errorCountAndroid,
  });
}

const ownCamera = () =>
  new Promise<Picture | undefined>(resolve => {
    const take = (path?: string) => resolve(path === undefined ? undefined : { path });
    navigatorRegistry.goPage('RNCameraView', { [ANSWER]: take });
  });

async function systemCamera(options: PhotoOptions): Promise<Picture | undefined> {
  isCameraOpen = true;
  leftMeanwhile = undefined;
  // Cancelling counts as a failure of the host's, about which there is nothing to say.
  const picture = await takingPhoto(host.photos.openCamera(options)).catch(() => undefined);
  isCameraOpen = false;
  if (picture && leftMeanwhile) countFailure(leftMeanwhile);
  leftMeanwhile = undefined;
  return picture;
}

/** Takes pictures, with the system's camera or the app's own. Some Android phones close the app's pages under theirs. */
export const imagePickerManager = {
  /** Gives nothing when the salesperson takes no picture. Only the system's camera films. */
  openCamera: (options: PhotoOptions) =>
    onAndroid && isCustomCameraAndroid && options.mediaType !== 'video' ? ownCamera() : systemCamera(options),
  /** Every page tells that it goes, and how to report clicks for it. */
  onPageUnmount(clickVirtualOfPage: Report) {
    if (onAndroid && isCameraOpen) leftMeanwhile = clickVirtualOfPage;
  },
  /** Whether the salesperson has chosen the app's own camera, which only Android phones offer. */
  get isCustomCameraAndroid() {
    return isCustomCameraAndroid;
  },
  set isCustomCameraAndroid(chosen: boolean) {
    isCustomCameraAndroid = chosen;
    setRecord(STORAGE_CAMERA_TYPE, chosen ? 1 : 0).catch(console.log);
  },
};
