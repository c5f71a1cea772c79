import { ImageBackground, StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { imgUrl } from '#/platform/images';
import type { Id } from '#/platform/navigation';
import { PagedList } from '#/shell/common/PagedList';
import { callsOf } from '#/shell/sales/feature';
import { PageBase } from '#/shell/sales/PageBase';
import { SalesList } from '#/shell/sales/SalesList';
import { SalesPage } from '#/shell/sales/SalesPage';
import { colors } from '#/ui/common/theme/colors';
import { venueOperations } from './operations';
import { PageEnd } from './PageEnd';
import type { MemberPack } from './records';

const { getVipCouponList } = callsOf(venueOperations);

interface Params {
  companyId: Id;
}

/** The packs of coupons that a merchant can buy. */
export default class PacksPage extends PageBase<Params> {
  private readonly companyId = this.getParam('companyId');
  private readonly packs = new PagedList<MemberPack>({
    end: 'first answer',
    load: () => getVipCouponList({ company_id: this.companyId }),
  });

  override componentDidMount() {
    this.checkParams(['companyId'], this.packs.refresh);
  }

  private readonly renderPack = ({ item: pack }: { item: MemberPack }) => (
    <TouchableOpacity
      accessibilityRole="button"
      onPress={() =>
        this.goPage('ViewVipTicketDetail', { companyId: this.companyId, activityId: pack.activityId ?? '' })
      }
    >
      <ImageBackground
        source={{ uri: imgUrl('icon/vip_card_list_icon1@3x', false) }}
        resizeMode="stretch"
        style={styles.pack}
      >
        <Text style={styles.count}>
          {pack.couponNum ?? 0}
          <Text style={styles.small}>张券</Text>
        </Text>
        <View style={styles.texts}>
          <Text numberOfLines={1} style={styles.name}>
            {pack.name}
          </Text>
          <Text numberOfLines={1} style={styles.small}>
            {pack.subtitle}
          </Text>
          <Text numberOfLines={1} style={styles.price}>
            {`¥${pack.sellPrice ?? '-'}`}
            <Text style={styles.small}>{`(原价¥${pack.originPrice ?? '-'})`}</Text>
          </Text>
        </View>
      </ImageBackground>
    </TouchableOpacity>
  );

  override render() {
    return (
      <SalesPage white title="会员券包">
        <SalesList
          list={this.packs}
          emptyText="暂无数据"
          ListFooterComponent={<PageEnd />}
          ItemSeparatorComponent={null}
          contentContainerStyle={styles.content}
          renderItem={this.renderPack}
        />
      </SalesPage>
    );
  }
}

const styles = StyleSheet.create({
  content: { padding: 12 },
  pack: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 16,
    marginBottom: 12,
    padding: 16,
  },
  count: { minWidth: 72, fontSize: 28, fontWeight: 'bold', textAlign: 'center', color: colors.red },
  texts: { flex: 1, gap: 4 },
  name: { fontSize: 16, fontWeight: 'bold', color: colors.ink },
  price: { fontSize: 16, fontWeight: 'bold', color: colors.red },
  small: { fontSize: 12, fontWeight: 'normal', color: colors.grey },
});
