import { useEffect, useRef, useState } from 'react';
import { Form } from '#/common-components/forms';
import { submitOnce } from '#/shell/common/submitOnce';
import { addPhoto, type PhotoSource } from './addPhoto';

interface Props extends PhotoSource {
  photos: readonly string[];
  /** Without it the photos can only be looked at: a press shows one in full. */
  onChange?: (photos: string[]) => void;
  most?: number;
}

/** The stored photos of a form, and a tile that takes one more. */
export function StoredPhotos({ photos, onChange, most, ...source }: Props) {
  const latest = useRef({ photos, onChange, source });
  useEffect(() => {
    latest.current = { photos, onChange, source };
  });
  const [add] = useState(() =>
    submitOnce(async () => {
      const address = await addPhoto(latest.current.source);
      // While the photo was taken others may have been deleted.
      const { photos, onChange } = latest.current;
      if (address) onChange?.([...photos, address]);
    }),
  );
  if (!onChange) return <Form.ImageSelect showUpload={false} imageExample={photos.map(pic => ({ pic }))} />;
  return (
    <Form.ImageSelect
      imageArray={photos}
      maxCount={most}
      onUpload={add}
      onDelete={({ index }) => onChange(photos.filter((_, place) => place !== index))}
    />
  );
}
