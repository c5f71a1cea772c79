import { isEmpty } from '#/platform/functions';
import { reportFault } from '#/shell/common/reportFault';
import { submitOnce } from '#/shell/common/submitOnce';
import { DriverPage } from '#/shell/driver/DriverPage';
import { callsOf } from '#/shell/driver/feature';
import { nativeBridge } from '#/shell/driver/nativeBridge';
import { PageBase } from '#/shell/driver/PageBase';
import { Button } from '#/ui/common/Button';
import { Form } from '#/ui/common/forms';
import { CStyleSheet, ScrollView, Text, View } from '#/ui/common/primitives';
import { ListItem } from '#/ui/common/rows/ListItem';
import { type City, operations, type Region } from './operations';

const { getDriverCityInfo, getCityData, submitChangeCity } = callsOf(operations);

interface State {
  origin: City;
  regions?: Region[];
  destination: City;
  reason: string;
}

/** Where a driver asks to work in another city. */
export default class ChangeCityPage extends PageBase<object, State> {
  override state: State = {
    origin: { value: -1, label: '' },
    destination: { value: '', label: '' },
    reason: '',
  };

  override componentDidMount() {
    this.load();
  }

  private load() {
    getDriverCityInfo({})
      .then(city => city && this.setState({ origin: { value: city.cityId, label: city.cityName } }))
      .catch(reportFault);
    getCityData({ categoryCode: 'tms_big_region' })
      .then(regions => {
        const first = regions?.[0]?.children?.[0];
        this.setState(({ destination }) => ({ regions, destination: first ?? destination }));
      })
      .catch(reportFault);
  }

  private readonly submit = submitOnce(async () => {
    const { origin, destination, reason } = this.state;
    if (isEmpty(reason)) {
      nativeBridge.showToast('请检查填写信息');
      return;
    }
    await submitChangeCity({
      originCityId: origin.value,
      originCityName: origin.label,
      destCityId: destination.value,
      destCityName: destination.label,
      changeCityReason: reason,
    });
    nativeBridge.showToast('变更城市成功');
    this.load();
  });

  private async chooseCity(regions: Region[]) {
    const destination = await this.askPage('ChooseCityPage', { params1: regions });
    if (destination) this.setState({ destination });
  }

  override render() {
    const { origin, regions, destination, reason } = this.state;
    return (
      <DriverPage title="变更城市">
        <ScrollView keyboardShouldPersistTaps="handled">
          <ListItem title="当前城市" value={origin.label} />
          {regions && (
            <ListItem
              title="目的城市"
              value={destination.label}
              clickable
              onPress={() => this.chooseCity(regions)}
            />
          )}
          <View style={styles.reason}>
            <Text style={styles.label}>变更说明</Text>
            <Form.TextArea
              showIcon={false}
              maxLength={100}
              placeholder="请输入更换城市原因,100字以内"
              value={reason}
              onGetText={text => this.setState({ reason: text })}
            />
          </View>
          <Button type="primary" style={styles.button} onPress={this.submit}>
            提交
          </Button>
        </ScrollView>
      </DriverPage>
    );
  }
}

const styles = CStyleSheet.create({
  reason: { marginTop: 12, padding: 16, gap: 8, backgroundColor: '$container_bg_color' },
  label: { fontSize: '$font_size', color: '$text_color' },
  button: { margin: 20, height: 44 },
});
