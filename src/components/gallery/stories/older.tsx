/*
 * Shows the components of the older folder, from text and cards to columns, a list and a loader.
 * Text, FlexView, List and Separator share their names with newer components, so the import path
 * decides which one a story is about.
 */
import { FONT, type FontSizeName } from '../../../theme/fonts';
import { useTheme } from '../../../theme/useTheme';
import { Card } from '../../older/Card';
import { Col } from '../../older/Col';
import { DotLoader } from '../../older/DotLoader';
import { FlexView } from '../../older/FlexView';
import { List } from '../../older/List';
import { Row } from '../../older/Row';
import { Separator } from '../../older/Separator';
import { Text } from '../../older/Text';
import { Touchable } from '../../older/Touchable';
import type { Story } from '../story';

/**
 * Read from FONT once, when the module loads, and not through the theme hook; the cast restores
 * the key type that Object.keys drops.
 */
const SIZES = Object.keys(FONT.SIZES) as FontSizeName[];
const CHILDREN = [
  { id: 1, name: 'Asha' },
  { id: 2, name: 'Ben' },
  { id: 3, name: 'Cleo' },
];

export const stories: Story[] = [
  {
    name: 'Older Text',
    Example: () => (
      <>
        {SIZES.map((size) => (
          <Text key={size} size={size}>
            {size}
          </Text>
        ))}
        <Text font="quicksand" weight="bold" renderAs="primary">
          Quicksand, bold, primary
        </Text>
        <Text
          font="usans"
          color={useTheme().COLORS.HEART}
          shadow={{ color: 'gray', offsetX: 1, offsetY: 1, radius: 2 }}
        >
          With a shadow
        </Text>
      </>
    ),
  },
  {
    name: 'Older Card, Row, Col and List',
    // The first column is uniform and the second autoRight, which sets the name against the action
    // in each row. Touchable has no press handler, as only the layout matters.
    Example: () => (
      <Card gap={8} gutter>
        <List
          data={CHILDREN}
          ItemSeparatorComponent={Separator}
          renderItem={({ item }) => (
            <Row>
              <Col uniform gap={8}>
                <Text>{item.name}</Text>
              </Col>
              <Col autoRight gap={8}>
                <Touchable label="Open">
                  <Text renderAs="primary">Open</Text>
                </Touchable>
              </Col>
            </Row>
          )}
        />
      </Card>
    ),
  },
  {
    name: 'Older Card with two round corners',
    // A bare gap means true, where the card above passes 8, so both forms are in use. The radius
    // is given corner by corner: 12 for the upper two, 0 for the lower two.
    Example: () => (
      <Card gutter gap borderRadius={{ topLeft: 12, topRight: 12, bottomLeft: 0, bottomRight: 0 }}>
        <Text>Round above, square below</Text>
      </Card>
    ),
  },
  {
    name: 'DotLoader',
    Example: () => (
      <FlexView alignItems="center">
        <DotLoader color="red" />
      </FlexView>
    ),
  },
];
