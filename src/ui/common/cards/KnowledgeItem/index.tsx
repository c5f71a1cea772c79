/*
 * Draws a box with an icon and title in one row, then the content cut to a number of lines, then a
 * time. Each of these parts is left out when the data lacks it. The caller can restyle single
 * parts through `styles`, which is merged with `stylesDefault`, or the box alone through `style`.
 */
import type { StyleProp } from 'react-native';
import { CStyleSheet, FastImage, Text, View } from '../../primitives';
import type { StyleOverrides } from '../../theme/mergeStyles';
import { useStyles } from '../../theme/Provider';
import type { ViewStyle } from '../../theme/resolve';

interface KnowledgeData {
  title?: string;
  content?: string;
  /** The address of a small picture before the title. */
  icon?: string;
  time?: string;
}

interface KnowledgeItemProps {
  data: KnowledgeData;
  /**
   * Longer content is cut off after this many lines; the title has no such limit and wraps.
   */
  numberOfContentLines?: number;
  style?: StyleProp<ViewStyle>;
  styles?: StyleOverrides<typeof stylesDefault>;
}

/** An article in a list of what there is to know. */
export function KnowledgeItem({ data, numberOfContentLines = 2, style, ...props }: KnowledgeItemProps) {
  const styles = useStyles(stylesDefault, props.styles);
  const { title, content, icon, time } = data;
  return (
    <View style={[styles.box, style]}>
      <View style={styles.titleBox}>
        {icon && <FastImage source={{ uri: icon }} resizeMode="stretch" style={styles.icon} />}
        {title && <Text style={styles.textTitle}>{title}</Text>}
      </View>
      {content && (
        <Text style={styles.textContent} numberOfLines={numberOfContentLines}>
          {content}
        </Text>
      )}
      {time && <Text style={styles.textTime}>{time}</Text>}
    </View>
  );
}

/**
 * The gaps are top margins of the lower parts, so a part that is left out takes its gap with it.
 * The icon is stretched to 14 by 12 whatever its proportions, and the title's `flex: 1` gives it
 * the width that remains.
 */
const stylesDefault = CStyleSheet.create({
  box: { paddingHorizontal: 16, paddingTop: 12, paddingBottom: 16, backgroundColor: '$container_bg_color' },
  titleBox: { flexDirection: 'row', alignItems: 'center' },
  icon: { width: 14, height: 12, marginRight: 4 },
  textTitle: { flex: 1, fontSize: 16, fontWeight: 'bold', color: '$text_color' },
  textContent: { marginTop: 8, fontSize: '$font_size_md', color: '$text_color_sub' },
  textTime: { marginTop: 8, fontSize: '$font_size_hint', color: '$text_color_sub' },
});
