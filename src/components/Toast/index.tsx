export { toastConfig } from './toastConfig';
export { ToastHost } from './ToastHost';
