/** All that differs between the sender of the Simplified Chinese build and that of the other nine. */
import {buildLocale} from '../../../lib/locales.ts';

type Edition = {
  sample: {name: string; content: string};
  /** Where it is set, the picker's changing caption names the file input; otherwise that has a fixed name. */
  captionId?: string;
  limitId: string;
  canvasRole?: 'img';
};

const international: Edition = {
  sample: {name: 'optical-sample.txt', content: 'This sample file was sent using a screen and a camera.\n'},
  limitId: 'optical-file-limit',
  canvasRole: 'img',
};

const chinese: Edition = {
  sample: {name: '光传示例.txt', content: '这份示例文件通过屏幕和摄像头传输。\n'},
  captionId: 'optical-upload-label',
  limitId: 'optical-upload-hint',
};

export const edition = buildLocale === 'zh' ? chinese : international;
