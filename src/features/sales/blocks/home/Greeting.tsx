import { Platform, StyleSheet, Text, View } from 'react-native';
import { statusBarHeight } from '#/platform/screen';
import { sessionInfo } from '#/shell/sales/session';
import { FastImage } from '#/ui/common/primitives';
import { colors } from '#/ui/common/theme/colors';
import { StaticIcon } from '#/ui/sales/StaticIcon';
import config from '#config';

export interface HomeHeader {
  /** A line that cheers the salesperson up. */
  encourage?: string;
  back_img?: string;
  /** Other than 1 when the picture is so light that the texts must be dark. */
  color_degree?: number | string;
}

const weekdays = '日一二三四五六';

/** Stands on the blue ground that reaches below the first cards. */
export function Greeting({ header }: { header: HomeHeader }) {
  const { encourage, back_img, color_degree = 1 } = header;
  const color = Number(color_degree) === 1 ? colors.white : '#262626';
  const now = new Date();
  return (
    <>
      <View style={styles.ground}>
        {Boolean(back_img) && (
          <FastImage source={{ uri: back_img }} resizeMode="stretch" style={StyleSheet.absoluteFill} />
        )}
        <StaticIcon icon="icon/arc_shape" resizeMode="stretch" style={styles.arc} />
      </View>
      <View style={styles.greeting}>
        <View style={styles.row}>
          <Text numberOfLines={1} style={[styles.name, { color }]}>
            {`Hi,   ${sessionInfo.app.sales_name ?? ''}！`}
          </Text>
          <View style={styles.day}>
            <Text style={[styles.dayText, { color: `${color}CC` }]}>
              {`${now.getMonth() + 1}月${now.getDate()}日 星期${weekdays[now.getDay()]}`}
            </Text>
          </View>
        </View>
        <Text numberOfLines={1} style={[styles.line, { color }]}>
          {encourage || config.HOME_SLOGAN}
        </Text>
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  // It ends below the dots of the targets, which are white.
  ground: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    height: 276 + statusBarHeight,
    backgroundColor: '#2E6BE0',
  },
  arc: { position: 'absolute', bottom: 0, width: '100%', height: 8 },
  greeting: { paddingTop: statusBarHeight + 12, paddingHorizontal: 16, paddingBottom: 16 },
  row: { flexDirection: 'row', alignItems: 'center' },
  name: { flexShrink: 1, fontSize: 20, lineHeight: 28, fontWeight: 'bold' },
  day: {
    marginLeft: 8,
    paddingHorizontal: 8,
    paddingVertical: 2,
    borderRadius: 10,
    backgroundColor: 'rgba(255, 255, 255, 0.2)',
  },
  dayText: { fontSize: 12, lineHeight: 16 },
  line: { marginTop: Platform.OS === 'ios' ? 16 : 10, fontSize: 14, lineHeight: 20 },
});
