import { StyleSheet, Text, View } from 'react-native';
import { Answer } from '#/shell/common/Answer';
import { AnswerView } from '#/shell/common/AnswerView';
import { PageBase } from '#/shell/sales/PageBase';
import { SalesPage } from '#/shell/sales/SalesPage';
import { usePageMoves } from '#/shell/sales/withGoPage';
import { ScrollView } from '#/ui/common/primitives';
import { colors } from '#/ui/common/theme/colors';
import { List } from '#/ui/sales/formRows/List';
import { EmptyPlaceholder } from '#/ui/sales/placeholders/EmptyPlaceholder';
import { StaticIcon } from '#/ui/sales/StaticIcon';
import { BottomBtn } from '../../blocks/BottomBtn';
import { DetailCard } from '../../blocks/facts/DetailCard';
import { Facts } from '../../blocks/facts/Facts';
import { LabelledRow } from '../../blocks/facts/LabelledRow';
import { isOpen, placesOf } from './records';
import { loadReviewWithPhoto, type ReviewParams, showMove } from './review';
import { type AskedReview, hasReviewInput, type ReviewInput, useReviewAnswer } from './useReviewAnswer';
import { Verdict } from './Verdict';

interface State extends ReviewInput {
  isRight: boolean;
}

/** Asks whether a new merchant is what he says, on cards. */
export default class NewStoreReviewPage extends PageBase<ReviewParams, State> {
  override state: State = { isRight: false, taken: undefined, rejection: {} };

  private readonly loaded = new Answer(() => loadReviewWithPhoto(this.params));
  private readonly change = (part: Partial<State>) => this.setState(held => ({ ...held, ...part }));

  override componentDidMount() {
    this.checkParams(['companyId'], this.loaded.refresh);
    this.keepState(`new store ${this.getParam('companyId')}/${this.getParam('task_id')}`);
  }

  override render() {
    const hasInput = hasReviewInput(this.state) && isOpen(this.loaded.value?.review);
    return (
      <SalesPage title="新商户审核" hasInput={hasInput}>
        <AnswerView answer={this.loaded}>
          {loaded => (
            <ReviewCards
              companyId={this.getParam('companyId')}
              loaded={loaded}
              input={this.state}
              onChange={this.change}
            />
          )}
        </AnswerView>
      </SalesPage>
    );
  }
}

interface CardsProps extends AskedReview {
  input: State;
  onChange: (part: Partial<State>) => void;
}

function ReviewCards(asked: CardsProps) {
  const { goPage } = usePageMoves();
  const { review, picture, ...answer } = useReviewAnswer(asked);
  if (!isOpen(review)) return <EmptyPlaceholder tip="没有待审核信息" />;
  const { isRight, rejection } = asked.input;
  const { modify = {}, no_verify_reason } = review;
  const { base_name, base_address, target_name, target_address, distance } = modify;
  const needsPhoto = isRight && !picture;
  const submit = isRight ? answer.pass : answer.reject;
  return (
    <>
      <ScrollView contentContainerStyle={styles.cards}>
        <DetailCard>
          <LabelledRow label="门店名称">
            <View style={styles.line}>
              <Text style={styles.text}>{target_name || base_name}</Text>
              <Text style={styles.distance}>{`距离 ${distance ?? '-'}`}</Text>
            </View>
          </LabelledRow>
          <LabelledRow
            label="门店地址"
            link={placesOf(modify) && { text: '查看地图', onPress: () => showMove(goPage, modify) }}
          >
            <View style={styles.line}>
              <StaticIcon icon="icon/icon_pass_green" />
              <Text style={styles.text}>{target_address || base_address}</Text>
            </View>
          </LabelledRow>
        </DetailCard>
        <List title="原商户信息">
          <DetailCard>
            <Facts
              facts={[
                ['商户名称:', base_name],
                ['商户ID:', asked.companyId],
                ['商户地址:', base_address],
              ]}
            />
          </DetailCard>
        </List>
        <Verdict
          isRight={isRight}
          rejection={rejection}
          reasons={no_verify_reason}
          describe="请填写其他状态描述"
          extra={
            <Text
              accessibilityRole="button"
              style={styles.household}
              onPress={() => answer.passAsHousehold('确定该商户为为家庭/个人？')}
            >
              家庭/个人
            </Text>
          }
          onChange={(next, changed) => asked.onChange({ isRight: next, rejection: changed })}
        />
      </ScrollView>
      <BottomBtn text={needsPhoto ? '去拍照' : '提交'} onPress={needsPhoto ? answer.takePhoto : submit} />
    </>
  );
}

const styles = StyleSheet.create({
  cards: { gap: 12, paddingBottom: 12 },
  line: { flexDirection: 'row', gap: 6 },
  text: { flex: 1, fontSize: 14, lineHeight: 20, color: colors.ink },
  distance: { fontSize: 14, lineHeight: 20, color: colors.grey },
  // It is pressed with a thumb in the open: its padding belongs to it.
  household: { margin: -10, padding: 10, fontSize: 14, color: colors.blue },
});
