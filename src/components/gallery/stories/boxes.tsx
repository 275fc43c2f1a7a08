/*
 * Gallery examples of the boxes that arrange other components. The labels say what should be seen,
 * so a wrong layout can be told by comparing the words with the picture.
 */
import { AbsoluteFlexView } from '../../AbsoluteFlexView';
import { Col } from '../../Col';
import { DelayedRenderer } from '../../DelayedRenderer';
import { FlexView } from '../../FlexView';
import { Row } from '../../Row';
import { Separator } from '../../Separator';
import { Text } from '../../Text';
import type { Story } from '../story';

const Label = ({ children }: { children: string }) => <Text renderAs="body3">{children}</Text>;

/**
 * `GalleryPage` selects by the beginning of `name` and also uses it as key and test id, so
 * renaming a story changes how it is found.
 */
export const stories: Story[] = [
  {
    name: 'FlexView',
    // The small box gives its width as a string and its height as a number, so both forms of size
    // are exercised.
    Example: () => (
      <FlexView background="BLUE_1" gutterX={1} gapX={0.5} borderRadius={8}>
        <Label>one gutter aside, half a gutter above and below</Label>
        <AbsoluteFlexView top={4} right={4} width="12" height={12} borderRadius={6} background="ORANGE_4" />
      </FlexView>
    ),
  },
  {
    name: 'Row and Col',
    // Two `uniform` columns stand beside an `auto` one; the backgrounds make their widths visible.
    Example: () => (
      <Row>
        <Col uniform>
          <FlexView background="GREEN_2">
            <Label>share</Label>
          </FlexView>
        </Col>
        <Col uniform>
          <FlexView background="GREEN_2">
            <Label>share</Label>
          </FlexView>
        </Col>
        <Col auto>
          <FlexView background="PURPLE_2">
            <Label>own width</Label>
          </FlexView>
        </Col>
      </Row>
    ),
  },
  {
    name: 'Row with a column at its end',
    // Neither column has a background, so the position of the words shows the effect of
    // `autoRight`.
    Example: () => (
      <Row reverse={false} alignItems="center">
        <Col>
          <Label>first</Label>
        </Col>
        <Col autoRight>
          <Label>last</Label>
        </Col>
      </Row>
    ),
  },
  {
    name: 'Separator',
    // The first relies on the default size, the second sets height, width and colour itself.
    Example: () => (
      <>
        <Separator color="GREY_3" />
        <Separator heightX={0.5} widthX={2} color="RED" />
      </>
    ),
  },
  {
    name: 'DelayedRenderer',
    // The fixed height holds the room before the delayed label arrives, so the stories below don't
    // jump. The second label is there to stay unseen: if it shows, `completed` no longer holds its
    // child back.
    Example: () => (
      <FlexView height={20}>
        <DelayedRenderer>
          <Label>came after 300 ms</Label>
        </DelayedRenderer>
        <DelayedRenderer completed>
          <Label>never comes</Label>
        </DelayedRenderer>
      </FlexView>
    ),
  },
];
