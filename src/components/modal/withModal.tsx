import type { ComponentType, FunctionComponent } from 'react';
import { Modal, type ModalOptions, type ModalProps } from './view';

/** Makes a route of the root stack out of a card's content. */
export function withModal<Props extends object>(
  Component: ComponentType<Props>,
  options?: ModalOptions,
): FunctionComponent<Omit<Props, 'closeModal'>> {
  const Content = Component as unknown as ComponentType<ModalProps>;
  return function WithModal(props) {
    return <Modal Component={Content} {...options} {...(props as unknown as ModalProps)} />;
  };
}
