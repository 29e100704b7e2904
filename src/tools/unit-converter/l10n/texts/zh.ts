/*
 * Supplies the Chinese topic names and builds the source language from them. Scenarios and errors
 * are already worded in Chinese, so no tables or error texts are needed.
 */
import {sourceLanguage} from '../source-language.ts';

const texts = {
  topicCategoryLabels: {
    common: {label: '常用', description: '长度、面积、质量、温度等日常单位'},
    life: {label: '生活', description: '家庭、出行、家装和日常金额计算'},
    engineering: {label: '工程', description: '机械、流体、建筑和暖通公式'},
    electrical: {label: '电力与能源', description: '电功率、电路、电池和能源'},
    'data-center': {label: '数据中心与制冷', description: 'PUE、UPS、机柜、冷量和冗余'},
    digital: {label: '数字与通信', description: '网络、存储、射频、图像和音视频'},
    science: {label: '科学与数学', description: '实验室、农业、物流和通用数学'},
  },
};

export const language = sourceLanguage(texts);
export default texts;
