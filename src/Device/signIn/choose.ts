/** Asks in a small window of the page, as the system does on phones; `null` when it is closed. */
export function choose<T>(title: string, choices: Record<string, T>): Promise<T | null> {
  return new Promise((resolve) => {
    const dialog = document.createElement('dialog');
    dialog.setAttribute('aria-label', title);
    const heading = document.createElement('p');
    heading.textContent = title;
    dialog.append(heading);

    for (const [label, choice] of Object.entries(choices)) {
      const button = document.createElement('button');
      button.textContent = label;
      button.style.cssText = 'display: block; width: 100%; margin-top: 8px; padding: 8px';
      button.onclick = () => {
        resolve(choice);
        dialog.close();
      };
      dialog.append(button);
    }

    dialog.onclose = () => {
      resolve(null);
      dialog.remove();
    };
    document.body.append(dialog);
    dialog.showModal();
  });
}
