import { Fragment } from 'react';
import { Image, ImageBackground, StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { GoodsLine } from '#/features/sales/blocks/goods/GoodsLine';
import { imgUrl } from '#/platform/images';
import type { Id } from '#/platform/navigation';
import { AnswerView } from '#/shell/common/AnswerView';
import { PageScroll } from '#/shell/common/PageScroll';
import { callsOf } from '#/shell/sales/feature';
import { PageBase } from '#/shell/sales/PageBase';
import { colors } from '#/ui/common/theme/colors';
import { deviceWidth } from '#/ui/common/theme/palette';
import { StaticIcon } from '#/ui/sales/StaticIcon';
import { PageHeader } from '#/ui/sales/titleBars/PageHeader';
import { venueOperations } from './operations';
import { PageEnd } from './PageEnd';
import type { Scene, TaskStage, Venue, VenueGoods } from './records';
import { Section } from './Section';
import { StageProgress } from './StageProgress';
import { CouponTile, PackTile } from './tiles';

const { getPoster } = callsOf(venueOperations);

const COUPONS_TAB = 1;

interface Params {
  companyId: Id;
}

/** What a merchant gets cheaper during a festival. */
export default class VenuePage extends PageBase<Params> {
  private readonly companyId = this.getParam('companyId');

  private readonly load = () => getPoster({ company_id: this.companyId });

  private readonly openActivities = ({ activity_type: activityType = '' }: Scene) =>
    this.goPage('ViewActivityList', { companyId: this.companyId, activityType });

  private renderGoods(scene: Scene<VenueGoods> = {}, isLocked: boolean) {
    return scene.list?.slice(0, 2).map((goods, place) => (
      <Fragment key={goods.sku_id ?? place}>
        {place > 0 && (
          <StaticIcon
            icon="icon/meeting_place_seperatorLine_gray"
            resizeMode="stretch"
            style={styles.separator}
          />
        )}
        <TouchableOpacity
          accessibilityRole="button"
          onPress={() =>
            this.goPage('ViewGoodDetail', { companyId: this.companyId, skuId: goods.sku_id ?? '' })
          }
        >
          <GoodsLine image={goods.ssu_img} name={goods.ssu_name} label={isLocked ? '保价购' : '满减'}>
            {isLocked ? (
              <>
                <Text style={styles.former}>{goods.original_price_desc}</Text>
                <View style={styles.priceLine}>
                  <Text style={styles.price}>
                    {`￥${goods.extra_info?.sale_price ?? '-'}${goods.ssu_format ? `/${goods.ssu_format}` : ''}`}
                  </Text>
                  <StaticIcon icon="icon/meeting_place_BJG_tag" style={styles.priceTag} />
                </View>
              </>
            ) : (
              <>
                <Text style={styles.price}>{goods.total_price_desc}</Text>
                <Text style={styles.former}>{goods.original_price_desc}</Text>
                <View style={styles.tags}>
                  {goods.tags?.slice(0, 4).map(tag => (
                    <Text key={tag} style={styles.tag}>
                      {tag}
                    </Text>
                  ))}
                </View>
              </>
            )}
          </GoodsLine>
        </TouchableOpacity>
      </Fragment>
    ));
  }

  private readonly renderVenue = (venue: Venue) => {
    const { companyId } = this;
    const { scene_lock_price: locked, scene_market_activity: reduced, scene_coupon: coupons } = venue;
    const { scene_vip: packs, scene_vip_task: tasks, scene_brand_activity: brands } = venue;
    const task = tasks?.list?.[0];
    return (
      <>
        <Section scene={locked} onMore={locked?.list?.length ? () => this.openActivities(locked) : undefined}>
          <TouchableOpacity
            accessibilityRole="button"
            accessibilityLabel="保价购操作引导"
            onPress={() => this.goPage('ViewSupportValueGuide')}
          >
            <StaticIcon icon="icon/meeting_place_BJG_entry" resizeMode="cover" style={styles.entry} />
          </TouchableOpacity>
          {this.renderGoods(locked, true)}
        </Section>
        <Section
          scene={reduced}
          onMore={reduced?.list?.length ? () => this.openActivities(reduced) : undefined}
        >
          {this.renderGoods(reduced, false)}
        </Section>
        <Section
          scene={coupons}
          hasTips
          onMore={() => this.goPage('ViewActivityList', { companyId, index: COUPONS_TAB })}
        >
          <View style={styles.coupons}>
            {coupons?.list?.slice(0, 4).map(({ sub_value = '', full_value }, place) => (
              <CouponTile
                // biome-ignore lint/suspicious/noArrayIndexKey: coupons have no names
                key={place}
                name={`${sub_value}元`}
                desc={full_value === undefined ? '' : `满${full_value}可用`}
              />
            ))}
          </View>
        </Section>
        <Section
          scene={packs}
          onMore={packs?.list?.length ? () => this.goPage('ViewVipTicketList', { companyId }) : undefined}
        >
          <View style={styles.tiles}>
            {packs?.list?.slice(0, 4).map((pack, place) => (
              <PackTile
                key={pack.activityId ?? place}
                pack={pack}
                onPress={() =>
                  this.goPage('ViewVipTicketDetail', { companyId, activityId: pack.activityId ?? '' })
                }
              />
            ))}
          </View>
        </Section>
        <Section scene={tasks} onMore={task && (() => this.goPage('ViewVipTaskList', { list: task }))}>
          {task?.stage_list?.slice(0, 2).map((stage, place) => (
            <Stage key={stage.desc ?? place} stage={stage} />
          ))}
        </Section>
        <Section scene={brands} />
      </>
    );
  };

  override render() {
    return (
      <View style={styles.page}>
        <PageHeader dark title="110Fenmarl节" style={{ backgroundColor: 'transparent' }} />
        <PageScroll>
          <Image
            source={{ uri: imgUrl('icon/meeting_place_back') }}
            resizeMode="stretch"
            style={StyleSheet.absoluteFill}
          />
          <StaticIcon icon="icon/BJG_top_icon" resizeMode="cover" style={styles.banner} />
          <AnswerView light load={this.load}>
            {this.renderVenue}
          </AnswerView>
          <PageEnd light />
        </PageScroll>
      </View>
    );
  }
}

const Stage = ({ stage }: { stage: TaskStage }) => (
  <ImageBackground
    source={{ uri: imgUrl('icon/vip_task_card_icon1') }}
    resizeMode="stretch"
    style={styles.stage}
  >
    <View style={styles.stageHead}>
      <Text numberOfLines={1} style={styles.stageName}>
        {stage.desc}
      </Text>
      <Text style={[styles.status, Number(stage.status ?? 1) !== 1 && styles.faded]}>
        {stage.statusDesc || '进行中'}
      </Text>
    </View>
    <Text numberOfLines={1} style={styles.former}>
      {stage.activityTime}
    </Text>
    <Text style={styles.price}>{stage.reward}</Text>
    <StageProgress stage={stage} />
  </ImageBackground>
);

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.vermilion },
  banner: { width: deviceWidth, height: (160 * deviceWidth) / 375 },
  entry: { width: '100%', height: (100 * deviceWidth) / 375, borderRadius: 4 },
  price: { fontSize: 14, fontWeight: 'bold', color: colors.red },
  priceLine: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  priceTag: { width: 36, height: 14 },
  separator: { width: '100%', height: 1 },
  former: { fontSize: 12, color: colors.grey },
  tags: { flexDirection: 'row', flexWrap: 'wrap', gap: 4 },
  tag: {
    paddingHorizontal: 6,
    borderRadius: 8,
    overflow: 'hidden',
    fontSize: 10,
    lineHeight: 16,
    color: colors.white,
    backgroundColor: colors.red,
  },
  // Four fill the row.
  coupons: { flexDirection: 'row', gap: Math.max(8, (deviceWidth - 348) / 3) },
  tiles: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', rowGap: 10 },
  stage: { gap: 6, padding: 12 },
  stageHead: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 8 },
  stageName: { flexShrink: 1, fontSize: 16, fontWeight: 'bold', color: colors.ink },
  status: {
    paddingHorizontal: 8,
    borderRadius: 9,
    overflow: 'hidden',
    fontSize: 12,
    lineHeight: 18,
    color: colors.white,
    backgroundColor: colors.red,
  },
  faded: { opacity: 0.5 },
});
