import { PagedList } from '#/shell/common/PagedList';
import { DriverList } from '#/shell/driver/DriverList';
import { DriverPage } from '#/shell/driver/DriverPage';
import { callsOf } from '#/shell/driver/feature';
import { PageBase } from '#/shell/driver/PageBase';
import { isLink } from '#/shell/driver/widgets/serverRecords';
import { Profit } from '#/ui/common/cards/Profit';
import { CStyleSheet, Text } from '#/ui/common/primitives';
import { operations } from './operations';
import type { IncomeRow, WalletAnswer } from './records';
import { WalletHeader } from './WalletHeader';

const { getMyWallet } = callsOf(operations);

/** What the driver owns and earns, as the income service lays it out. */
export default class MyWalletPage extends PageBase {
  private readonly list = new PagedList<IncomeRow, undefined, WalletAnswer>({
    end: 'first answer',
    load: async () => {
      const answer = await getMyWallet();
      return { rows: answer?.categoryQuotas?.data, rest: answer };
    },
  });

  override componentDidMount() {
    this.list.refresh();
  }

  override render() {
    const { myAsset, bannerList, footer, action_type, action_content } = this.list.rest ?? {};
    return (
      <DriverPage
        title="我的资产"
        right="规则"
        onPressRight={() => this.serverJumpTo({ action_type, action_content })}
      >
        <DriverList
          list={this.list}
          styles={{ itemSeparator: { height: 1 } }}
          ListHeaderComponent={
            <WalletHeader myAsset={myAsset} bannerList={bannerList} onPress={this.serverJumpTo} />
          }
          ListFooterComponent={footer?.data ? <Text style={styles.footer}>{footer.data}</Text> : null}
          renderItem={({ item }) => (
            <Profit
              data={item}
              style={styles.row}
              headerType={isLink(item) ? 'right' : 'null'}
              onPressHeader={() => this.serverJumpTo(item)}
            />
          )}
        />
      </DriverPage>
    );
  }
}

const styles = CStyleSheet.create({
  row: { padding: 12, backgroundColor: '$container_bg_color' },
  footer: {
    marginVertical: 18,
    marginHorizontal: 74,
    fontSize: 12,
    color: '$text_color_sub',
    textAlign: 'center',
  },
});
