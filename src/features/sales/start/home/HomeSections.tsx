import type { ComponentType, ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { isYes } from '#/platform/numbers';
import { windowWidth } from '#/platform/screen';
import { parseServerLink } from '#/shell/sales/openPage';
import type { AnyPage } from '#/shell/sales/PageBase';
import { salesClickIds } from '#/telemetry/sales/salesClickIds';
import { Grid } from '#/ui/common/layout/Grid';
import { colors } from '#/ui/common/theme/colors';
import { Tools } from '#/ui/sales/cards/Tools';
import { Header } from '#/ui/sales/dataCards/Header';
import { GridQuotas, GridStoreQuotas } from '#/ui/sales/quotas';
import { campaignPage, Slides } from '../../blocks/Slides';
import type { HomeFigure, HomeInfo, HomeSection, HomeSlide, SectionName } from './records';

const clicks = salesClickIds.HomePage;

/** What a press on a figure reports, by what it counts; `true` also tells about the phone. */
const figureClicks: Record<string, [id: number, withRisk?: true] | undefined> = {
  deliver_late_num: [clicks.lateToday],
  goods_short_num: [clicks.outOfStockToday],
  complaint_after_sale: [clicks.packageTask],
  tomorrow_drop_num: [clicks.dropTomorrow],
  task_register_num: [clicks.storeReview, true],
  task_update_info_num: [clicks.infoChange],
  unfinished: [clicks.taskCenter],
  amount_pct_down_num: [clicks.passengerUnitPriceDecline, true],
  soon_vip_num: [clicks.comingToTheCore],
  claim_num: [clicks.newPrivate, true],
  tomorrow_visit_plan_num: [clicks.tomorrowPlan],
  today_visit_plan_num: [clicks.todayPlan],
  inside_visit_plan_num: [clicks.inPlan],
  company_outflow_warning_nums: [clicks.storeLost],
};

export const isShown = (section?: HomeSection) => isYes(section?.is_show);

/** What opens what a figure counts; without a link, the page that its section leads to, if the app has it. */
function wayOf(page: AnyPage, { click_url, click_params }: HomeFigure, other: string, params = {}) {
  const all = { ...params, ...click_params };
  const { routeName } = parseServerLink(click_url);
  return routeName ? () => page.goPage(routeName, all) : page.wayTo(other, all);
}

function pressFigure(page: AnyPage, { col_name = '' }: HomeFigure, open?: () => void) {
  open?.();
  const [id, withRisk] = figureClicks[col_name] ?? [];
  if (id) page.clickTrace(id, {}, withRisk);
}

interface SectionProps {
  section: HomeSection;
  page: AnyPage;
}

const figuresOf = ({ layout_data }: HomeSection) => layout_data?.quota_list ?? [];

const Card = ({ title, children }: { title?: string; children: ReactNode }) => (
  <View style={styles.card}>
    {Boolean(title) && <Header title={title} radius="none" wrapStyle={styles.title} />}
    {children}
  </View>
);

const AfterSale = ({ section, page }: SectionProps) => (
  <Card>
    <Grid
      columns={2}
      data={figuresOf(section)}
      onPress={figure => pressFigure(page, figure, wayOf(page, figure, 'ViewDeliverList'))}
      renderItem={({ quota_value, show_name, style }) => (
        <View style={styles.figure}>
          <Text style={[styles.value, { color: style?.font_color || TEXT_COLOR }]}>{quota_value}</Text>
          <Text style={styles.name}>{show_name}</Text>
        </View>
      )}
    />
  </Card>
);

const Shortcuts = ({ section, page }: SectionProps) => (
  <Card title={section.title}>
    <Tools
      columns={4}
      data={figuresOf(section).map(figure => ({
        figure,
        image: figure.style?.img_url,
        text: figure.show_name,
        value: figure.quota_value,
      }))}
      onPress={({ figure }) =>
        pressFigure(page, figure, wayOf(page, figure, '', { title: figure.show_name }))
      }
    />
  </Card>
);

const toQuota = ({ quota_value, show_name }: HomeFigure) => ({ format: quota_value, name: show_name });

const Brannock = ({ section }: SectionProps) => (
  <Card title="Brannock数据">
    <GridQuotas data={figuresOf(section).map(toQuota)} />
  </Card>
);

/** "8/20" are eight of twenty. */
function Share({ quota_value = '', show_name }: HomeFigure) {
  const [done, ...all] = String(quota_value).split('/');
  return (
    <View style={styles.figure}>
      <Text style={styles.value}>
        {done}
        {all.length > 0 && <Text style={styles.whole}>{`/${all[0]}`}</Text>}
      </Text>
      <Text style={styles.name}>{show_name}</Text>
    </View>
  );
}

const Targets = ({ section, page }: SectionProps) => (
  <Card title={section.title}>
    <Grid
      columns={figuresOf(section).length}
      data={figuresOf(section)}
      onPress={figure => wayOf(page, figure, '', { title: figure.show_name })?.()}
      renderItem={figure => <Share {...figure} />}
    />
  </Card>
);

const TodayFocus = ({ section, page }: SectionProps) => (
  <Card title={section.title}>
    <GridStoreQuotas
      data={figuresOf(section).map(figure => {
        const open = wayOf(page, figure, 'HomeDetailList', { title: figure.show_name });
        return {
          figure,
          open,
          name: figure.show_name,
          value: figure.quota_value,
          color: colors.blue,
          jump_type: open && 'Page',
        };
      })}
      onPress={({ figure, open }) => pressFigure(page, figure, open)}
    />
  </Card>
);

function VisitPlan({ section, page }: SectionProps) {
  const figures = section.layout_data?.visit_plan_list ?? [];
  return (
    <Card title={section.title}>
      <GridQuotas
        data={figures.map(toQuota)}
        onPress={(_, index) =>
          pressFigure(page, figures[index], wayOf(page, figures[index], 'HomeDetailList'))
        }
      />
    </Card>
  );
}

const SLIDES_WIDTH = windowWidth - 24;

/** `height` is for slides as wide as 375. */
function campaigns(
  slidesOf: (data: NonNullable<HomeSection['layout_data']>) => HomeSlide[] | undefined,
  height: number,
) {
  return ({ section, page }: SectionProps) => {
    const slides = slidesOf(section.layout_data ?? {}) ?? [];
    if (slides.length === 0) return null;
    return (
      <View style={styles.slides}>
        <Slides
          slides={slides.map(({ imgUrl, title }) => ({ image: imgUrl, title }))}
          width={SLIDES_WIDTH}
          height={(height * SLIDES_WIDTH) / 375}
          onPress={index => {
            page.clickTrace(clicks.banner, { image_pos: index + 1, image_url: slides[index].clickUrl });
            const campaign = campaignPage(slides[index]);
            if (campaign) page.goPage(campaign.routeName, campaign.params);
          }}
        />
      </View>
    );
  };
}

const sections: Record<SectionName, ComponentType<SectionProps>> = {
  after_sale: AfterSale,
  activity: campaigns(({ activity_list }) => activity_list, 80),
  kp_visit: Shortcuts,
  brannock_data: Brannock,
  target: Targets,
  today_focus: TodayFocus,
  visit_plan: VisitPlan,
  banner: campaigns(({ banner_list }) => banner_list, 100),
};

/** The sections that the service has switched on, in the order of the table above. */
export const HomeSections = ({ home, page }: { home: HomeInfo; page: AnyPage }) =>
  (Object.keys(sections) as SectionName[]).map(name => {
    const section = home[name];
    const Section = sections[name];
    return section && isShown(section) && <Section key={name} section={section} page={page} />;
  });

const TEXT_COLOR = '#262626';

const styles = StyleSheet.create({
  card: {
    marginTop: 8,
    marginHorizontal: 12,
    borderRadius: 8,
    overflow: 'hidden',
    backgroundColor: colors.white,
  },
  title: { paddingBottom: 0 },
  slides: { marginTop: 8 },
  figure: { alignItems: 'center' },
  value: { fontSize: 20, lineHeight: 28, fontWeight: 'bold', color: TEXT_COLOR },
  whole: { fontSize: 12, fontWeight: 'normal' },
  name: { marginTop: 4, fontSize: 12, lineHeight: 16, color: colors.darkGrey },
});
