/*
 * Draws two photo controls, each bound to its own list of strings, which its onChange replaces
 * whole. Both lists start empty and live in the page's state, so a page that is left and opened
 * again shows no photos.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { ImageUploader } from '#/shell/sales/photos/ImageUploader';
import { VisitPhotoPicker } from '#/shell/sales/photos/VisitPhotoPicker';
import { Sample } from './Sample';

/** Photos of a form, which are stored as they are taken. */
export default function SalesPhotos() {
  const [menu, setMenu] = useState<string[]>([]);
  const [visit, setVisit] = useState<string[]>([]);
  return (
    <>
      <Sample name="ImageUploader">
        <View style={{ padding: 16 }}>
          <ImageUploader value={menu} onChange={setMenu} maxCount={4} desc="请上传清晰的商品照片" />
        </View>
      </Sample>
      <Sample name="VisitPhotoPicker">
        <View style={{ padding: 16 }}>
          <VisitPhotoPicker value={visit} onChange={setVisit} />
        </View>
      </Sample>
    </>
  );
}
