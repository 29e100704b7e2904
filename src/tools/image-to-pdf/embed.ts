export {ImageToPdfForm} from './ImageToPdfForm.tsx';
