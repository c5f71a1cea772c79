import { StyleSheet, View } from 'react-native';
import { FormPage } from '#/features/sales/blocks/formRows/FormPage';
import type { Answers, Id, PageNavigation, PageParams } from '#/platform/navigation';
import { finishPage } from '#/shell/common/pageNavigation';
import { removeGap } from '#/shell/common/text';
import { callsOf } from '#/shell/sales/feature';
import { nativeBridge } from '#/shell/sales/nativeBridge';
import { PageBase } from '#/shell/sales/PageBase';
import { routeNames } from '#/shell/sales/routeNames';
import { colors } from '#/ui/common/theme/colors';
import { InputItem } from '#/ui/sales/InputItem';
import { faultOf } from './cardRules';
import { type Bank, type BankCard, type Branch, bankCardOperations, type CardFields } from './operations';
import { SuggestedField } from './SuggestedField';
import { loadBankCard } from './shared/bankCard';

const { fetchUserListByIDs, fetchBankList, fetchBranchBankList, addBankCard, updateBankCard } =
  callsOf(bankCardOperations);

const empty: CardFields = {
  accountName: '',
  mobile: '',
  identifyNumber: '',
  accountNumber: '',
  depositBank: '',
  depositBankCode: '',
  branchBank: '',
  depositBankProvince: '',
  depositBankCity: '',
  cityId: '',
  emergencyContact: '',
  emergencyContactPhone: '',
};

const noPlace = { depositBankProvince: '', depositBankCity: '', cityId: '' };

/** The fields of a stored card as texts. */
const fieldsOf = (card: BankCard) =>
  Object.fromEntries(
    Object.keys(empty).map(name => [name, String(card[name as keyof CardFields] ?? '')]),
  ) as unknown as CardFields;

/** Numbers are often typed or copied in groups, as they stand on cards. */
const withoutGaps = (fields: CardFields): CardFields => ({
  ...fields,
  identifyNumber: removeGap(fields.identifyNumber),
  accountNumber: removeGap(fields.accountNumber),
  emergencyContactPhone: removeGap(fields.emergencyContactPhone),
});

interface Params extends Answers<true> {
  /** The page that needs a card, where it doesn't wait for it itself. */
  referrer?: { routeName: string; query?: PageParams };
}

interface State extends CardFields {
  /** The field whose suggestions show, until one is picked or another field is typed into. */
  suggesting?: 'depositBank' | 'branchBank';
}

interface Props {
  /** Changes the salesperson's card in place of adding one. */
  isEdit?: boolean;
}

/** Asks for the bank card that the salesperson's reimbursements are paid to. */
export default class BankCardFormPage extends PageBase<Params, State, Props> {
  override state: State = empty;

  private id?: Id;
  /** The bank whose branch was picked. */
  private bankOfBranch = '';
  /** What the form began with. */
  private stored = empty;

  private readonly load = async () => {
    const [user, card] = await Promise.all([
      fetchUserListByIDs().catch(() => undefined),
      this.props.isEdit ? loadBankCard() : undefined,
    ]);
    this.id = card?.id;
    this.stored = { ...fieldsOf(card ?? {}), mobile: String(user?.phone ?? card?.mobile ?? '') };
    this.bankOfBranch = this.stored.depositBank;
    this.setState(this.stored);
    return true;
  };

  private readonly save = async () => {
    const fields = withoutGaps(fieldsOf(this.state));
    const fault = faultOf(fields);
    if (fault) {
      nativeBridge.showToast(fault, 'info', 2);
      return;
    }
    const card = { ...fields, name: fields.accountName };
    // Reports of a failure must not tell them.
    const options = { reportParams: {} };
    if (this.props.isEdit) await updateBankCard({ ...card, id: this.id }, options);
    else await addBankCard(card, options);
    this.leave();
  };

  private leave() {
    const { routeName = '', query } = this.params?.referrer ?? {};
    if (this.isChooser) this.handBack(true);
    else if (routeNames.has(routeName)) finishPage(this.props.navigation as PageNavigation, routeName, query);
    else this.finishPage('ViewMyBankCard');
  }

  private renderField(name: keyof CardFields, label: string, placeholder: string, field: object = {}) {
    return (
      <InputItem
        labelNumber={5}
        placeholder={placeholder}
        value={this.state[name]}
        onFocus={() => this.setState({ suggesting: undefined })}
        onChange={(text: string) => this.setState({ [name]: text } as Pick<CardFields, typeof name>)}
        {...field}
      >
        {label}
      </InputItem>
    );
  }

  private readonly pickBank = ({ name = '', code = '' }: Bank) => {
    const keepsBranch = !this.state.cityId || name === this.bankOfBranch;
    this.setState({ depositBank: name, depositBankCode: code, suggesting: undefined });
    if (!keepsBranch) this.setState({ branchBank: '', ...noPlace });
  };

  private readonly suggestBranches = (bank_branch: string) => {
    const { depositBank: bank_name } = this.state;
    if (bank_name.trim()) return fetchBranchBankList({ bank_branch, bank_name });
    nativeBridge.showToast('请先输入银行名称');
    return undefined;
  };

  override render() {
    const { depositBank, branchBank, suggesting } = this.state;
    return (
      <FormPage
        title={this.props.isEdit ? '编辑银行卡信息' : '添加银行卡'}
        load={this.load}
        submitText="保存"
        hasInput={Object.entries(this.stored).some(
          ([name, value]) => this.state[name as keyof CardFields] !== value,
        )}
        isComplete
        onSubmit={this.save}
      >
        <View style={styles.group}>
          {this.renderField('accountName', '姓名', '请输入您的姓名', { maxLength: 20 })}
          {this.renderField('mobile', '联系方式', '请输入您的手机号码', { editable: false })}
          {this.renderField('identifyNumber', '证件号码', '请输入您的身份证号', { last: true })}
        </View>
        <View style={[styles.group, styles.last]}>
          {this.renderField('accountNumber', '银行卡号', '请输入您的银行卡号', { type: 'number' })}
          <SuggestedField<Bank>
            label="银行名称"
            placeholder="请输入您的银行名称"
            value={depositBank}
            onType={text => this.setState({ depositBank: text, depositBankCode: '' })}
            suggest={name => fetchBankList({ name })}
            nameOf={bank => bank.name}
            onPick={this.pickBank}
            isOpen={suggesting === 'depositBank'}
            onOpen={() => this.setState({ suggesting: 'depositBank' })}
            zIndex={2}
          />
          <SuggestedField<Branch>
            // Another bank has other branches to suggest.
            key={depositBank}
            label="开户行"
            placeholder="请输入您的开户行信息"
            value={branchBank}
            onType={text => this.setState({ branchBank: text, ...noPlace })}
            suggest={this.suggestBranches}
            nameOf={branch => branch.bank_branch}
            onPick={({ bank_branch = '', province = '', city = '', city_id = '' }) => {
              this.bankOfBranch = depositBank;
              this.setState({
                branchBank: bank_branch,
                depositBankProvince: province,
                depositBankCity: city,
                cityId: String(city_id),
                suggesting: undefined,
              });
            }}
            isOpen={suggesting === 'branchBank'}
            onOpen={() => this.setState({ suggesting: 'branchBank' })}
            zIndex={1}
          />
          {this.renderField('emergencyContact', '紧急联系人', '请输入紧急联系人姓名', { maxLength: 20 })}
          {this.renderField('emergencyContactPhone', '电话', '请输入紧急联系人电话', {
            type: 'number',
            last: true,
          })}
        </View>
      </FormPage>
    );
  }
}

const styles = StyleSheet.create({
  group: { backgroundColor: colors.white },
  /** Room for the suggestions of a branch. */
  last: { marginBottom: 60 },
});
