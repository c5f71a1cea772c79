import { StyleSheet, Text, View } from 'react-native';
import { FormPage } from '#/features/sales/blocks/formRows/FormPage';
import { PhotoSourcePicker } from '#/features/sales/blocks/photos/PhotoSourcePicker';
import { SpotLine } from '#/features/sales/blocks/photos/SpotLine';
import { imageURL } from '#/platform/images';
import type { Answers } from '#/platform/navigation';
import { submitOnce } from '#/shell/common/submitOnce';
import { PageBase } from '#/shell/sales/PageBase';
import { storeImageUpload } from '#/shell/sales/photos/upload';
import type { Position } from '#/shell/sales/position';
import { FastImage } from '#/ui/common/primitives';
import { colors } from '#/ui/common/theme/colors';
import { deviceWidth } from '#/ui/common/theme/palette';
import { StaticIcon } from '#/ui/sales/StaticIcon';

interface Params extends Answers<{ photo: string; spot: Position }> {
  url?: string;
}

interface State {
  /** The id of the stored photo. */
  photo: string;
  /** Where a photo taken here lies on the phone. */
  path?: string;
  spot?: Position;
}

/** Takes a photo of a store's door, and hands over its id and where it was taken. */
export default class DoorFacePage extends PageBase<Params, State> {
  override state: State = { photo: this.getParam('url') || '' };

  private readonly store = submitOnce(async (path: string) => {
    const photo = await storeImageUpload(path);
    if (photo) this.setState({ photo, path });
  });

  private readonly submit = async () => {
    const { photo, spot } = this.state;
    if (spot) this.handBack({ photo, spot });
  };

  override render() {
    const { photo, path, spot } = this.state;
    return (
      <FormPage
        title="上传门脸照"
        submitText="完成"
        hasInput={path !== undefined}
        isComplete={photo !== '' && spot !== undefined}
        onSubmit={this.submit}
      >
        <View style={styles.form}>
          <PhotoSourcePicker onChoose={this.store}>
            <View style={styles.frame}>
              <StaticIcon icon="icon/pic_shaper" resizeMode="stretch" style={styles.shape} />
              {photo ? (
                <FastImage
                  source={{ uri: path ?? imageURL(photo) }}
                  resizeMode="contain"
                  style={styles.photo}
                />
              ) : (
                <View style={styles.pill}>
                  <StaticIcon icon="icon/take_photo" />
                  <Text style={styles.pillText}>拍摄门脸照片</Text>
                </View>
              )}
            </View>
          </PhotoSourcePicker>
          <SpotLine onLocate={place => this.setState({ spot: place })} />
          <Text style={styles.heading}>注意事项：</Text>
          <Text style={styles.note}>
            1.拍摄与<Text style={styles.highlight}>门店名称一致</Text>的门脸照片并上传
          </Text>
        </View>
      </FormPage>
    );
  }
}

const WIDTH = deviceWidth - 76;
const HEIGHT = (183 * WIDTH) / 300;

const styles = StyleSheet.create({
  form: { gap: 12, padding: 16, backgroundColor: colors.white },
  frame: {
    height: HEIGHT + 44,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 4,
    backgroundColor: '#3072F614',
  },
  shape: { position: 'absolute', width: WIDTH, height: HEIGHT },
  photo: { width: WIDTH - 4, height: HEIGHT - 4 },
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    height: 36,
    paddingHorizontal: 16,
    borderRadius: 18,
    backgroundColor: colors.blue,
  },
  pillText: { fontSize: 14, color: colors.white },
  heading: { fontSize: 14, fontWeight: 'bold', color: colors.ink },
  note: { fontSize: 14, lineHeight: 20, color: colors.darkGrey },
  highlight: { color: colors.blue },
});
