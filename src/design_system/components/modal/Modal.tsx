import { ModalLayer, type ModalLayerProps } from './ModalLayer';

interface Props extends ModalLayerProps {
  isVisible: boolean;
}

/** A sheet for a question or a short notice, over the screen that draws it. That screen shows and hides it. */
export const Modal = ({ isVisible, ...layer }: Props) => (isVisible ? <ModalLayer {...layer} /> : null);
