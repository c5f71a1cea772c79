import type { StyleProp } from 'react-native';
import { isEmpty } from '#/platform/functions';
import { CStyleSheet, Text, TouchableOpacity, View } from '../../common/primitives';
import { colors } from '../../common/theme/colors';
import { deviceWidth } from '../../common/theme/palette';
import type { TextStyle, ViewStyle } from '../../common/theme/resolve';
import { StaticIcon } from '../StaticIcon';

interface HeaderProps {
  title?: string;
  /** The name of a static image. */
  icon?: string;
  /** A grey text after the title. */
  extra?: string | number;
  /** A small blue badge. */
  tag?: string | number;
  showArrow?: boolean;
  /** Keeps all but the title at the right. */
  arrowRight?: boolean;
  /** Which corners are round. */
  radius?: 'all' | 'top' | 'bottom' | 'none';
  onPress?: () => void;
  wrapStyle?: StyleProp<ViewStyle>;
  extraStyle?: StyleProp<TextStyle>;
}

/** The title row of a data card. */
export function Header(props: HeaderProps) {
  const { title, icon, extra, tag, showArrow, arrowRight = true, radius = 'all', onPress } = props;
  return (
    <TouchableOpacity
      activeOpacity={1}
      style={[styles.row, corners[radius], props.wrapStyle]}
      onPress={() => onPress?.()}
    >
      {!isEmpty(icon) && <StaticIcon icon={icon} size={20} style={styles.icon} />}
      <View style={arrowRight ? styles.wide : styles.narrow}>
        <Text style={styles.title}>{title}</Text>
      </View>
      {!isEmpty(extra) && (
        <Text numberOfLines={3} style={[styles.extra, props.extraStyle]}>
          {extra}
        </Text>
      )}
      {!isEmpty(tag) && <Text style={styles.tag}>{tag}</Text>}
      {showArrow && <StaticIcon icon="icon/right_dark_grey_arrow" style={styles.arrow} />}
    </TouchableOpacity>
  );
}

const top = { borderTopLeftRadius: 4, borderTopRightRadius: 4 };
const bottom = { borderBottomLeftRadius: 4, borderBottomRightRadius: 4 };
const corners = { top, bottom, all: { borderRadius: 4 }, none: undefined };

const styles = CStyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: 16,
    paddingVertical: 13,
    backgroundColor: colors.white,
  },
  icon: { marginRight: 8 },
  wide: { flex: 1 },
  narrow: { flexShrink: 1 },
  title: { fontSize: 14, fontWeight: 'bold', color: colors.ink },
  extra: {
    maxWidth: deviceWidth - 170,
    marginHorizontal: 5,
    fontSize: 14,
    fontWeight: 'bold',
    color: colors.grey,
  },
  tag: {
    marginRight: 5,
    paddingHorizontal: 6,
    paddingVertical: 2,
    borderRadius: 2,
    overflow: 'hidden',
    fontSize: 10,
    fontWeight: 'bold',
    color: colors.white,
    backgroundColor: colors.blue,
  },
  arrow: { width: 8, height: 12 },
});
