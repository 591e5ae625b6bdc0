/*
 * Sorts a chat file by its content type: `video/mp4` gives 'video', `application/pdf` or no type
 * gives 'file'.
 */
import type { ChatFile } from '@/records';

export const kindOf = ({ contentType }: ChatFile) =>
  (['image', 'video'] as const).find((kind) => contentType?.startsWith(kind)) ?? 'file';
