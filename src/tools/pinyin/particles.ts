/**
 * 得 and 地 are "dé" and "dì" in words, and "de" between words: 跑得很快, 慢慢地走. The converter's dictionary knows few
 * words with them, so these are added. An adverb that is missing here leaves 地 as "dì".
 */
import {addDict, customPinyin, pinyin} from 'pinyin-pro';

const words = (list: string) => list.trim().split(/\s+/);

const READINGS = {
  dé: words(`获得 取得 赢得 习得 求得 夺得 博得 购得 抢得 所得 心得 应得 必得 两得 不得 不得不 不得已 不得了 了不得 怪不得 得不到
    得到 得知 得以 得意 得罪 得力 得名 得逞 得分 得手 得出 得益 得体 得当 得奖 得票 得救 得失 得病 得主 得宠 得势 得志 得法 得水
    得心应手 得天独厚`),
  děi: words(
    '我得 你得 您得 他得 她得 它得 们得 谁得 还得 就得 也得 都得 总得 非得 又得 还是得 必须得 那得 这得 得先 得花 得靠',
  ),
  de: words(
    `变得 使得 记得 免得 懂得 觉得 显得 晓得 认得 省得 舍不得 来得及 难得多 看得出 说得出 想得出 做得出 拿得出`,
  ),
};

/** Not adverbs: 安全地带. */
const PLACES = words('地方 地带 地点 地区 地位 地址 地图 地形 地铁 地板 地球 地震 地理');

const ADVERBS =
  words(`慢慢 轻轻 渐渐 静静 悄悄 默默 紧紧 深深 狠狠 牢牢 高高 远远 偷偷 缓缓 呆呆 死死 重重 暗暗 好好 匆匆 大大 极大
  高兴 高高兴兴 愉快 快乐 幸福 开心 伤心 痛苦 生气 愤怒 惊讶 惊奇 惊恐 吃惊 奇怪 害怕 紧张 着急 焦急 担忧 激动 兴奋 骄傲 自豪 得意 满意
  快速 迅速 飞快 很快 更快 更好 很好 缓慢 突然 忽然 急忙 匆忙 不断 不停 不时 时不时 持续 连续 反复 经常 永远 逐步 逐渐 进一步
  仔细 细心 小心 小心翼翼 认真 专心 专注 耐心 努力 用力 拼命 疯狂 积极 主动 自动 自觉 自由 随意 随便 任意 独立 故意 有意 无意 偶然 意外
  容易 轻易 轻松 而易举 顺利 方便 简单 成功 有效 高效 熟练 灵活 灵巧 巧妙 笨拙 勉强 干脆 大声 小声 大胆 勇敢 坚定 坚决 坚强 顽强
  热情 亲切 温柔 温和 真诚 真正 真心 诚恳 诚实 礼貌 恭敬 严肃 严格 严重 激烈 强烈 热烈 剧烈 粗暴 残忍 无情 无奈 平静 冷静 安静 谨慎 慎重
  正确 准确 精确 清楚 明显 明确 明智 显著 充分 完全 完整 彻底 全面 深入 深刻 直接 间接 直观 粗略 可靠 安全 合理 合法 公开 公平 客观 主观
  广泛 普遍 特别 格外 异常 相对 相似 类似 同样 自然 显然 幸运 不幸 无疑 分别 尽可能 可避免 不犹豫 不客气 一步步 一个个 一点点
  不知不觉 情不自禁 不由自主 理所当然 毫无疑问 一心一意`);

const dictionary: Record<string, string> = {
  得: 'de',
  // Here the converter sees a word across the border of two.
  的士兵: 'de shì bīng',
  着重要: 'zhe zhòng yào',
  着数: 'zhe shù',
  中都: 'zhōng dōu',
};
for (const [reading, known] of Object.entries(READINGS)) {
  for (const word of known) dictionary[word] = pinyin(word).replace(/(?<=^| )(?:de|dé|děi)(?= |$)/, reading);
}
for (const word of ADVERBS) dictionary[`${word}地`] = `${pinyin(word)} de`;
addDict(dictionary, {dict1: 'replace'});
// Such words win over longer ones that overlap them.
customPinyin(Object.fromEntries(PLACES.map((word) => [word, pinyin(word)])));
