import { Text, View } from 'react-native';

export function MainComponent() {
  return (
    <View style={{ flex: 1, alignItems: 'center', justifyContent: 'center' }}>
      <Text>Tovalen</Text>
    </View>
  );
}
