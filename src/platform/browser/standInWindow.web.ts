const STYLES = {
  dialog:
    'width:250px;padding:20px;border:0;border-radius:12px;font:15px system-ui;box-shadow:0 4px 32px #0006',
  title: 'margin:0 0 12px;font-size:17px',
  text: 'margin:0 0 12px;line-height:1.4;white-space:pre-line;overflow-wrap:anywhere',
  choice:
    'display:block;width:100%;min-height:44px;margin-top:8px;padding:8px 12px;border:1px solid #ccc;' +
    'border-radius:8px;background:#fff;font:inherit;text-align:start;white-space:pre-line;cursor:pointer',
};

function element<Tag extends keyof HTMLElementTagNameMap>(tag: Tag, style: string, text = '') {
  const made = document.createElement(tag);
  made.style.cssText = style;
  made.textContent = text;
  return made;
}

/**
 * Shows a stand-in for the window of an outside service. It is no part of the app, so it has neither the app's look nor
 * its language. Gives the outcome that was chosen, or nothing if the window was just closed.
 */
export async function standInWindow<Outcome>(
  title: string,
  choices: [label: string, outcome: Outcome][],
  text?: string,
) {
  const dialog = Object.assign(element('dialog', STYLES.dialog), {
    dir: 'ltr',
    lang: 'en',
    ariaLabel: title,
  });
  dialog.append(element('h2', STYLES.title, title));
  if (text) dialog.append(element('p', STYLES.text, text));
  let chosen: Outcome | undefined;
  for (const [label, outcome] of choices) {
    dialog.appendChild(element('button', STYLES.choice, label)).onclick = () => {
      chosen = outcome;
      dialog.close();
    };
  }
  document.body.appendChild(dialog).showModal();
  await new Promise((resolve) => (dialog.onclose = resolve));
  dialog.remove();
  return chosen;
}
