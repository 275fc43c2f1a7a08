/*
 * Shows a heading and a paginated carousel of project pictures. Each entry of the list is a
 * picture's URL and at the same time its key, so the same URL must not occur twice. The carousel
 * stands outside the Container that holds the heading, so that wrapper does not limit its width.
 * An empty list is not treated specially: the heading still appears.
 */
import { StyleSheet, View } from 'react-native';
import { Container } from '../../../../components/Container';
import { CarouselPaginated } from '../../../../components/lists/CarouselPaginated';
import { RemoteImage } from '../../../../components/RemoteImage';
import { Separator } from '../../../../components/Separator';
import { useTheme } from '../../../../theme/useTheme';
import { Heading } from '../../comps/texts';

/** What children have built. */
export function StudentProjects({ projects }: { projects: readonly string[] }) {
  const { LAYOUT, CLRS } = useTheme();
  const { GUTTER } = LAYOUT;
  // Each picture gets a square of this side; "contain" fits the whole picture in without cropping,
  // leaving space when it is not square.
  const size = 17.5 * GUTTER;
  return (
    <View>
      <Separator heightX={0.5} />
      <Container>
        <Heading color={CLRS.WHITE} weight="normal" gutter={2 * GUTTER}>
          Here are some awesome projects our young coders have built
        </Heading>
      </Container>
      <Separator heightX={2} />
      <CarouselPaginated
        data={projects}
        keyExtractor={(project) => project}
        paginatorGapWidth={1.5 * GUTTER}
        paginatorColor="rgba(255, 255, 255, 0.3)"
        paginatorActiveColor={CLRS.WHITE}
        renderItem={({ item }) => (
          <View style={styles.column}>
            <RemoteImage url={item} width={size} height={size} resizeMode="contain" alt="A student's project" />
          </View>
        )}
      />
      <Separator heightX={2.5} />
    </View>
  );
}

const styles = StyleSheet.create({ column: { alignItems: 'center' } });
