/** The local back end's page stands in for Google's own. */
const CHOOSER = '/site/google-accounts';

/** Lets the customer choose a Google account. Gives its ID token, or nothing when she changed her mind. */
export function signInWithGoogle(): Promise<string | undefined> {
  return new Promise((resolve) => {
    const dialog = document.createElement('dialog');
    const page = document.createElement('iframe');
    Object.assign(dialog.style, { padding: '0', border: '0', borderRadius: '16px', overflow: 'hidden' });
    Object.assign(page.style, {
      display: 'block',
      border: '0',
      width: '320px',
      height: '440px',
      maxWidth: '90vw',
    });
    page.title = 'Sign in with Google';
    page.src = CHOOSER;

    const receive = ({ source, data }: MessageEvent) => {
      if (source === page.contentWindow) finish(data.idToken);
    };
    const finish = (idToken?: string) => {
      window.removeEventListener('message', receive);
      dialog.remove();
      resolve(idToken);
    };
    window.addEventListener('message', receive);
    // By the Escape key, or a press beside the page.
    dialog.addEventListener('close', () => finish());
    dialog.addEventListener('click', () => finish());

    dialog.append(page);
    document.body.append(dialog);
    dialog.showModal();
  });
}
