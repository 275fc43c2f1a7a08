/*
 * Draws the bar that opens and closes a story; it keeps no state, so the caller says whether it is
 * open and what a press does.
 */
import { Col, Pressable, Row, Text } from '../../../components';
import { useTheme } from '../../../theme/useTheme';
import { Mark } from './Mark';

type Props = { title: string; open: boolean; onPress: () => void };

export const StoryHeader = ({ title, open, onPress }: Props) => (
  <Pressable label="Story Header" aria-expanded={open} onPress={onPress}>
    <Row offset={0} background="GREY_2" gutterX={0.5} gapX={0.75} alignItems="center" style={{ marginBottom: 1 }}>
      <Col>
        <Text renderAs="h6">{title}</Text>
      </Col>
      <Col autoRight>
        <Mark height={useTheme().LAYOUT.GUTTER / 2} />
      </Col>
    </Row>
  </Pressable>
);
