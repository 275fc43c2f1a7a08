import type { ComponentType } from 'react';
import { Modal, type ModalOptions, type ModalProps } from './view';

/** Makes a route of the root stack out of a card's content. */
export function withModal<Props extends Partial<ModalProps>>(Component: ComponentType<Props>, options?: ModalOptions) {
  return function WithModal(props: Omit<ModalProps, 'closeModal'>) {
    return <Modal Component={Component as ComponentType<ModalProps>} {...options} {...props} />;
  };
}
