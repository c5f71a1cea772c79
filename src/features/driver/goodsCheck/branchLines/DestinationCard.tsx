/*
 * Draws one node of a branch line from the service's record: name, phone icon, address, labels,
 * tasks and buttons. The card keeps no state. Presses on the node's buttons go to the owner
 * through `onButtonPress`, while the phone icon and the task rows jump by themselves.
 */
import type { StyleProp } from 'react-native';
import { isEmpty } from '#/platform/functions';
import { imgUrl } from '#/platform/images';
import { jumpTo } from '#/shell/driver/jumpTo';
import { CopyableText } from '#/shell/driver/widgets/CopyableText';
import { Labels } from '#/shell/driver/widgets/Labels';
import { ServerButtons } from '#/shell/driver/widgets/ServerButtons';
import type { ServerButton } from '#/shell/driver/widgets/serverRecords';
import { CStyleSheet, FastImage, Text, TouchableOpacity, View } from '#/ui/common/primitives';
import type { ViewStyle } from '#/ui/common/theme/resolve';
import type { Destination } from './records';
import { SubjoinTaskCard } from './SubjoinTaskCard';

interface Props {
  data: Destination;
  /**
   * The card doesn't tell arriving from leaving; the owner must decide by the button's
   * `actionType`.
   */
  onButtonPress: (button: ServerButton) => void;
  style?: StyleProp<ViewStyle>;
}

/** A node of a branch line: where it is, what is to be done there, and the buttons to arrive and leave. */
export function DestinationCard({ data, onButtonPress, style }: Props) {
  // The defaults let a node without header or tasks still render, but they cover only undefined,
  // not null.
  const { header = {}, subjoinTaskList = [], buttons } = data;
  // `callPhone` is an action record and not a bare number, so it is handed to `jumpTo`; without it
  // no icon is drawn.
  const { name, address, labels, callPhone } = header;
  return (
    <View style={[styles.card, style]}>
      <View style={styles.row}>
        <Text style={styles.name}>{name}</Text>
        {callPhone && (
          <TouchableOpacity accessibilityLabel="拨打电话" hitSlop={14} onPress={() => jumpTo(callPhone)}>
            <FastImage style={styles.phone} source={{ uri: imgUrl('common/icon_phone') }} />
          </TouchableOpacity>
        )}
      </View>
      {!isEmpty(address) && <CopyableText text={address} hint="  复制" hintStyle={styles.copy} />}
      {!isEmpty(labels) && <Labels style={styles.labels} labelsData={labels} />}
      {subjoinTaskList.map((task, place) => (
        <SubjoinTaskCard
          // biome-ignore lint/suspicious/noArrayIndexKey: tasks of the answer, which never move
          key={place}
          data={task}
          style={place === 0 ? styles.first : styles.further}
        />
      ))}
      <ServerButtons buttons={buttons} onPress={onButtonPress} style={styles.first} />
    </View>
  );
}

/**
 * `first` opens a block and `further` continues it: three tasks get top margins of 12, 4 and 4,
 * and the button row below them 12 again.
 */
const styles = CStyleSheet.create({
  card: { marginHorizontal: 12, padding: 12, borderRadius: 8, backgroundColor: '$container_bg_color' },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  name: { flex: 1, fontSize: '$font_size_md', fontWeight: 'bold', color: '$text_color' },
  phone: { width: 16, height: 16 },
  copy: { color: '$primary_color' },
  labels: { marginTop: 8 },
  first: { marginTop: 12 },
  further: { marginTop: 4 },
});
