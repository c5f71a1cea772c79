/*
 * Runs the half-year story from its cover to a wish that can be shared. The answer of
 * getHalfYearSummary goes through pagesOf, and the pager sets a cover before those pages and the
 * forecast after them. The wish lives in the state of the page, because the forecast and the
 * poster both show it and sharing captures the poster, not the forecast.
 */
import { createRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { throttle } from '#/platform/functions';
import { LoopingSound } from '#/platform/ui/LoopingSound';
import type { PagerHandle } from '#/platform/ui/Pager';
import { Answer } from '#/shell/common/Answer';
import { LoadFailure } from '#/shell/common/LoadFailure';
import type { ShareItem } from '#/shell/common/share/BottomShareWay';
import { popupBottomToShare, onPress as shareTo } from '#/shell/common/share/popupBottomToShare';
import { callsOf } from '#/shell/sales/feature';
import { PageBase } from '#/shell/sales/PageBase';
import { SalesPage } from '#/shell/sales/SalesPage';
import { salesClickIds } from '#/telemetry/sales/salesClickIds';
import { MusicButton } from '#/ui/common/story/MusicButton';
import { StoryPager } from '#/ui/common/story/StoryPager';
import { storyOperations } from '../operations';
import { CoverPage } from './CoverPage';
import { ForecastPage } from './ForecastPage';
import { type HalfYear, pagesOf, wishes } from './halfYearStory';
import { LinesPage } from './LinesPage';
import { picture } from './picture';
import { WishPoster } from './WishPoster';

const { getHalfYearSummary } = callsOf(storyOperations);
const clicks = salesClickIds.View66Summary;

const SHARE_MS = 3000;

/**
 * The second field that matters besides key is trace: it goes out as share_type and does not
 * follow the order of the list, so the second target reports 3 and the third 2.
 */
const targets = [
  { name: '保存到本地', img: 'icon/icon_down_load2', key: 'local', trace: 1 },
  { name: '朋友圈', img: 'icon/icon_weixin_pyq2', key: 'wechat-moments', trace: 3 },
  { name: '钉钉好友', img: 'icon/ding_icon', key: 'dingding-friend', trace: 2 },
];

interface State {
  page: number;
  isMusicOn: boolean;
  /**
   * Undefined until the first draw, which render also reads as "nothing drawn yet".
   */
  wish?: string;
  isDrawing: boolean;
}

/** Looks back on the first half of 2020 with a salesperson, and wishes him something for the second. */
export default class HalfYearPage extends PageBase<object, State> {
  override state: State = { page: 0, isMusicOn: true, isDrawing: false };

  private readonly summary = new Answer<HalfYear>(() => getHalfYearSummary(), true);
  private readonly pager = createRef<PagerHandle>();
  private readonly poster = createRef<View>();

  override componentDidMount() {
    this.keepFresh(this.summary);
    this.summary.refresh();
  }

  private goOnFrom(page: number) {
    this.clickTrace(clicks.next);
    // Counts from the page whose arrow was pressed, not from state.page: two quick presses on page
    // 1 both ask for page 2 and skip nothing.
    this.pager.current?.setPage(page + 1);
  }

  private readonly switchMusic = () => {
    // Worked out once, so that the state and the click record agree on the new value.
    const isMusicOn = !this.state.isMusicOn;
    this.setState({ isMusicOn });
    this.clickTrace(clicks.musicOn, { on_off: isMusicOn ? 1 : 0 });
  };

  private readonly draw = (click: number) => {
    // The present wish is left out, so a second draw cannot repeat it: the first picks among 8,
    // later ones among 7. With 7 left, a random 0.5 gives index 3.
    const others = wishes.filter(wish => wish !== this.state.wish);
    this.setState({ wish: others[Math.floor(Math.random() * others.length)], isDrawing: true });
    this.clickTrace(click);
  };

  private readonly restart = () => {
    this.clickTrace(clicks.again);
    // The wish stays in the state, so the forecast still has it when the user gets there again.
    this.pager.current?.setPageWithoutAnimation(0);
  };

  /**
   * Made once for each page instance. Created inside drawForecast, the throttle would forget the
   * last share at every render.
   */
  private readonly share = throttle((item: ShareItem) => {
    shareTo(this.poster, item);
    const share_type = targets.find(({ key }) => key === item.key)?.trace;
    this.clickTrace(clicks.share, { share_type });
  }, SHARE_MS);

  private readonly drawForecast = () => (
    <ForecastPage
      wish={this.state.wish}
      isDrawing={this.state.isDrawing}
      onDrawn={() => this.setState({ isDrawing: false })}
      onForecast={() => this.draw(clicks.forcast)}
      onAgain={() => this.draw(clicks.reWish)}
      onShare={() => popupBottomToShare(this.poster, '分享到', targets, (_, item) => this.share(item))}
      onRestart={this.restart}
    />
  );

  override render() {
    // On the last page the music button goes once there is a wish; the sound itself depends on
    // isMusicOn alone and plays on.
    const { page: current, isMusicOn, wish } = this.state;
    // A failure replaces the story only while nothing is known; if a later refresh fails, the
    // pages stay.
    const { value: half = {}, isKnown, hasFailed } = this.summary;
    const pages = pagesOf(half, isKnown);
    // The index of the forecast. Ten pages from pagesOf make it 11 and the length 12; the two
    // pages of a late joiner make it 3 and the length 4.
    const last = pages.length + 1;
    return (
      <View style={styles.page}>
        <SalesPage title="平凡之路，多谢有你">
          {hasFailed && !isKnown ? (
            <LoadFailure onRetry={this.summary.refresh} />
          ) : (
            <StoryPager
              ref={this.pager}
              length={last + 1}
              onShow={page => this.setState({ page })}
              draw={(page, isShown) => {
                const onNext = () => this.goOnFrom(page);
                if (page === 0) return <CoverPage onNext={onNext} />;
                if (page === last) return this.drawForecast();
                // The cover holds index 0, so pager page 1 is pages[0].
                return <LinesPage page={pages[page - 1]} isShown={isShown} onNext={onNext} />;
              }}
            />
          )}
        </SalesPage>
        <WishPoster ref={this.poster} person={half} wish={wish ?? ''} />
        {half.music && (
          <>
            <LoopingSound uri={encodeURI(half.music)} paused={!isMusicOn} />
            {(current !== last || wish === undefined) && (
              <MusicButton
                isOn={isMusicOn}
                icon={picture(isMusicOn ? 'music_on' : 'music_off')}
                onPress={this.switchMusic}
              />
            )}
          </>
        )}
      </View>
    );
  }
}

const styles = StyleSheet.create({ page: { flex: 1 } });
