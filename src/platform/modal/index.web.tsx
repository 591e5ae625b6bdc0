/** A browser stacks any number of modals. */
export { Fragment as ModalLine } from 'react';
export { Modal } from 'react-native';
