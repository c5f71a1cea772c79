import { View } from 'react-native';
import { EmptyPlaceholder } from '#/common-components/sales/placeholders';

export const NoFigures = ({ tip }: { tip: string }) => (
  <View style={{ height: 60 }}>
    <EmptyPlaceholder centerY tip={tip} />
  </View>
);
