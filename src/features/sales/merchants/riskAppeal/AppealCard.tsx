import { ScrollView, StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { nativeBridge } from '#/shell/sales/nativeBridge';
import { CommonIcon } from '#/ui/common/icons/CommonIcon';
import { colors } from '#/ui/common/theme/colors';
import { type AppealRecord, AppealStatus, type RestrictionResult } from './records';
import { VideoTile } from './VideoTile';

const statusColors: Record<number, string | undefined> = {
  [AppealStatus.closed]: colors.grey,
  [AppealStatus.failed]: colors.red,
};

function Result({ action_name, status, status_name, fail_msg_list = [] }: RestrictionResult) {
  const color = statusColors[Number(status)] ?? colors.blue;
  return (
    <View style={styles.line}>
      <Text style={styles.restriction}>{action_name}</Text>
      {Number(status) === AppealStatus.failed && (
        <TouchableOpacity
          accessibilityRole="button"
          accessibilityLabel="失败原因"
          hitSlop={10}
          onPress={() => nativeBridge.alert({ title: '风控申诉结果', msg: fail_msg_list.join('\n') })}
        >
          <CommonIcon name="ic_info" size={14} color={color} />
        </TouchableOpacity>
      )}
      <Text style={[styles.status, { color }]}>{status_name}</Text>
    </View>
  );
}

interface Props {
  appeal: AppealRecord;
  /** Gets the address of a video. */
  onPlay: (address: string) => void;
}

/** An appeal with its videos, and what came of it for each restriction. */
export function AppealCard({ appeal, onPlay }: Props) {
  const { appeal_time = '', operator = '', result = [] } = appeal;
  const { content_type_video: videos = [], content_type_text: texts = [] } = appeal;
  return (
    <View style={styles.card}>
      <View style={styles.line}>
        <Text style={[styles.small, styles.time]}>{`申请时间 ${appeal_time}`}</Text>
        <Text style={styles.small}>{`申请人 ${operator}`}</Text>
      </View>
      {result.map(restriction => (
        <Result key={restriction.action_name} {...restriction} />
      ))}
      {videos.length > 0 && (
        <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.videos}>
          {videos.map((address, index) => (
            <TouchableOpacity
              // biome-ignore lint/suspicious/noArrayIndexKey: the same video may be there twice
              key={index}
              accessibilityRole="button"
              accessibilityLabel={`播放视频${index + 1}`}
              onPress={() => onPlay(address)}
            >
              <VideoTile uri={address} size={48}>
                <View style={styles.band}>
                  <CommonIcon name="ic_play" size={10} color={colors.white} />
                </View>
              </VideoTile>
            </TouchableOpacity>
          ))}
        </ScrollView>
      )}
      {texts.length > 0 && <Text style={styles.text}>{texts.join('')}</Text>}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { gap: 12, marginTop: 12, padding: 16, backgroundColor: colors.white },
  line: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  small: { fontSize: 12, lineHeight: 16, color: colors.grey },
  time: { flex: 1 },
  restriction: { flex: 1, fontSize: 14, lineHeight: 20, fontWeight: 'bold', color: colors.ink },
  status: { fontSize: 14, lineHeight: 20 },
  videos: { gap: 12 },
  band: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    height: 16,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: '#00000066',
  },
  text: { fontSize: 14, lineHeight: 20, color: colors.darkGrey },
});
