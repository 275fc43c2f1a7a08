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

function useKeptPhoto(name = '') {
  const [found, setFound] = useState<{ name: string; uri?: string }>({ name: '' });
  useEffect(() => {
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

/** A photo on its way, and what goes with it. One that was refused can be sent again, as long as the phone has it. */
export function WaitingPhoto({ uri, isRefused, sendAgain, remove, children }: Props) {
  const { GUTTER } = useTheme().LAYOUT;
  const { shown, isMissing } = useKeptPhoto(uri);
  return (
    <FlexView background="GREEN_1" borderRadius={0.5 * GUTTER} style={styles.box}>
      <View>
        {shown ? (
          <Image source={{ uri: shown }} width={PICTURE} height={PICTURE} blurRadius={30} alt="" />
        ) : (
          <FlexView background="GREY_1" width={PICTURE} height={PICTURE} />
        )}
        <View style={styles.over}>
          {isRefused ? (
            <Pressable
              label={isMissing ? 'Remove Photo' : 'Send Photo Again'}
              alignSelf="center"
              onPress={isMissing ? remove : sendAgain}
            >
              <FlexView background="BLACK_75" gutterX={1} gapX={0.5} borderRadius={GUTTER}>
                <Text renderAs="body2" color="WHITE" align="center">
                  {isMissing ? 'Not sent\nPhoto not found\nTap to remove' : 'Not sent\nTap to send again'}
                </Text>
              </FlexView>
            </Pressable>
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
