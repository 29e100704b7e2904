/*
 * Words the saving, sharing, renaming and previewing of files, and the reading of shared images,
 * in Traditional Chinese.
 */
import type {Texts} from './en.ts';

/**
 * The limits in `readFailed` are plain text, 20 images, 25 MiB and 40 million pixels each, 100 MiB
 * in all, so nothing here follows a changed limit.
 */
export default {
  saveImage: '儲存圖片',
  shareImage: '分享圖片',
  savePdf: '儲存 PDF',
  sharePdf: '分享 PDF',
  panel: {
    saving: '儲存中…',
    sharing: '分享中…',
    saveFailed: '無法儲存檔案。請再試一次。',
    shareFailed: '無法分享檔案。請再試一次。',
    shareReady: '您的檔案已準備完成。請再次點選分享。',
    unsupported: '您的裝置無法分享此格式。您可以儲存檔案。',
  },
  rename: {
    name: '檔名',
    invalid: '請使用較短的檔名，並避免路徑符號或控制字元。',
  },
  preview: {
    image: '預覽圖片',
    pdf: '預覽PDF',
    close: '關閉',
    previous: '上一頁',
    next: '下一頁',
    page: 'Page {page} of {count}',
    unavailable: '預覽功能不可用。您仍可儲存或分享檔案。',
  },
  sharedImages: {
    reading: '正在讀取分享的圖片…',
    readFailed: '無法讀取分享的圖片。最多可選擇 20 張，每張上限為 25 MiB 和 4,000 萬像素，總容量不得超過 100 MiB。',
    otherUses: '分享原圖的其他用途',
    links: {
      'id-card-a4': '將雙面放置於同一張 A4 頁面',
      'image-privacy': '遮蔽、加浮水印或拼接',
      'image-compress': '壓縮共用原始檔',
      'image-to-pdf': '從共用原始檔生成 PDF',
    },
  },
} satisfies Texts;
