import { registerRootComponent } from 'expo';
import { Text } from 'react-native';

/** The least that this stack can show: what the app's start is measured against. */
const OneLine = () => <Text testID="one-line">One line</Text>;

registerRootComponent(OneLine);
