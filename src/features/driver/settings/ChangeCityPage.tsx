import { isEmpty } from '#/platform/functions';
import { Answer } from '#/shell/common/Answer';
import { FormPage } from '#/shell/driver/FormPage';
import { callsOf } from '#/shell/driver/feature';
import { nativeBridge } from '#/shell/driver/nativeBridge';
import { PageBase } from '#/shell/driver/PageBase';
import { Form } from '#/ui/common/forms';
import { CStyleSheet, Text, View } from '#/ui/common/primitives';
import { ListItem } from '#/ui/common/rows/ListItem';
import { type City, operations, type Region } from './operations';

const { getDriverCityInfo, getCityData, submitChangeCity } = callsOf(operations);

interface Cities {
  /** Where the driver works now. */
  origin?: City;
  regions: Region[];
}

interface State {
  /** In place of the first one that there is. */
  destination?: City;
  reason: string;
  /** The reason of the last request, which stays in the field: it isn't one for the next. */
  sent: string;
}

/** Where a driver asks to work in another city. */
export default class ChangeCityPage extends PageBase<object, State> {
  override state: State = { reason: '', sent: '' };

  private readonly cities = new Answer(async (): Promise<Cities> => {
    const answers = [getDriverCityInfo(), getCityData({ categoryCode: 'tms_big_region' })] as const;
    const [city, regions = []] = await Promise.all(answers);
    return { origin: city && { value: city.cityId, label: city.cityName }, regions };
  });

  override componentDidMount() {
    this.keepInput<Partial<State>>(
      'change of city',
      () => (this.isTouched ? this.state : {}),
      typed => this.setState(typed as State),
    );
    this.cities.refresh();
  }

  /** Whether the driver has changed anything since his last request. */
  private get isTouched() {
    const { destination, reason, sent } = this.state;
    return destination !== undefined || reason !== sent;
  }

  private get destination() {
    return this.state.destination ?? this.cities.value?.regions[0]?.children?.[0];
  }

  private readonly submit = async () => {
    const { destination } = this;
    const { reason } = this.state;
    const { origin } = this.cities.value ?? {};
    if (isEmpty(reason) || !destination) {
      nativeBridge.showToast('请检查填写信息');
      return;
    }
    await submitChangeCity({
      originCityId: origin?.value ?? -1,
      originCityName: origin?.label ?? '',
      destCityId: destination.value,
      destCityName: destination.label,
      changeCityReason: reason,
    });
    nativeBridge.showToast('变更城市成功');
    this.setState({ destination: undefined, sent: reason });
    this.cities.reload();
  };

  private async chooseCity(regions: Region[]) {
    const destination = await this.askPage('ChooseCityPage', { params1: regions });
    if (destination) this.setState({ destination });
  }

  override render() {
    const { reason, sent } = this.state;
    return (
      <FormPage
        title="变更城市"
        hasInput={!isEmpty(reason) && reason !== sent}
        // What was sent is no request for another city.
        canSubmit={this.isTouched || sent === ''}
        onSubmit={this.submit}
        answer={this.cities}
      >
        {this.renderForm}
      </FormPage>
    );
  }

  private readonly renderForm = ({ origin, regions }: Cities) => {
    const { reason } = this.state;
    return (
      <>
        <ListItem title="当前城市" value={origin?.label} />
        <ListItem
          title="目的城市"
          value={this.destination?.label}
          clickable
          onPress={() => this.chooseCity(regions)}
        />
        <View style={styles.reason}>
          <Text style={styles.label}>变更说明</Text>
          <Form.TextArea
            showIcon={false}
            maxLength={100}
            placeholder="请输入更换城市原因,100字以内"
            value={reason}
            onGetText={text => this.setState({ reason: text })}
            style={styles.text}
          />
        </View>
      </>
    );
  };
}

const styles = CStyleSheet.create({
  reason: { marginTop: 12, padding: 16, gap: 8, backgroundColor: '$container_bg_color' },
  text: { height: 100 },
  label: { fontSize: '$font_size', color: '$text_color' },
});
