import type { ComponentProps } from 'react';
import { imageURL, resizeImageUrl } from '#/platform/images';
import { Form } from '#/ui/sales/Form';
import { type PhotosProps, usePhotos } from './usePhotos';

type Grid = ComponentProps<typeof Form.ImageSelect>;

interface Props extends PhotosProps, Omit<Grid, keyof PhotosProps | 'imageArray' | 'onUpload' | 'onDelete'> {
  /** The side of the pictures that are loaded. */
  alySize?: number;
}

/** The photos of a form in a grid, each stored as soon as it was taken. */
export function ImageUploader({
  alySize = 200,
  showPhotoLibrary = true,
  delTip = '确定删除此照片？',
  imageParams,
  ...props
}: Props) {
  const photos = usePhotos({
    ...props,
    showPhotoLibrary,
    delTip,
    imageParams: { compressImageQuality: 0.4, compressImageMaxHeight: 960, ...imageParams },
  });
  const { value, onChange: _, didClick: __, ...grid } = props;
  return (
    <Form.ImageSelect
      {...grid}
      imageArray={value.map(id => resizeImageUrl(imageURL(id), alySize, alySize))}
      onUpload={photos.add}
      onDelete={({ index }) => photos.askToDelete(index)}
    />
  );
}
