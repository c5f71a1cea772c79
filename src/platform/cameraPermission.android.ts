import { PermissionsAndroid } from 'react-native';

const { PERMISSIONS, RESULTS } = PermissionsAndroid;
const buttons = { buttonPositive: '确定', buttonNegative: '拒绝' };

/** Tells whether the camera may be used. */
export async function askCameraPermission() {
  const answer = await PermissionsAndroid.request(PERMISSIONS.CAMERA, {
    title: '相机权限申请',
    message: '系统需要获取拍照权限',
    ...buttons,
  });
  return answer === RESULTS.GRANTED;
}

/** Pictures can be taken without sound, whatever the answer. */
export const askSoundPermission = () =>
  PermissionsAndroid.request(PERMISSIONS.RECORD_AUDIO, {
    title: '权限申请',
    message: '系统需要获取录制音频权限',
    ...buttons,
  }).catch(console.log);
