import { CStyleSheet, View } from '#/common-components/primitives';
import { replaceAt } from '#/platform/functions';
import { NoticeInfo } from '#/shell/driver/widgets/NoticeInfo';
import { ServerButtons } from '#/shell/driver/widgets/ServerButtons';
import type { ServerButton } from '#/shell/driver/widgets/serverRecords';
import { DestinationComponent } from './DestinationComponent';
import { DGridOi } from './DGridOi';
import type { DestinationData, PickUpCardData } from './records';

export interface DPickUpCardProps {
  data: PickUpCardData;
  onButtonPress: (button: ServerButton) => void;
  onChangeText: (card: PickUpCardData) => void;
  onHeaderPress: (destination: DestinationData) => void;
}

/** One pick-up: where its goods go, the goods, notices and what the driver can do. */
export function DPickUpCard({ data, onButtonPress, onChangeText, onHeaderPress }: DPickUpCardProps) {
  const { headers, oiList = [], warnInfo, buttonData } = data;
  return (
    <View style={styles.card}>
      {headers && <DestinationComponent data={headers} onPress={onHeaderPress} />}
      <View style={styles.separator} />
      {oiList.map((line, index) => (
        <View key={line.id ?? index} style={styles.line}>
          <DGridOi
            data={line}
            onChangeText={changed => onChangeText({ ...data, oiList: replaceAt(oiList, index, changed) })}
          />
        </View>
      ))}
      <NoticeInfo data={warnInfo} style={styles.notices} />
      <ServerButtons buttons={buttonData} onPress={onButtonPress} style={styles.buttons} />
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
