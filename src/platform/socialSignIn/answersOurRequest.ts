import { jwtDecode } from 'jwt-decode';

/** Whether what came back from Apple's web page belongs to the request that we made, and to no other. */
export const answersOurRequest = (
  answer: { state: string; idToken: string },
  sent: { state: string; nonce: string },
) => answer.state === sent.state && jwtDecode<{ nonce?: string }>(answer.idToken).nonce === sent.nonce;
