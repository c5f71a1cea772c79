import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { FormCardPage } from '#/features/sales/blocks/formRows/FormCardPage';
import { toggled } from '#/platform/choice';
import { isEmpty, shortened } from '#/platform/functions';
import { host } from '#/platform/host';
import type { Answers, Id } from '#/platform/navigation';
import { Answer } from '#/shell/common/Answer';
import { AnswerView } from '#/shell/common/AnswerView';
import { reportFault } from '#/shell/common/reportFault';
import { submitOnce } from '#/shell/common/submitOnce';
import { callsOf } from '#/shell/sales/feature';
import { nativeBridge } from '#/shell/sales/nativeBridge';
import { PageBase } from '#/shell/sales/PageBase';
import { VisitPhotoPicker } from '#/shell/sales/photos/VisitPhotoPicker';
import { updateMockBdIdIfNeeded } from '#/shell/sales/request/mockIds';
import { colors } from '#/ui/common/theme/colors';
import { StoreTitle } from '#/ui/sales/cards/StoreCardItem/StoreTitle';
import { Form } from '#/ui/sales/Form';
import { renderDotted } from '#/ui/sales/placeholders/DottedLine';
import { StaticIcon } from '#/ui/sales/StaticIcon';
import { visitOperations } from '../operations';
import { type AccompanyForm, WRONG_POSITION } from '../records';
import { hasPosition, NO_POSITION } from '../shared/form/position';
import { loadVisit } from '../shared/loadVisit';
import type { VisitLocation } from '../shared/VisitForm';
import { ChoicePills } from './ChoicePills';
import { locateManager } from './locateManager';
import { WhenAndWhere } from './WhenAndWhere';

const { getAccompMenus, saveAccompRecord } = callsOf(visitOperations);

const LONGEST_REASON = 19;

const groups = [
  { field: 'reason', menu: 'accompReasonMenu', title: '陪访原因', tick: 'tabList.0' },
  { field: 'proposal', menu: 'proposalMenu', title: '建议销售提升', tick: 'tabList.1' },
  { field: 'problem', menu: 'companyProblemMenu', title: '客户问题', tick: 'tabList.2' },
] as const;

interface Params extends Answers<true> {
  companyId: Id;
  visitId: Id;
  saleId?: Id;
}

interface State {
  form: AccompanyForm;
  /** Where he was last found. */
  location: VisitLocation;
  /** He couldn't be found since: the place before still counts. */
  isLost: boolean;
  isDoubted: boolean;
}

const missing = (form: AccompanyForm) => {
  const group = groups.find(({ field }) => form[field].length === 0);
  if (group) return `${group.title}必选`;
  if (isEmpty(form.content)) return '陪访内容必填';
  return form.imgs.length === 0 ? '陪访照片必传' : undefined;
};

/** A manager records a visit to which he came along. */
export default class AccompanyFormPage extends PageBase<Params, State> {
  override state: State = {
    form: { reason: [], proposal: [], problem: [], content: '', imgs: [] },
    location: {},
    isLost: false,
    isDoubted: false,
  };

  private readonly companyId = this.getParam('companyId');
  private readonly visitId = this.getParam('visitId');

  private readonly visit = new Answer(async () => (await loadVisit(this.visitId)).visitDetail ?? {});
  private readonly menus = new Answer(() => getAccompMenus(), true);

  override componentDidMount() {
    const { saleId } = this.params ?? {};
    if (!isEmpty(saleId)) this.untilUnmount(updateMockBdIdIfNeeded(saleId, undefined));
    this.checkParams(['companyId', 'visitId'], () => {
      this.keepState(`accompanied visit ${this.visitId}`, 'form');
      this.keepFresh(this.visit);
      this.visit.refresh();
      this.menus.refresh();
      this.locate();
    });
  }

  private readonly locate = submitOnce(async () => {
    const found = await locateManager();
    const isLost = !hasPosition(found);
    this.setState({ isLost });
    if (isLost) return;
    this.setState({ location: found });
    try {
      const place = { latitude: Number(found.lat), longitude: Number(found.lon) };
      const { sematicDescription, address } = await host.location.reverse(place);
      this.setState({ location: { ...found, address: sematicDescription || address } });
      nativeBridge.showToast('定位成功');
    } catch (failure) {
      reportFault(failure);
      this.setState({ isDoubted: true });
    }
  });

  private readonly change = (change: Partial<AccompanyForm>) =>
    this.setState(({ form }) => ({ form: { ...form, ...change } }));

  private readonly save = async () => {
    const { form, location } = this.state;
    const lack = missing(form);
    if (lack) {
      nativeBridge.alert({ msg: lack });
      return;
    }
    const { lat = '', lon = '', address: gis_address = '' } = location;
    const { code, msg } = await saveAccompRecord({
      ...form,
      visit_id: this.visitId,
      company_id: this.companyId,
      images: [],
      gis_status: hasPosition(location) ? '1' : '',
      gis: { lon, lat },
      gis_address,
    });
    if (Number(code) === WRONG_POSITION) {
      this.setState({ isDoubted: true });
      if (!isEmpty(msg)) this.askToLocate(msg);
      return;
    }
    this.handBack(true);
  };

  private async askToLocate(msg?: string) {
    const key = await nativeBridge.alert({
      msg,
      buttons: [
        { name: '刷新定位', key: 'confirm', textColor: colors.blue },
        { name: '取消', key: 'cancel' },
      ],
    });
    if (key === 'confirm') this.locate();
  }

  private readonly openVisit = () =>
    this.goPage('VisitDetail', { visitId: this.visitId, companyId: this.companyId });

  override render() {
    const { form, location, isLost, isDoubted } = this.state;
    const { value: visit = {} } = this.visit;
    if (isEmpty(this.companyId) || isEmpty(this.visitId)) return null;
    return (
      <FormCardPage
        noBtn={!this.menus.isKnown}
        hasInput={Object.values(form).some(input => input.length > 0)}
        onSubmit={this.save}
      >
        <View style={styles.form}>
          <StoreTitle info={visit} />
          {renderDotted(0, 16, 8)}
          <WhenAndWhere
            address={isLost ? NO_POSITION : location.address}
            isDoubted={isDoubted}
            onLocate={this.locate}
          />
          <TouchableOpacity accessibilityRole="button" style={styles.visit} onPress={this.openVisit}>
            <Text numberOfLines={1} style={styles.reason}>
              {shortened(visit.visit_reason, LONGEST_REASON, LONGEST_REASON - 1)}
            </Text>
            <Text style={isEmpty(visit.bd_name) ? styles.nobody : styles.seller}>
              {visit.bd_name || '无'}
            </Text>
            <StaticIcon icon="icon/iOS-arrow/arrow_right_grey_large" size={16} />
          </TouchableOpacity>
          <AnswerView answer={this.menus}>
            {menus =>
              groups.map(({ field, menu, title, tick }) => (
                <ChoicePills
                  key={field}
                  title={title}
                  tickModule={tick}
                  choices={Object.entries(menus[menu] ?? {}).map(([value, label]) => ({ value, label }))}
                  chosen={form[field]}
                  onPress={value => this.change({ [field]: toggled(form[field], value) })}
                />
              ))
            }
          </AnswerView>
          <Form.TextArea
            showIcon={false}
            value={form.content}
            maxLength={400}
            placeholder="陪访内容"
            onGetText={content => this.change({ content })}
          />
          <Text style={styles.label}>拜访内容</Text>
          <VisitPhotoPicker
            showPhotoLibrary
            maxCount={4}
            desc="上传凭证和记录"
            value={form.imgs}
            onChange={imgs => this.change({ imgs })}
          />
        </View>
      </FormCardPage>
    );
  }
}

const styles = StyleSheet.create({
  form: { gap: 16, paddingTop: 20, paddingHorizontal: 8 },
  visit: {
    minHeight: 44,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: '#E5E5E5',
  },
  reason: { flex: 1, fontSize: 14, color: colors.ink },
  label: { fontSize: 14, color: colors.ink },
  seller: { fontSize: 14, color: colors.ink },
  nobody: { fontSize: 14, color: colors.grey },
});
