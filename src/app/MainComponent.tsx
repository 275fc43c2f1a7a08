import { Text, View } from 'react-native';
import { Gallery } from '../components/gallery';

export function MainComponent() {
  if (Gallery) return <Gallery />;
  return (
    <View style={{ flex: 1, alignItems: 'center', justifyContent: 'center' }}>
      <Text>Tovalen</Text>
    </View>
  );
}
