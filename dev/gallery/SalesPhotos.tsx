import { useState } from 'react';
import { Image, Text, View } from 'react-native';
import { PhotoGrid } from '#/features/sales/blocks/photos/PhotoGrid';
import { PhotoSourcePicker } from '#/features/sales/blocks/photos/PhotoSourcePicker';
import { SpotLine } from '#/features/sales/blocks/photos/SpotLine';
import { ImageUploader } from '#/shell/sales/photos/ImageUploader';
import { VisitPhotoPicker } from '#/shell/sales/photos/VisitPhotoPicker';
import { Sample } from './Sample';

export default function SalesPhotos() {
  const [menu, setMenu] = useState<string[]>([]);
  const [visit, setVisit] = useState<string[]>([]);
  const [door, setDoor] = useState<string>();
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
      <Sample name="PhotoGrid">
        <View style={{ padding: 16 }}>
          <PhotoGrid images={[...menu, ...visit]} />
        </View>
      </Sample>
      <Sample name="PhotoSourcePicker, SpotLine">
        <View style={{ padding: 16 }}>
          <PhotoSourcePicker onChoose={setDoor}>
            <View style={{ height: 120, justifyContent: 'center', backgroundColor: '#EEEEEE' }}>
              {door ? (
                <Image source={{ uri: door }} resizeMode="cover" style={{ height: 120 }} />
              ) : (
                <Text style={{ textAlign: 'center' }}>拍摄门脸照片</Text>
              )}
            </View>
          </PhotoSourcePicker>
          <SpotLine label="门店位置:" onLocate={() => {}} />
        </View>
      </Sample>
    </>
  );
}
