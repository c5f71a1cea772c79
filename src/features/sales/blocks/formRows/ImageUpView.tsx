import type { ComponentProps } from 'react';
import { ImageUploader } from '#/shell/sales/photos/ImageUploader';
import { FieldCard, type FieldCardProps } from './FieldCard';

type Photos = Pick<
  ComponentProps<typeof ImageUploader>,
  'value' | 'onChange' | 'maxCount' | 'desc' | 'didClick'
>;

/** The section of a form that asks for photos, with a note under them. */
export const ImageUpView = ({
  title = '上传凭证',
  must,
  extra,
  maxCount = 4,
  ...photos
}: Photos & Omit<FieldCardProps, 'children'>) => (
  <FieldCard title={title} must={must} extra={extra}>
    <ImageUploader {...photos} maxCount={maxCount} />
  </FieldCard>
);
