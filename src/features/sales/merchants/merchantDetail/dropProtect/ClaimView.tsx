import { CStyleSheet, Text, View } from '#/ui/common/primitives';
import { ActionItem } from './ActionItem';
import type { DropProtectClaim, DropProtectTodo } from './records';

/** Where the claim of a protected merchant stands. */
function noticeOf({ is_private, is_order }: DropProtectClaim, open: number) {
  if (is_private) return ['商户下单成功', '该商户已成功添加到私海'];
  if (open > 0) return [`当前${open}个待办需完成`, '待办全部完成后，商户成功下单才可加入私海'];
  if (is_order) return ['商户下单成功', '请稍等，商户马上加入到私海'];
  return ['待商户下单', '快去通知商户下单吧，商户成功下单才可加入私海'];
}

function lookOf({ is_finished, finish_time, click_action, data, drop_leaf_title }: DropProtectTodo) {
  if (is_finished) return { desc: finish_time, btnDesc: '已完成', disable: true };
  if (click_action === 'copy') return { desc: `我的销售码: ${data?.sale_code ?? ''}`, btnDesc: '复制' };
  return { desc: `请完成${drop_leaf_title ?? '任务'}`, btnDesc: '去完成' };
}

const order = { title: '商户下单', desc: '商户成功完成一次下单' };

interface Props {
  claim: DropProtectClaim;
  onPress: (todo: DropProtectTodo) => void;
}

/** What is left to do before a protected merchant becomes the salesperson's own. */
export function ClaimView({ claim, onPress }: Props) {
  const { is_private, is_order, drop_desc, drop_leaf_contents: todos = [] } = claim;
  const open = todos.filter(todo => !todo.is_finished).length;
  const [title, subtitle] = noticeOf(claim, open);
  return (
    <>
      <View style={[styles.notice, is_private && styles.success]}>
        <Text style={styles.title}>{title}</Text>
        <Text style={styles.subtitle}>{subtitle}</Text>
      </View>
      {!is_private && (
        <View style={styles.body}>
          {todos.length > 0 && (
            <View style={styles.box}>
              {todos.map(todo => (
                <ActionItem
                  key={todo.drop_leaf_title}
                  title={todo.drop_leaf_title}
                  {...lookOf(todo)}
                  onBtnPress={() => onPress(todo)}
                />
              ))}
              {open === 0 && (
                <ActionItem {...order} btnDesc={is_order ? '已完成' : '未完成'} disable={is_order} />
              )}
            </View>
          )}
          {open > 0 && (
            <>
              <Text style={styles.note}>完成上面全部待办后开启商户下单</Text>
              <ActionItem {...order} btnDesc="未完成" opacity={0.3} style={styles.box} />
            </>
          )}
          <Text style={styles.note}>{drop_desc}</Text>
        </View>
      )}
    </>
  );
}

const styles = CStyleSheet.create({
  notice: { padding: 16, backgroundColor: '$waiting_color' },
  success: { backgroundColor: '$success_color' },
  title: { fontSize: 18, fontWeight: 'bold', color: '$text_color_revert' },
  subtitle: { marginTop: 6, fontSize: 12, color: '$text_color_revert' },
  body: { padding: 12 },
  box: { borderRadius: 4, overflow: 'hidden' },
  note: { marginVertical: 12, fontSize: 12, lineHeight: 18, color: '$text_color_sub' },
});
