import { type ComponentProps, useState } from 'react';
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { isEmpty } from '#/platform/functions';
import { imageURL } from '#/platform/images';
import { usePageMoves } from '#/shell/sales/withGoPage';
import { colors } from '#/ui/common/theme/colors';
import { EmptyPlaceholder } from '#/ui/sales/placeholders/EmptyPlaceholder';
import { StaticIcon } from '#/ui/sales/StaticIcon';
import { ButtonPair } from './ButtonPair';
import { ChangeSummary } from './ChangeSummary';
import { CameraMark, DoorFrame } from './DoorFrame';
import { RejectionForm } from './RejectionForm';
import { isOpen, NEW_STORE, type StoreChange } from './records';
import { showMove } from './review';
import { Suspects } from './Suspects';
import { type AskedReview, useReviewAnswer } from './useReviewAnswer';

type Props = AskedReview & Omit<ComponentProps<typeof Suspects>, 'review'>;

function questionAbout({ base_name, base_address, target_name, target_address }: StoreChange) {
  const isRenamed = Boolean(target_name) && target_name !== base_name;
  const isMoved = Boolean(target_address) && target_address !== base_address;
  if (isRenamed && isMoved) return '确认变更门店地址和门店名称？';
  return isRenamed ? '确认变更门店名称？' : '确认变更门店地址？';
}

/** Asks about a store, and about those that look like it. */
export function StoreReviewForm({ reload, closing, onChangeClosing, ...asked }: Props) {
  const { goPage } = usePageMoves();
  const { input, onChange } = asked;
  const answer = useReviewAnswer(asked);
  const { review, photo, picture, isPassed } = answer;
  const [isRejecting, setRejecting] = useState(false);
  if (!isOpen(review)) return <EmptyPlaceholder tip="没有待审核信息" />;
  const isUndecided = !isPassed && !isRejecting;
  const { modify = {} } = review;
  const isNew = Number(review.object_type) === NEW_STORE;

  return (
    <View style={styles.form}>
      <Text numberOfLines={1} style={styles.title}>
        {isNew ? '此门店是否为真实门店？' : questionAbout(modify)}
      </Text>
      <Text style={styles.tip}>
        {isNew ? '若确认是真实门店，需上门拍摄或电话通知商户上传门脸照' : '门店信息变更90天内仅可变更一次'}
      </Text>
      {isNew ? (
        <>
          <Text style={styles.name}>{modify.base_name}</Text>
          <Text style={styles.hint}>{`${modify.create_time ?? ''}注册成功`}</Text>
        </>
      ) : (
        <ChangeSummary change={modify} onShowMap={() => showMove(goPage, modify)} />
      )}
      {isNew && picture && (
        <>
          <DoorFrame photo={imageURL(picture)}>
            <TouchableOpacity accessibilityRole="button" onPress={answer.takePhoto}>
              <CameraMark text="重拍" />
            </TouchableOpacity>
          </DoorFrame>
          {!input.taken && !isEmpty(photo.shot_address) && (
            <View style={styles.line}>
              <StaticIcon icon="icon/icon_address" />
              <Text style={styles.address}>{`门店位置:${photo.shot_address}`}</Text>
            </View>
          )}
          <Text style={styles.hint}>如果该门脸照不合格，可以电话通知商户重新上传或自己重新拍摄上传</Text>
        </>
      )}
      {isUndecided && (
        <ButtonPair
          left={{ name: isNew ? '更多' : '不通过', onPress: () => setRejecting(true) }}
          right={
            isNew && !picture
              ? { name: '真实，去拍照', onPress: answer.takePhoto }
              : { name: isNew ? '真实门店' : '确认通过', onPress: answer.pass }
          }
        />
      )}
      {isUndecided && isNew && (
        <Text
          accessibilityRole="button"
          style={styles.household}
          onPress={() => answer.passAsHousehold('确定为个人用户/家庭用菜？')}
        >
          这是个人用户/家庭用菜？
        </Text>
      )}
      {isPassed && (
        <View style={[styles.line, styles.centred]}>
          <StaticIcon icon="icon/icon_pass_green" />
          <Text style={styles.passed}>通过</Text>
        </View>
      )}
      {isRejecting && !isPassed && (
        <>
          <Text style={styles.hint}>请选择此门店当前的状态</Text>
          <RejectionForm
            reasons={review.no_verify_reason}
            placeholder="输入其他原因"
            value={input.rejection}
            onChange={rejection => onChange({ rejection })}
            onSubmit={answer.reject}
            onCancel={() => setRejecting(false)}
          />
        </>
      )}
      <Suspects review={review} reload={reload} closing={closing} onChangeClosing={onChangeClosing} />
    </View>
  );
}

const styles = StyleSheet.create({
  form: { gap: 12, paddingTop: 32, paddingHorizontal: 14, paddingBottom: 24, overflow: 'hidden' },
  title: { fontSize: 18, fontWeight: 'bold', color: colors.ink },
  tip: { fontSize: 12, lineHeight: 18, color: colors.vermilion },
  name: { fontSize: 16, fontWeight: 'bold', color: colors.ink },
  hint: { fontSize: 12, lineHeight: 18, color: colors.grey },
  line: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  centred: { justifyContent: 'center' },
  address: { flex: 1, fontSize: 14, lineHeight: 20, color: colors.darkGrey },
  household: { padding: 8, fontSize: 14, textAlign: 'center', color: colors.blue },
  passed: { fontSize: 16, color: colors.green },
});
