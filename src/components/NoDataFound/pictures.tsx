/*
 * Fixed pairings of picture and size; the conversations picture leaves its height to
 * `Illustration`.
 */
import { Illustration } from '../Illustration';

export const NoDataFoundImage = () => <Illustration name="nothingFound" width={200} height={200} />;
export const NoRecordsImage = () => <Illustration name="noRecords" width={200} height={200} />;
export const NoConversations = () => <Illustration name="noConversations" width={240} />;
