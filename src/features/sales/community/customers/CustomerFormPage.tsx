import { compareStructural } from 'mobx';
import { StyleSheet, Text, View } from 'react-native';
import { FormPage } from '#/features/sales/blocks/formRows/FormPage';
import { isEmpty } from '#/platform/functions';
import { loading } from '#/shell/common/loading';
import { tellStored } from '#/shell/common/sendOnce';
import { submitOnce } from '#/shell/common/submitOnce';
import { isEmail, removeGap } from '#/shell/common/text';
import { callsOf } from '#/shell/sales/feature';
import { nativeBridge } from '#/shell/sales/nativeBridge';
import { PageBase } from '#/shell/sales/PageBase';
import { colors } from '#/ui/common/theme/colors';
import { InputItem } from '#/ui/sales/InputItem';
import { Tag } from '#/ui/sales/Tag';
import { customerOperations } from './operations';
import type { Customer, SentCustomer } from './records';
import { storeCustomer } from './storeCustomer';
import { areVisitsOpen } from './visitsOpen';

const { getClueVisitStatus } = callsOf(customerOperations);

type TextField =
  | 'company_name'
  | 'address'
  | 'person_name'
  | 'phone'
  | 'email'
  | 'department'
  | 'job'
  | 'company_main_products';

const required: readonly TextField[] = ['person_name', 'phone', 'company_name'];
const longest = 30;

interface Params {
  /** The stored customer. */
  clueInfo?: Customer;
}

interface State {
  /** What is typed over the stored customer: colleagues change him as well. */
  typed: Customer;
}

/** Writes down a customer to be won. */
export default class CustomerFormPage extends PageBase<Params, State> {
  /** What nobody would lose with the page. */
  private stored: Customer = this.getParam('clueInfo') || {};

  override state: State = { typed: {} };

  override componentDidMount() {
    this.keepTyped();
  }

  private keepTyped() {
    this.keepInput(
      `customer's record ${this.stored.id ?? ''}`,
      () => this.customer,
      typed => this.setState({ typed }),
    );
  }

  private get customer(): Customer {
    return { ...this.stored, ...this.state.typed };
  }

  private readonly change = (change: Customer) =>
    this.setState(({ typed }) => ({ typed: { ...typed, ...change } }));

  private readonly choosePlace = async () => {
    const place = await this.askPage('ViewChoseMerchantAddress');
    if (!place) return;
    const { address: company_address, latitude: lat, longitude: lon } = place;
    this.change({ company_address, company_location: { lat, lon } });
  };

  private readonly chooseTypes = async () => {
    const types = await this.askPage('SearchStoreType', {
      companyId: '',
      from: 'client',
      companyName: this.customer.company_name,
      selectList: '[]',
    });
    if (types?.length)
      this.change({ company_type: types.map(({ value: code, label: name }) => ({ code, name })) });
  };

  /** What is sent; nothing while it can't be. */
  private request(): SentCustomer | undefined {
    const { id, email, phone = '', ...fields } = this.customer;
    if (!isEmpty(email) && !isEmail(email ?? '')) {
      nativeBridge.alert({ msg: '请输入正确的邮箱' });
      return undefined;
    }
    const { person_name, address, company_name, department, key_desc, job } = fields;
    const { company_main_products, company_type, company_address, company_location } = fields;
    return {
      person_name,
      address,
      company_name,
      department,
      key_desc,
      job,
      company_main_products,
      company_type,
      company_address,
      company_location,
      phone: removeGap(String(phone)),
      kp_email: email,
      ...(!isEmpty(id) && { kp_id: id }),
    };
  }

  private readonly save = async () => {
    const request = this.request();
    if (!request) return;
    await storeCustomer(request);
    tellStored();
    await nativeBridge.showToast('操作成功', 'success');
    this.finishPage();
  };

  /** The salesperson stands before somebody new: his visit stores both. */
  private readonly visit = submitOnce(async () => {
    const request = this.request();
    if (!request) return;
    const { kp_visit_is_on } = await loading.during(getClueVisitStatus());
    if (!areVisitsOpen(kp_visit_is_on)) return;
    if (!this.props.navigation.isFocused()) return;
    const id = await this.askPage('ViewCTFaceVisit', {
      isNew: true,
      params: JSON.stringify(request),
      keyAddAndEdit: this.props.navigation.state.key,
    });
    if (isEmpty(id)) return;
    // From now on, this page changes the stored customer.
    this.stored = { ...this.customer, id };
    this.setState({ typed: {} }, () => this.keepTyped());
    this.addParams({ clueInfo: this.stored });
  });

  private input(title: string, field: TextField, maxLength = longest) {
    return (
      <InputItem
        {...row}
        clear
        type={field === 'phone' ? 'integer' : 'text'}
        value={this.customer[field]}
        maxLength={maxLength}
        placeholder="请输入"
        onChange={text => this.change({ [field]: text })}
      >
        {title}
        {required.includes(field) && <Text style={styles.star}>*</Text>}
      </InputItem>
    );
  }

  private renderTypes() {
    const { company_type = [] } = this.customer;
    return (
      <View style={styles.types}>
        {company_type.map(({ name }) => (
          <Tag
            key={name}
            closeable
            size={14}
            text={name}
            onClose={() => this.change({ company_type: company_type.filter(type => type.name !== name) })}
          />
        ))}
      </View>
    );
  }

  override render() {
    const { customer } = this;
    const isNew = isEmpty(customer.id);
    const hasTypes = !isEmpty(customer.company_type);
    const isComplete = required.every(field => !isEmpty(customer[field]));
    return (
      <FormPage
        title={isNew ? '新增线索' : '编辑线索'}
        action={isNew && isComplete ? { name: '见面拜访', onPress: () => void this.visit() } : undefined}
        submitText="保存"
        hasInput={!compareStructural(customer, this.stored)}
        isComplete={isComplete}
        onSubmit={this.save}
      >
        <View style={styles.section}>
          <Text style={styles.heading}>基本信息</Text>
          {this.input('公司名称', 'company_name')}
          <InputItem
            {...choiceRow}
            placeholder="请选择"
            value={customer.company_address ?? ''}
            unEditableStyle={customer.company_address ? styles.chosen : undefined}
            onPress={this.choosePlace}
          >
            公司地址
          </InputItem>
          {this.input('详细地址', 'address')}
        </View>
        <View style={styles.section}>
          <Text style={styles.heading}>联系人信息</Text>
          {this.input('客户姓名', 'person_name', 10)}
          {this.input('电话', 'phone')}
          {this.input('邮箱', 'email')}
          {this.input('部门', 'department')}
          {this.input('职位', 'job')}
        </View>
        <View style={styles.section}>
          <Text style={styles.heading}>经营信息</Text>
          <InputItem
            {...choiceRow}
            placeholder={hasTypes ? '' : '请选择'}
            value=""
            onPress={this.chooseTypes}
          >
            客户类型
          </InputItem>
          {hasTypes && this.renderTypes()}
          {this.input('主营商品', 'company_main_products')}
        </View>
      </FormPage>
    );
  }
}

const styles = StyleSheet.create({
  types: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    gap: 8,
    paddingHorizontal: 16,
    paddingVertical: 12,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: colors.line,
  },
  label: { marginRight: 12, fontSize: 14, fontWeight: 'bold', color: colors.ink },
  star: { color: colors.vermilion },
  chosen: { color: colors.ink },
  section: { backgroundColor: colors.white },
  heading: { padding: 8, paddingLeft: 16, fontSize: 12, color: colors.grey, backgroundColor: colors.ground },
});

const row = { labelNumber: 5, styles: { text: styles.label } };
const choiceRow = { ...row, editable: false, multiline: true, arrow: 'right' };
