import { useLayoutEffect, useRef, useState } from 'react';
import { submitOnce } from '#/shell/common/submitOnce';
import { usePhotoList } from '#/shell/common/usePhotoList';
import { Form } from '#/ui/common/forms';
import { addPhoto, type PhotoSource } from './addPhoto';

interface Props extends PhotoSource {
  photos: readonly string[];
  /** Without it the photos can only be looked at: a press shows one in full. */
  onChange?: (photos: string[]) => void;
  most?: number;
}

/** The stored photos of a form, and a tile that takes one more. */
export function StoredPhotos({ photos, onChange, most, ...source }: Props) {
  const list = usePhotoList(photos, onChange);
  const latest = useRef(source);
  useLayoutEffect(() => {
    latest.current = source;
  });
  const [add] = useState(() =>
    submitOnce(async () => {
      const address = await addPhoto(latest.current);
      if (address) list.add(address);
    }),
  );
  if (!onChange) return <Form.ImageSelect showUpload={false} imageExample={photos.map(pic => ({ pic }))} />;
  return (
    <Form.ImageSelect
      imageArray={photos}
      maxCount={most}
      onUpload={add}
      onDelete={({ index }) => list.remove(index)}
    />
  );
}
