import type {Texts} from './en.ts';

export default {
  categories: {
    writing: '写作工具',
    code: '代码工具',
    translate: '翻译工具',
    utility: '实用工具',
  },
  tools: {
    'json-formatter': {
      name: 'JSON 格式化',
      description: 'JSON 美化、压缩和校验，支持转为 CSV、YAML',
      keywords: ['JSON 解析', 'geshihua'],
    },
    'cron-gen': {
      name: 'Cron 表达式生成器',
      description: '通过常用预设生成 Cron 表达式，逐项解释含义',
    },
    'word-counter': {
      name: '字数统计',
      description: '统计字符、单词、句子和段落，估算阅读时间',
    },
    base64: {
      name: 'Base64 编解码',
      description: 'Base64 编码和解码，支持中文等 Unicode 字符',
    },
    timestamp: {
      name: '时间戳转换',
      description: 'Unix 时间戳与日期互转，支持秒和毫秒',
    },
    'url-encode': {
      name: 'URL 编解码',
      description: 'URL 编码和解码，处理特殊字符和中文',
    },
    'color-convert': {
      name: '颜色转换',
      description: 'HEX、RGB、HSL 颜色值转换，可实时预览',
    },
    'password-gen': {
      name: '密码生成器',
      description: '生成高强度随机密码，支持自定义长度和字符类型',
    },
    '2fa-authenticator': {
      name: '2FA 验证器',
      description: '在本机生成 TOTP 验证码，支持 Base32 密钥和 otpauth 链接',
      keywords: ['双重验证', '两步验证', '动态口令', 'OTP', 'authenticator'],
    },
    'vok-qr': {
      name: 'Vok密信',
      description: '用二维码给指定设备发离线密信，只能拆封一次',
      keywords: ['Vok', '离线消息', '一次性二维码', '收件二维码', '加密消息'],
    },
    'burn-after-reading': {
      name: '阅后即焚',
      description: '联网生成一次性链接，或到官网取件查看消息',
      keywords: ['一次性消息', '一次性密信', '临时文本分享', '自毁消息', '私密便签', '取件码'],
    },
    'uuid-gen': {
      name: 'UUID 生成器',
      description: '批量生成 UUID v4，支持标准、无连字符和大写格式',
    },
    'html-escape': {
      name: 'HTML 转义',
      description: 'HTML 实体转义和反转义，帮助防范 XSS',
    },
    'text-diff': {
      name: '文本对比',
      description: '逐行对比两段文本，高亮新增和删除的内容',
    },
    'case-convert': {
      name: '大小写转换',
      description: '转换大小写和命名风格，支持 camelCase、snake_case 等',
    },
    'qr-code': {
      name: '二维码生成器',
      description: '把文本或网址转成二维码，可保存为 PNG',
    },
    'qr-reader': {
      name: '二维码识别器',
      description: '选择二维码图片，在本机识别其中的文本或链接',
      keywords: ['二维码解码', '二维码解析', '扫码', 'QR Code Reader'],
    },
    'optical-transfer': {
      name: '光传文件',
      description: '用动态二维码在网页和手机之间离线传文件',
      keywords: ['离线传输', '文件传输', '手机互传', '网页传文件', '无网传输'],
    },
    'pdf-merge': {
      name: 'PDF 合并',
      description: '调整多个 PDF 的顺序，在本机合并成一个文件',
      keywords: ['合并 PDF', 'PDF 拼接', 'PDF 合成'],
    },
    'pdf-split': {
      name: 'PDF 拆分',
      description: '逐页拆分或按页码范围提取，打包保存为 ZIP',
      keywords: ['拆分 PDF', 'PDF 分割', '提取 PDF 页面'],
    },
    'image-privacy': {
      name: '图片遮挡与拼图',
      description: '遮挡隐私信息、添加文字水印，或把多张截图拼成一张',
      keywords: ['打码', '脱敏', '隐私', '涂黑', '加水印', '拼接', '长图', '截图'],
    },
    'id-card-a4': {
      name: '证件正反面排 A4',
      description: '对齐证件正反面，添加用途水印，按实际尺寸印在一张 A4 上',
      keywords: ['身份证', '证件照片', 'A4', '双面', '复印件', 'PDF', '加水印'],
    },
    'image-to-pdf': {
      name: '图片转 PDF',
      description: '多张图片按顺序合成一个 PDF，支持 JPG、PNG、WebP',
      keywords: ['照片转 PDF', 'JPG 转 PDF', 'PNG 转 PDF'],
    },
    'image-compress': {
      name: '图片压缩',
      description: '把照片压到指定大小以内或调整画质，支持 JPEG、PNG、WebP',
      keywords: ['照片压缩', '压缩图片', '目标大小', '200 KB', '500 KB', '1 MB'],
    },
    'image-resize': {
      name: '图片尺寸调整',
      description: '修改图片宽度和高度，可锁定比例、选择输出格式',
      keywords: ['修改图片尺寸', '图片缩放', '调整图片大小'],
    },
    'image-crop': {
      name: '图片裁剪',
      description: '拖动框选即可裁剪图片，支持常用比例和多种输出格式',
      keywords: ['裁剪图片', '照片裁剪', '图片剪裁'],
    },
    'markdown-preview': {
      name: 'Markdown 预览',
      description: '编写 Markdown，实时预览渲染后的 HTML',
    },
    'hash-gen': {
      name: 'Hash 生成器',
      description: '文本哈希，支持 SHA-1、SHA-256、SHA-384、SHA-512',
    },
    'base-convert': {
      name: '进制转换',
      description: '二进制、八进制、十进制、十六进制互相转换',
    },
    'unit-converter': {
      name: '单位换算器',
      description: '234 种单位换算，100 个电力、制冷、数据中心和生活计算器',
      keywords: ['单位转换', '度量衡', '功率', '冷吨', 'MW', 'kVA', 'PUE'],
    },
    'jwt-decode': {
      name: 'JWT 解码器',
      description: '解码 JWT，查看标头、载荷以及是否过期',
      keywords: ['JWT 解析', '令牌解码', 'JWT Decoder', 'JSON Web Token'],
    },
    'cn-convert': {
      name: '繁简转换',
      description: '简体中文与繁体中文互转，覆盖常用汉字',
    },
    'rmb-convert': {
      name: '人民币大写',
      description: '把数字金额转为中文大写，方便填写收据和发票',
    },
    'image-format': {
      name: '图片格式转换',
      description: '快速转换图片格式，PNG、JPEG、WebP 互转',
    },
    'regex-test': {
      name: '正则测试器',
      description: '测试正则表达式，实时匹配并高亮结果',
    },
    'json-to-ts': {
      name: 'JSON 转 TypeScript',
      description: '根据 JSON 对象自动生成 TypeScript 接口定义',
    },
    'text-clean': {
      name: '文本去重排序',
      description: '按行去重、排序，清理空行和首尾空格',
    },
    pinyin: {
      name: '汉字转拼音',
      description: '把汉字转为拼音，支持声调符号、数字声调或无声调',
      keywords: ['pinyin', 'py', 'hanzi'],
    },
    relatives: {
      name: '亲戚称呼计算器',
      description: '一步步点选亲属关系，算出该怎么称呼对方',
      keywords: ['qinqi', 'qq', 'chenghu'],
    },
    'unicode-convert': {
      name: 'Unicode 编解码',
      description: '文本与 \\uXXXX 格式的 Unicode 编码互转',
    },
    'utf8-encode': {
      name: 'UTF-8 编解码',
      description: '文本与 UTF-8 十六进制字节互相转换',
    },
    'hex-encode': {
      name: 'Hex 编解码',
      description: '把文本转为十六进制，或解码还原为文本',
    },
    'escape-encode': {
      name: 'Escape 编解码',
      description: 'JavaScript escape/unescape 编解码，处理特殊字符',
    },
    'js-formatter': {
      name: 'JS/HTML 格式化',
      description: '代码格式化和压缩，支持 JavaScript 和 HTML',
    },
    'css-formatter': {
      name: 'CSS 格式化',
      description: '美化或压缩 CSS 代码，自动整理缩进',
    },
    'sql-format': {
      name: 'SQL 格式化',
      description: '格式化和美化 SQL 语句，支持多种方言和缩进设置',
    },
    'json-escape': {
      name: 'JSON 压缩/转义',
      description: 'JSON 字符串转义、反转义和压缩',
    },
    'morse-code': {
      name: '摩斯密码',
      description: '文本与摩斯密码互相转换，还能播放声音',
    },
    'xml-json': {
      name: 'XML-JSON 互转',
      description: 'XML 与 JSON 格式互相转换，可保留属性',
    },
  },
} satisfies Texts;
