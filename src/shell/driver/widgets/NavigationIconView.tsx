import type { StyleProp } from 'react-native';
import { imgUrl } from '#/platform/images';
import { CStyleSheet, FastImage, Text, TouchableOpacity, View } from '#/ui/common/primitives';
import type { StyleOverrides } from '#/ui/common/theme/mergeStyles';
import { useStyles } from '#/ui/common/theme/Provider';
import type { ViewStyle } from '#/ui/common/theme/resolve';
import type { ServerActionFields } from './serverRecords';

export interface NavigationButton extends ServerActionFields {
  type?: string;
  name?: string;
}

const images: Record<string, string> = {
  print: 'common/icon_print',
  transfer: 'common/icon_transfer',
  whiteTransfer: 'common/icon_transfer_white',
  qrcode: 'common/icon_qrcode_white',
  truckLoad: 'common/icon_truck_load',
  search: 'common/icon_search',
  scan: 'common/icon_scan',
};

const defaults = CStyleSheet.create({
  container: { flexDirection: 'row', alignItems: 'center', marginHorizontal: -6 },
  // As high as the bar: what a thumb can hit ends with the element's own box.
  button: { minHeight: 44, paddingHorizontal: 6, justifyContent: 'center' },
  img: { width: 24, height: 24 },
  text: { fontSize: '$font_size_md', color: '$text_color_revert' },
});

interface NavigationIconViewProps {
  data?: NavigationButton[];
  onPress: (button: NavigationButton) => void;
  style?: StyleProp<ViewStyle>;
  styles?: StyleOverrides<typeof defaults>;
}

/** The buttons that a service puts at the right of the title bar. */
export function NavigationIconView({
  data = [],
  onPress,
  style,
  styles: overrides,
}: NavigationIconViewProps) {
  const styles = useStyles(defaults, overrides);
  return (
    <View style={[styles.container, style]}>
      {data.map((button, index) => {
        const { type = '', name } = button;
        return (
          <TouchableOpacity
            // biome-ignore lint/suspicious/noArrayIndexKey: buttons have nothing else that is theirs alone
            key={index}
            accessibilityRole="button"
            accessibilityLabel={name || type}
            style={styles.button}
            onPress={() => onPress(button)}
          >
            {images[type] ? (
              <FastImage style={styles.img} source={{ uri: imgUrl(images[type]) }} />
            ) : (
              <Text style={styles.text}>{name}</Text>
            )}
          </TouchableOpacity>
        );
      })}
    </View>
  );
}
