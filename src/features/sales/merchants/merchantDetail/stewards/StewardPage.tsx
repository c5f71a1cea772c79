import { StyleSheet, Text, View } from 'react-native';
import { BottomBtn } from '#/features/sales/blocks/BottomBtn';
import type { Id } from '#/platform/navigation';
import { isYes } from '#/platform/numbers';
import { PagedList } from '#/shell/common/PagedList';
import { reportFault } from '#/shell/common/reportFault';
import { submitOnce } from '#/shell/common/submitOnce';
import { callsOf } from '#/shell/sales/feature';
import { nativeBridge } from '#/shell/sales/nativeBridge';
import { PageBase } from '#/shell/sales/PageBase';
import { SalesList } from '#/shell/sales/SalesList';
import { SalesPage } from '#/shell/sales/SalesPage';
import { sessionInfo } from '#/shell/sales/session';
import { addPageTracer } from '#/telemetry/pageNames';
import { salesClickIds } from '#/telemetry/sales/salesClickIds';
import { confirm } from '#/ui/common/popups/confirm';
import { colors } from '#/ui/common/theme/colors';
import { IconButton } from '#/ui/sales/IconButton';
import { merchantOf } from '../shared/merchants';
import { CompanyCard } from './CompanyCard';
import { stewardOperations } from './operations';
import { RiderInfoCard } from './RiderInfoCard';
import type { BoundMerchant, StewardInfo } from './records';

const { getDriverInfo, getDriverCompanyList, bindCompanyDriver } = callsOf(stewardOperations);
const clicks = salesClickIds.ViewRiderAssign;

interface Params {
  driverNum: Id;
  companyId: Id;
}

/** A steward and the merchants he looks after. Here a merchant gets him, or does without him again. */
export default class StewardPage extends PageBase<Params> {
  private readonly driverNum = this.getParam('driverNum');
  private readonly merchant = merchantOf(this, this.getParam('companyId'));
  private readonly companies = new PagedList<BoundMerchant, undefined, StewardInfo>({
    end: 'first answer',
    load: async () => {
      const { driverNum: driver_num, merchant } = this;
      const [info, { company_list: rows }] = await Promise.all([
        getDriverInfo({ driver_num, company_id: merchant.companyId }),
        getDriverCompanyList({ driver_num }),
      ]);
      return { rows, rest: info };
    },
  });

  override componentDidMount() {
    this.checkParams(['companyId', 'driverNum'], () => {
      addPageTracer(this, { comp_id: this.merchant.companyId, uid: sessionInfo.app.sales_id });
      this.companies.refresh();
    });
  }

  /** `op_type` 1 binds the steward to the merchant, 2 ends that. */
  private readonly change = submitOnce(async (op_type: 1 | 2) => {
    const question = op_type === 1 ? '绑定后未到期限无法进行解绑/更改' : '确定将服务管家与商户进行解绑？';
    if (!(await confirm(question, { no: '再想想' }))) return;
    const { driverNum: driver_num, merchant } = this;
    const { companyId: company_id } = merchant;
    this.clickTrace(op_type === 1 ? clicks.bind : clicks.unbind, {
      comp_id: company_id,
      sale_id: sessionInfo.app.sales_id,
    });
    try {
      await bindCompanyDriver({ op_type, company_id, driver_num });
      nativeBridge.showToast(op_type === 1 ? '绑定成功' : '解绑成功', 'success');
    } catch (failure) {
      reportFault(failure);
    }
    // Also after a refusal: the merchant may have another steward by now.
    this.finishPage();
    await merchant.fetchInfo();
  });

  private readonly bind = () => {
    if (!this.companies.rest?.is_bind) nativeBridge.showToast('当前管家绑定已达上限', 'warning');
    else this.change(1);
  };

  override render() {
    const { rest: info } = this.companies;
    const isBound = isYes(info?.bind_status);
    return (
      <SalesPage
        style={styles.white}
        title=""
        left={<IconButton label="返回" icon="icon/close_black" size={18} onPress={() => this.goBack()} />}
        right={isBound ? '解除绑定' : undefined}
        onPressRight={() => this.change(2)}
      >
        <SalesList
          list={this.companies}
          emptyText="暂无绑定商户"
          ListHeaderComponent={
            info && (
              <>
                <View style={styles.band} />
                <RiderInfoCard info={info} />
                <Text style={styles.heading}>已绑定商户</Text>
              </>
            )
          }
          ItemSeparatorComponent={null}
          renderItem={({ item }) => <CompanyCard info={item} />}
          style={styles.list}
          contentContainerStyle={styles.rows}
        />
        {info && !isBound && (
          <BottomBtn text="绑定管家" btnBgColor={info.is_bind ? undefined : '#E0EAFE'} onPress={this.bind} />
        )}
      </SalesPage>
    );
  }
}

const styles = StyleSheet.create({
  white: { backgroundColor: colors.white },
  list: { flex: 1 },
  rows: { gap: 12 },
  band: { position: 'absolute', top: 0, right: 0, left: 0, height: 90, backgroundColor: colors.white },
  heading: { marginTop: 4, marginHorizontal: 12, fontSize: 16, fontWeight: 'bold', color: colors.ink },
});
