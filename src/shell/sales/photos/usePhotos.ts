import { useLayoutEffect, useRef, useState } from 'react';
import { submitOnce } from '#/shell/common/submitOnce';
import { usePhotoList } from '#/shell/common/usePhotoList';
import { colors } from '#/ui/common/theme/colors';
import { nativeBridge } from '../nativeBridge';
import type { Picture } from './imagePickerManager';
import { type PhotoSource, takePicture } from './takePhoto';
import { imgUpload } from './upload';

export interface PhotosProps extends PhotoSource {
  /** The ids of the stored photos, which the page keeps. */
  value: readonly string[];
  onChange: (ids: string[]) => void;
  maxCount?: number;
  /** The question before a photo is deleted. */
  delTip?: string;
  /** Hears of each press that wants to add a photo. */
  didClick?: () => void;
  /** Stores a picture and gives its id, or nothing after it has told why not. */
  store?: (picture: Picture) => Promise<string | undefined>;
}

/** Takes, stores and deletes the photos of a form. */
export function usePhotos(props: PhotosProps) {
  const list = usePhotoList(props.value, props.onChange);
  const latest = useRef(props);
  useLayoutEffect(() => {
    latest.current = props;
  });
  const uploads = useRef(0);

  async function store(picture: Picture) {
    const { store: upload = ({ path }) => imgUpload(path) } = latest.current;
    uploads.current += 1;
    const id = await upload(picture);
    uploads.current -= 1;
    if (id) list.add(id);
  }
  const [take] = useState(() =>
    submitOnce(async () => {
      const picture = await takePicture(latest.current);
      // The next photo can be taken while this one is on its way.
      if (picture?.path) store(picture);
    }),
  );

  return {
    add() {
      const { value, maxCount = 9, didClick } = latest.current;
      didClick?.();
      if (value.length + uploads.current < maxCount) take();
      else nativeBridge.showToast(`最多上传${maxCount}张图片`);
    },
    async askToDelete(index: number) {
      const key = await nativeBridge.alert({
        title: latest.current.delTip,
        buttons: [
          { name: '确定', key: 'confirm', textColor: colors.blue, backgroundColor: colors.white },
          { name: '取消', key: 'cancel', textColor: colors.grey, backgroundColor: colors.white },
        ],
      });
      if (key === 'confirm') list.remove(index);
    },
  };
}
