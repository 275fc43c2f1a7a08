import type { ComponentProps } from 'react';
import { MOBILE_MAX_LENGTH } from '../../constants/limits';
import { useTheme } from '../../theme/useTheme';
import { Col } from '../Col';
import { Row } from '../Row';
import { NumericInput } from './NumericInput';
import { SelectInput } from './SelectInput';

type Props = Omit<ComponentProps<typeof NumericInput>, 'value' | 'onChangeText'> & {
  /** The dial code without the plus. */
  country?: string;
  onCountryPress?: () => void;
  mobile?: string;
  onMobileChange?: (digits: string) => void;
};

export function MobileInput({ country, onCountryPress, mobile = '', onMobileChange, disabled, ...rest }: Props) {
  const { GUTTER } = useTheme().LAYOUT;
  return (
    <Row>
      <Col auto>
        <SelectInput
          aria-label="Country code"
          value={`+${country ?? ''}`}
          onPress={onCountryPress}
          disabled={disabled}
          paddingLeft={0.75 * GUTTER}
          paddingRight={2.25 * GUTTER}
          siblingOffset={0.75 * GUTTER}
        />
      </Col>
      <Col uniform>
        <NumericInput
          label="Mobile number"
          value={mobile}
          // Only digits count: a pasted number may hold many blanks.
          onChangeText={(digits) => onMobileChange?.(digits.slice(0, MOBILE_MAX_LENGTH))}
          disabled={disabled}
          autoComplete="tel-national"
          autoFocus
          {...rest}
        />
      </Col>
    </Row>
  );
}
