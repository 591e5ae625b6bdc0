/*
 * Renders one HTML page with a frame per demo account. Each frame loads the app with the account's
 * role in the query, and its caption shows the phone number and password to sign in with.
 */
import { demoAccounts, SMS_CODE } from '../backend/demoAccounts';

/**
 * Groups the digits of a Libyan number: +218912345678 becomes "+218 91 234 5678". A number that
 * does not match comes back unchanged.
 */
export const spaced = (phone: string) => phone.replace(/(\+218)(\d\d)(\d{3})/, '$1 $2 $3 ');

/** The page that `npm start` opens: a phone for each demo account, side by side. */
export function phonesPage(appAddress: string) {
  const phones = Object.entries(demoAccounts).map(([role, { phone, password }]) => {
    const address = `${appAddress}?phone=${role}`;
    return `
      <figure>
        <iframe title="The ${role}'s phone" src="${address}" allow="camera; microphone; autoplay; clipboard-write"></iframe>
        <figcaption>
          <a href="${address}" target="_blank">The ${role}</a>: <code>${spaced(phone)}</code> <code>${password}</code>
        </figcaption>
      </figure>`;
  });

  // The style sets user-select to all on each code element, so that one click selects a whole
  // number, password or SMS code for copying.
  return `<!doctype html>
    <html lang="en">
    <meta charset="utf-8">
    <title>Vireta</title>
    <style>
      body { margin: 16px; background: #e9edf2; color: #1c2733; font: 15px/1.5 system-ui, sans-serif; text-align: center; }
      main { display: flex; flex-wrap: wrap; justify-content: center; gap: 16px 48px; }
      figure, p { margin: 0; }
      iframe { display: block; width: 390px; height: clamp(568px, 100vh - 120px, 844px); border: 6px solid; border-radius: 20px; background: white; }
      figcaption { margin: 8px 0; }
      code { padding: 2px 6px; border-radius: 4px; background: white; user-select: all; }
    </style>
    <main>${phones.join('')}</main>
    <p>The code of every SMS is <code>${SMS_CODE}</code></p>`;
}
