import { claimedAddress } from '../../web_view/framePages';

const STYLE = `
dialog.bank { width: min(28rem, 100vw); height: min(36rem, 100vh); padding: 0; border: 0; border-radius: 1rem; color-scheme: light dark; }
dialog.bank iframe { width: 100%; height: 100%; border: 0; display: block; }
dialog.bank button { position: absolute; inset: 0.5rem 0.5rem auto auto; font: 1.5rem system-ui; border: 0; background: none; color: inherit; cursor: pointer; }
dialog.bank::backdrop { background: rgb(0 0 0 / 60%); }`;

/**
 * For browsers: shows a page of the bank over the app. Resolves to the address of the page behind it, which tells what
 * the user chose, or to nothing when they closed it.
 */
export const openBankPage = (address: string): Promise<string | null> =>
  new Promise((resolve) => {
    const dialog = document.createElement('dialog');
    dialog.className = 'bank';
    const style = document.createElement('style');
    style.textContent = STYLE;
    const frame = document.createElement('iframe');
    frame.title = 'Bank';
    frame.setAttribute('sandbox', 'allow-scripts');
    frame.src = address;
    const close = document.createElement('button');
    close.textContent = '×';
    close.ariaLabel = 'Close';
    close.onclick = () => dialog.close();

    let answer: string | null = null;
    const follow = ({ source, data }: MessageEvent) => {
      const page = source === frame.contentWindow ? claimedAddress(String(data)) : undefined;
      if (page === undefined || page === address) return;
      answer = page;
      dialog.close();
    };
    window.addEventListener('message', follow);
    dialog.onclose = () => {
      window.removeEventListener('message', follow);
      dialog.remove();
      resolve(answer);
    };

    dialog.append(style, frame, close);
    document.body.append(dialog);
    dialog.showModal();
  });
