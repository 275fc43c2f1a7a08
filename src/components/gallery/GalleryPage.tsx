/*
 * Shows the chosen stories one under the other on a scrolling page. The kit's own come first, then
 * those in `more`, and `Shown` puts each under a heading with its name.
 */
import { NavigationContainer } from '@react-navigation/native';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useTheme } from '../../theme/useTheme';
import { Text } from '../Text';
import { stories } from './stories';
import type { Story } from './story';

/** `name`: "all", or the beginning of a story's name. `more` are stories of what lies above the kit. */
export function GalleryPage({ name, more = [] }: { name: string; more?: Story[] }) {
  // Case doesn't matter: "row" finds both "Row and Col" and "Row with a column at its end". An
  // empty name matches everything, an unknown one leaves the page empty.
  const wanted = [...stories, ...more].filter(
    (story) => name === 'all' || story.name.toLowerCase().startsWith(name.toLowerCase()),
  );
  // The container gives examples that use navigation hooks the context they need. Names serve as
  // keys, so they must be unique across both lists.
  return (
    <NavigationContainer>
      <ScrollView style={styles.page}>
        {wanted.map((story) => (
          <Shown key={story.name} {...story} />
        ))}
      </ScrollView>
    </NavigationContainer>
  );
}

function Shown({ name, Example }: Story) {
  const { LAYOUT, CLRS } = useTheme();
  return (
    <View testID={name} style={[styles.story, { padding: LAYOUT.GUTTER, borderColor: CLRS.GREY_2 }]}>
      <Text renderAs="body3" color="BLACK_75" role="heading">
        {name}
      </Text>
      <View style={{ gap: LAYOUT.GUTTER / 2, paddingTop: LAYOUT.GUTTER / 2 }}>
        <Example />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: 'white' }, story: { borderBottomWidth: 1 } });
