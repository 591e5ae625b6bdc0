export { AllNotificationReducer } from './notifications';
