/** Plays the page on which a Tadawul payment is completed, outside the app. */
import { html } from 'hono/html';
import { resource, type Call } from '../http/resource';
import { dinarsToCents } from '../model/money';
import { LineType, topUp } from '../model/wallet';
import { found } from '../refusals';

export const tadawulGateway = resource();

const PATH = '/ss-ecom-merchant-kit/buyForm/completeTransaction';

const tokenOf = (c: Call) => c.req.query('tempToken') ?? '';
/**
 * A missing token and an unknown one take the same way out, through `found`.
 */
const paymentOf = (c: Call) => found(c.var.state.providers.tadawulPayments.subjectOf(tokenOf(c)));

const page = (content: ReturnType<typeof html>) =>
  html`<!doctype html>
    <html lang="en">
      <meta name="viewport" content="width=device-width" />
      <title>Tadawul (stand-in)</title>
      <body style="font-family: sans-serif; text-align: center">
        <h1>Tadawul (stand-in)</h1>
        ${content}
      </body>
    </html>`;

// The form names no action, so the browser posts it to the page's own address, with `tempToken`
// still in the query. That is how the handler below finds the same payment.
tadawulGateway.get(PATH, (c) =>
  c.html(
    page(
      html`<p>${paymentOf(c).amount} LYD</p>
        <form method="post">
          <button name="choice" value="pay">Pay</button>
          <button name="choice" value="cancel">Cancel</button>
        </form>`,
    ),
  ),
);

tadawulGateway.post(PATH, async (c) => {
  const pays = new URLSearchParams(await c.req.text()).get('choice') === 'pay';
  // Read before the token is ended, as the top-up still needs the payer and the amount. Nothing is
  // awaited from here on, so no other request runs between the lookup and the end of the token.
  // Cancelling ends the token too.
  const { payer, amount } = paymentOf(c);
  c.var.state.providers.tadawulPayments.end(tokenOf(c));
  if (pays) topUp(payer, LineType.TADAWUL, dinarsToCents(amount));
  return c.html(page(html`<p>${pays ? 'Paid.' : 'Cancelled.'} You can go back to the app.</p>`));
});
