/**
 * Without the entry's or the frame's script a delivered page would look alive and do nothing, and none of the app's
 * code is there to say so. So each page ends with these few lines of its own.
 */
import {renderToStaticMarkup} from 'react-dom/server';
import {forgetFailedScripts} from '../lib/fresh-document.ts';
import {AppErrorScreen} from '../shell/AppErrorScreen.tsx';

const screen = JSON.stringify(renderToStaticMarkup(<AppErrorScreen reset={() => {}} />));

/** A module's element also fails for what the module imports. The button does as `reloadPage` does. */
export const startFailureScript = `<script>
document.querySelector('script[type=module]').onerror = () => {
  const main = document.querySelector('main');
  main.innerHTML = ${screen};
  main.querySelector('button').onclick = () => (${forgetFailedScripts})().then(() => location.reload(), () => {});
};
</script>`;
