import type { IsRefused } from './types';

export const isRefused: IsRefused = async (name) =>
  (await navigator.permissions.query({ name: name as PermissionName })).state === 'denied';
