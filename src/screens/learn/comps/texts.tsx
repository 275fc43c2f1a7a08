/*
 * Gives section headings and leads their common text style; the caller's props are spread last, so
 * they can override any default, such as align or lineHeight.
 */
import type { ComponentProps } from 'react';
import { Text } from '../../../components/older/Text';
import { useTheme } from '../../../theme/useTheme';

type Props = ComponentProps<typeof Text>;

/** Above a section. */
export function Heading(props: Props) {
  const { GUTTER } = useTheme().LAYOUT;
  return <Text size="large" weight="bold" lineHeight={1.75 * GUTTER} align="center" role="heading" {...props} />;
}

/** What a section is about, below its heading. */
export function Lead(props: Props) {
  const { GUTTER } = useTheme().LAYOUT;
  return <Text renderAs="light" lineHeight={1.25 * GUTTER} align="center" {...props} />;
}
