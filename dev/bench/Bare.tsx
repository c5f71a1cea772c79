import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { useEffect, useState } from 'react';
import { ScrollView, Text, View } from 'react-native-web';
import { MARK, VIEWS } from './marks';

const Stack = createStackNavigator();

/** The bare framework: asks for an answer of the same size and draws as many views. */
function Page() {
  const [answer, setAnswer] = useState<unknown>();
  useEffect(() => {
    fetch('/gateway/bench', { method: 'POST', body: '{}' })
      .then(response => response.json())
      .then(setAnswer);
  }, []);
  if (!answer) return null;
  return (
    <ScrollView>
      {Array.from({ length: VIEWS / 2 }, (_, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: the rows never move
        <View key={index} style={{ padding: 4 }}>
          <Text>{MARK}</Text>
        </View>
      ))}
    </ScrollView>
  );
}

export default () => (
  <NavigationContainer>
    <Stack.Navigator screenOptions={{ headerShown: false }}>
      <Stack.Screen name="Page" component={Page} />
    </Stack.Navigator>
  </NavigationContainer>
);
