/*
 * Shows one clue in full and leads on to editing it or opening a community from it. The page
 * parameter supplies only the keys and the kind, while the facts on screen come from the service
 * after mounting. The answer is kept as a merged clue next to the leader's own record, and both
 * decide which sections and buttons appear.
 */
import { StyleSheet, Text, View } from 'react-native';
import { BottomBtn } from '#/features/sales/blocks/BottomBtn';
import { DetailCard } from '#/features/sales/blocks/facts/DetailCard';
import { Facts } from '#/features/sales/blocks/facts/Facts';
import { fromJson, isEmpty } from '#/platform/functions';
import { Answer } from '#/shell/common/Answer';
import { AnswerView } from '#/shell/common/AnswerView';
import { PageScroll } from '#/shell/common/PageScroll';
import { callsOf } from '#/shell/sales/feature';
import { PageBase } from '#/shell/sales/PageBase';
import { SalesPage } from '#/shell/sales/SalesPage';
import { colors } from '#/ui/common/theme/colors';
import { communityOperations } from '../operations';
import { PartnerLabel } from '../shared/ClueCard';
import { type ClueRecord, isPartner, isReviewed, keysOf } from '../shared/records';

const { getClueDetail } = callsOf(communityOperations);

interface Params {
  /** The clue, or its JSON text. */
  tempInfo: ClueRecord | string;
}

/**
 * The leader is kept apart because merging lets the place's fields win. A status in both records
 * would survive only as the place's, yet the partner check needs the leader's.
 */
interface Shown {
  clue: ClueRecord;
  leader: ClueRecord;
}

/** All that is known of a clue to a new community. */
export default class CluePage extends PageBase<Params> {
  /**
   * When no record can be read from the parameter, an empty one stands in, so the fields below can
   * be initialised without throwing.
   */
  private readonly opened = fromJson<ClueRecord>(this.getParam('tempInfo')) ?? {};
  /**
   * The kind comes along as listType from the tab where the clue was pressed. Without it the clue
   * counts as both parts together.
   */
  private readonly kind = this.opened.listType ?? 'KP+POI';

  /**
   * The keys are taken as for 'KP+POI' whatever the kind. The order of the spreads matters: fields
   * of the place replace equal ones of the leader, and listType comes last so that the answer
   * can't change the kind handed on to the editing page.
   */
  private readonly clue = new Answer(async (): Promise<Shown> => {
    const { kp_info: leader = {}, poi_info } = await getClueDetail(keysOf(this.opened, 'KP+POI'));
    return { leader, clue: { ...leader, ...poi_info, listType: this.kind } };
  });

  /**
   * Without tempInfo there are no keys to ask with, so nothing is requested.
   */
  override componentDidMount() {
    if (this.checkParams(['tempInfo'])) this.clue.refresh();
  }

  /** A clue under review stays as it is. */
  private isOpen({ clue }: Shown) {
    // A clue of both parts must also have a status to be open. For a leader or a place alone an
    // empty status doesn't count against it here.
    return !isReviewed(clue) && !(this.kind === 'KP+POI' && isEmpty(clue.status));
  }

  /**
   * 'KP' leaves out the place and 'POI' the leader. The pick-up point is put together only when
   * province and city are both known, and a missing region adds nothing, so the text never
   * contains "undefined".
   */
  private readonly renderClue = ({ clue, leader }: Shown) => (
    <>
      {!isEmpty(clue.operator_reason) && (
        <Text style={styles.reason}>{`驳回原因：${clue.operator_reason}`}</Text>
      )}
      {this.kind !== 'KP' && (
        <DetailCard title="社区信息">
          <Facts
            facts={[
              ['社区名称：', clue.poi_name],
              ['关联组织：', clue.org_name],
              ['区域类型：', clue.type_name],
              ['自提点：', clue.province && clue.city && `${clue.province}${clue.city}${clue.region ?? ''}`],
              ['详细地址：', clue.poi_address],
            ]}
          />
        </DetailCard>
      )}
      {this.kind !== 'POI' && (
        <DetailCard title="团长信息">
          <View style={styles.besideTitle}>
            <PartnerLabel clue={leader} />
          </View>
          <Facts
            facts={[
              ['团长姓名：', clue.person_name],
              ['手机号：', clue.phone],
              ['身份证号：', clue.id_card],
              ['微信号：', clue.wx_name],
              ['群人数：', clue.wx_num],
              ['居住地址：', clue.kp_address],
            ]}
          />
        </DetailCard>
      )}
    </>
  );

  override render() {
    const { value } = this.clue;
    const isOpen = value !== undefined && this.isOpen(value);
    // For a place alone the merged clue is checked, otherwise the leader. A taken clue loses the
    // edit button, while the button for opening a community stays visible but disabled.
    const isTaken = value !== undefined && isPartner(this.kind === 'POI' ? value.clue : value.leader);
    return (
      <SalesPage
        title="详细信息"
        right={isOpen && !isTaken ? '编辑' : undefined}
        onPressRight={() => this.goPage('ViewKpPoiClue', { itemInfo: value?.clue })}
      >
        <PageScroll contentContainerStyle={styles.content}>
          <AnswerView answer={this.clue}>{this.renderClue}</AnswerView>
        </PageScroll>
        {isOpen && (
          <View>
            <BottomBtn
              text="开通社群"
              disabled={isTaken}
              onPress={() => this.goPage('AddEditLeader', { itemInfo: value.clue, isFromEdit: false })}
            />
          </View>
        )}
      </SalesPage>
    );
  }
}

/**
 * The partner label is positioned absolutely, so it sits in the card's upper right corner without
 * pushing the facts down.
 */
const styles = StyleSheet.create({
  content: { gap: 12, paddingBottom: 12 },
  besideTitle: { position: 'absolute', top: 20, right: 16 },
  reason: {
    paddingVertical: 8,
    paddingHorizontal: 16,
    fontSize: 12,
    lineHeight: 18,
    color: colors.vermilion,
    backgroundColor: '#FFECC1',
  },
});
