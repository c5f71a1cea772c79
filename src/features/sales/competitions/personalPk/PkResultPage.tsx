import { createRef } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { isEmpty } from '#/platform/functions';
import { imgUrl } from '#/platform/images';
import type { Id } from '#/platform/navigation';
import { AnswerView } from '#/shell/common/AnswerView';
import { reportFault } from '#/shell/common/reportFault';
import type { ShareItem } from '#/shell/common/share/BottomShareWay';
import { Poster } from '#/shell/common/share/Poster';
import { items } from '#/shell/common/share/popupBottomToShare';
import { ShareModal } from '#/shell/common/share/ShareModal';
import { shareImg } from '#/shell/common/share/shareImg';
import { callsOf } from '#/shell/sales/feature';
import { PageBase } from '#/shell/sales/PageBase';
import { FastImage } from '#/ui/common/primitives';
import { colors } from '#/ui/common/theme/colors';
import { StaticIcon } from '#/ui/sales/StaticIcon';
import { NavigationBar } from '#/ui/sales/titleBars/NavigationBar';
import { personalPkOperations } from './operations';
import { PkComparison } from './PkComparison';
import type { PkDetail, PkSide } from './records';
import { EndTimeCountdown } from './shared/EndTimeCountdown';

const { getCurrentPkById, getClosePkById } = callsOf(personalPkOperations);

const badges: Record<string, string | undefined> = { 1: 'icon/pk_win', 2: 'icon/pk_defeat' };

interface Params {
  type?: string | number;
  id?: Id;
  result?: string | number;
}

interface State {
  isSharing: boolean;
}

/** One battle, as a picture to share. */
export default class PkResultPage extends PageBase<Params, State> {
  override state: State = { isSharing: false };

  private readonly isSettled = Number(this.getParam('type')) === 1;
  private readonly badge = badges[String(this.getParam('result'))] ?? 'icon/pk_dogfall';
  private readonly picture = createRef<View>();

  private readonly load = () => {
    const { id } = this.params ?? {};
    return this.isSettled ? getClosePkById({ id }) : getCurrentPkById({ id });
  };

  private readonly share = ({ key }: ShareItem) => {
    shareImg(this.picture, key, {}, { quality: 0.9 }).catch(reportFault);
  };

  private readonly renderPk = (pk: PkDetail) => {
    const { promoter = {}, receiver = {}, settle_time } = pk;
    return (
      <>
        <Text style={styles.rule}>{pk.pk_rule_name}</Text>
        <View style={styles.players}>
          <Player side={promoter} />
          <Text style={styles.versus}>vs</Text>
          <Player side={receiver} />
        </View>
        {this.isSettled || isEmpty(settle_time) ? (
          <Text style={styles.status}>已结束</Text>
        ) : (
          <EndTimeCountdown endTime={settle_time} style={styles.status} />
        )}
        <View>
          <PkComparison pk={pk} />
          {this.isSettled && <StaticIcon icon={this.badge} size={70} style={styles.badge} />}
        </View>
      </>
    );
  };

  override render() {
    return (
      <Poster ref={this.picture} style={styles.page}>
        <FastImage
          source={{ uri: imgUrl('icon/pk_result@3x', false) }}
          resizeMode="stretch"
          style={StyleSheet.absoluteFill}
        />
        <NavigationBar
          title="个人PK"
          RightComponent={() => <Text style={styles.share}>分享</Text>}
          rightAction={() => this.setState({ isSharing: true })}
        />
        <AnswerView load={this.load}>{this.renderPk}</AnswerView>
        <ShareModal
          visible={this.state.isSharing}
          items={items}
          style={styles.sheet}
          onPress={this.share}
          onClose={() => this.setState({ isSharing: false })}
        />
      </Poster>
    );
  }
}

const Player = ({ side: { name, role_name } }: { side: PkSide }) => (
  <View style={styles.player}>
    <Text numberOfLines={1} style={styles.name}>
      {name}
    </Text>
    <Text numberOfLines={1} style={styles.role}>
      {role_name}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: '#2B1758' },
  share: { fontSize: 14, color: colors.white },
  sheet: {
    borderTopLeftRadius: 5,
    borderTopRightRadius: 5,
    overflow: 'hidden',
    backgroundColor: colors.ground,
  },
  rule: {
    alignSelf: 'center',
    marginTop: 16,
    paddingHorizontal: 16,
    borderRadius: 10,
    overflow: 'hidden',
    fontSize: 12,
    lineHeight: 20,
    color: colors.ink,
    backgroundColor: '#F9DC4A',
  },
  players: { flexDirection: 'row', alignItems: 'center', marginTop: 20, paddingHorizontal: 16 },
  player: { flex: 1, alignItems: 'center', gap: 4 },
  name: { fontSize: 14, color: colors.white },
  role: { fontSize: 10, color: 'rgba(255, 255, 255, 0.5)' },
  versus: { fontSize: 24, fontWeight: 'bold', fontStyle: 'italic', color: '#F9DC4A' },
  status: { marginVertical: 20, fontSize: 14, textAlign: 'center', color: colors.white },
  badge: { position: 'absolute', top: -24, left: 32 },
});
