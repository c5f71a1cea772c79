import dayjs from 'dayjs';
import { createRef } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent, ScrollView as ScrollViewElement } from 'react-native';
import { DriverPage } from '#/shell/driver/DriverPage';
import { PageBase } from '#/shell/driver/PageBase';
import { SelectCalendar } from '#/shell/driver/widgets/SelectCalendar';
import { DEVICE_WIDTH } from '#/ui/common/layout/measures';
import { CStyleSheet, ScrollView, Text, View } from '#/ui/common/primitives';

const CARDS = 5;
const STEP_MS = 1000;

/** The first card stands at the left edge, the others in the middle. */
const offsetOf = (page: number) => (page === 0 ? 0 : (page - 1) * (DEVICE_WIDTH - 36) + DEVICE_WIDTH - 46);

interface State {
  /** The chosen day, in unix seconds. */
  day: number;
}

/** The ranking of working times. Its figures are samples until the service ranks drivers. */
export default class WorkEfficiencyPage extends PageBase<object, State> {
  override state: State = { day: dayjs().startOf('day').unix() };
  private readonly scroll = createRef<ScrollViewElement>();
  private page = 0;
  private timer: ReturnType<typeof setInterval> | undefined;
  /** Whether the cards may still glide from the driver's own swipe. */
  private isSwiped = false;

  override componentDidMount() {
    this.play();
    this.untilUnmount(this.pause);
  }

  private readonly play = () => {
    this.pause();
    this.timer = setInterval(() => {
      this.isSwiped = false;
      this.page = (this.page + 1) % CARDS;
      this.scroll.current?.scrollTo({ x: offsetOf(this.page), animated: true });
    }, STEP_MS);
  };

  private readonly pause = () => clearInterval(this.timer);

  private readonly swipe = () => {
    this.isSwiped = true;
    this.pause();
  };

  /** Goes on from where the cards have come to rest. */
  private readonly goOn = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    if (!this.isSwiped) return;
    this.page = Math.floor(nativeEvent.contentOffset.x / DEVICE_WIDTH);
    this.play();
  };

  override render() {
    return (
      <DriverPage
        title={
          <SelectCalendar
            title="工作效率排行"
            curTime={this.state.day}
            selectCalendarData={day => this.setState({ day })}
          />
        }
      >
        <ScrollView
          ref={this.scroll}
          horizontal
          style={styles.row}
          showsHorizontalScrollIndicator={false}
          onScrollBeginDrag={this.swipe}
          onScrollEndDrag={this.goOn}
          onMomentumScrollEnd={this.goOn}
        >
          {Array.from({ length: CARDS }, (_, card) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: the cards are all alike
            <View key={card} style={styles.card}>
              <Text style={styles.title}>在仓总时长</Text>
              <Text style={styles.total}>3小时11分钟9秒</Text>
              <View style={styles.figures}>
                <Text style={styles.figure}>{'2:45:32\n到仓时间'}</Text>
                <Text style={styles.figure}>{'5:56:41\n离仓时间'}</Text>
              </View>
            </View>
          ))}
        </ScrollView>
      </DriverPage>
    );
  }
}

const styles = CStyleSheet.create({
  row: { flexGrow: 0, marginTop: 12 },
  card: {
    width: DEVICE_WIDTH - 52,
    height: 148,
    marginLeft: 16,
    padding: 16,
    borderRadius: 8,
    justifyContent: 'space-between',
    backgroundColor: '$container_bg_color',
  },
  title: { fontSize: 14, color: '$text_color_sub' },
  total: { fontSize: 20, fontWeight: 'bold', color: '$text_color' },
  figures: { flexDirection: 'row' },
  figure: { flex: 1, fontSize: 14, lineHeight: 20, color: '$text_color', textAlign: 'center' },
});
