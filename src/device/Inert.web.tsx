import { useLayoutEffect, useRef } from 'react';
import type { InertProps } from './Inert.types';

export function Inert({ inert, children }: InertProps) {
  const box = useRef<HTMLDivElement>(null);
  // The browser takes the focus away for good: who came by the keyboard would start over at the top.
  useLayoutEffect(() => {
    const [own, held] = [box.current, document.activeElement];
    if (!inert || !own?.contains(held) || !(held instanceof HTMLElement)) return;
    return () => {
      if (!own.contains(document.activeElement)) held.focus({ preventScroll: true });
    };
  }, [inert]);
  return (
    <div ref={box} inert={inert} style={{ display: 'flex', flexDirection: 'column', flex: 1, minHeight: 0 }}>
      {children}
    </div>
  );
}
