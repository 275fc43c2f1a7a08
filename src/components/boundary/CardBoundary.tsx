import { type PropsWithChildren, use } from 'react';
import { useTheme } from '../../theme/useTheme';
import { FlexView } from '../FlexView';
import { Text } from '../Text';
import { TextButton } from '../TextButton';
import { Boundary } from './Boundary';
import { ReadAnew } from './readAnew';

/** Around each card of a feed or a list: an odd record costs that card alone. */
export function CardBoundary({ children }: PropsWithChildren) {
  const readAnew = use(ReadAnew);
  const renderFailure = (retry: () => void) => {
    const refresh = () => {
      retry();
      // Most cards are handed their record by the screen.
      readAnew();
    };
    return <BrokenCard onRefresh={refresh} />;
  };
  return <Boundary renderFailure={renderFailure}>{children}</Boundary>;
}

function BrokenCard({ onRefresh }: { onRefresh: () => void }) {
  const { GUTTER } = useTheme().LAYOUT;
  return (
    <FlexView background="GREY_1" borderRadius={GUTTER / 2} gutterX={1} gapX={1} alignItems="center">
      <Text renderAs="body2" align="center">
        Looks like there’s something wrong.
      </Text>
      <TextButton label="Retry" size="small" alignSelf="center" onPress={onRefresh} />
    </FlexView>
  );
}
