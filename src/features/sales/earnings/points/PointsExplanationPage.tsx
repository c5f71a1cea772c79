/*
 * Shows the rules as one tall picture, or last month's rewards or penalties as a list with their
 * sum above it. The tab in the state decides which, and `show` is the one way to change it after
 * the start: it sets the tab and, for the two lists, loads the bookings of that kind. Both kinds
 * share one `PagedList`, whose `rest` holds the sum.
 */
import { Image, ImageBackground, StyleSheet, Text } from 'react-native';
import { RecordRow } from '#/features/sales/blocks/RecordRow';
import { imgUrl, RESIZE_METHOD } from '#/platform/images';
import type { Figure } from '#/platform/numbers';
import { PagedList } from '#/shell/common/PagedList';
import { PageScroll } from '#/shell/common/PageScroll';
import { callsOf } from '#/shell/sales/feature';
import { PageBase } from '#/shell/sales/PageBase';
import { SalesList } from '#/shell/sales/SalesList';
import { SalesPage } from '#/shell/sales/SalesPage';
import { colors } from '#/ui/common/theme/colors';
import { blueGradient, deviceWidth } from '#/ui/common/theme/palette';
import { SegmentedButtons } from '#/ui/sales/controls/SegmentedButtons';
import { pointsOperations } from './operations';
import type { PointsBooking } from './records';

const { getBdObtainScore } = callsOf(pointsOperations);

/**
 * Also the tab that opens if the page gets no usable index.
 */
const RULES = 0;
/**
 * The order matters: a tab's index is sent as `score_type`, so rewards must stay at 1 and
 * penalties at 2. `PointsPage` opens this page with the same numbers.
 */
const tabs = [
  { name: '成长规则', title: '', color: '' },
  { name: '奖励积分', title: '上月奖励积分', color: colors.green },
  { name: '惩罚积分', title: '上月惩罚积分', color: colors.red },
];

/**
 * Expects the place of a tab, 0 to 2, as a number or as text.
 */
interface Params {
  selectedIndex?: string | number;
}

interface State {
  /** Its place among the tabs, which is also the kind of points that the service knows. */
  tab: number;
}

/** How points are won and lost, and which ones the salesperson got last month. */
export default class PointsExplanationPage extends PageBase<Params, State> {
  /**
   * "2" becomes 2, while a missing index or a word becomes NaN and falls back to the rules. Set
   * before the first render, because the buttons take it as their default.
   */
  override state: State = { tab: Number(this.params?.selectedIndex) || RULES };

  private readonly bookings = new PagedList<PointsBooking, number, Figure>({
    end: 'first answer',
    // The page is ignored, as the request carries only the kind of points and its first answer
    // ends the list.
    load: async (_, score_type) => {
      const { list, countscore } = await getBdObtainScore({ score_type });
      return { rows: list, rest: countscore };
    },
  });

  /**
   * The state already has the right tab; `show` is called for the load that a rewards or penalties
   * tab needs.
   */
  override componentDidMount() {
    this.show(this.state.tab);
  }

  private readonly show = (tab: number) => {
    this.setState({ tab });
    // The rules are a picture and need no request, so the bookings are left as they were.
    if (tab !== RULES) this.bookings.show(tab);
  };

  /**
   * Called only for the two booking tabs, since the rules have neither a title nor a colour of
   * their own.
   */
  private renderBookings() {
    const { title, color } = tabs[this.state.tab];
    return (
      <SalesList
        list={this.bookings}
        ListHeaderComponent={
          <ImageBackground source={blueGradient} resizeMode="stretch" style={styles.banner}>
            <Text style={styles.title}>{title}</Text>
            <Text style={styles.total}>{this.bookings.rest ?? '-'}</Text>
          </ImageBackground>
        }
        ItemSeparatorComponent={null}
        renderItem={({ item }) => (
          <RecordRow
            name={item.score_details}
            note={item.score_project_class}
            amount={item.score_nums}
            amountColor={color}
          />
        )}
      />
    );
  }

  override render() {
    const { tab } = this.state;
    return (
      <SalesPage title="积分说明">
        <SegmentedButtons
          type="slider"
          autoWidth
          height={44}
          buttons={tabs}
          defaultActIndex={tab}
          onPress={(_, index) => this.show(index)}
        />
        {tab === RULES ? (
          <PageScroll>
            <Image
              source={{ uri: imgUrl('scoreCenter/icon_scoreExplain') }}
              accessibilityLabel="成长规则"
              resizeMode="stretch"
              resizeMethod={RESIZE_METHOD}
              style={styles.rules}
            />
          </PageScroll>
        ) : (
          this.renderBookings()
        )}
      </SalesPage>
    );
  }
}

/**
 * The height follows the width to keep the picture's proportions: 2314 at a width of 375, 4628 at
 * 750.
 */
const styles = StyleSheet.create({
  rules: { width: deviceWidth, height: (2314 * deviceWidth) / 375 },
  banner: { alignItems: 'center', gap: 8, paddingVertical: 24 },
  title: { fontSize: 14, color: colors.white },
  total: { fontSize: 36, fontWeight: 'bold', color: colors.white },
});
