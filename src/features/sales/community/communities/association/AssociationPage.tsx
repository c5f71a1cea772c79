/*
 * Shows a form that proposes a merchant as a community, filled in beforehand with what the service
 * knows of that merchant. The filled-in values are kept beside the state as a baseline, and
 * comparing the two tells whether the user has entered anything. The organisation is chosen on a
 * page of its own, which hands its answer back here. Saving translates the state into the
 * service's field names, ends the merchant's association step once the call succeeds, and leaves
 * the rest to the shared finishing step.
 */
import { compareStructural } from 'mobx';
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { FormPage } from '#/features/sales/blocks/formRows/FormPage';
import { finishEdit } from '#/features/sales/merchants/merchantDetail/shared/finishEdit';
import { merchantOf } from '#/features/sales/merchants/merchantDetail/shared/merchants';
import type { Id } from '#/platform/navigation';
import { callsOf } from '#/shell/sales/feature';
import { PageBase } from '#/shell/sales/PageBase';
import { colors } from '#/ui/common/theme/colors';
import { Item } from '#/ui/sales/formRows/Item';
import { readTyped } from '#/ui/sales/InputItem/typed';
import { communityOperations } from '../operations';

const { getKzStoreInfo, applyKzStore } = callsOf(communityOperations);

interface State {
  /** The community's name. */
  hl_name: string;
  /** The leader's name. */
  group_name: string;
  id_card: string;
  phone: string;
  address: string;
  organisation?: { label: string; value: Id };
  /** Whether its orders are handed out at the merchant's. */
  isPickUpPoint: boolean;
}

const choices = [
  { name: '是', isPickUpPoint: true },
  { name: '否', isPickUpPoint: false },
];

/** Proposes a merchant as a community. */
export default class AssociationPage extends PageBase<{ companyId?: Id }, State> {
  /**
   * Also the first baseline: the field that holds what the form began with takes this very object,
   * so it must be set before that one.
   */
  override state: State = {
    hl_name: '',
    group_name: '',
    id_card: '',
    phone: '',
    address: '',
    isPickUpPoint: true,
  };

  private readonly company_id = this.getParam('companyId');
  private readonly merchant = merchantOf(this, this.company_id);
  /** What the form began with. */
  private known = this.state;

  override componentDidMount() {
    this.checkParams(['companyId']);
  }

  /** The pick-up address can't be typed: without it there is nothing to propose. */
  private readonly fillIn = async () => {
    // The merchant's name is taken out of the answer because it fills the community's name, which
    // has another key in the state.
    const { company_name, ...known } = await getKzStoreInfo({ company_id: this.company_id });
    // These defaults stand in for undefined only. They keep the inputs on strings from the first
    // fill on.
    const { address = '', group_name = '', id_card = '', phone = '' } = known;
    // The baseline is replaced before the state is set, so the render that follows finds both
    // equal and reports no input. The organisation and the pick-up choice are carried over from
    // the current state, since the service's answer has neither.
    this.known = { ...this.state, hl_name: company_name ?? '', address, group_name, id_card, phone };
    // The callback runs once the filled-in values are in the state, so keepState starts after them
    // and not from the blank form. The address is not among the named keys: it comes from the
    // service's answer.
    this.setState(this.known, () =>
      this.keepState(
        `community of ${this.company_id}`,
        'hl_name',
        'group_name',
        'id_card',
        'phone',
        'organisation',
        'isPickUpPoint',
      ),
    );
  };

  private readonly chooseOrganisation = async () => {
    const organisation = await this.askPage('ViewSelectOrg');
    // Coming back without an answer leaves an earlier choice as it was.
    if (organisation) this.setState({ organisation });
  };

  private readonly save = async () => {
    // These two are split off because the service takes them under other names and in another
    // form. All that is left in the state is sent under its own key, so a new state field would be
    // sent as well.
    const { organisation, isPickUpPoint, ...fields } = this.state;
    const { merchant } = this;
    // endAssociation runs only when the call succeeds; a failure skips it and travels on in the
    // promise to finishEdit. It is passed without its object, so it must not depend on being
    // called as a method.
    const sent = applyKzStore({
      ...fields,
      hl_org_id: organisation?.value ?? '',
      is_fulfill: isPickUpPoint ? '1' : '0',
      company_id: this.company_id,
    }).then(merchant.endAssociation);
    await finishEdit(this, merchant, sent, '您已提交成功，等待审核');
  };

  /**
   * Shared by the four typed fields. The phone number alone is optional, opens the number pad, and
   * passes through readTyped, whose second element is stored; the others store the text as typed.
   * The whole state is spread in because a computed key from a union doesn't satisfy the type of
   * setState by itself.
   */
  private input(title: string, field: 'hl_name' | 'group_name' | 'id_card' | 'phone', placeholder: string) {
    return (
      <Item
        editable
        showLine
        title={title}
        must={field !== 'phone'}
        placeholder={placeholder}
        value={this.state[field]}
        keyboardType={field === 'phone' ? 'number-pad' : 'default'}
        onChangeText={text =>
          this.setState({ ...this.state, [field]: field === 'phone' ? readTyped(text, 'phone')[1] : text })
        }
      />
    );
  }

  private renderChoices() {
    return (
      <View style={styles.choices}>
        {choices.map(({ name, isPickUpPoint }) => {
          // Compares the two booleans, so exactly one of the choices is marked at a time.
          const isChosen = this.state.isPickUpPoint === isPickUpPoint;
          return (
            <TouchableOpacity
              key={name}
              accessibilityRole="radio"
              accessibilityState={{ checked: isChosen }}
              style={styles.choice}
              onPress={() => this.setState({ isPickUpPoint })}
            >
              <View style={[styles.mark, isChosen && styles.chosen]} />
              <Text style={styles.text}>{name}</Text>
            </TouchableOpacity>
          );
        })}
      </View>
    );
  }

  override render() {
    // Choosing 否 hides the address row but leaves the address in the state, so it is still sent,
    // then with is_fulfill "0".
    const { organisation, isPickUpPoint, address } = this.state;
    // The comparison goes by content, not identity: typing a letter and deleting it again counts
    // as no input.
    return (
      <FormPage
        title="新增社群"
        submitText="保存"
        load={this.fillIn}
        hasInput={!compareStructural(this.state, this.known)}
        isComplete
        onSubmit={this.save}
      >
        <View>
          <Text style={styles.heading}>社群信息</Text>
          {this.input('社群名称', 'hl_name', '餐厅名 城市 街道/XX分店 1/2/3店')}
          <Item
            must
            showArrow
            showLine
            title="关联组织"
            value={organisation?.label ?? '请选择'}
            onPress={this.chooseOrganisation}
          />
          <Item must showLine title="是否履约" right={this.renderChoices()} />
          {isPickUpPoint && <Item title="自提点" value={address} />}
        </View>
        <View>
          <Text style={styles.heading}>团长信息</Text>
          {this.input('姓名', 'group_name', '请输入团长姓名')}
          {this.input('身份证号', 'id_card', '请输入团长身份证号')}
          {this.input('手机号', 'phone', '请输入手机号')}
        </View>
        <Text style={styles.note}>注：身份证信息验证后，不可更改</Text>
      </FormPage>
    );
  }
}

const styles = StyleSheet.create({
  heading: { paddingVertical: 8, paddingHorizontal: 16, fontSize: 12, color: colors.grey },
  choices: { flex: 1, flexDirection: 'row', justifyContent: 'flex-end', gap: 16 },
  choice: { minHeight: 44, flexDirection: 'row', alignItems: 'center', gap: 6 },
  mark: {
    width: 16,
    height: 16,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: colors.lightGrey,
    backgroundColor: colors.white,
  },
  chosen: { borderColor: colors.green, backgroundColor: colors.green },
  text: { fontSize: 14, color: colors.ink },
  note: { paddingHorizontal: 16, fontSize: 12, color: colors.red },
});
