import { ImageBackground, StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { lastSeen } from '#/features/sales/blocks/lastSeen';
import { SwitchTabs } from '#/features/sales/blocks/SwitchTabs';
import { isEmpty } from '#/platform/functions';
import { imgUrl } from '#/platform/images';
import type { Id } from '#/platform/navigation';
import { bottomHeight } from '#/platform/screen';
import { Answer } from '#/shell/common/Answer';
import { PagedList } from '#/shell/common/PagedList';
import { callsOf } from '#/shell/sales/feature';
import { PageBase } from '#/shell/sales/PageBase';
import { SalesList } from '#/shell/sales/SalesList';
import { CommonIcon } from '#/ui/common/icons/CommonIcon';
import { FastImage } from '#/ui/common/primitives';
import { colors } from '#/ui/common/theme/colors';
import { topHeight } from '#/ui/common/theme/palette';
import { getImageUrl, StaticIcon } from '#/ui/sales/StaticIcon';
import { NavigationBarFrame } from '#/ui/sales/titleBars/NavigationBarFrame';
import { leaderboardOperations } from './operations';
import { Podium } from './Podium';
import { RankingMenu, rankingName } from './RankingMenu';
import { OwnRank, RankRow } from './RankRow';
import type { Leaderboard, Ranking } from './records';
import { type Row, rowsOf } from './rows';

const { getRankingListButton, rankingList } = callsOf(leaderboardOperations);

const DARK = colors.night;

const BAR_HEIGHT = topHeight + 44;
/** With the podium's room. */
const HEAD_HEIGHT = 245;

interface Choice {
  ranking_id?: Ranking['id'];
  /** One of the ranking's periods; its first one without a choice. */
  time_dim?: Ranking['id'];
}

const seenRankings = lastSeen();
const seenBoards = lastSeen();

interface Params {
  rankingId?: Id;
}

const pictureOf = (ranking?: Ranking) => ({
  uri: ranking?.bg_img ? getImageUrl(ranking.bg_img) : imgUrl('icon/rank_back@2x', false),
});

const rankingOf = (rankings: Ranking[], { ranking_id }: Choice): Ranking | undefined =>
  rankings.find(({ id }) => String(id) === String(ranking_id)) ?? rankings[0];

/** The best salespeople by one figure, and where the user stands among them. */
export default class LeaderboardPage extends PageBase<Params, { isMenuOpen: boolean }> {
  override state = { isMenuOpen: false };

  private readonly rankings = new Answer(() => getRankingListButton(), false, seenRankings);
  private readonly rows = new PagedList<Row, Choice, Leaderboard>({
    choice: { ranking_id: this.params?.rankingId },
    end: 'first answer',
    seen: seenBoards,
    load: async (_, choice) => {
      const ranking = rankingOf(await this.rankings.known(), choice);
      if (!ranking) return [];
      const time_dim = choice.time_dim ?? ranking.time_dim?.[0]?.id;
      const board = await rankingList({ ranking_id: ranking.id, time_dim });
      return { rows: rowsOf(board), rest: board, choice: { ranking_id: ranking.id, time_dim } };
    },
  });

  override componentDidMount() {
    this.rows.refresh();
  }

  private show(choice: Choice) {
    this.setState({ isMenuOpen: false });
    this.rows.show(choice);
  }

  private readonly toggleMenu = () => this.setState(({ isMenuOpen }) => ({ isMenuOpen: !isMenuOpen }));

  private renderBar(ranking: Ranking | undefined) {
    const { isMenuOpen } = this.state;
    const periods = ranking?.time_dim ?? [];
    const active = this.rows.choice.time_dim ?? periods[0]?.id;
    return (
      <NavigationBarFrame styleLeft={styles.back} styleContent={styles.bar}>
        <TouchableOpacity accessibilityRole="button" style={styles.chosen} onPress={this.toggleMenu}>
          <Text numberOfLines={1} style={styles.title}>
            {ranking && rankingName(ranking)}
          </Text>
          {ranking && (
            <CommonIcon name={isMenuOpen ? 'ic_fold' : 'ic_spread'} size={10} color={colors.white} />
          )}
        </TouchableOpacity>
        {periods.length === 1 ? (
          <Text style={styles.white}>{periods[0].name}</Text>
        ) : (
          <SwitchTabs
            tabs={periods.map(({ id, name }) => ({ key: id, title: name }))}
            activeKey={active}
            style={styles.tabs}
            activeSwitchStyle={styles.activeTab}
            textStyle={styles.white}
            onClick={id => id !== active && this.show({ ranking_id: ranking?.id, time_dim: id })}
          />
        )}
      </NavigationBarFrame>
    );
  }

  private renderHead(ranking: Ranking | undefined) {
    const { update_time, top_3_list = [] } = this.rows.rest ?? {};
    return (
      <ImageBackground
        source={pictureOf(ranking)}
        resizeMode="stretch"
        style={styles.head}
        imageStyle={styles.lowerPicture}
      >
        {Number(ranking?.show_loading_img) === 1 && (
          <FastImage
            source={{ uri: imgUrl('icon/icon_rank_back_loading2', false, 'gif') }}
            resizeMode="cover"
            style={styles.moving}
          />
        )}
        <Text style={[styles.white, styles.time]}>{`更新时间：${update_time ?? '-'}`}</Text>
        <StaticIcon icon="icon/icon_stars" style={styles.stars} />
        <Podium entries={top_3_list} />
      </ImageBackground>
    );
  }

  override render() {
    const { value: rankings = [] } = this.rankings;
    const { choice, rest: board } = this.rows;
    const ranking = rankingOf(rankings, choice);
    const figureName = ranking?.sku_tip_info ?? '';
    const color = ranking?.nav_bg_color || DARK;
    return (
      <View style={styles.page}>
        <ImageBackground
          source={pictureOf(ranking)}
          resizeMode="stretch"
          style={[styles.top, { backgroundColor: color }]}
          imageStyle={styles.upperPicture}
        >
          {this.renderBar(ranking)}
        </ImageBackground>
        <SalesList
          list={this.rows}
          loadAllText=""
          ItemSeparatorComponent={null}
          ListHeaderComponent={this.renderHead(ranking)}
          renderItem={({ item }) =>
            item.part === 'separator' ? (
              <Text style={styles.separator}>以下榜单为你的前后五名</Text>
            ) : (
              <RankRow
                entry={item.entry}
                isFirst={item.isFirst}
                figureName={item.part === 'around' ? figureName : undefined}
              />
            )
          }
        />
        {board?.self && !isEmpty(board.self.user_name) && (
          <View style={styles.own}>
            <OwnRank entry={board.self} figureName={figureName} />
          </View>
        )}
        <RankingMenu
          visible={this.state.isMenuOpen}
          rankings={rankings}
          chosen={ranking}
          color={color}
          onChoose={({ id }) => this.show({ ranking_id: id })}
          onClose={this.toggleMenu}
        />
      </View>
    );
  }
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.ground },
  back: { minWidth: 40 },
  bar: { justifyContent: 'space-between', gap: 12, paddingLeft: 36, paddingRight: 8 },
  chosen: { flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap: 6, paddingVertical: 8 },
  title: { flexShrink: 1, fontSize: 18, fontWeight: 'bold', color: colors.white },
  white: { fontSize: 12, color: colors.white },
  tabs: { backgroundColor: '#FFFFFF26' },
  activeTab: { backgroundColor: '#FFFFFF40' },
  // One picture lies behind the bar, which stays, and the head, which scrolls.
  top: { overflow: 'hidden' },
  upperPicture: { height: BAR_HEIGHT + HEAD_HEIGHT },
  head: { minHeight: HEAD_HEIGHT, paddingHorizontal: 16, overflow: 'hidden', backgroundColor: DARK },
  lowerPicture: { top: -BAR_HEIGHT },
  moving: { ...StyleSheet.absoluteFill },
  time: { paddingVertical: 8, textAlign: 'right' },
  stars: { width: '100%', height: 24 },
  separator: { paddingVertical: 12, fontSize: 12, textAlign: 'center', color: colors.grey },
  own: {
    paddingBottom: bottomHeight,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: colors.line,
    backgroundColor: colors.white,
  },
});
