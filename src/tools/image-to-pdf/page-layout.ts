/** Where an image stands on its page. Images are measured in pixels, everything else in points. */
import type {PageRectangle, PageSize} from '../../files/pdf/pdf.ts';
import type {Size} from '../../lib/canvas.ts';

export type PageSettings = {pageSize: 'a4' | 'original'; margin: number};
export type PageLayout = {page: PageSize; place: PageRectangle};

const A4 = {short: 595.28, long: 841.89};
/** 96 pixels an inch, as on a screen. */
const POINTS_PER_PIXEL = 0.75;
/** ISO 32000-1, C.2: readers need not show a longer page. */
const MAX_PAGE_SIDE = 14_400;

/** Centred, and as large as the margin allows: a small image is enlarged. */
export function layOutPage(image: Size, {pageSize, margin}: PageSettings): PageLayout {
  const page = pageSize === 'a4' ? a4PageFor(image) : ownPageFor(image);
  const room = (side: number) => Math.max(1, side - 2 * margin);
  const scale = Math.min(room(page.width) / image.width, room(page.height) / image.height);
  const [width, height] = [image.width * scale, image.height * scale];
  return {page, place: {x: (page.width - width) / 2, y: (page.height - height) / 2, width, height}};
}

const a4PageFor = ({width, height}: Size) =>
  width > height ? {width: A4.long, height: A4.short} : {width: A4.short, height: A4.long};

function ownPageFor({width, height}: Size) {
  const scale = Math.min(POINTS_PER_PIXEL, MAX_PAGE_SIDE / Math.max(width, height));
  return {width: width * scale, height: height * scale};
}
