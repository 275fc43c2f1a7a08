import { FlexView } from '../../../components/FlexView';
import { RemoteImage } from '../../../components/RemoteImage';
import { Separator } from '../../../components/Separator';
import { Text } from '../../../components/Text';
import { RAMP_IMG } from '../../../img';
import { useTheme } from '../../../theme/useTheme';
import { getScaledImageByWidth } from '../../../utils/sizes';

export function NoReports() {
  const { GUTTER } = useTheme().LAYOUT;
  return (
    <FlexView alignItems="center" gutterX={1}>
      <RemoteImage {...RAMP_IMG} {...getScaledImageByWidth(RAMP_IMG, 6.25 * GUTTER)} alt="" />
      <Separator heightX={1.675} />
      <Text renderAs="h4" align="center">
        No reports at the moment!
      </Text>
      <Separator heightX={0.5} />
      <Text renderAs="body2" align="center">
        {'But don’t you worry! We will notify\nyou once a report is generated.'}
      </Text>
    </FlexView>
  );
}
