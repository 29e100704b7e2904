export {VokQrForm} from './VokQrForm.tsx';
