import type {Texts} from './en.ts';

export default {
  description: '处理文件的日常离线工具，还能发送只可打开一次的二维码消息。',
  brandLabel: 'Quorvane首页',
  navigationLabel: '主导航',
  tabs: {
    home: '首页',
    tools: '工具',
    favorites: '收藏',
    settings: '设置',
  },
  addFavorite: '添加收藏',
  removeFavorite: '取消收藏',
  back: '返回进入工具前的页面',
  shareTool: '分享工具',
  shareThisTool: '分享同款工具',
  toolLinkCopied: '已复制工具链接',
  copyToolLink: '可手动复制工具链接',
  errorTitle: '出错了',
  errorMessage: '页面加载出现问题，请重试。',
  retry: '重新加载',
} satisfies Texts;
