import { memo, useLayoutEffect, useRef, useState } from 'react';
import { replaceAt } from '#/platform/functions';
import { NoticeInfo } from '#/shell/driver/widgets/NoticeInfo';
import { ServerButtons } from '#/shell/driver/widgets/ServerButtons';
import type { ServerButton } from '#/shell/driver/widgets/serverRecords';
import { CStyleSheet, View } from '#/ui/common/primitives';
import { DestinationComponent } from './DestinationComponent';
import { DGridOi } from './DGridOi';
import type { DestinationData, PickUpCardData, PickUpOiData } from './records';

interface DPickUpCardProps {
  data: PickUpCardData;
  onButtonPress: (button: ServerButton) => void;
  onChangeText: (card: PickUpCardData) => void;
  onHeaderPress: (destination: DestinationData) => void;
}

// A typed digit gives the card a new record, but only one of its lines: the other parts stay as they are drawn.
const Destination = memo(DestinationComponent);
const Line = memo(DGridOi);
const Notices = memo(NoticeInfo);
const Buttons = memo(ServerButtons<ServerButton>);

/** One pick-up: where its goods go, the goods, notices and what the driver can do. */
export function DPickUpCard(props: DPickUpCardProps) {
  const { headers, oiList = [], warnInfo, buttonData } = props.data;
  const latest = useRef(props);
  useLayoutEffect(() => {
    latest.current = props;
  });
  const [{ press, change }] = useState(() => ({
    press: (button: ServerButton) => latest.current.onButtonPress(button),
    change(changed: PickUpOiData, index = 0) {
      const { data, onChangeText } = latest.current;
      onChangeText({ ...data, oiList: replaceAt(data.oiList ?? [], index, changed) });
    },
  }));
  return (
    <View style={styles.card}>
      {headers && <Destination data={headers} onPress={props.onHeaderPress} />}
      <View style={styles.separator} />
      {oiList.map((line, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: ids may be missing, and lines never move
        <View key={index} style={styles.line}>
          <Line data={line} index={index} onChangeText={change} />
        </View>
      ))}
      <Notices data={warnInfo} duration={1500} style={styles.notices} />
      <Buttons buttons={buttonData} onPress={press} style={styles.buttons} />
    </View>
  );
}

const styles = CStyleSheet.create({
  card: {
    marginHorizontal: 12,
    paddingHorizontal: 12,
    paddingBottom: 12,
    borderRadius: 8,
    backgroundColor: '$container_bg_color',
  },
  separator: { height: 1, backgroundColor: '$border_color' },
  line: { marginTop: 12 },
  notices: { marginTop: 12 },
  buttons: { marginTop: 12 },
});
