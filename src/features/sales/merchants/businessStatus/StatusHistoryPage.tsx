import { StyleSheet, View } from 'react-native';
import type { Id } from '#/platform/navigation';
import { Answer } from '#/shell/common/Answer';
import { AnswerView } from '#/shell/common/AnswerView';
import { PageScroll } from '#/shell/common/PageScroll';
import { callsOf } from '#/shell/sales/feature';
import { PageBase } from '#/shell/sales/PageBase';
import { sessionInfo } from '#/shell/sales/session';
import { colors } from '#/ui/common/theme/colors';
import { deviceWidth } from '#/ui/common/theme/palette';
import { Button } from '#/ui/sales/Button';
import { commonStyles } from '#/ui/sales/commonStyles';
import { NavigationBar } from '#/ui/sales/titleBars/NavigationBar';
import { merchantOf } from '../merchantDetail/shared/merchants';
import { businessStatusOperations } from './operations';
import { StatusHistoryCard } from './StatusHistoryCard';

const { getApplyHistory } = callsOf(businessStatusOperations);

interface Params {
  companyId: Id;
}

/** How a merchant's status has changed, with the way to have it changed again. */
export default class StatusHistoryPage extends PageBase<Params> {
  private readonly companyId = this.getParam('companyId');
  private readonly merchant = merchantOf(this, this.companyId);
  private readonly reports = new Answer(() => getApplyHistory({ company_id: this.companyId }));

  override componentDidMount() {
    this.checkParams(['companyId'], () => {
      if (!this.merchant.detail.isKnown) this.merchant.detail.refresh();
      this.reports.refresh();
    });
  }

  override render() {
    const { detail, distanceInfo } = this.merchant;
    const isValid = Number(detail.value?.comp_status) === 1;
    return (
      <View style={commonStyles.page}>
        <View style={styles.head}>
          <NavigationBar />
          {detail.isKnown && !sessionInfo.app.isManager && (
            <Button
              style={styles.report}
              textStyle={styles.reportText}
              onPress={() => this.goPage('TbInfo', { companyId: this.companyId })}
            >
              {isValid ? '提报商户异常' : '商户恢复申诉'}
            </Button>
          )}
        </View>
        <PageScroll contentContainerStyle={styles.content}>
          <AnswerView answer={detail} height={76}>
            {info => (
              <AnswerView answer={this.reports} height={76}>
                {list => <StatusHistoryCard info={info} location={distanceInfo} list={list} />}
              </AnswerView>
            )}
          </AnswerView>
        </PageScroll>
      </View>
    );
  }
}

const styles = StyleSheet.create({
  head: { backgroundColor: colors.slate },
  report: {
    width: deviceWidth / 2,
    alignSelf: 'center',
    marginBottom: 16,
    borderRadius: 20,
    backgroundColor: colors.green,
  },
  reportText: { color: colors.white },
  content: { padding: 12 },
});
