import type { StyleProp } from 'react-native';
import { isEmpty } from '#/platform/functions';
import { imgUrl } from '#/platform/images';
import { CommonIcon } from '#/ui/common/icons/CommonIcon';
import { CStyleSheet, FastImage, View } from '#/ui/common/primitives';
import { RunningLamp } from '#/ui/common/RunningLamp';
import type { ViewStyle } from '#/ui/common/theme/resolve';
import { jumpTo } from '../jumpTo';
import type { NoticeRecord } from './serverRecords';

interface NoticeInfoProps {
  data?: NoticeRecord[];
  /** How long each roll takes, in ms. */
  duration?: number;
  style?: StyleProp<ViewStyle>;
}

/** Notices that roll by one after the other; a press does what the notice says. */
export function NoticeInfo({ data = [], duration, style }: NoticeInfoProps) {
  if (data.length === 0) return null;
  return (
    <View style={[styles.strip, style]}>
      <FastImage style={styles.icon} source={{ uri: imgUrl('common/icon_notice', false) }} />
      <RunningLamp
        style={styles.lamp}
        textStyle={styles.text}
        data={data.map(notice => ({ ...notice, label: notice.name }))}
        height={28}
        duration={duration}
        renderEnd={({ actionContent, action_content }) =>
          isEmpty(actionContent ?? action_content) ? null : (
            <CommonIcon name="ic_arrow_right" size={14} color="$text_color_secondary" />
          )
        }
        onClick={jumpTo}
      />
    </View>
  );
}

const styles = CStyleSheet.create({
  strip: {
    flexDirection: 'row',
    alignItems: 'center',
    height: 28,
    paddingHorizontal: 8,
    borderRadius: 4,
    backgroundColor: '$page_bg_color',
  },
  icon: { width: 14, height: 14, marginRight: 8 },
  lamp: { flex: 1, backgroundColor: '$page_bg_color' },
  text: { fontSize: '$font_size_hint', color: '$text_color_secondary' },
});
