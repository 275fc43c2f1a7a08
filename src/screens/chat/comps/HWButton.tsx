/*
 * Draws the round homework button and, as long as no help has been requested, a tag over its
 * corner. It holds no state: the flag and the handler come from outside, and the parent's id goes
 * to analytics alone.
 */
import { StyleSheet, View } from 'react-native';
import { FlexView } from '../../../components/FlexView';
import { Pressable } from '../../../components/Pressable';
import { useTheme } from '../../../theme/useTheme';
import { buttonLabels } from '../../../utils/chat/vocabulary';
import { HomeworkIcon } from './HomeworkIcon';
import { NewShimmerButton } from './NewShimmerButton';

type Props = { hwHelpRequestedAlready: boolean; handleHWHelpButtonPress: () => void; parentId: string };

export function HWButton({ hwHelpRequestedAlready, handleHWHelpButtonPress, parentId }: Props) {
  const { LAYOUT, CLRS } = useTheme();
  const { GUTTER } = LAYOUT;
  // Half of it is the radius, which makes the square a circle: a gutter of 16 gives 48 and 24.
  const size = 3 * GUTTER;
  return (
    <View>
      {!hwHelpRequestedAlready && (
        <View style={[styles.tag, { top: -1.75 * GUTTER, right: 0.25 * GUTTER }]}>
          <NewShimmerButton analyticsLabel="HW Feature New Tag" analyticsAttributes={{ parentId }} />
        </View>
      )}
      <Pressable
        label="HW Help Icon"
        aria-label="Homework help"
        analyticsLabel={buttonLabels.HW_BUTTON}
        analyticsParams={{ parentId }}
        onPress={handleHWHelpButtonPress}
      >
        <FlexView
          width={size}
          height={size}
          borderRadius={size / 2}
          background="YELLOW_4"
          style={[styles.circle, { borderColor: CLRS.BLACK }]}
        >
          <HomeworkIcon size={1} />
        </FlexView>
      </Pressable>
    </View>
  );
}

/**
 * The tag is out of the flow and lets touches through, so it neither moves the button nor swallows
 * a press.
 */
const styles = StyleSheet.create({
  tag: { position: 'absolute', zIndex: 1, pointerEvents: 'none' },
  circle: { alignItems: 'center', justifyContent: 'center', borderWidth: 1 },
});
