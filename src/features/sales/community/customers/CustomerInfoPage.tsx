import { DetailCard } from '#/features/sales/blocks/facts/DetailCard';
import { LabelledRow } from '#/features/sales/blocks/facts/LabelledRow';
import { hidePhoneNum } from '#/platform/functions';
import type { Id } from '#/platform/navigation';
import { Answer } from '#/shell/common/Answer';
import { AnswerView } from '#/shell/common/AnswerView';
import { PageScroll } from '#/shell/common/PageScroll';
import { callsOf } from '#/shell/sales/feature';
import { PageBase } from '#/shell/sales/PageBase';
import { SalesPage } from '#/shell/sales/SalesPage';
import { colors } from '#/ui/common/theme/colors';
import { customerOperations } from './operations';
import type { Customer } from './records';

const { clueGetClueDetail } = callsOf(customerOperations);

const sections = (customer: Customer): [title: string, facts: [label: string, value?: string][]][] => [
  [
    '基本信息',
    [
      ['公司名称:', customer.company_name],
      ['公司地址:', customer.company_address],
      ['详细地址:', customer.address],
    ],
  ],
  [
    '联系人信息',
    [
      ['客户姓名:', customer.person_name],
      ['部门:', customer.department],
      ['电话:', hidePhoneNum(customer.phone)],
      ['邮箱:', customer.email],
      ['职务:', customer.job],
    ],
  ],
  [
    '门店信息',
    [
      ['客户类型:', customer.company_type?.map(({ name }) => name).join('，')],
      ['主营商品:', customer.company_main_products],
    ],
  ],
];

/** All that is known of a customer to be won. */
export default class CustomerInfoPage extends PageBase<{ kp_id?: Id }> {
  private readonly customer = new Answer(() => clueGetClueDetail({ kp_id: this.getParam('kp_id') }));

  override componentDidMount() {
    this.keepFresh(this.customer);
    this.customer.refresh();
  }

  override render() {
    const { value } = this.customer;
    return (
      <SalesPage
        title="线索信息"
        style={{ backgroundColor: colors.white }}
        right={value ? '编辑' : undefined}
        onPressRight={() => this.goPage('ViewCTAddAndedit', { clueInfo: value })}
      >
        <PageScroll contentContainerStyle={{ gap: 8, padding: 8 }}>
          <AnswerView answer={this.customer}>
            {customer =>
              sections(customer).map(([title, facts]) => (
                <DetailCard key={title} title={title}>
                  {facts.map(([label, text]) => (
                    <LabelledRow key={label} label={label} value={text} />
                  ))}
                </DetailCard>
              ))
            }
          </AnswerView>
        </PageScroll>
      </SalesPage>
    );
  }
}
