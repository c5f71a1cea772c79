import { View } from 'react-native';
import { EmptyPlaceholder } from '#/ui/sales/placeholders/EmptyPlaceholder';

/** Stands in place of a chart. */
export const NoFigures = ({ tip }: { tip: string }) => (
  <View style={{ height: 60 }}>
    <EmptyPlaceholder centerY tip={tip} />
  </View>
);
