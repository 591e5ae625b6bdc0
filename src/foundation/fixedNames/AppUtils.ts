export { displayServerError } from '../api/displayServerError';
export { rateApp } from '../appStore/rateApp';
