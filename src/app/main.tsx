/** Takes the delivered page over on the device. */
import './every-page.css';
import {createRoot, hydrateRoot} from 'react-dom/client';
import {noteLift} from '../lib/repeated-tap.ts';
import {failedPage, Router} from './router.tsx';
import {tryLoadPage} from './routes.ts';

addEventListener('pointerup', noteLift, true);

// The page says which route it shows: the address may have moved on since, or have been answered by the not-found page.
const root = document.getElementById('root')!;
const path = root.dataset.route!;
const page = await tryLoadPage(path);
const app = <Router first={{path, page: page ?? failedPage, turn: 0}} />;
// Without its script the delivered screen would look alive and do nothing, so it is drawn over.
if (page) hydrateRoot(root, app);
else createRoot(root).render(app);
