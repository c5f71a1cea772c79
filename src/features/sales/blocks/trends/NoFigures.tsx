import { View } from 'react-native';
import { EmptyPlaceholder } from '#/ui/sales/placeholders/EmptyPlaceholder';

/** Until there is an answer nobody knows that a day has no figures: then there is no tip either. */
export const NoFigures = ({ tip }: { tip: string | undefined }) => (
  <View style={{ height: 60 }}>{tip !== undefined && <EmptyPlaceholder centerY tip={tip} />}</View>
);
