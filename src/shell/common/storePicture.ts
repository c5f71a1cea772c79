import { type PictureUpload, upload } from '#/platform/upload';
import { hideLoadingOnce, showLoadingOnce, toastOnce } from './hostDialogs';

/** What names the stored picture in the service's answer: its address, or its id. */
type Field = 'furl' | 'fid';

/** Stores a picture while the loading indicator shows; a failure shows the given text and gives nothing. */
export async function storePicture(picture: PictureUpload, field: Field, failureText: string) {
  let stored: string | undefined;
  showLoadingOnce('上传中...');
  try {
    const { data } = await upload<{ data?: Partial<Record<Field, string>> | null }>(picture);
    stored = data?.[field];
    if (!stored) throw new Error('上传服务没有返回标准数据');
  } catch (failure) {
    // Only its text: the request inside holds the right to upload.
    console.log(String(failure));
  }
  hideLoadingOnce();
  if (!stored) toastOnce({ msg: failureText });
  return stored;
}
