import { observer } from 'mobx-react';
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { isEmpty } from '#/platform/functions';
import type { Id } from '#/platform/navigation';
import { Answer } from '#/shell/common/Answer';
import { AnswerView } from '#/shell/common/AnswerView';
import { getDistanceWithUnit } from '#/shell/sales/distance';
import { PageBase } from '#/shell/sales/PageBase';
import { checkGPS, currentPosition, type Position } from '#/shell/sales/position';
import { salesClickIds } from '#/telemetry/sales/salesClickIds';
import { colors } from '#/ui/common/theme/colors';
import { Card } from '#/ui/sales/Card';
import { ContactList } from '../merchantDetail/shared/ContactList';
import { MenuCapsule } from '../merchantDetail/shared/MenuCapsule';
import { StoreDetailScaffold } from '../merchantDetail/shared/StoreDetailScaffold';
import { StoreLocation } from '../merchantDetail/shared/StoreLocation';
import { clueOf } from './shared/clue';
import type { ClueRecord } from './shared/records';

interface Params {
  poi_id: Id;
}

interface State {
  /** Of the salesperson. */
  position?: Position;
}

const ClueName = observer(({ clue }: { clue: Answer<ClueRecord> }) => (
  <Text style={styles.name} numberOfLines={1}>
    {clue.value?.name}
  </Text>
));

/** A place that may become a merchant: where it is and whom it belongs to. */
export default class CluePage extends PageBase<Params, State> {
  override state: State = {};

  private readonly poiId = this.getParam('poi_id');
  private readonly clue = new Answer(clueOf(this.poiId).load);

  override componentDidMount() {
    this.checkParams(['poi_id'], () => {
      this.clue.refresh();
      currentPosition().then(position => this.setState({ position }), checkGPS);
    });
  }

  private readonly openProfile = () => this.goPage('ViewAimStoreInfo', { companyId: this.poiId });
  private readonly openVisits = () => this.goPage('ViewVisitPoiList', { poi_id: this.poiId });
  private readonly openDemand = () => this.goPage('ViewDemandGoods', { poi_id: this.poiId });
  private readonly editOwner = () => {
    const { store_master: name, phone } = this.clue.value ?? {};
    this.goPage('ViewEditPoiOwner', { poi_id: this.poiId, name, phone });
  };
  private readonly close = () => this.leaveFor(['ListMode']);

  private distanceTo({ latitude = '', longitude = '' }: ClueRecord) {
    const { position } = this.state;
    if (!position || isEmpty(latitude) || isEmpty(longitude)) return '';
    return getDistanceWithUnit(position.lat, position.lon, latitude, longitude);
  }

  private readonly renderClue = (clue: ClueRecord) => {
    const { latitude: lat, longitude: lon, address_full, store_master, phone } = clue;
    const address = address_full || '暂无';
    return (
      <>
        <Card>
          <Card.Header title="商户地址" />
          <Card.Body>
            <StoreLocation
              distanceInfo={{ lat, lon, address, distance: this.distanceTo(clue) }}
              onPress={() => this.clickTrace(salesClickIds.StoreDetail.address, { comp_id: this.poiId })}
            />
          </Card.Body>
        </Card>
        <Card>
          <Card.Header
            title="店主信息"
            extra={
              <Text accessibilityRole="button" style={styles.edit} onPress={this.editOwner}>
                编辑
              </Text>
            }
          />
          <Card.Body>
            {store_master || phone ? (
              <ContactList contacts={[{ name: store_master, phone }]} />
            ) : (
              <Text style={styles.none}>暂无店主信息</Text>
            )}
          </Card.Body>
        </Card>
      </>
    );
  };

  private renderHeader() {
    return (
      <View style={styles.header}>
        <TouchableOpacity accessibilityRole="button" style={styles.title} onPress={this.openProfile}>
          <ClueName clue={this.clue} />
          <Text style={styles.id}>{this.poiId}</Text>
        </TouchableOpacity>
        <MenuCapsule
          option={[
            { text: '拜访纪录', onSelect: this.openVisits },
            { text: '需求商品', onSelect: this.openDemand },
          ]}
          onClose={this.close}
        />
      </View>
    );
  }

  override render() {
    if (isEmpty(this.poiId)) return null;
    return (
      <StoreDetailScaffold header={this.renderHeader()}>
        <StoreDetailScaffold.Item label="商户信息" style={styles.section}>
          <AnswerView answer={this.clue}>{this.renderClue}</AnswerView>
        </StoreDetailScaffold.Item>
      </StoreDetailScaffold>
    );
  }
}

const styles = StyleSheet.create({
  header: { flexDirection: 'row', gap: 10 },
  title: { flex: 1, gap: 4 },
  name: { fontSize: 18, fontWeight: 'bold', color: colors.white },
  id: { fontSize: 12, color: colors.white },
  section: { gap: 8 },
  edit: { paddingVertical: 12, fontSize: 14, color: colors.blue },
  none: { fontSize: 14, color: colors.grey },
});
