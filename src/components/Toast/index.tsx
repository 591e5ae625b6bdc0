export { toastConfig } from './toastConfig';
export { ToastHost } from './ToastHost';
export { hideToast, showToast } from '@/foundation/toast/toastState';
