/** Takes the delivered page over on the device. */
import './every-page.css';
import {hydrateRoot} from 'react-dom/client';
import {AppShell} from '../shell/AppShell.tsx';
import {loadView, Router} from './router.tsx';

// The page says which route it shows: the address may have moved on since, or have been answered by the not-found page.
const root = document.getElementById('root')!;
const first = await loadView(root.dataset.route!);
hydrateRoot(root, <Router first={first} frame={AppShell} />);
