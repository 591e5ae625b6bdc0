import { Block } from '@/components/Block';

/** An empty page, to which nothing leads: withdrawals are not made in the app. */
export const Withdraw = () => <Block flex />;
