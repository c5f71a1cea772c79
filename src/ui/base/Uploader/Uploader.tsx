/*
 * Shows a list of pictures as a grid or as one large picture, with a cell to add another. It keeps
 * no state: presses are reported through callbacks, and the view changes only when the owner
 * passes a new list. `addCell` and `picture` are shared by both types, and `box` gives them the
 * same size, so a picture takes just the room that the add cell had.
 */
import type { ReactNode } from 'react';
import { Image, type Insets, type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { TouchableOpacity } from '../core/touchables';
import { Icon } from '../icons/Icon';
import type { IconName } from '../icons/iconSvgMap';
import { useStyleNew, useThemeNew } from '../theme/hooks';
import type { StyleOverrides } from '../theme/mergeStyles';
import { IconOnDisc } from './IconOnDisc';
import { createStyles } from './styles';

export interface UploaderFile {
  path: string;
  /** One that contains "video" marks a video. */
  mime?: string;
}

export interface UploaderProps {
  fileList?: readonly UploaderFile[];
  /** A grid of small pictures, or one large picture. */
  type?: 'normal' | 'single';
  /**
   * The side of a square in the grid; the single type goes by the next two instead.
   */
  size?: number;
  singleWidth?: number;
  singleHeight?: number;
  /** How many pictures the grid takes; 0 for any number. */
  limit?: number;
  hint?: string;
  hintIcon?: IconName;
  hintIconSize?: number;
  deleteHitSlop?: Insets;
  /** The cell that adds a picture was pressed. */
  onUpload?: () => void;
  /** Told the list without the file, the file and its place. */
  onDelete?: (rest: UploaderFile[], file: UploaderFile, index: number) => void;
  onPreview?: (file: UploaderFile, index: number) => void;
  /** Draws the cell that adds a picture. */
  renderUploader?: () => ReactNode;
  style?: StyleProp<ViewStyle>;
  styles?: StyleOverrides<ReturnType<typeof createStyles>>;
}

/**
 * Widens the area that takes a press on the delete button: a badge of 16 answers in a square of
 * 24.
 */
const slop = { top: 4, right: 4, bottom: 4, left: 4 };

/** The pictures that its owner keeps, and a cell to add one. */
export function Uploader(props: UploaderProps) {
  const { fileList = [], type = 'normal', limit = 0, deleteHitSlop = slop, onUpload, onDelete } = props;
  const { hint = '添加图片', hintIcon = 'icon_camera_outlined', style } = props;
  const single = type === 'single';
  // Also the size of the play mark over a video.
  const hintIconSize = props.hintIconSize ?? (single ? 34 : 28);
  const theme = useThemeNew();
  const styles = useStyleNew(createStyles, props.styles);
  // Files are left out by place and not by comparison, since the same one may be in the list
  // twice. Of three files, `remove(1)` hands over those at 0 and 2, then the file at 1 and the
  // number 1. The filter makes a new list, so the owner's stays untouched.
  const remove = (index: number) =>
    onDelete?.(
      fileList.filter((_, place) => place !== index),
      fileList[index],
      index,
    );

  const side = props.size ?? theme.uploader_normal_size;
  const box = single
    ? {
        width: props.singleWidth ?? theme.uploader_single_width,
        height: props.singleHeight ?? theme.uploader_single_height,
        // Narrow phones are narrower than the usual picture.
        maxWidth: '100%' as const,
      }
    : { width: side, height: side };

  // A cell drawn by the caller still sits inside the touchable, so a press on it calls `onUpload`.
  // If `renderUploader` gives null or undefined, the usual cell is drawn.
  const addCell = (
    <TouchableOpacity onPress={onUpload}>
      {props.renderUploader?.() ?? (
        <View style={[single ? styles.singleUploaderWrapper : styles.uploaderWrapper, box]}>
          <Icon icon={hintIcon} size={hintIconSize} color={theme.text_color_secondary} />
          <Text style={single ? styles.singleHintText : styles.hintText}>{hint}</Text>
        </View>
      )}
    </TouchableOpacity>
  );
  // The index must lie in the list, as the path is read without a check. The single type calls
  // this only after its test for an empty list, and the grid only from its map. The play mark
  // takes no touches, so a press on a video opens the preview like any other.
  const picture = (index: number) => (
    <TouchableOpacity onPress={() => props.onPreview?.(fileList[index], index)}>
      <Image
        source={{ uri: fileList[index].path }}
        resizeMode={single ? undefined : 'contain'}
        style={[
          own.picture,
          { borderRadius: single ? theme.uploader_single_radius : theme.uploader_radius },
          box,
        ]}
      />
      {!single && fileList[index].mime?.includes('video') && (
        <View style={[styles.videoPreview, box]} pointerEvents="none">
          <IconOnDisc
            icon="icon_video_play_outlined"
            color="#fff"
            disc="rgba(0, 0, 0, 0.4)"
            size={hintIconSize}
          />
        </View>
      )}
    </TouchableOpacity>
  );

  // Only the first file is drawn here, and `limit` plays no part: the add cell appears just when
  // the list is empty.
  if (single) {
    if (!fileList.length) return <View style={style}>{addCell}</View>;
    return (
      <View style={style}>
        <View style={box}>
          <View style={styles.singleDeleteButton}>
            <TouchableOpacity hitSlop={deleteHitSlop} onPress={() => remove(0)}>
              <Text style={styles.singleDeleteButtonText}>删除</Text>
            </TouchableOpacity>
          </View>
          {picture(0)}
        </View>
      </View>
    );
  }

  const badge = theme.uploader_delete_button_size;
  // Centres the badge on the tile's upper right corner: a size of 20 puts it 10 beyond both edges.
  // The `zIndex` keeps it above the picture.
  const corner: ViewStyle = { position: 'absolute', top: -badge / 2, right: -badge / 2, zIndex: 1 };
  const space = { marginRight: theme.uploader_margin, marginBottom: theme.uploader_margin };
  // The path alone would not be a unique key, so the place is part of it. After a deletion the
  // later tiles move up and so get new keys, unless the same path was there before. The add cell
  // comes last, and goes once the list is as long as a limit other than 0.
  return (
    <View style={[styles.wrapper, style]}>
      {fileList.map((file, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: the same picture may be there twice
        <View key={`${index}-${file.path}`} style={[space, styles.thumbnailWrapper, box]}>
          {picture(index)}
          <TouchableOpacity
            accessibilityLabel="删除"
            style={corner}
            hitSlop={deleteHitSlop}
            onPress={() => remove(index)}
          >
            <IconOnDisc icon="icon_wrong_circle_filled" color="#333333" disc="#fff" size={badge} />
          </TouchableOpacity>
        </View>
      ))}
      {(limit === 0 || fileList.length < limit) && addCell}
    </View>
  );
}

/**
 * Seen until the picture has loaded, and beside it where `contain` leaves part of the tile free.
 */
const own = StyleSheet.create({ picture: { backgroundColor: '#f5f5f5' } });
