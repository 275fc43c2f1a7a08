/*
 * Shows a photo that hasn't arrived yet, blurred, under a spinner or, once refused, under the ways
 * to send it again or remove it. The hook turns the kept name into a uri that can be drawn, and
 * its answer also decides which ways are offered. Sending and removing themselves are left to the
 * callbacks of the caller.
 */
import { type PropsWithChildren, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { FlexView } from '../../../components/FlexView';
import { Image } from '../../../components/Image';
import { NamedSpinner } from '../../../components/NamedSpinner';
import { Pressable } from '../../../components/Pressable';
import { Text } from '../../../components/Text';
import { keptPhotos } from '../../../device/keptPhotos';
import { useTheme } from '../../../theme/useTheme';
import { PICTURE } from './ImageUrlMessage';

/**
 * Tells three states apart. During the search there is neither a picture nor a missing photo; a
 * uri gives the picture; an answer without a uri means missing. A lookup that fails changes
 * nothing, so the photo isn't called missing and can still be sent again.
 */
function useKeptPhoto(name = '') {
  // The empty name equals that of a photo without a uri, which therefore counts as missing from
  // the first render, with no lookup.
  const [found, setFound] = useState<{ name: string; uri?: string }>({ name: '' });
  useEffect(() => {
    // Set once the name changes or the component goes, so that a slow answer for the old name
    // can't replace that for the new one.
    let isGone = false;
    if (name)
      keptPhotos.find(name).then(
        (uri) => !isGone && setFound({ name, uri }),
        () => {},
      );
    return () => {
      isGone = true;
    };
  }, [name]);
  // When the name changes from "a" to "b", the state still holds the answer for "a" during that
  // render. The comparison keeps it from being shown for "b".
  const isLookedFor = found.name !== name;
  return { shown: isLookedFor ? undefined : found.uri, isMissing: !isLookedFor && !found.uri };
}

type Props = PropsWithChildren<{
  /** As the phone keeps it. */
  uri?: string;
  isRefused: boolean;
  sendAgain: () => void;
  remove: () => void;
}>;

function Way({ label, words, onPress }: { label: string; words: string; onPress: () => void }) {
  const { GUTTER } = useTheme().LAYOUT;
  return (
    <Pressable label={label} alignSelf="center" onPress={onPress}>
      <FlexView background="BLACK_75" gutterX={1} gapX={0.5} borderRadius={GUTTER}>
        <Text renderAs="body2" color="WHITE" align="center">
          {words}
        </Text>
      </FlexView>
    </Pressable>
  );
}

/** A photo on its way, and what goes with it. A refused one can be removed, or sent again as long as the phone has it. */
export function WaitingPhoto({ uri, isRefused, sendAgain, remove, children }: Props) {
  const { GUTTER } = useTheme().LAYOUT;
  const { shown, isMissing } = useKeptPhoto(uri);
  // The row goes first and doesn't wait for the phone's copy: if forgetting that fails, the row is
  // gone all the same.
  const forget = () => {
    remove();
    if (uri) keptPhotos.forget(uri).catch(() => {});
  };
  return (
    <FlexView background="GREEN_1" borderRadius={0.5 * GUTTER} style={styles.box}>
      <View>
        {shown ? (
          <Image source={{ uri: shown }} width={PICTURE} height={PICTURE} blurRadius={30} alt="" />
        ) : (
          <FlexView background="GREY_1" width={PICTURE} height={PICTURE} />
        )}
        <View style={[styles.over, { gap: GUTTER }]}>
          {isRefused ? (
            <>
              {!isMissing && <Way label="Send Photo Again" words={'Not sent\nTap to send again'} onPress={sendAgain} />}
              <Way
                label="Remove Photo"
                words={isMissing ? 'Not sent\nPhoto not found\nTap to remove' : 'Tap to remove'}
                onPress={forget}
              />
            </>
          ) : (
            <NamedSpinner name="Sending" />
          )}
        </View>
      </View>
      {children}
    </FlexView>
  );
}

const styles = StyleSheet.create({
  box: { alignSelf: 'flex-end', overflow: 'hidden' },
  over: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
});
