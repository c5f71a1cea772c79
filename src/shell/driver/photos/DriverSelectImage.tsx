import { bottomHeight } from '#/platform/screen';
import { KZModal } from '#/ui/common/KZModal';
import { CStyleSheet, Text, TouchableOpacity, View } from '#/ui/common/primitives';

const sources = { openCamera: '拍照', openAlbum: '从相册中选择' };

export type ImageSource = keyof typeof sources;

/** Where a photo can come from. */
function DriverSelectImage({ onChoose }: { onChoose: (source: ImageSource) => void }) {
  return (
    <View style={styles.sheet}>
      <Text style={styles.title}>请选择使用方式</Text>
      {Object.entries(sources).map(([source, name]) => (
        <TouchableOpacity
          key={source}
          accessibilityRole="button"
          style={styles.choice}
          onPress={() => onChoose(source as ImageSource)}
        >
          <Text style={styles.name}>{name}</Text>
        </TouchableOpacity>
      ))}
    </View>
  );
}

/** Asks the driver; whoever closes the sheet has chosen nothing. */
export const askImageSource = () =>
  KZModal.popupSimple<ImageSource>({
    animationType: 'slide-up',
    content: close => <DriverSelectImage onChoose={close} />,
  });

const styles = CStyleSheet.create({
  sheet: { paddingBottom: bottomHeight, backgroundColor: '$container_bg_color' },
  title: { paddingVertical: 14, textAlign: 'center', fontSize: 14, color: '$text_color_sub' },
  choice: {
    height: 50,
    alignItems: 'center',
    justifyContent: 'center',
    borderTopWidth: CStyleSheet.hairlineWidth,
    borderColor: '$border_color',
  },
  name: { fontSize: 16, color: '$text_color' },
});
