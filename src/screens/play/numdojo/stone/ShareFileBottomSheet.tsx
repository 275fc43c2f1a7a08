/*
 * Makes a picture of a stone's card and passes it on for sharing. Shareout is drawn unseen and
 * reports when it is complete; then the card is captured, the loader may finish, and its end
 * closes the sheet, leaves the route and shares the file. If the address is missing, the stone's
 * image doesn't load or the capture fails, the sheet closes and nothing is shared.
 */
import { type ComponentRef, useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { BottomSheetProps } from '../../../../components/bottom-sheet/BottomSheet';
import { withBottomSheet } from '../../../../components/bottom-sheet/withBottomSheet';
import { Loader } from '../../../../components/older/widgets/Loader';
import { capture } from '../../../../device/capture';
import { useCloseRoute } from '../../../../hooks/openRoute';
import { useSameHandler } from '../../../../hooks/useSameHandler';
import type { SHARE_FILE_BOTTOM_SHEET } from '../../../../routes';
import { Shareout } from './Shareout';
import { report, shareStone } from './shareStone';

/** Seen while the picture of a won stone is made; it is gone before the picture is shared. */
function ShareFile({ route, closeBottomSheet }: BottomSheetProps<typeof SHARE_FILE_BOTTOM_SHEET>) {
  const { badge, message, medium } = route.params;
  // DISABLE_MASK is read as a colour here: it goes to Shareout, which puts a # before it.
  const { badge_image_url: url = '', category_name: category, DISABLE_MASK: color } = badge;
  const card = useRef<ComponentRef<typeof View>>(null);
  // A ref is enough, because nothing drawn depends on the file; the render comes from setTaken.
  const file = useRef('');
  const [isTaken, setTaken] = useState(false);
  const closeRoute = useCloseRoute();

  const giveUp = useSameHandler(() => closeBottomSheet());
  const takePicture = useSameHandler(() => {
    capture(card).then(
      (uri) => {
        // Stored before isTaken changes, since that lets the loader finish and call send, which
        // reads the file.
        file.current = uri;
        setTaken(true);
      },
      (error) => {
        report('Stone card not captured')(error);
        giveUp();
      },
    );
  });
  const send = useSameHandler(() =>
    closeBottomSheet(() => {
      // Runs in the callback of closeBottomSheet, so the route and the share dialog have to wait
      // for the sheet.
      closeRoute();
      shareStone(file.current, medium);
    }),
  );

  // Without an address there is nothing to wait for, so this doesn't rely on the image to report
  // an error.
  useEffect(() => {
    if (!url) giveUp();
  }, [url, giveUp]);

  return (
    <View style={styles.sheet}>
      <Loader message="Preparing..." finishLoading={isTaken} onLoadingComplete={send} />
      <View style={styles.unseen} aria-hidden>
        <View ref={card} collapsable={false}>
          <Shareout {...{ url, color, category, message }} onLoad={takePicture} onError={giveUp} />
        </View>
      </View>
    </View>
  );
}

/**
 * The card is transparent rather than left out, because it must be laid out to be captured. Its
 * collapsable={false} keeps Android from dropping the plain view that the ref points to.
 */
const styles = StyleSheet.create({
  sheet: { paddingVertical: 40 },
  unseen: { position: 'absolute', top: 0, left: 0, opacity: 0, pointerEvents: 'none' },
});

export const ShareFileBottomSheet = withBottomSheet(ShareFile);
