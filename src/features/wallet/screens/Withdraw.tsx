import { Block } from '@/components/Block';

/** Withdrawals are not made in the app. No button leads here, but a push or a banner can name this page. */
export const Withdraw = () => <Block flex />;
