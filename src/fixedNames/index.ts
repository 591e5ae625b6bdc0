/** Import a component from its own file, not from these lists: a list loads many other components with it. */
export * as DoctorComponents from './DoctorComponents';
export * as ModalComponents from './ModalComponents';
export * as PatientComponents from './PatientComponents';
export * as SharedComponents from './SharedComponents';
export * as SignInComponents from './SignInComponents';
export * as WalletComponentIndex from './WalletComponentIndex';
export { MessageModal } from '@/components/MessageModal';
