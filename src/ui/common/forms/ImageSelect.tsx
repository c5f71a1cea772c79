import { useState } from 'react';
import type { GestureResponderEvent, StyleProp } from 'react-native';
import { isEmpty } from '#/platform/functions';
import { ImageViewer } from '#/platform/ui/ImageViewer';
import { CommonIcon } from '../icons/CommonIcon';
import { CStyleSheet, FastImage, Text, TouchableWithoutFeedback, View } from '../primitives';
import type { TextStyle, ViewStyle } from '../theme/resolve';

/** The gap between pictures. */
export const imageSpace = 12;

export interface ImageExample {
  pic: string;
  /** A line over the lower edge of the picture. */
  bottom_text?: string;
}

interface PlacedImage {
  item: string;
  index: number;
}

export interface ImageSelectProps {
  imageArray?: readonly string[] | null;
  /** Show what to photograph. They stand before the added pictures. */
  imageExample?: readonly ImageExample[] | null;
  maxCount?: number;
  lineCount?: number;
  /** Of a line of pictures, which otherwise fills the room that it has. */
  lineWidth?: number;
  space?: number;
  desc?: string;
  descMarginT?: number;
  descStyle?: StyleProp<TextStyle>;
  placeholder?: string;
  /** Without it nothing can be added. */
  showUpload?: boolean;
  onUpload?: (event: GestureResponderEvent) => void;
  onPress?: (picture: PlacedImage) => void;
  /** Without it the pictures have no crosses. */
  onDelete?: (picture: PlacedImage) => void;
  style?: StyleProp<ViewStyle>;
}

/** The pictures of a form, whose owner keeps them, and a tile that asks for one more. */
export function ImageSelect(props: ImageSelectProps) {
  const { maxCount = 9, lineCount = 4, lineWidth, space = imageSpace } = props;
  const { desc, descMarginT = 4, placeholder = '上传图片', showUpload = true, onDelete } = props;
  const images = props.imageArray ?? [];
  const examples = props.imageExample ?? [];
  const [viewed, setViewed] = useState<number>();

  // The last place of a line has a gap too, for which the lines are longer than their room.
  const place: ViewStyle = { width: `${100 / lineCount}%`, paddingRight: space, paddingBottom: space };
  // Beyond its picture a cross reaches only to the next: a press there must not delete the neighbour.
  const badgeReach = { top: space - 6, right: space - 6, bottom: 30, left: 30 };

  return (
    <View style={{ width: lineWidth, maxWidth: '100%' }}>
      <View style={[styles.grid, props.style]}>
        <View style={[styles.lines, { marginRight: -space }]}>
          {examples.map(({ pic, bottom_text }, index) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: the same picture may be there twice
            <View key={index} style={place}>
              <TouchableWithoutFeedback onPress={() => setViewed(index)}>
                <View style={styles.tile}>
                  <FastImage source={{ uri: pic }} style={styles.picture} />
                  {!isEmpty(bottom_text) && (
                    <View style={styles.band}>
                      <Text numberOfLines={1} style={styles.caption}>
                        {bottom_text}
                      </Text>
                    </View>
                  )}
                </View>
              </TouchableWithoutFeedback>
            </View>
          ))}
          {images.map((item, index) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: the same picture may be there twice
            <View key={index} style={place}>
              <TouchableWithoutFeedback onPress={() => props.onPress?.({ item, index })}>
                <View style={styles.tile}>
                  <FastImage source={{ uri: item }} style={styles.picture} />
                </View>
              </TouchableWithoutFeedback>
              {onDelete && (
                <TouchableWithoutFeedback
                  accessibilityLabel="删除"
                  hitSlop={badgeReach}
                  onPress={() => onDelete({ item, index })}
                >
                  <View style={[styles.badge, { right: space - 6 }]}>
                    <CommonIcon name="ic_cancel" size={12} color="$text_color_secondary" />
                  </View>
                </TouchableWithoutFeedback>
              )}
            </View>
          ))}
          {showUpload && images.length < maxCount && (
            <View style={place}>
              <TouchableWithoutFeedback accessibilityRole="button" onPress={event => props.onUpload?.(event)}>
                <View style={[styles.tile, styles.add]}>
                  <CommonIcon
                    name="ic_camera"
                    size={18}
                    color="$text_color_secondary"
                    style={{ marginBottom: 5 }}
                  />
                  <Text style={styles.placeholder}>{placeholder}</Text>
                  <Text style={styles.limit}>{`最多${maxCount}张`}</Text>
                </View>
              </TouchableWithoutFeedback>
            </View>
          )}
        </View>
      </View>
      {!isEmpty(desc) && (
        <Text style={[styles.desc, { marginTop: descMarginT }, props.descStyle]}>{desc}</Text>
      )}
      {viewed !== undefined && (
        <ImageViewer
          images={examples.map(({ pic }) => pic)}
          index={viewed}
          onClose={() => setViewed(undefined)}
        />
      )}
    </View>
  );
}

const styles = CStyleSheet.create({
  grid: { backgroundColor: '$container_bg_color' },
  lines: { flexDirection: 'row', flexWrap: 'wrap' },
  tile: {
    aspectRatio: 1,
    borderWidth: CStyleSheet.hairlineWidth,
    borderColor: '$border_color',
    borderRadius: '$borderRadius_s',
    backgroundColor: '$crm_content_bg_color',
  },
  picture: { width: '100%', height: '100%', borderRadius: '$borderRadius_s' },
  band: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    padding: 2,
    backgroundColor: '$mask_color',
  },
  caption: { color: '$text_color_revert', fontSize: '$font_size_tag' },
  badge: { position: 'absolute', top: -6, zIndex: 1 },
  add: { alignItems: 'center', justifyContent: 'center' },
  placeholder: { marginBottom: 4, color: '$text_color', fontSize: '$font_size_tag' },
  limit: { color: '$text_color_sub', fontSize: '$font_size_tag' },
  desc: { color: '$text_color_sub', fontSize: '$font_size_hint', lineHeight: 16 },
});
