/** Pixels, video and sound. */

import {MM_PER_INCH} from '../constants.ts';
import {fail} from '../fail.ts';
import {formatSummaryNumber} from '../number-texts.ts';
import {readRequiredNumber} from '../readers.ts';
import {defineScenario, scenarioOutput} from '../scenario.ts';

/**
 * Converts between pixel counts, physical sizes and stream rates, and predicts media file sizes.
 * The image and screen scenarios link pixels to inches through a density, one taking it as input
 * and the other deriving it. The video and audio scenarios multiply a bit rate by seconds and
 * divide by 8 to get bytes, using decimal megabytes and gigabytes; audio adds a binary figure. CSS
 * lengths are a simple ratio to the root font size. Each calculation is independent, and inputs
 * used as divisors are read with zero disallowed.
 */
export const imagePrintSize = defineScenario({
  id: 'image-print-size',
  title: '图片像素与打印尺寸',
  description: '根据图片像素和 DPI 计算实际打印尺寸',
  category: 'digital',
  keywords: ['像素', 'DPI', '打印尺寸', '照片'],
  inputs: [
    {id: 'widthPx', label: '图片宽度', unit: 'px', min: 0},
    {id: 'heightPx', label: '图片高度', unit: 'px', min: 0},
    {id: 'dpi', label: '打印分辨率', unit: 'DPI', defaultValue: 300, min: 0},
  ],
  calculate(values) {
    const widthPx = readRequiredNumber(values, 'widthPx');
    const heightPx = readRequiredNumber(values, 'heightPx');
    const dpi = readRequiredNumber(values, 'dpi', {allowZero: false});
    // Pixels over DPI is inches, and 2.54 turns them into centimetres: 3000 px at 300 DPI is 10
    // in, or 25.4 cm. Doubling the DPI halves the print but leaves the megapixel output unchanged,
    // since that depends on pixels alone.
    const width = (widthPx / dpi) * 2.54;
    const height = (heightPx / dpi) * 2.54;
    return {
      kind: 'formula',
      summary: `打印尺寸约 ${formatSummaryNumber(width)} × ${formatSummaryNumber(height)}cm`,
      outputs: [
        scenarioOutput('widthCm', '打印宽度', width, 'cm'),
        scenarioOutput('heightCm', '打印高度', height, 'cm'),
        scenarioOutput('megapixels', '像素数量', (widthPx * heightPx) / 1e6, 'MP', 2),
      ],
      formula: '打印尺寸(in) = 像素数 ÷ DPI；1in = 2.54cm',
    };
  },
});

export const screenPpi = defineScenario({
  id: 'screen-ppi',
  title: '屏幕尺寸与 PPI',
  description: '根据分辨率和对角线尺寸计算像素密度',
  category: 'digital',
  keywords: ['PPI', '屏幕', '分辨率', '像素密度'],
  inputs: [
    {id: 'widthPx', label: '水平像素', unit: 'px', min: 0},
    {id: 'heightPx', label: '垂直像素', unit: 'px', min: 0},
    {id: 'diagonalIn', label: '屏幕对角线', unit: 'in', min: 0},
  ],
  calculate(values) {
    const width = readRequiredNumber(values, 'widthPx');
    const height = readRequiredNumber(values, 'heightPx');
    const diagonal = readRequiredNumber(values, 'diagonalIn', {allowZero: false});
    // With both at zero the density would be 0 and the pixel pitch below would divide by it. A
    // single zero still leaves a positive diagonal, so it passes.
    if (width === 0 && height === 0) fail('水平像素和垂直像素不能同时为 0');
    // The pixel diagonal over the diagonal in inches, which assumes square pixels. 1920 × 1080 at
    // 24 in is about 2203 / 24 = 91.8 PPI, and 25.4 mm divided by that gives a pitch near 0.277
    // mm.
    const density = Math.hypot(width, height) / diagonal;
    return {
      kind: 'formula',
      summary: `像素密度约 ${formatSummaryNumber(density)}PPI`,
      outputs: [
        scenarioOutput('ppi', '像素密度', density, 'PPI', 2),
        scenarioOutput('pixelPitchMm', '像素间距', MM_PER_INCH / density, 'mm'),
      ],
      formula: 'PPI = √(水平像素² + 垂直像素²) ÷ 对角线英寸',
    };
  },
});

export const videoFileSize = defineScenario({
  id: 'video-file-size',
  title: '视频码率与文件大小',
  description: '根据视频与音频码率、时长计算理论文件大小',
  category: 'digital',
  keywords: ['视频', '码率', '文件大小', 'Mbps', '时长'],
  inputs: [
    {id: 'videoMbps', label: '视频码率', unit: 'Mbps', min: 0},
    {id: 'audioKbps', label: '音频码率', unit: 'Kbps', defaultValue: 128, min: 0, advanced: true},
    {id: 'durationMinutes', label: '时长', unit: '分钟', min: 0},
  ],
  calculate(values) {
    // Video is entered in Mbps but audio in Kbps, so audio is divided by 1000 before adding; 8
    // Mbps with 128 Kbps is 8.128.
    const megabitsPerSecond = readRequiredNumber(values, 'videoMbps') + readRequiredNumber(values, 'audioKbps') / 1000;
    const seconds = 60 * readRequiredNumber(values, 'durationMinutes');
    // Megabits over 8 are megabytes, and 1000 of those make a gigabyte. Ten minutes at 8.128 Mbps
    // comes to 4876.8 megabits, or 0.6096 GB.
    const gigabytes = (megabitsPerSecond * seconds) / 8 / 1000;
    return {
      kind: 'estimate',
      summary: `理论文件大小约 ${formatSummaryNumber(gigabytes)}GB`,
      outputs: [
        scenarioOutput('fileSizeGb', '文件大小', gigabytes, 'GB'),
        scenarioOutput('fileSizeMb', '文件大小', 1000 * gigabytes, 'MB'),
      ],
      formula: '文件大小 = (视频码率 + 音频码率) × 时长 ÷ 8',
      assumptions: ['按恒定平均码率计算，未计入封装开销'],
    };
  },
});

export const cssPxRem = defineScenario({
  id: 'css-px-rem',
  title: 'CSS px、rem 与 em',
  description: '根据根字号换算前端常用的相对长度单位',
  category: 'digital',
  keywords: ['CSS', 'px', 'rem', 'em', '根字号'],
  inputs: [
    {id: 'pixels', label: '像素值', unit: 'px', min: 0},
    {id: 'rootFontSize', label: '根字号', unit: 'px', defaultValue: 16, min: 0},
  ],
  calculate(values) {
    const pixels = readRequiredNumber(values, 'pixels');
    // With a 16 px root, 24 px is 1.5rem and 150%. Only the root size is used, so the answer
    // matches em just where the element's reference font size equals the root's.
    const rem = pixels / readRequiredNumber(values, 'rootFontSize', {allowZero: false});
    return {
      kind: 'formula',
      summary: `${formatSummaryNumber(pixels)}px = ${formatSummaryNumber(rem)}rem`,
      outputs: [scenarioOutput('rem', 'rem', rem, 'rem'), scenarioOutput('percent', '相对根字号', rem * 100, '%', 2)],
      formula: 'rem = px ÷ 根元素字号',
    };
  },
});

export const audioFileSize = defineScenario({
  id: 'audio-file-size',
  title: '未压缩音频文件大小',
  description: '根据采样率、位深、声道数和时长计算 PCM 音频大小',
  category: 'digital',
  keywords: ['音频', '采样率', '位深', '声道', 'WAV', 'PCM'],
  inputs: [
    {id: 'sampleRateKhz', label: '采样率', unit: 'kHz', defaultValue: 48, min: 0},
    {
      id: 'bitDepth',
      label: '位深',
      defaultValue: '24',
      options: [
        {value: '16', label: '16 bit'},
        {value: '24', label: '24 bit'},
        {value: '32', label: '32 bit'},
      ],
    },
    {
      id: 'channels',
      label: '声道数',
      defaultValue: '2',
      options: [
        {value: '1', label: '单声道'},
        {value: '2', label: '立体声'},
        {value: '6', label: '5.1 声道'},
        {value: '8', label: '7.1 声道'},
      ],
    },
    {id: 'durationMinutes', label: '时长', unit: '分钟', min: 0},
  ],
  calculate(values) {
    const sampleRate = 1000 * readRequiredNumber(values, 'sampleRateKhz');
    // Bit depth and channel count are chosen from options whose values are strings, so they pass
    // through the number reader before being multiplied.
    const bits = readRequiredNumber(values, 'bitDepth');
    const channels = readRequiredNumber(values, 'channels');
    const seconds = 60 * readRequiredNumber(values, 'durationMinutes');
    // Samples per second × bits × channels × seconds counts bits, and 8 bits make a byte. One
    // minute of 48 kHz, 24-bit stereo is 17,280,000 bytes: 17.28 MB in decimal but about 16.48
    // MiB, because the second output divides by 2^20 instead of a million.
    const bytes = (sampleRate * bits * channels * seconds) / 8;
    return {
      kind: 'formula',
      summary: `未压缩音频约 ${formatSummaryNumber(bytes / 1e6)}MB`,
      outputs: [
        scenarioOutput('sizeMb', '十进制大小', bytes / 1e6, 'MB'),
        scenarioOutput('sizeMib', '二进制大小', bytes / 2 ** 20, 'MiB'),
      ],
      formula: '大小 = 采样率 × 位深 × 声道数 × 时长 ÷ 8',
      assumptions: ['未计入文件头和元数据，不适用于有损压缩格式'],
    };
  },
});
