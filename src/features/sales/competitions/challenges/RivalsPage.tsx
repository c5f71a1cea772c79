import { StyleSheet, Text } from 'react-native';
import { PagedList } from '#/shell/common/PagedList';
import { submitOnce } from '#/shell/common/submitOnce';
import { callsOf } from '#/shell/sales/feature';
import { nativeBridge } from '#/shell/sales/nativeBridge';
import { SalesList } from '#/shell/sales/SalesList';
import { SalesPage } from '#/shell/sales/SalesPage';
import { salesClickIds } from '#/telemetry/sales/salesClickIds';
import { confirm } from '#/ui/common/popups/confirm';
import { colors } from '#/ui/common/theme/colors';
import { CardButton, CardFrame } from '../league/shared/CardFrame';
import type { Rival } from '../league/shared/records';
import { challengeOperations } from './operations';
import { RivalInfo } from './RivalInfo';
import { ScenePage } from './ScenePage';

const { getPKRivalPool, initiatePK } = callsOf(challengeOperations);

/** So many challenges may wait for an answer at a time. */
const MOST_OPEN = 2;

const isChallenged = ({ is_able }: Rival) => Number(is_able) === 0;

/** Whom the user can challenge in a scene. */
export default class RivalsPage extends ScenePage {
  private readonly rivals = new PagedList<Rival>({
    end: 'first answer',
    idOf: ({ object_id }) => object_id,
    load: () => getPKRivalPool(this.scene),
  });

  override componentDidMount() {
    this.rivals.refresh();
  }

  private readonly challenge = submitOnce(async (rival: Rival) => {
    if (isChallenged(rival)) {
      nativeBridge.showToast('等待对方回应,不可重复发起');
    } else if (this.rivals.rows.filter(isChallenged).length >= MOST_OPEN) {
      nativeBridge.showToast('已达挑战邀请上限');
    } else {
      this.report(salesClickIds.ViewPKChallenge.chanllege);
      if (!(await confirm('确定要向对方发起挑战邀请', { page: this.props.navigation }))) return;
      await initiatePK({ ...this.scene, rival_id: rival.object_id });
      this.rivals.replace(rival, { ...rival, is_able: 0 });
      this.goPage('ViewPKChalleageSuccess', { ...this.scene, org: rival.object_name });
    }
  });

  override render() {
    return (
      <SalesPage white title="发起挑战">
        <SalesList
          list={this.rivals}
          emptyText="当前暂无可发起的挑战消息"
          ItemSeparatorComponent={null}
          ListHeaderComponent={
            this.rivals.rows.length > 0 ? (
              <Text style={styles.note}>最多可同时发起两个挑战邀请</Text>
            ) : undefined
          }
          renderItem={({ item }) => (
            <CardFrame
              right={
                <CardButton
                  isQuiet={isChallenged(item)}
                  text={isChallenged(item) ? '已发起' : '发起挑战'}
                  onPress={() => this.challenge(item)}
                />
              }
            >
              <RivalInfo rival={item} />
            </CardFrame>
          )}
        />
      </SalesPage>
    );
  }
}

const styles = StyleSheet.create({
  note: { marginTop: 12, marginHorizontal: 12, fontSize: 12, color: colors.grey },
});
