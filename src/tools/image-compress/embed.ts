export {ImageCompressionWorkspace} from './ImageCompressionWorkspace.tsx';
