import { isEmpty } from '#/platform/functions';
import { imgUrl } from '#/platform/images';
import { CommonIcon } from '#/ui/common/icons/CommonIcon';
import { CStyleSheet, FastImage, Text, TouchableOpacity, View } from '#/ui/common/primitives';
import type { DriverInfo, DriverStar } from './operations';

interface Props {
  name?: string;
  info: DriverInfo;
  /** Missing until it is known. */
  star?: DriverStar;
  /** Some have none by their role. */
  hasStars: boolean;
  onPressStar: () => void;
}

/** Who the driver is, what he may do and how he is rated. */
export function MineHeader({ name, info: { roleNames = '', balance }, star, hasStars, onPressStar }: Props) {
  const level = star?.driverStar ?? 0;
  return (
    <View style={styles.header}>
      <View style={styles.row}>
        <FastImage style={styles.face} source={{ uri: imgUrl('common/icon_profile') }} />
        <View style={styles.texts}>
          <Text style={styles.name}>
            {name}
            {!isEmpty(balance) && <Text style={styles.balance}>{`  剩余额度${balance}`}</Text>}
          </Text>
          <View style={styles.roles}>
            {roleNames
              .split(',')
              .filter(Boolean)
              .map(role => (
                <Text key={role} style={styles.role}>
                  {role}
                </Text>
              ))}
          </View>
        </View>
      </View>
      {hasStars && (
        <View style={[styles.row, styles.banner]}>
          <FastImage style={styles.glory} source={{ uri: imgUrl('common/icon_glory') }} />
          <Text style={styles.star}>
            {level > 0 && (
              <>
                你是<Text style={styles.level}>{level}</Text>星司机
              </>
            )}
            {level === 0 && (star ? '新手期暂无星级,加油哦' : '星级')}
          </Text>
          <TouchableOpacity style={styles.row} accessibilityLabel="星级" hitSlop={12} onPress={onPressStar}>
            {level > 0 && <Text style={styles.rights}>{`已解锁${star?.rightsNum ?? 0}项权益`}</Text>}
            <CommonIcon name="ic_arrow_right" size={14} color="$text_color_revert" />
          </TouchableOpacity>
        </View>
      )}
    </View>
  );
}

const styles = CStyleSheet.create({
  header: { padding: 16, gap: 16, backgroundColor: '$primary_color' },
  row: { flexDirection: 'row', alignItems: 'center' },
  face: { width: 40, height: 40, borderRadius: 20, backgroundColor: '$container_bg_color' },
  texts: { flex: 1, marginLeft: 12, gap: 4 },
  name: { fontSize: 18, fontWeight: 'bold', color: '$text_color_revert' },
  balance: { fontSize: 12, fontWeight: 'normal' },
  roles: { flexDirection: 'row', flexWrap: 'wrap', gap: 4 },
  role: {
    paddingHorizontal: 6,
    borderRadius: 2,
    borderWidth: 1,
    borderColor: '$text_color_revert',
    fontSize: 11,
    color: '$text_color_revert',
  },
  banner: { gap: 6 },
  glory: { width: 20, height: 20 },
  star: { flex: 1, fontSize: 14, color: '$text_color_revert' },
  level: { fontSize: 18, fontWeight: 'bold' },
  rights: {
    marginRight: 4,
    paddingHorizontal: 8,
    borderRadius: 10,
    borderWidth: 1,
    borderColor: '$text_color_revert',
    fontSize: 12,
    color: '$text_color_revert',
  },
});
