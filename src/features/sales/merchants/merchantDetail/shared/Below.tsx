import { observer } from 'mobx-react';
import { type ReactNode, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { RowStanding, useStanding } from '#/platform/takingPresses';
import type { Answer } from '#/shell/common/Answer';
import { ActivityIndicator } from '#/ui/common/primitives';

type Above = readonly Pick<Answer<unknown>, 'isKnown' | 'hasFailed'>[];

/** Whether all have come or have failed. What has shown once stays while they are asked again. */
export function useSettled(above: Above) {
  const isSettled = useRef(false);
  isSettled.current ||= above.every(({ isKnown, hasFailed }) => isKnown || hasFailed);
  return isSettled.current;
}

interface Props {
  /** What stands above it. */
  above: Above;
  isIndicated?: boolean;
  children: ReactNode;
}

/**
 * A part of the page that shows once what stands above it is there: so it never moves under the finger. It asks for its own
 * answers meanwhile.
 */
export const Below = observer(({ above, isIndicated, children }: Props) => {
  const isSettled = useSettled(above);
  const standing = useStanding(Number(isSettled));
  return (
    <>
      {isIndicated && !isSettled && <ActivityIndicator style={styles.indicator} />}
      <RowStanding value={standing}>
        <View style={!isSettled && styles.waiting}>{children}</View>
      </RowStanding>
    </>
  );
});

const styles = StyleSheet.create({
  indicator: { height: 100 },
  waiting: { display: 'none' },
});
