import { StyleSheet } from 'react-native';
import { PagedList } from '#/shell/common/PagedList';
import { submitOnce } from '#/shell/common/submitOnce';
import { callsOf } from '#/shell/sales/feature';
import { nativeBridge } from '#/shell/sales/nativeBridge';
import { PageBase } from '#/shell/sales/PageBase';
import { SalesList } from '#/shell/sales/SalesList';
import { SalesPage } from '#/shell/sales/SalesPage';
import { salesClickIds } from '#/telemetry/sales/salesClickIds';
import { colors } from '#/ui/common/theme/colors';
import { Item } from '#/ui/sales/formRows/Item';
import { leagueOf } from '../league/shared/leagueOf';
import type { OfLeague } from '../league/shared/leagueOperations';
import type { Scene } from '../league/shared/records';
import { challengeOperations } from './operations';

const { getPKSceneList, getSceneIsSelectRival } = callsOf(challengeOperations);

/** The scenes of a league. In some of them the user chooses his rivals. */
export default class ScenesPage extends PageBase<Partial<OfLeague>> {
  private readonly league = leagueOf(this.params);

  private readonly scenes = new PagedList<Scene>({
    end: 'first answer',
    load: () => getPKSceneList(this.league),
  });

  override componentDidMount() {
    this.scenes.refresh();
  }

  private readonly choose = submitOnce(async ({ id }: Scene, place: number) => {
    const scene = { ...this.league, pk_scene_id: id };
    const { is_rival, msg = '' } = await getSceneIsSelectRival(scene);
    if (Number(is_rival) !== 1) {
      nativeBridge.showToast(msg);
      return;
    }
    this.clickTrace(salesClickIds.ViewPKChoseScene.scene, { btn_pos: place, scene_id: id });
    this.goPage('ViewPKChoseOpponent', scene);
  });

  override render() {
    return (
      <SalesPage title="选择场次" style={styles.bar}>
        <SalesList
          list={this.scenes}
          emptyText="当前暂无场次信息"
          ItemSeparatorComponent={null}
          renderItem={({ item, index }) => (
            <Item
              showArrow
              showLine
              title={item.name_cn}
              wrap={styles.row}
              onPress={() => this.choose(item, index)}
            />
          )}
        />
      </SalesPage>
    );
  }
}

const styles = StyleSheet.create({
  bar: { backgroundColor: colors.white },
  row: { paddingVertical: 13 },
});
