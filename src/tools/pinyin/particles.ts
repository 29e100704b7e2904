/**
 * 得 and 地 are "dé" and "dì" in words, and "de" between words: 跑得很快, 慢慢地走. The converter's dictionary knows few
 * words with them, so 得 is "de" unless one of these words or contexts says otherwise, and 地 is "dì" unless it follows
 * an adverb.
 */
import {addDict, pinyin} from 'pinyin-pro';

const words = (list: string) => list.trim().split(/\s+/);

const READINGS = {
  dé: words(`获得 取得 赢得 习得 求得 夺得 博得 购得 抢得 所得 心得 应得 必得 两得 不得 不得不 不得已 不得了 了不得 怪不得 得不到
    得到 得知 得以 得意 得罪 得力 得名 得逞 得分 得手 得出 得益 得体 得当 得奖 得票 得救 得失 得病 得主 得宠 得势 得志 得法 得水
    得胜 得道 得宜 得闲 得证 得悉 得计 既得 自得 只得 难得 可得性 得天下 得民心 得人心 得克萨斯 得便宜卖乖
    得心应手 得天独厚 得不偿失 得寸进尺 得过且过 得陇望蜀 得鱼忘筌 得饶人处 得理不饶人 得未曾有 得而复失 失而复得 得之不易 得来不易
    得来全不费 得其所 求仁得仁 一举多得 多劳多得 千虑一得 必有一得 心安理得 患得患失 因祸得福 唾手可得 贪得无厌 相得甚欢 兼得 而得
    彼得 乍得 佛得角 利雅得 亚得里亚 罗得岛 哈得孙 哈得逊 海得拉巴 安得拉 设得兰 尼得兰 宾得`),
  děi: words(
    `我得 你得 您得 他得 她得 它得 们得 谁得 还得 就得 也得 都得 总得 非得 又得 可得 还是得 必须得 一定得 至少得 也许得 或许得 恐怕得
    那得 这得 得先 得花 得靠`,
  ),
  de: words(
    `变得 使得 记得 免得 懂得 觉得 显得 晓得 认得 省得 舍不得 来得及 难得多 看得出 说得出 想得出 做得出 拿得出`,
  ),
};

/** To these, a stand-in gives one reading. They are noncharacters, which Unicode keeps out of texts. */
const DE = '\uFDD0';
const DÉ = '\uFDD1';

const dictionary: Record<string, string> = {
  [DE]: 'de',
  [DÉ]: 'dé',
  得: 'de',
  长得: 'zhǎng de',
  长得多: 'cháng de duō',
  // Here the converter sees a word across the border of two.
  的士兵: 'de shì bīng',
  着重要: 'zhe zhòng yào',
  着数: 'zhe shù',
  中都: 'zhōng dōu',
};
for (const [reading, known] of Object.entries(READINGS)) {
  for (const word of known) dictionary[word] = pinyin(word).replace(/(?<=^| )(?:de|dé|děi)(?= |$)/, reading);
}
addDict(dictionary, {dict1: 'replace'});

const PRIZE_OR_ILLNESS = `第|奖|癌|[冠亚季]军|[金银铜]牌|(?:[高满零几]|多少)分|感冒|流感|(?![生发犯像])\\p{Script=Han}{1,3}[病炎症]`;

/** Where 得 means to get, though no word says so. */
const GET = new RegExp(
  [
    '(?<!\\p{Script=Han})得(?![先花靠])', // at the start of a clause there is nothing that the particle could follow
    '(?<=[我你您他她它们谁也都就又曾没未])得(?=了(?!解)|过(?![去来])|的)',
    `得(?=[了过]?(?:${PRIZE_OR_ILLNESS})|了[一两二三四五六七八九十百\\d])`,
    '(?<=[一二三四五六七八九])得(?=[一二三四五六七八九十])',
  ].join('|'),
  'gu',
);

const ADVERBS =
  words(`好好 极大 高兴 愉快 快乐 幸福 开心 伤心 痛苦 痛快 生气 愤怒 惊讶 惊奇 惊恐 吃惊 奇怪 害怕 紧张 着急 焦急 担忧
  激动 兴奋 骄傲 自豪 得意 满意 羞涩 快速 迅速 飞快 很快 更快 更好 很好 更多 缓慢 急忙 匆忙 不断 不停 不时 持续 连续 反复 经常 永远 逐步
  逐渐 进一步 仔细 细心 小心 小心翼翼 认真 专心 专注 耐心 努力 用力 拼命 疯狂 积极 主动 自动 自觉 自由 随意 随便 任意 独立 故意 有意 无意
  容易 轻易 轻松 而易举 顺利 方便 简单 成功 有效 高效 熟练 灵活 灵巧 巧妙 笨拙 勉强 干脆 大声 小声 大胆 勇敢 坚定 坚决 坚强 顽强
  热情 亲切 温柔 温和 真诚 真正 真心 诚恳 诚实 礼貌 恭敬 严肃 严格 严重 激烈 强烈 热烈 剧烈 粗暴 残忍 无情 无奈 平静 冷静 安静 谨慎 慎重
  正确 准确 精确 清楚 明显 明确 明智 显著 充分 完全 完整 彻底 全面 深入 深刻 直接 间接 直观 粗略 可靠 安全 合理 合法 公开 公平 客观 主观
  广泛 普遍 特别 格外 异常 相对 相似 类似 同样 幸运 不幸 无疑 分别 尽可能 可避免 不犹豫 不客气 不知不觉 情不自禁 不由自主 毫无疑问 一心一意
  一个劲 一字一句 限度 幅度 性 然 般`).join('|');

/** Nouns that may follow an adjective: 安全地带, 严重地质灾害. Verbs that begin alike are left out: 高兴地带着. */
const PLACES =
  `[址球铁板狱雷毯域段壳窖盘契皮基租税缘势步貌]|震(?!动)|图(?!谋)|区(?!分|别)|方(?!便)|位(?!于)|形(?!成|容)|质(?!疑|问)|
  产(?!生|出)|面(?![对向临带])|表(?![示达现明演扬露])|标(?![注记明示出])|点(?![头点了着燃击亮起出评名明中菜赞开])|
  带(?=$|[^\\p{L}]|[的是和与内])|理(?=$|[^\\p{L}]|[位标学信环条知课])|下(?=水|室|铁|道)`.replace(/\s/g, '');

/** After an adverb, or what is said twice: 恶狠狠地, 一步一步地. But 扫扫地, and 爷爷地里. */
const ADVERBIAL = new RegExp(
  String.raw`(?<=${ADVERBS}|\1([^看扫拖问听种挖翻占爷奶爸妈哥姐弟妹叔]|..))地(?!${PLACES})`,
  'gu',
);

/** Gives the particles in a Simplified text, and what looks like them, characters of one reading. */
export const markParticles = (text: string) => text.replace(GET, DÉ).replace(ADVERBIAL, DE);
