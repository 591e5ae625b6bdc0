import { Modal as BrowserModal, type ModalProps } from 'react-native';

/** A browser stacks any number of modals. */
export { Fragment as ModalLine } from 'react';

/** The browser's modal gives the role to the one on top alone, and calls those below it modal all the same. */
const ROLE = { accessibilityRole: 'dialog' } as object;

export const Modal = (props: ModalProps) => <BrowserModal {...ROLE} {...props} />;
