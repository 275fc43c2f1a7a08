/*
 * Draws the detail modals of elements and chips with one shared body: picture and glow, name, a
 * row of figures, pills of properties and cool facts. Element first works out a subtitle and a
 * theme column from its metaInfo, while Chip passes its route parameters straight on. Figures,
 * facts and subtitle are left out when their data is missing, so both kinds fit the same layout.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { ModalContainer } from '../../../components/modal/ModalContainer';
import type { ModalProps } from '../../../components/modal/view';
import { withModal } from '../../../components/modal/withModal';
import { RemoteImage } from '../../../components/RemoteImage';
import { Text } from '../../../components/Text';
import type { CHIP_DETAIL_MODAL, ELEMENT_DETAIL_MODAL } from '../../../routes';
import type { ElementReward } from '../../../store/resources/records/rewards';
import { useTheme } from '../../../theme/useTheme';
import { BulletImage, BulletPoint } from './BulletPoint';
import { OverGlow } from './OverGlow';
import { Power } from './Power';

/**
 * The themeColumn comes ready made, so the body needs to know nothing about how an element shows
 * its theme; it only adds the dividing rule before it.
 */
type Props = { metaInfo: ElementReward['meta']; count: number; subTitle?: string; themeColumn?: ReactNode };

/** What a won element or chip is, and what it can. */
function RewardDetail({ metaInfo, count, subTitle, themeColumn }: Props) {
  const { LAYOUT, CLRS } = useTheme();
  // With a gutter of 16, space is 16, or 8 on a screen lower than 600. The side padding then goes
  // from 24 to 16.
  const { GUTTER, DEVICE_HEIGHT } = LAYOUT;
  // On a short phone the card leaves room for the glow above it.
  const space = (DEVICE_HEIGHT < 600 ? 0.5 : 1) * GUTTER;
  // Missing lists become empty ones, so the map and length calls below need no checks of their
  // own.
  const { display_name, reward_url, theme, content = [], cool_facts = [] } = metaInfo;
  // One element used in up to two places; React allows this because an element only describes what
  // to draw.
  const rule = <View style={{ width: 1, height: 2 * GUTTER, backgroundColor: CLRS.GREY_2 }} />;
  // The height is fixed but the width is only a minimum, so one digit sits in a square and a
  // longer count widens it.
  const counter = { minWidth: 1.5 * GUTTER, height: 1.5 * GUTTER, borderRadius: GUTTER / 2 };
  // The radius is half the height, which makes the ends fully round: 200 by 40 with a radius of 20
  // for a gutter of 16. The width is fixed too, so a long value is cut to one line and doesn't
  // stretch its pill.
  const pill = { width: 12.5 * GUTTER, height: 2.5 * GUTTER, borderRadius: 1.25 * GUTTER };
  return (
    <OverGlow url={reward_url}>
      <ModalContainer
        scrolls
        style={{ paddingTop: 3.75 * GUTTER, paddingHorizontal: GUTTER / 2 + space, paddingBottom: 1.5 * space }}
      >
        <Text renderAs="h3" align="center" role="heading">
          {display_name}
        </Text>
        {subTitle && (
          <Text renderAs="body3" align="center">
            {subTitle}
          </Text>
        )}
        <View style={[styles.row, { marginVertical: space, gap: GUTTER }]}>
          <Stat label="Count">
            <View style={[styles.middle, counter, { backgroundColor: theme.hex, paddingHorizontal: GUTTER / 4 }]}>
              <Text renderAs="cta2">{count}</Text>
            </View>
          </Stat>
          {theme.total_power !== undefined && (
            <>
              {rule}
              <Stat label="Power">
                <Power power={theme.power} total={theme.total_power} />
              </Stat>
            </>
          )}
          {themeColumn && (
            <>
              {rule}
              {themeColumn}
            </>
          )}
        </View>
        <View style={[styles.middle, { gap: GUTTER / 2 }]}>
          {content.map(({ key, val }) => (
            <View key={key} style={[styles.middle, pill, { backgroundColor: theme.hex_lighter }]}>
              <Text renderAs="eyebrow2" numberOfLines={1}>
                <Text renderAs="eyebrow2" color="BLACK_75">{`${key} :`}</Text>
                {`\u00a0${val ?? ''}`}
              </Text>
            </View>
          ))}
        </View>
        {cool_facts.length > 0 && (
          <View style={[styles.middle, { marginTop: space, marginBottom: space / 2, gap: GUTTER / 4 }]}>
            <Text renderAs="eyebrow2" opacity={0.75}>
              COOL FACTS
            </Text>
            <View style={{ width: 2.5 * GUTTER, height: 1, backgroundColor: theme.hex_light }} />
          </View>
        )}
        <View style={styles.middle}>
          <BulletPoint
            points={cool_facts}
            icon={<BulletImage width={GUTTER} />}
            iconHeight={GUTTER}
            textRenderAs="body2"
          />
        </View>
      </ModalContainer>
    </OverGlow>
  );
}

/**
 * A figure with its caption below. The minimum height of the value box keeps the captions of
 * neighbouring columns level when one value is lower than the others or missing, and flexGrow
 * shares out the spare width of the row.
 */
function Stat({ label, children }: { label: string; children: ReactNode }) {
  const { GUTTER } = useTheme().LAYOUT;
  return (
    <View style={[styles.middle, styles.stat, { gap: GUTTER / 4 }]}>
      <View style={[styles.value, { minHeight: 1.5 * GUTTER }]}>{children}</View>
      <Text renderAs="eyebrow2" opacity={0.75} numberOfLines={1}>
        {label}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  middle: { alignItems: 'center', justifyContent: 'center' },
  stat: { flexGrow: 1 },
  value: { justifyContent: 'center' },
});

function Element({ route }: ModalProps<typeof ELEMENT_DETAIL_MODAL>) {
  const { metaInfo, count } = route.params;
  // The default keeps the label a string when a theme has a picture but no type.
  const { theme_image_url, theme_type = '' } = metaInfo.theme;
  // Equal to the minimum height of the value box in Stat, so the picture fills it exactly.
  const size = 1.5 * useTheme().LAYOUT.GUTTER;
  const picture = theme_image_url && <RemoteImage url={theme_image_url} width={size} height={size} alt="" />;
  // A picture or a type is enough for the column. With a type alone the value box stays empty
  // above the caption; with neither, the value is falsy and RewardDetail leaves out the column
  // together with its rule.
  const hasTheme = picture || theme_type;
  return (
    <RewardDetail
      metaInfo={metaInfo}
      count={count}
      subTitle={metaInfo.sub_title}
      themeColumn={hasTheme && <Stat label={theme_type}>{picture}</Stat>}
    />
  );
}

/**
 * The parameters are spread as they are, so their names must stay those of RewardDetail's props.
 */
const Chip = ({ route }: ModalProps<typeof CHIP_DETAIL_MODAL>) => <RewardDetail {...route.params} />;

export const ElementDetailModal = withModal(Element, { closeButton: true });
export const ChipDetailModal = withModal(Chip, { closeButton: true });
