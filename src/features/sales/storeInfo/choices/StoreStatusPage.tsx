import { StyleSheet, Text, View } from 'react-native';
import { Form } from '#/common-components/sales/Form';
import { Item } from '#/common-components/sales/formRows';
import { StaticIcon } from '#/common-components/sales/StaticIcon';
import { isEmpty } from '#/platform/functions';
import { PageBase } from '#/shell/sales/PageBase';
import { ChoiceCard } from '../../blocks/choice/ChoiceCard';
import { FieldCard } from '../../blocks/formRows/FieldCard';
import { FormPage } from '../../blocks/formRows/FormPage';
import { type ChosenMerchant, chooseMerchant } from '../../merchantSearch/shared/chooseMerchant';
import { type Id, StoreStatus } from '../records';

interface State {
  status?: Id;
  /** The merchant that this one doubles. */
  double?: ChosenMerchant;
  text: string;
}

/** Whose merchant a card shows, by its template. */
const pools: Record<string, string | undefined> = {
  A: '私海',
  K: '私海',
  B: '公海',
  L: '公海',
  D: '他人私海',
};

const DoubleCard = ({ merchant }: { merchant: ChosenMerchant }) => (
  <View style={styles.double}>
    <View style={styles.line}>
      <StaticIcon icon="icon/icon_shop_b" size={16} />
      <Text style={styles.name} numberOfLines={1}>
        {merchant.company_name}
      </Text>
      {pools[merchant.tpl_type ?? ''] && <Text style={styles.pool}>{pools[merchant.tpl_type ?? '']}</Text>}
    </View>
    <Text style={styles.grey}>
      {[merchant.company_id, merchant.claim_op_bd_name].filter(part => !isEmpty(part)).join('  ')}
    </Text>
    <View style={styles.line}>
      <Text style={[styles.grey, styles.address]}>{merchant.address}</Text>
      <Text style={styles.grey}>{merchant.distance}</Text>
    </View>
  </View>
);

/** Asks how a store does, whether it is another one's double, or what else is the matter with it. */
export default class StoreStatusPage extends PageBase<object, State> {
  override state: State = { text: '' };

  override componentDidMount() {
    this.checkParams(['companyId']);
  }

  private readonly submit = async () => {
    const { status, double, text } = this.state;
    const { list = [], callback } = this.params ?? {};
    callback?.(
      list.find(({ value }: { value: Id }) => value === status),
      double,
      text,
    );
    this.goBack();
  };

  override render() {
    const { status, double, text } = this.state;
    const isDouble = Number(status) === StoreStatus.double;
    const isOther = Number(status) === StoreStatus.other;
    return (
      <FormPage
        title="营业状态"
        onBack={this.goBack}
        isComplete={status !== undefined && (!isDouble || Boolean(double)) && (!isOther || !isEmpty(text))}
        onSubmit={this.submit}
      >
        <ChoiceCard
          heading="请选择营业状态"
          options={this.getParam('list') || []}
          chosen={status === undefined ? [] : [status]}
          onChange={([chosen]: Id[]) => this.setState({ status: chosen })}
        />
        {isDouble && (
          <View>
            <Item
              title="请选择重复商户"
              showArrow
              onPress={() => chooseMerchant(this, merchant => this.setState({ double: merchant }), '0,2')}
            />
            {double && <DoubleCard merchant={double} />}
          </View>
        )}
        {isOther && (
          <FieldCard title="若不是以上状态，请填写其他状态">
            <Form.TextArea
              value={text}
              maxLength={30}
              placeholder="请输入不超过30字内容"
              showIcon={false}
              onGetText={typed => this.setState({ text: typed })}
            />
          </FieldCard>
        )}
      </FormPage>
    );
  }
}

const styles = StyleSheet.create({
  double: { gap: 8, padding: 16, backgroundColor: '#FFFFFF' },
  line: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  name: { flexShrink: 1, fontSize: 14, fontWeight: 'bold', color: '#333333' },
  pool: {
    paddingHorizontal: 6,
    borderRadius: 2,
    overflow: 'hidden',
    fontSize: 10,
    lineHeight: 16,
    color: '#3072F6',
    backgroundColor: '#3072F61A',
  },
  grey: { fontSize: 12, lineHeight: 16, color: '#999999' },
  address: { flex: 1 },
});
