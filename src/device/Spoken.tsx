import { useEffect, useRef } from 'react';
import { View, type ViewProps } from 'react-native';
import { accessibility } from './accessibility';
import { platform } from './platform';

type Props = ViewProps & {
  /** What has come up or changed in here, in words. */
  says?: string;
};

/**
 * A screen reader says what changes in here, wherever it is. It stands before there is something to say: what comes
 * together with its words is passed over. iPhones watch no views, so they are told. Android watches those that exist: one
 * that only lays others out would collapse.
 */
export function Spoken({ says, ...rest }: Props) {
  const known = useRef(says);
  useEffect(() => {
    if (known.current === says) return;
    known.current = says;
    if (says && platform.os() === 'ios') accessibility.announce(says);
  }, [says]);
  return <View aria-live="polite" collapsable={false} {...rest} />;
}
