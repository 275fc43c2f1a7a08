/*
 * Shows a tilted tag and reports it to analytics when it is mounted; drawing it again reports
 * nothing.
 */
import { useEffect, useEffectEvent } from 'react';
import { trackEvent } from '../../../analytics';
import { ShimmerTag } from '../../../components/ShimmerTag';
import { useTheme } from '../../../theme/useTheme';

type Props = { analyticsLabel: string; analyticsAttributes: object };

/** Marks what nobody has tried yet, and tells each time that it was shown. */
export function NewShimmerButton({ analyticsLabel, analyticsAttributes }: Props) {
  const { GUTTER } = useTheme().LAYOUT;
  // As an effect event it reads the latest props without being a dependency, so the effect can
  // keep its empty list.
  const tell = useEffectEvent(() => trackEvent(analyticsLabel, { ...analyticsAttributes }));
  useEffect(() => tell(), []);
  return (
    <ShimmerTag
      text="NEW"
      renderAs="eyebrow2"
      delay={500}
      background="YELLOW_2"
      tagBorderRadius={GUTTER / 4}
      tiltedAngle={30}
    />
  );
}
