/*
 * Shows photo grids, a picker for a photo and lines that find the current position. The picker and
 * the first position line report back through callbacks into local state, and the result is drawn
 * right there: the photo in place of the prompt, the position as text.
 */
import { useState } from 'react';
import { Image, Text, View } from 'react-native';
import { PhotoGrid } from '#/features/sales/blocks/photos/PhotoGrid';
import { PhotoSourcePicker } from '#/features/sales/blocks/photos/PhotoSourcePicker';
import { SpotLine } from '#/features/sales/blocks/photos/SpotLine';
import { Sample } from './Sample';

/**
 * The first grid gets all six names; the second gets the first three and a size of 96.
 */
const photos = ['store_1', 'list_2', 'people_3', 'store_4', 'list_5', 'people_6'];

/** Photos to look at, and photos that are taken where the salesperson stands. */
export default function BlocksPhotos() {
  // Undefined until a photo is chosen, which keeps the prompt visible. The chosen value is used
  // directly as the image's uri.
  const [door, setDoor] = useState<string>();
  // Latitude and longitude joined by a space, so 39.9 and 116.4 become "39.9 116.4". Only the
  // first SpotLine sets it; the second logs.
  const [spot, setSpot] = useState('');
  return (
    <>
      <Sample name="PhotoGrid">
        <PhotoGrid images={photos} />
        <PhotoGrid images={photos.slice(0, 3)} size={96} />
      </Sample>
      <Sample name="PhotoSourcePicker">
        <PhotoSourcePicker onChoose={setDoor}>
          <View style={{ height: 120, justifyContent: 'center', backgroundColor: '#EEEEEE' }}>
            {door ? (
              <Image source={{ uri: door }} resizeMode="cover" style={{ height: 120 }} />
            ) : (
              <Text style={{ textAlign: 'center' }}>拍摄门脸照片</Text>
            )}
          </View>
        </PhotoSourcePicker>
      </Sample>
      <Sample name="SpotLine">
        <SpotLine label="门店位置:" onLocate={({ lat, lon }) => setSpot(`${lat} ${lon}`)} />
        <SpotLine color="#FF5615" onLocate={console.log} />
        <Text>{spot}</Text>
      </Sample>
    </>
  );
}
