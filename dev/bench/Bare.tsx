/*
 * Fetches a description of a page with one POST and draws it with React Native's own elements,
 * inside a navigator with a single screen. The answer is a tree of parts, which toElement walks
 * from the root down. Until it arrives, the screen stays empty.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { useEffect, useState } from 'react';
import {
  AppRegistry,
  Image,
  ScrollView,
  StyleSheet,
  Text,
  TextInput,
  TouchableOpacity,
  View,
} from 'react-native';

/** An element of the app's page: what it is, and what it holds. */
type Part = string | { kind: 'view' | 'touchable' | 'text' | 'image' | 'input'; parts: Part[] };

const Stack = createStackNavigator();

/**
 * Image and input are absent because toElement returns them before it looks here. A new kind needs
 * an entry or a branch of its own.
 */
const elements: Record<string, React.ElementType> = {
  view: View,
  touchable: TouchableOpacity,
  text: Text,
};

/**
 * Serves as the callback of map as well, so key is the index among the siblings. Images and inputs
 * use just their first part, as address or value.
 */
function toElement(part: Part, key: number): React.ReactNode {
  if (typeof part === 'string') return part;
  const [first] = part.parts;
  if (part.kind === 'image')
    return <Image key={key} style={styles.image} source={{ uri: first as string }} />;
  if (part.kind === 'input') return <TextInput key={key} style={styles.box} value={first as string} />;
  const Element = elements[part.kind];
  return (
    <Element key={key} style={styles.box}>
      {part.parts.map(toElement)}
    </Element>
  );
}

/** The bare framework: asks for an answer of the same size and draws the same elements. */
function Page() {
  const [answer, setAnswer] = useState<{ page: Part }>();
  // The empty dependency list keeps this to one request per mount.
  useEffect(() => {
    const request = new XMLHttpRequest();
    request.onload = () => setAnswer(JSON.parse(request.responseText));
    request.open('POST', '/page');
    request.send('{}');
  }, []);
  return answer ? <ScrollView>{toElement(answer.page, 0)}</ScrollView> : null;
}

const styles = StyleSheet.create({ box: { padding: 1 }, image: { width: 20, height: 20 } });

AppRegistry.registerComponent('BARE', () => () => (
  <NavigationContainer>
    <Stack.Navigator screenOptions={{ headerShown: false }}>
      <Stack.Screen name="Page" component={Page} />
    </Stack.Navigator>
  </NavigationContainer>
));
