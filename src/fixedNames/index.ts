/** The named lists of all components. Import a component from its own file: a list knows every feature. */
export * as DoctorComponents from './DoctorComponents';
export * as ModalComponents from './ModalComponents';
export * as PatientComponents from './PatientComponents';
export * as SharedComponents from './SharedComponents';
export * as SignInComponents from './SignInComponents';
export * as WalletComponentIndex from './WalletComponentIndex';
export { MessageModal } from '@/components/MessageModal';
