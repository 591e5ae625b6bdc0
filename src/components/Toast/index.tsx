export { toastConfig } from './toastConfig';
export { ToastHost } from './ToastHost';
export { hideToast, showToast, type ToastType } from '@/foundation/toast/toastState';
