/*
 * Tells in a bottom sheet how a study of the students was run and what came of it. The text is
 * fixed and is put together from the pieces of `ReadingSheet`, which adds the picture, the
 * scrolling and the demo bar below.
 */
import type { BottomSheetProps } from '../../../components/bottom-sheet/BottomSheet';
import { withBottomSheet } from '../../../components/bottom-sheet/withBottomSheet';
import { BRACKMOOR_CHART_COVER_IMG } from '../../../img';
import type { BRACKMOOR_BOTTOM_SHEET } from '../../../routes';
import { Paragraph, ReadingSheet, Strong, Subtitle, Title } from './ReadingSheet';

function Content({ closeBottomSheet }: BottomSheetProps<typeof BRACKMOOR_BOTTOM_SHEET>) {
  // The longer texts stand in braces as strings, because JSX would fold their line breaks into
  // spaces and drop a space at the end of a line. The space before a `Strong` has to be inside the
  // string, or the words would run together.
  return (
    <ReadingSheet image={BRACKMOOR_CHART_COVER_IMG} closeBottomSheet={closeBottomSheet}>
      <Title>Our obsession with learning outcomes</Title>
      <Paragraph marginTopX={1}>
        {
          'What counts is what a child can do afterwards. We look at it every day, after every class.\n\nBut we are not neutral. So we asked '
        }
        <Strong>Brackmoor</Strong>
        {', who check other people’s figures for a living, to compare our students with other students.'}
      </Paragraph>
      <Subtitle>How the BK study was run</Subtitle>
      <Paragraph marginTopX={0.75}>
        {
          'Brackmoor picked 8th graders at random who had learned with us for at least 6 months. Beside them sat students of grades 8 to 12 from top schools and institutions.\n\nAll of them took the maths part of the '
        }
        <Strong>SAT (Scholastic Aptitude Test)</Strong>
        {'. It is the same for everybody, and none of us wrote it.'}
      </Paragraph>
      <Subtitle>Results of the BK study</Subtitle>
      <Paragraph marginTopX={0.75}>
        The study confirmed what our students learn: they were two grades ahead of others of their age.
      </Paragraph>
    </ReadingSheet>
  );
}

/**
 * The option goes with the scroll view that `ReadingSheet` puts around the content.
 */
export const BrackmoorSheet = withBottomSheet(Content, { contentScrollable: true });
