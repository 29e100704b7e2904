export {OneTimeSecretComposer} from './OneTimeSecretComposer.tsx';
export {isOneTimeSecretAvailable} from './one-time-secret.ts';
