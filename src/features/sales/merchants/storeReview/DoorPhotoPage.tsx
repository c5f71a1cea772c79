import { type ReactNode, useEffect, useRef, useState } from 'react';
import { Animated, StyleSheet, Text, View } from 'react-native';
import { FormCardPage } from '#/features/sales/blocks/formRows/FormCardPage';
import type { Answers } from '#/platform/navigation';
import { submitOnce } from '#/shell/common/submitOnce';
import { nativeBridge } from '#/shell/sales/nativeBridge';
import { PageBase } from '#/shell/sales/PageBase';
import { storeImageUpload } from '#/shell/sales/photos/upload';
import type { Position } from '#/shell/sales/position';
import { colors } from '#/ui/common/theme/colors';
import { Button } from '#/ui/sales/Button';
import { StaticIcon } from '#/ui/sales/StaticIcon';
import { PhotoSourcePicker } from '../../blocks/photos/PhotoSourcePicker';
import { SpotLine } from '../../blocks/photos/SpotLine';
import { CameraMark, DoorFrame } from './DoorFrame';
import type { DoorPhoto } from './records';

const examples = [
  { picture: 'icon/img_shopex_normal', caption: '正确', isGood: true },
  { picture: 'icon/img_shopex_missing', caption: '照片缺失' },
  { picture: 'icon/img_shopex_slur', caption: '照片模糊' },
];

const PAUSE_MS = 3000;
const TIP = '#E5F8F1';

/** Fades in when the salesperson has had time to look around. */
function FadingTips({ children }: { children: ReactNode }) {
  const opacity = useRef(new Animated.Value(0)).current;
  useEffect(() => {
    const fade = Animated.timing(opacity, {
      toValue: 1,
      delay: PAUSE_MS,
      duration: PAUSE_MS,
      useNativeDriver: true,
    });
    fade.start();
    return () => fade.stop();
  }, [opacity]);
  return <Animated.View style={[StyleSheet.absoluteFill, { opacity }]}>{children}</Animated.View>;
}

function DoorPhotoForm({ onTaken }: { onTaken: (photo: DoorPhoto) => void }) {
  const [path, setPath] = useState('');
  const [spot, setSpot] = useState<Position>();
  const [upload] = useState(() =>
    submitOnce(async (photo: string, { lat, lon }: Position) => {
      const op_facade = await storeImageUpload(photo);
      if (op_facade) onTaken({ op_facade, shot_lat: lat, shot_lng: lon });
    }),
  );
  return (
    <View style={styles.form}>
      <PhotoSourcePicker onChoose={setPath}>
        <DoorFrame photo={path}>
          {!path && (
            <StaticIcon icon="icon/img_shopphoto_placeholder" size={142} style={styles.placeholder} />
          )}
          <CameraMark text={path ? '重拍' : '拍照'} />
        </DoorFrame>
        {!path && (
          <FadingTips>
            <Text style={[styles.photoTip, styles.nameTip]}>门店名称清晰</Text>
            <View style={styles.placeTip}>
              <Text style={[styles.photoTip, styles.wideTip]}>定位准确</Text>
              <View style={styles.pointer} />
            </View>
          </FadingTips>
        )}
      </PhotoSourcePicker>
      <SpotLine label="门店位置:" color={colors.green} onLocate={setSpot} />
      <Text style={styles.hint}>拍照要求：</Text>
      <View style={styles.examples}>
        {examples.map(({ picture, caption, isGood }) => (
          <View key={caption} style={styles.example}>
            <StaticIcon icon={picture} style={[styles.picture, isGood && styles.good]} />
            <StaticIcon icon={isGood ? 'icon/icon_pass_green' : 'icon/icon_dele_r'} />
            <Text style={styles.caption}>{caption}</Text>
          </View>
        ))}
      </View>
      <Button
        type="primary"
        width={184}
        height={40}
        disabled={!path}
        style={[styles.upload, !path && styles.waiting]}
        disabledStyle={styles.waiting}
        onPress={() => (spot ? upload(path, spot) : nativeBridge.alert({ msg: '没有当前定位' }))}
      >
        上传
      </Button>
    </View>
  );
}

/** Takes a photo of a store's door where it stands. */
export default class DoorPhotoPage extends PageBase<Answers<DoorPhoto>> {
  override render() {
    return (
      <FormCardPage noBtn headContent="按照要求，拍摄门脸照">
        <DoorPhotoForm onTaken={this.handBack} />
      </FormCardPage>
    );
  }
}

const styles = StyleSheet.create({
  form: { gap: 12, paddingVertical: 12, paddingHorizontal: 14 },
  placeholder: { position: 'absolute', top: 40 },
  photoTip: {
    width: 110,
    borderRadius: 4,
    overflow: 'hidden',
    fontSize: 12,
    lineHeight: 29,
    textAlign: 'center',
    color: colors.green,
    backgroundColor: TIP,
  },
  nameTip: { position: 'absolute', top: 75, right: 10 },
  // Points to the position below the photo.
  placeTip: { position: 'absolute', top: '100%', left: 10, marginTop: -20 },
  wideTip: { width: 135 },
  pointer: {
    position: 'absolute',
    top: 29,
    left: 20,
    borderWidth: 5,
    borderBottomWidth: 0,
    borderColor: 'transparent',
    borderTopColor: TIP,
  },
  hint: { fontSize: 12, color: colors.grey },
  examples: { flexDirection: 'row', justifyContent: 'space-between' },
  example: { alignItems: 'center', gap: 6 },
  picture: { width: 87, height: 60 },
  good: { borderWidth: 1, borderColor: colors.green },
  caption: { fontSize: 12, color: colors.darkGrey },
  upload: { alignSelf: 'center', marginTop: 12, borderRadius: 20, backgroundColor: colors.green },
  waiting: { backgroundColor: '#E0E0E0' },
});
