import { imgUrl } from '#/platform/images';
import type { PageParams } from '#/platform/navigation';
import { PagedList } from '#/shell/common/PagedList';
import { DriverList } from '#/shell/driver/DriverList';
import { DriverPage } from '#/shell/driver/DriverPage';
import { callsOf } from '#/shell/driver/feature';
import { PageBase } from '#/shell/driver/PageBase';
import { CStyleSheet, FastImage, Text, View } from '#/ui/common/primitives';
import { colors } from '#/ui/common/theme/colors';
import { type GrabOrderStop, operations } from './operations';

const { getOrderDetail } = callsOf(operations);

interface StopProps {
  data: GrabOrderStop;
  index: number;
  /** The number of stops. */
  last: number;
}

function GrabOrderDetailItem({ data, index, last }: StopProps) {
  return (
    <View style={styles.stop}>
      <View style={styles.line}>
        <View style={[styles.above, index > 0 && styles.drawn]} />
        <FastImage
          style={styles.point}
          source={{ uri: imgUrl(data.status === '1' ? 'common/grabDeliver' : 'common/grabSend') }}
        />
        <View style={[styles.below, index < last - 1 && styles.drawn]} />
      </View>
      <View style={styles.texts}>
        <Text style={styles.name}>{data.name}</Text>
        <Text style={styles.address}>{data.address}</Text>
      </View>
    </View>
  );
}

/** The stops of an order, from the start to the last delivery. */
export default class GrabOrderDetailPage extends PageBase<PageParams> {
  private readonly list = new PagedList<GrabOrderStop>({
    end: 'first answer',
    load: async () => (await getOrderDetail(this.params))?.taskList,
  });

  override componentDidMount() {
    this.list.refresh();
  }

  override render() {
    return (
      <DriverPage title="配送详情">
        <DriverList
          list={this.list}
          emptyLoadFailText="获取配送详情信息失败"
          ItemSeparatorComponent={null}
          renderItem={({ item, index }) => (
            <GrabOrderDetailItem data={item} index={index} last={this.list.rows.length} />
          )}
        />
      </DriverPage>
    );
  }
}

const styles = CStyleSheet.create({
  stop: { flexDirection: 'row', paddingHorizontal: 16, backgroundColor: '$container_bg_color' },
  line: { width: 21, alignItems: 'center' },
  above: { width: 1, height: 24 },
  point: { width: 21, height: 21 },
  below: { width: 1, flex: 1 },
  drawn: { backgroundColor: colors.silver },
  texts: { flex: 1, marginLeft: 12, paddingTop: 22, paddingBottom: 8, gap: 4 },
  name: { fontSize: 18, fontWeight: 'bold', color: '$text_color' },
  address: { fontSize: 14, color: '$text_color_sub' },
});
