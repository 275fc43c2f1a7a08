import type { InertProps } from './Inert.types';

export function Inert({ inert, children }: InertProps) {
  return (
    <div inert={inert} style={{ display: 'flex', flexDirection: 'column', flex: 1, minHeight: 0 }}>
      {children}
    </div>
  );
}
