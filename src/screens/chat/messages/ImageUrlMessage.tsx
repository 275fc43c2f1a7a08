/*
 * Draws a message with pictures: a quote if it answers something, one square picture with its
 * badges, the text, and the time. Two helpers take the message apart, and the trimmed text then
 * decides the layout, as the time lies over the picture only if there is no text below it. A press
 * on the picture or the text opens the viewer.
 */
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { FlexView } from '../../../components/FlexView';
import { Pressable } from '../../../components/Pressable';
import { useMessagingClient } from '../../../hooks/useMessagingClient';
import { useTheme } from '../../../theme/useTheme';
import { extractImgMsgAttributes, extractQuotedMessageDetails } from '../../../utils/chat/pictures';
import { isOwnOrSecure } from '../../../utils/urls';
import { HomeworkIcon } from '../comps/HomeworkIcon';
import { useOpenImages } from '../viewer/openImages';
import { Bubble, heardAs } from './Bubble';
import { BubbleText } from './BubbleText';
import { ImageCountIcon } from './ImageCountIcon';
import { ImageWithLoader } from './ImageWithLoader';
import type { MessageProps } from './Message';
import { MessageDetails } from './MessageDetails';
import { QuotedMessage } from './QuotedMessage';

/** In points, whatever the screen. */
export const PICTURE = 200;

/** One picture of a message; the viewer shows all of them. */
export function ImageUrlMessage({ item, parentID, channelId }: MessageProps) {
  const { GUTTER } = useTheme().LAYOUT;
  const client = useMessagingClient();
  const open = useOpenImages();
  const { message } = item;
  // Decides the side and colour of the bubble, who a screen reader names, and whether there is a
  // tick.
  const sentBySelf = item.uuid === parentID;
  // Text of nothing but blanks becomes empty, so it gets no caption and the time moves onto the
  // picture.
  const text = message.content?.trim() ?? '';
  // Gives an empty string as long as there is no messaging client, so callers needn't handle
  // undefined.
  const urlOf = (file: { channel: string; id: string; name: string }) => client?.getFileUrl(file) ?? '';
  const { helpType, imagesLength, images, fileUri } = extractImgMsgAttributes(message, urlOf, channelId);
  const { repliedMessage, quotedText, quotedImgs, replyType } = extractQuotedMessageDetails(message);
  const isHomework = helpType === 'HW';
  const inset = 0.25 * GUTTER;
  // Heard, not seen: three pictures are read out as "3 photos", while the badge shows "+2".
  const name = imagesLength > 1 ? `${imagesLength} photos` : 'Photo';

  // The addresses come out of the message, so each has to pass the check before the viewer gets
  // it. The viewer may thus show fewer pictures than `imagesLength` says.
  const openAll = () =>
    open({
      images: images.map(({ uri }) => uri).filter(isOwnOrSecure),
      isHWImage: isHomework,
      content: text,
      background: replyType === 'HW' ? 'WHITE' : undefined,
    });
  // The width is the picture's 200 points and a quarter of a gutter on either side. The quote
  // stands outside the `Pressable`, so a press on it doesn't open this message's pictures.
  // `MessageDetails` comes last, which draws it over the rest.
  return (
    <Bubble sentBySelf={sentBySelf} width={PICTURE + 0.5 * GUTTER}>
      {repliedMessage && (
        <View style={{ padding: inset, paddingBottom: 0 }}>
          <QuotedMessage files={quotedImgs} text={quotedText} sentBySelf={sentBySelf} replyType={replyType} />
        </View>
      )}
      <Pressable
        label="openImage"
        aria-label={heardAs(sentBySelf, name, isHomework && 'homework', text)}
        onPress={openAll}
      >
        <View style={{ padding: inset, gap: inset }}>
          <FlexView background="WHITE" borderRadius={inset} style={styles.picture}>
            <ImageWithLoader url={fileUri} width={PICTURE} height={PICTURE} LoaderComponent={PictureLoader} alt="" />
            {imagesLength > 1 && (
              <View style={styles.middle}>
                <ImageCountIcon count={imagesLength - 1} />
              </View>
            )}
            {isHomework && (
              <View style={[styles.corner, { top: 0.5 * GUTTER, right: 0.5 * GUTTER }]}>
                <HomeworkIcon isImg />
              </View>
            )}
          </FlexView>
          {text !== '' && (
            <View style={{ paddingHorizontal: inset, paddingBottom: inset }}>
              <BubbleText text={text} sentBySelf={sentBySelf} />
            </View>
          )}
        </View>
      </Pressable>
      <MessageDetails
        currentMsgTT={Number(item.timetoken)}
        sentBySelf={sentBySelf}
        isImg={text === ''}
        channelId={channelId}
        text={text}
      />
    </Bubble>
  );
}

/**
 * As large as the picture, so it hides the whole square until the picture has loaded.
 */
function PictureLoader() {
  return (
    <FlexView background="GREY_1" style={[styles.picture, styles.loader]}>
      <ActivityIndicator size="small" />
    </FlexView>
  );
}

/**
 * The badges let touches through, so a press on the count or the homework icon still reaches the
 * `Pressable` around them. `overflow` clips the picture to the round corners of its frame.
 */
const styles = StyleSheet.create({
  picture: { width: PICTURE, height: PICTURE, overflow: 'hidden' },
  loader: { alignItems: 'center', justifyContent: 'center' },
  middle: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center', pointerEvents: 'none' },
  corner: { position: 'absolute', pointerEvents: 'none' },
});
