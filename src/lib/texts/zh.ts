/*
 * Holds the wording of the shared words in simplified Chinese, with its own terms, such as “刷新”
 * where the traditional file says “重新整理”.
 */
import type {Texts} from './en.ts';

/**
 * The last two entries share one sentence that speaks of data, not files, so it fits both places;
 * a change to one should weigh the other.
 */
export default {
  copy: '复制',
  copied: '已复制 ✓',
  clear: '清空',
  swap: '互换',
  encode: {
    label: '编码',
    inputLabel: '输入文本',
    placeholder: '输入要编码的文本…',
    heading: '编码结果',
    failure: '编码失败',
  },
  decode: {
    label: '解码',
    heading: '解码结果',
  },
  result: '结果',
  resultReady: '已显示结果',
  escape: '转义',
  unescape: '反转义',
  escapedInput: '转义后的字符串',
  liveHint: '输入时结果会自动更新。',
  blankInput: '请先输入内容',
  library: {
    loading: '正在加载…',
    failed: '工具的部分内容未能加载，请重试或刷新页面。',
    retry: '重试',
    reload: '刷新页面',
  },
  processedLocally: '纯前端处理，数据不会上传到服务器',
  staysOnDevice: '纯前端处理，数据不会上传到服务器',
} satisfies Texts;
