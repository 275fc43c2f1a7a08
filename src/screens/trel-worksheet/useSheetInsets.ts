import { useInsets } from '../../device/insets';
import { platform } from '../../device/platform';

/** On an iPhone the sheet reaches below the notch and each part keeps clear of it; on Android only the lower edge is theirs. */
export function useSheetInsets() {
  const insets = useInsets();
  return platform.os() === 'ios' ? insets : { top: 0, right: 0, left: 0, bottom: insets.bottom };
}
