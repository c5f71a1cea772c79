import { ImageBackground, StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { customerCalls } from '#/features/sales/fieldWork/visits/shared/phone/PhoneCall';
import { MenuCapsule } from '#/features/sales/merchants/merchantDetail/shared/MenuCapsule';
import { HEADER_TOP } from '#/features/sales/merchants/merchantDetail/shared/StoreDetailScaffold';
import { StoreLocation } from '#/features/sales/merchants/merchantDetail/shared/StoreLocation';
import { hidePhoneNum, isEmpty } from '#/platform/functions';
import { imageURL, resizeImageUrl } from '#/platform/images';
import type { Id } from '#/platform/navigation';
import { bottomHeight } from '#/platform/screen';
import { Clipboard } from '#/platform/ui/clipboard';
import { LightStatusBar } from '#/platform/ui/LightStatusBar';
import { Answer } from '#/shell/common/Answer';
import { AnswerView } from '#/shell/common/AnswerView';
import { submitOnce } from '#/shell/common/submitOnce';
import { getDistanceWithUnit } from '#/shell/sales/distance';
import { callsOf } from '#/shell/sales/feature';
import { nativeBridge } from '#/shell/sales/nativeBridge';
import { PageBase } from '#/shell/sales/PageBase';
import { currentPosition, type Position } from '#/shell/sales/position';
import { SalesList } from '#/shell/sales/SalesList';
import { sessionInfo } from '#/shell/sales/session';
import { salesClickIds } from '#/telemetry/sales/salesClickIds';
import { CommonIcon } from '#/ui/common/icons/CommonIcon';
import { colors } from '#/ui/common/theme/colors';
import { blueGradient } from '#/ui/common/theme/palette';
import { Button } from '#/ui/sales/Button';
import { VisitRecordCard } from '#/ui/sales/cards/VisitRecordCard';
import { commonStyles } from '#/ui/sales/commonStyles';
import { StaticIcon } from '#/ui/sales/StaticIcon';
import { Tabs } from '#/ui/sales/Tabs';
import { Tag } from '#/ui/sales/Tag';
import { CallPanel } from './CallPanel';
import { customerOperations } from './operations';
import type { Customer, CustomerVisit } from './records';
import { customerOf, visitList } from './visitList';
import { areVisitsOpen } from './visitsOpen';

const { clueGetClueDetail, getClueVisitStatus } = callsOf(customerOperations);

const clicks = salesClickIds.ViewCTDetail;
const tabs = [{ label: '见面拜访' }, { label: '电话拜访' }];
const LONGEST_NAME = 10;

interface Params {
  kp_id?: Id;
  position_id?: Id;
}

interface State {
  isOfCalls: boolean;
}

/** A customer without a position has no way there, and no distance. */
function placeOf(
  { company_location, company_address = '', address = '' }: Customer,
  here: Position | undefined,
) {
  const [lat, lon] = Array.isArray(company_location) ? company_location.map(Number) : [];
  const place = { address: `${company_address}${address}` };
  if (!lat || !lon) return { ...place, lat: '', lon: '' };
  return { ...place, lat, lon, distance: here && getDistanceWithUnit(here.lat, here.lon, lat, lon) };
}

/** A customer to be won, how often he was visited and called, and the ways to do so again. */
export default class CustomerPage extends PageBase<Params, State> {
  override state: State = { isOfCalls: false };

  private readonly kp_id = this.getParam('kp_id');
  private readonly isManager = sessionInfo.app.isManager;
  private readonly query = customerOf(this.params);
  private readonly customer = new Answer(() => clueGetClueDetail(this.query));
  private readonly switches = new Answer(() => getClueVisitStatus(), true);
  /** A phone can take long to be found: the rest shows at once. */
  private readonly here = new Answer(currentPosition, true);
  private readonly visits = visitList(this.query, false);
  private readonly calls = visitList(this.query, true);
  private readonly phoneCall = customerCalls.of(this, this.kp_id);

  override componentDidMount() {
    this.keepFresh(this.customer, this.switches);
    this.customer.refresh();
    this.switches.refresh();
    this.here.refresh();
    this.visits.refresh();
  }

  private readonly showTab = (isOfCalls: boolean) => {
    this.clickTrace(isOfCalls ? clicks.callTab : clicks.FaceTab);
    this.setState({ isOfCalls });
    const list = isOfCalls ? this.calls : this.visits;
    // Since it last showed, the customer may have been called or visited.
    if (list.rows.length > 0) list.renew();
    else list.refresh();
  };

  private readonly call = submitOnce(async () => {
    this.clickTrace(clicks.call);
    if (!areVisitsOpen(this.switches.value?.kp_telephone_visit_is_on)) return;
    this.phoneCall.begin();
    if (!(await nativeBridge.callPhone(this.customer.value?.phone))) this.phoneCall.giveUp();
  });

  private readonly visit = () => {
    this.clickTrace(clicks.face);
    if (areVisitsOpen(this.switches.value?.kp_visit_is_on))
      this.goPage('ViewCTFaceVisit', { kp_id: this.kp_id });
  };

  private readonly openVisit = ({ id }: CustomerVisit) => {
    this.clickTrace(clicks.faceRecord);
    this.goPage('ViewCTVisitRecordDetail', {
      id,
      type: this.state.isOfCalls ? 'tel' : 'face',
      mockPositionId: this.isManager ? this.getParam('position_id') : undefined,
    });
  };

  private renderHead({ person_name = '', department, job = '', company_id }: Customer) {
    return (
      <ImageBackground source={blueGradient} resizeMode="stretch" style={styles.head}>
        <LightStatusBar />
        <TouchableOpacity
          accessibilityRole="button"
          style={styles.names}
          onPress={() => this.goPage('ViewCTInfo', { kp_id: this.kp_id })}
          onLongPress={() => {
            Clipboard.setString(person_name);
            nativeBridge.showToast('名称已复制');
          }}
        >
          <View style={styles.person}>
            <Text numberOfLines={1} style={styles.name}>
              {person_name.slice(0, LONGEST_NAME)}
            </Text>
            <CommonIcon name="ic_fold" arrow="right" size={10} color={colors.white} />
          </View>
          <Text style={styles.white}>
            {isEmpty(department) ? '暂无职位，请尽快补充' : `${department}-${job}`}
          </Text>
          <Text style={styles.white}>{company_id}</Text>
        </TouchableOpacity>
        <MenuCapsule onClose={this.goBack} />
      </ImageBackground>
    );
  }

  private readonly renderCustomer = (customer: Customer) => (
    <View style={styles.about}>
      <View style={styles.card}>
        {!isEmpty(customer.status) && <Tag text={customer.status ?? ''} style={styles.status} />}
        <Text style={[styles.company, isEmpty(customer.company_name) && styles.missing]}>
          {customer.company_name || '暂无公司名称，请尽快补充'}
        </Text>
        <Text style={styles.note}>{`创建时间：${customer.c_t ?? ''}`}</Text>
      </View>
      {!(isEmpty(customer.address) && isEmpty(customer.company_address)) && (
        <StoreLocation distanceInfo={placeOf(customer, this.here.value)} />
      )}
    </View>
  );

  private readonly renderVisit = ({ item }: { item: CustomerVisit }) => {
    const hasFailed = Number(item.status ?? 1) === 0;
    const [photo] = item.visit_images ?? [];
    return (
      <VisitRecordCard
        title={item.company_name}
        subTitle={item.c_t}
        tags={isEmpty(item.visit_reason) ? [] : [item.visit_reason ?? ''].flat()}
        desc={hasFailed ? '电话未接通,无拜访内容' : item.visit_content}
        image={photo && resizeImageUrl(imageURL(photo), 80, 80)}
        stateDesc={hasFailed ? '未接通' : undefined}
        tip={`销售：${item.bd_name ?? ''}`}
        onPress={() => this.openVisit(item)}
      />
    );
  };

  override render() {
    const { isOfCalls } = this.state;
    const { value = {} } = this.customer;
    const list = isOfCalls ? this.calls : this.visits;
    return (
      <View style={commonStyles.page}>
        {this.renderHead(value)}
        <SalesList
          key={String(isOfCalls)}
          list={list}
          loadAllText="已加载到底"
          emptyText="暂无拜访记录"
          renderItem={this.renderVisit}
          ListHeaderComponent={
            <>
              <AnswerView answer={this.customer}>{this.renderCustomer}</AnswerView>
              <Tabs
                showSeperator
                tabs={tabs}
                activeTab={isOfCalls ? 1 : 0}
                visibleTabsCount={tabs.length}
                onChange={(_, place) => this.showTab(place === 1)}
              />
            </>
          }
        />
        {!this.isManager && this.customer.isKnown && (
          <>
            <View style={styles.foot}>
              <TouchableOpacity accessibilityRole="button" style={styles.phone} onPress={this.call}>
                <StaticIcon icon="icon/new/icon_tel" size={20} />
                <Text style={styles.number}>{hidePhoneNum(value.phone)}</Text>
              </TouchableOpacity>
              <Button type="primary" style={styles.visit} onPress={this.visit}>
                见面拜访
              </Button>
            </View>
            <CallPanel customer={value} call={this.phoneCall} onSaved={this.calls.reload} />
          </>
        )}
      </View>
    );
  }
}

const styles = StyleSheet.create({
  head: { flexDirection: 'row', gap: 10, paddingTop: HEADER_TOP, paddingHorizontal: 16, paddingBottom: 16 },
  names: { flex: 1, gap: 4 },
  person: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  name: { flexShrink: 1, fontSize: 20, fontWeight: 'bold', color: colors.white },
  white: { fontSize: 12, color: colors.white },
  about: { gap: 8, marginBottom: 12, padding: 16, backgroundColor: colors.white },
  card: { ...commonStyles.shadow, gap: 8, padding: 12 },
  status: { alignSelf: 'flex-start' },
  company: { fontSize: 16, fontWeight: 'bold', color: colors.ink },
  missing: { fontWeight: 'normal', color: colors.grey },
  note: { fontSize: 12, color: colors.grey },
  foot: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 16,
    padding: 12,
    paddingBottom: 12 + bottomHeight,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: colors.line,
    backgroundColor: colors.white,
  },
  phone: { flex: 1, minHeight: 44, flexDirection: 'row', alignItems: 'center', gap: 8 },
  number: { fontSize: 14, color: colors.ink },
  visit: { flex: 1 },
});
