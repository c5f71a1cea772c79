import { View } from 'react-native';
import type { Answer } from '#/shell/common/Answer';
import { LoadFailure } from '#/shell/common/LoadFailure';
import { colors } from '#/ui/common/theme/colors';

interface Props {
  /** What fills the map. */
  // biome-ignore lint/suspicious/noExplicitAny: whatever they hold
  answers: readonly Answer<any, any>[];
}

/** Stands over the upper edge of a map that lacks something, and asks for it again. */
export function MapFailure({ answers }: Props) {
  const failed = answers.filter(({ hasFailed }) => hasFailed);
  if (failed.length === 0) return null;
  const retry = () => {
    for (const answer of failed) answer.reload();
  };
  return (
    <View style={{ position: 'absolute', top: 0, right: 0, left: 0, backgroundColor: colors.white }}>
      <LoadFailure height={40} onRetry={retry} />
    </View>
  );
}
