import { observer } from 'mobx-react';
import { ImageBackground, StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { hidePhoneNum } from '#/platform/functions';
import type { Id } from '#/platform/navigation';
import { bottomHeight } from '#/platform/screen';
import { Answer } from '#/shell/common/Answer';
import { AnswerView } from '#/shell/common/AnswerView';
import { PageScroll } from '#/shell/common/PageScroll';
import { callMap } from '#/shell/common/phoneAndMap';
import { hideIdCard } from '#/shell/common/text';
import { callsOf } from '#/shell/sales/feature';
import { nativeBridge } from '#/shell/sales/nativeBridge';
import { PageBase } from '#/shell/sales/PageBase';
import { checkGPS, currentPosition, roughPosition } from '#/shell/sales/position';
import { sessionInfo } from '#/shell/sales/session';
import { colors } from '#/ui/common/theme/colors';
import { blueGradient } from '#/ui/common/theme/palette';
import { showCopySheet } from '#/ui/sales/cards/StoreCardItem/showCopySheet';
import { commonStyles } from '#/ui/sales/commonStyles';
import { Menu, type WithMenu } from '#/ui/sales/Menu';
import { StaticIcon } from '#/ui/sales/StaticIcon';
import { NavigationBarFrame } from '#/ui/sales/titleBars/NavigationBarFrame';
import { communityOperations } from '../operations';
import { FigureTiles } from '../shared/CommunityCard';
import { LeaderCard, PlaceCard } from '../shared/DetailCards';
import type { CommunityRecord } from '../shared/records';

const { getCommunityDetail } = callsOf(communityOperations);

/** The figures begin on the head's picture. */
const OVERLAP = 24;

interface Params {
  community_id: Id;
  /** Whose community a manager looks at. */
  mock_bd_id?: Id;
  mock_position_id?: Id;
}

/** A community: its figures, its place and its leader. */
class CommunityPage extends PageBase<Params, object, WithMenu> {
  private readonly isKnown = this.checkParams(['community_id']);
  private readonly community = new Answer(async (params: Params) => {
    const { lat, lon } = await roughPosition();
    return getCommunityDetail({ ...params, point: { lat, lon } });
  });

  override componentDidMount() {
    const { community_id, mock_bd_id, mock_position_id } = this.params ?? {};
    if (!this.isKnown || community_id === undefined) return;
    this.community.show({ community_id, ...(mock_bd_id && { mock_bd_id, mock_position_id }) });
    currentPosition().catch(checkGPS);
  }

  private readonly openVisits = (page: 'ViewVisitHome' | 'ViewVisitList') => {
    const companyId = this.getParam('community_id');
    if (companyId) nativeBridge.jumpToModule('V-IRE', page, { companyId });
  };

  private renderHead({ poi_name, community_id }: CommunityRecord) {
    const options = [
      ...(sessionInfo.app.isManager
        ? []
        : [{ text: '去拜访', onSelect: () => this.openVisits('ViewVisitHome') }]),
      { text: '拜访记录', onSelect: () => this.openVisits('ViewVisitList') },
    ];
    return (
      <ImageBackground source={blueGradient} resizeMode="stretch" style={styles.head}>
        <NavigationBarFrame
          RightComponent={() =>
            this.props.menu.getMenuDecorator({ options })(
              <View accessibilityLabel="更多" style={styles.more}>
                <StaticIcon icon="icon/new/icon_white_more" size={20} />
              </View>,
            )
          }
        >
          {null}
        </NavigationBarFrame>
        <TouchableOpacity
          style={styles.names}
          onLongPress={() => showCopySheet({ comp_name: poi_name, comp_id: community_id })}
        >
          <Text numberOfLines={1} style={styles.name}>
            {poi_name}
          </Text>
          <Text style={styles.id}>{community_id}</Text>
        </TouchableOpacity>
      </ImageBackground>
    );
  }

  private readonly renderCommunity = (community: CommunityRecord) => (
    <>
      <View style={styles.figures}>
        <FigureTiles columns={3} figures={community.tag_content} />
      </View>
      <PlaceCard
        name={community.poi_name}
        organisation={community.org_name}
        type={community.type_name}
        address={community.poi_address}
      />
      <LeaderCard
        name={community.person_name}
        phone={hidePhoneNum(community.phone)}
        idCard={hideIdCard(community.id_card)}
      />
    </>
  );

  private renderFoot({ location, poi_address = '', distance, phone, person_name }: CommunityRecord) {
    const ways = [
      {
        icon: 'icon/new/icon_navigation',
        title: '导航自提点',
        note: distance,
        act: () => location?.lat && callMap(location.lat, location.lon, poi_address),
      },
      {
        icon: 'icon/new/icon_tel',
        title: '联系团长',
        note: person_name,
        act: () => nativeBridge.callPhone(phone),
      },
    ];
    return (
      <View style={styles.foot}>
        {ways.map(({ icon, title, note, act }, place) => (
          <TouchableOpacity
            key={title}
            accessibilityRole="button"
            style={[styles.way, place > 0 && styles.divided]}
            onPress={act}
          >
            <StaticIcon icon={icon} size={20} />
            <View style={styles.wayTexts}>
              <Text style={styles.wayTitle}>{title}</Text>
              <Text numberOfLines={1} style={styles.note}>
                {note}
              </Text>
            </View>
          </TouchableOpacity>
        ))}
      </View>
    );
  }

  override render() {
    const { value = {} } = this.community;
    return (
      <View style={commonStyles.page}>
        {this.renderHead(value)}
        <PageScroll style={styles.cards} contentContainerStyle={styles.content}>
          <AnswerView answer={this.community}>{this.renderCommunity}</AnswerView>
        </PageScroll>
        {this.community.isKnown && this.renderFoot(value)}
      </View>
    );
  }
}

export default Menu(observer(CommunityPage));

const styles = StyleSheet.create({
  head: { paddingBottom: 16 + OVERLAP },
  more: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
  names: { gap: 4, paddingHorizontal: 16 },
  name: { fontSize: 20, fontWeight: 'bold', color: colors.white },
  id: { fontSize: 12, color: colors.white },
  cards: { marginTop: -OVERLAP },
  content: { gap: 12, paddingHorizontal: 12, paddingBottom: 12 },
  figures: { minHeight: 60, padding: 16, borderRadius: 4, backgroundColor: colors.white },
  foot: {
    flexDirection: 'row',
    paddingTop: 10,
    paddingBottom: 10 + bottomHeight,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: colors.line,
    backgroundColor: colors.white,
  },
  way: {
    flex: 1,
    minHeight: 44,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
  },
  divided: { borderLeftWidth: StyleSheet.hairlineWidth, borderLeftColor: colors.silver },
  wayTexts: { flexShrink: 1 },
  wayTitle: { fontSize: 14, fontWeight: 'bold', color: colors.ink },
  note: { fontSize: 12, color: colors.grey },
});
