/** The way to everything PDF. The library behind it weighs more than the rest of a page, so it comes when first needed. */
import {library} from '../../lib/library.ts';

export const PDF_TYPE = 'application/pdf';
/** What a picker offers. Some systems know a PDF only by its name. */
export const PDF_ACCEPT = `${PDF_TYPE},.pdf`;

/** In points, 1/72 inch. */
export type PageSize = {width: number; height: number};
/** In points; `x` and `y` lead from the page's lower left corner to the rectangle's. */
export type PageRectangle = PageSize & {x: number; y: number};

export const isPdfFile = ({type, name}: File) => type === PDF_TYPE || name.toLowerCase().endsWith('.pdf');

export const loadPdfLibrary = library(() => import('./documents.ts'));
