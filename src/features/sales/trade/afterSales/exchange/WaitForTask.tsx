import { useContext, useEffect } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { CurrentPage } from '#/platform/navigation';
import { callsOf } from '#/shell/sales/feature';
import { confirm } from '#/ui/common/popups/confirm';
import { colors } from '#/ui/common/theme/colors';
import { LoadingHolder } from '#/ui/sales/placeholders/LoadingHolder';
import type { ExchangeItem } from '../shared/records';
import { type ExchangeTask, exchangeOperations } from './operations';

const { getRepInfoCrmByReturnId } = callsOf(exchangeOperations);

/** How long the service is given to make the task, before it is asked again. */
const RETRY_MS = 7000;

interface Props {
  item: ExchangeItem;
  /** "换" or "补". */
  word: string;
  onFound: (task: ExchangeTask) => void;
  openCase: () => void;
}

/** Stands in the place of a form until the service has made the task that it is about. */
export function WaitForTask({ item: { return_id, company_id }, word, onFound, openCase }: Props) {
  const page = useContext(CurrentPage);

  // biome-ignore lint/correctness/useExhaustiveDependencies: the task of a form stays the same
  useEffect(() => {
    let isOver = false;
    let retry: ReturnType<typeof setTimeout>;
    let stop: (() => void) | undefined;
    /** He may have gone on to another page, where the question would come out of the blue. */
    const shown = () =>
      new Promise<void>(resolve => {
        stop = page?.addListener('focus', resolve);
      });
    async function find() {
      const task = await getRepInfoCrmByReturnId({ return_id, company_id }).catch((): ExchangeTask => ({}));
      if (isOver) return;
      if (task.replenish_task_no) {
        onFound(task);
        return;
      }
      await shown();
      stop?.();
      const question = `${word}货任务发起中，请刷新重试或点击详情查看`;
      const wantsCase = await confirm(question, { yes: '查看详情', no: '刷新重试' });
      if (isOver) return;
      if (wantsCase) openCase();
      else retry = setTimeout(find, RETRY_MS);
    }
    find();
    return () => {
      isOver = true;
      stop?.();
      clearTimeout(retry);
    };
  }, []);

  return (
    <View style={styles.box}>
      <LoadingHolder isLoading height={32} />
      <Text style={styles.text}>请耐心等待</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    alignSelf: 'center',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 12,
    width: 120,
    height: 120,
    marginVertical: 40,
    borderRadius: 8,
    backgroundColor: 'rgba(0, 0, 0, .8)',
  },
  text: { fontSize: 14, color: colors.white },
});
