import { type ComponentProps, useState } from 'react';
import { MOBILE_MAX_LENGTH } from '../../constants/limits';
import { useTheme } from '../../theme/useTheme';
import { latinDigits } from '../../utils/numbers';
import { withoutDialCode } from '../../utils/phone';
import { Col } from '../Col';
import { Row } from '../Row';
import { SelectInput } from './SelectInput';
import { TextInput } from './text-input/TextInput';

type Props = Omit<ComponentProps<typeof TextInput>, 'value' | 'onChangeText'> & {
  /** The dial code without the plus. */
  country?: string;
  onCountryPress?: () => void;
  mobile?: string;
  /** Gets the number as it goes to the service. */
  onMobileChange?: (number: string) => void;
};

export function MobileInput({ country = '', onCountryPress, mobile = '', onMobileChange, disabled, ...rest }: Props) {
  const { GUTTER } = useTheme().LAYOUT;
  const [written, setWritten] = useState(mobile);

  const change = (text: string) => {
    // Only digits count: a pasted number may hold many blanks, and the code that stands beside it already.
    const digits = latinDigits(text.replace(`+${country}`, '')).slice(0, MOBILE_MAX_LENGTH);
    setWritten(digits);
    onMobileChange?.(withoutDialCode(digits, country));
  };

  return (
    <Row>
      <Col auto>
        <SelectInput
          aria-label="Country code"
          value={`+${country}`}
          onPress={onCountryPress}
          disabled={disabled}
          paddingLeft={0.75 * GUTTER}
          paddingRight={2.25 * GUTTER}
          siblingOffset={0.75 * GUTTER}
        />
      </Col>
      <Col uniform>
        <TextInput
          label="Mobile number"
          value={withoutDialCode(written, country) === mobile ? written : mobile}
          onChangeText={change}
          willShowMessage
          keyboardType="number-pad"
          disabled={disabled}
          autoComplete="tel-national"
          // An iPhone knows whole numbers only; the country's code is taken off again.
          textContentType="telephoneNumber"
          autoFocus
          {...rest}
        />
      </Col>
    </Row>
  );
}
