import { Text } from 'react-native';
import { commonStyles } from '#/ui/sales/commonStyles';

/** Leads from a visit's title bar to the form for another check. */
export const AddCheckLink = ({ onPress }: { onPress: () => void }) => (
  <Text accessibilityRole="button" style={commonStyles.rightColor} onPress={onPress}>
    增加核查
  </Text>
);
