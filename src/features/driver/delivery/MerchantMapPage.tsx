import { host } from '#/platform/host';
import type { Coordinate } from '#/platform/host/contract';
import { imgUrl } from '#/platform/images';
import { MapView } from '#/platform/ui/MapView';
import { Answer } from '#/shell/common/Answer';
import { AnswerView } from '#/shell/common/AnswerView';
import { DriverPage } from '#/shell/driver/DriverPage';
import { callsOf } from '#/shell/driver/feature';
import { PageBase } from '#/shell/driver/PageBase';
import { devicePosition } from '#/shell/driver/position';
import { CStyleSheet, FastImage, Text, View } from '#/ui/common/primitives';
import { colors } from '#/ui/common/theme/colors';
import { type MerchantMapPoint, operations } from './operations';

const { getMerchantList } = callsOf(operations);

const nowhere: Coordinate = { latitude: 0, longitude: 0 };

const placeOf = ({ receiveLatitude, receiveLongitude }: MerchantMapPoint): Coordinate => ({
  latitude: receiveLatitude,
  longitude: receiveLongitude,
});

async function driverPlace(): Promise<Coordinate> {
  const { lng, lat } = await devicePosition();
  return { latitude: Number(lat), longitude: Number(lng) };
}

function MerchantMark({ minDistSeq, waybillNum }: MerchantMapPoint) {
  return (
    <View style={styles.mark}>
      <FastImage style={styles.image} source={{ uri: imgUrl('common/icon_merchant_mark_normal', false) }} />
      <Text style={styles.number}>{minDistSeq}</Text>
      {waybillNum > 1 && (
        <View style={styles.corner}>
          <Text style={styles.badge}>{`${waybillNum}单`}</Text>
        </View>
      )}
    </View>
  );
}

/** The day's merchants on a map, numbered in the order of the round. A press on one shows the way there. */
export default class MerchantMapPage extends PageBase {
  /** Those whose place is known. */
  private readonly merchants = new Answer(async () => {
    const { customerInfoList = [] } = (await getMerchantList()) ?? {};
    return customerInfoList.filter(
      ({ receiveLatitude, receiveLongitude }) => receiveLatitude && receiveLongitude,
    );
  });

  private readonly current = new Answer(driverPlace);
  private readonly way = new Answer(async (merchant: Coordinate) =>
    host.location.planRoute(await driverPlace(), merchant, 'riding'),
  );

  override componentDidMount() {
    this.current.refresh();
    this.merchants.refresh();
  }

  private get shapes() {
    const points = this.way.value ?? [];
    return points.length > 1 ? [{ key: 'way', points, width: 4, color: colors.blue }] : [];
  }

  override render() {
    return (
      <DriverPage title="商户地图列表">
        <AnswerView answer={this.merchants}>
          {merchants => (
            <MapView
              center={merchants[0] ? placeOf(merchants[0]) : (this.current.value ?? nowhere)}
              zoom={18}
              markers={merchants.map((merchant, place) => ({
                ...placeOf(merchant),
                // Merchants that lie together share their number.
                key: place,
                title: merchant.receiveCustomerName,
                view: <MerchantMark {...merchant} />,
                onPress: () => this.way.show(placeOf(merchant)),
              }))}
              shapes={this.shapes}
            />
          )}
        </AnswerView>
      </DriverPage>
    );
  }
}

const styles = CStyleSheet.create({
  mark: { width: 60, height: 60, alignItems: 'center', justifyContent: 'center' },
  image: { position: 'absolute', width: 60, height: 60 },
  number: { fontSize: 22, color: '$text_color_revert' },
  // Wide enough that three digits stay on one line.
  corner: { position: 'absolute', top: 0, left: 42, width: 60, alignItems: 'flex-start' },
  badge: {
    minWidth: 30,
    paddingHorizontal: 4,
    borderRadius: 8,
    fontSize: 12,
    textAlign: 'center',
    color: '$text_color_revert',
    backgroundColor: '$error_color',
  },
});
