/** Takes the delivered page over on the device. */
import '../styles/tokens.css';
import '../styles/components.css';
import {hydrateRoot} from 'react-dom/client';
import {AppShell} from '../shell/AppShell.tsx';
import {loadView, Router} from './router.tsx';

const first = await loadView(location.pathname);
hydrateRoot(document.getElementById('root')!, <Router first={first} frame={AppShell} />);
