/*
 * Draws the fixed text DRIVER, without props, state or navigation.
 */
import { Text } from 'react-native';

export function DriverRoot() {
  return <Text>DRIVER</Text>;
}
