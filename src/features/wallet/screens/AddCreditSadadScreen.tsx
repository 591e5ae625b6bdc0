/*
 * Joins the Sadad hook, which holds the state, to its view.
 */
import { useSadadTopUp } from '../hooks/useSadadTopUp';
import { AddCreditSadad } from './AddCreditSadad';

export const AddCreditSadadScreen = () => <AddCreditSadad {...useSadadTopUp()} />;
