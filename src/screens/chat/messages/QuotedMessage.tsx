/*
 * Draws a quoted message as a pressable box, with its text or else a few thumbnails, and a
 * homework icon where it applies. The files are filtered once into a list of images, and that list
 * feeds the thumbnails, the spoken label, the disabled state and the viewer that a press opens.
 */
import { StyleSheet, View } from 'react-native';
import { FlexView } from '../../../components/FlexView';
import { Image } from '../../../components/Image';
import { Pressable } from '../../../components/Pressable';
import { Text } from '../../../components/Text';
import { useTheme } from '../../../theme/useTheme';
import { buttonLabels } from '../../../utils/chat/vocabulary';
import { isOwnOrSecure } from '../../../utils/urls';
import { counted } from '../../../utils/words';
import { HomeworkIcon } from '../comps/HomeworkIcon';
import { useOpenImages } from '../viewer/openImages';

type Props = {
  files: readonly { uri?: string }[];
  text: string;
  sentBySelf: boolean;
  /** "HW" for homework. */
  replyType?: string;
};

/**
 * Caps the thumbnails only: the label counts all images that passed the filter, and the viewer
 * gets all of them.
 */
const MOST_THUMBNAILS = 3;

/** What the teacher answers to: its text, or else its first pictures. A press shows all of them. */
export function QuotedMessage({ files, text, sentBySelf, replyType = 'HW' }: Props) {
  const { GUTTER } = useTheme().LAYOUT;
  const open = useOpenImages();
  // A caller that passes no replyType gets homework, with the icon, the viewer's flag and the
  // analytics value that belong to it.
  const isHomework = replyType === 'HW';
  // Entries without a uri, or with one that isOwnOrSecure turns down, drop out here. Of five files
  // with one such entry, four images remain: three are drawn, and four are counted and opened.
  const images = files.flatMap(({ uri }) => (uri && isOwnOrSecure(uri) ? [uri] : []));
  // Text hides the thumbnails but not the images: a press still opens them. With no images left
  // the press is disabled, even if there is text to read.
  return (
    <Pressable
      label="openImage"
      aria-label={`Quoted message: ${text || counted(images.length, 'photo')}`}
      analyticsLabel={buttonLabels.QUOTED_MESSAGE}
      analyticsParams={{ sentBy: sentBySelf ? 'parent' : 'teacher', replyType }}
      disabled={images.length === 0}
      onPress={() => open({ images, isHWImage: isHomework, content: text })}
    >
      <FlexView
        background={sentBySelf ? 'GREEN_2' : 'GREY_2'}
        borderRadius={0.25 * GUTTER}
        gap={0.25 * GUTTER}
        gutterX={0.25}
        style={[styles.row, { gap: 0.5 * GUTTER, minHeight: 2.5 * GUTTER }]}
      >
        {text ? (
          <Text renderAs="body3" color="BLACK_75" numberOfLines={3} selectable style={styles.text}>
            {text}
          </Text>
        ) : (
          <View style={[styles.pictures, { gap: 0.25 * GUTTER }]}>
            {images.slice(0, MOST_THUMBNAILS).map((uri) => (
              <Image
                key={uri}
                source={{ uri, cache: 'force-cache' }}
                resizeMethod="resize"
                width={2 * GUTTER}
                height={2 * GUTTER}
                style={{ borderRadius: GUTTER / 8 }}
              />
            ))}
          </View>
        )}
        {isHomework && (
          <FlexView
            width={2.25 * GUTTER}
            height={2.25 * GUTTER}
            borderRadius={0.25 * GUTTER}
            background={sentBySelf ? 'GREEN_6' : 'GREY_3'}
            style={styles.middle}
          >
            <HomeworkIcon />
          </FlexView>
        )}
      </FlexView>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-start', justifyContent: 'space-between' },
  text: { flex: 1 },
  pictures: { flex: 1, flexDirection: 'row' },
  middle: { alignItems: 'center', justifyContent: 'center' },
});
