/*
 * Supplies the German wording of the converter. The German tables and the texts written here are
 * merged into one object, which translatedLanguage turns into the exported language while the
 * module loads. When a run fails, translateScenarioError looks up its Chinese message in
 * calculatorErrorTexts and returns the German value. Texts is imported as a type alone, so the
 * English wording serves as a compile-time template and is not loaded by that import.
 */
import tables from '../tables/de.ts';
import {translatedLanguage} from '../translated-language.ts';
import type {Texts} from './en.ts';

/**
 * The spread comes first, so a key written below replaces the whole table entry of the same name
 * instead of merging with it. Keys in calculatorErrorTexts must equal the Chinese messages
 * character for character: '该数值不能为 0' finds its German sentence, but without the space before 0 it
 * would miss, match no pattern and end as errorFallback. The three heightCm exceptions cover a
 * person's height, which German calls Körpergröße and not Höhe.
 */
const texts = {
  ...tables,
  tag: 'de',
  topicCategoryLabels: {
    common: {label: 'Gängig', description: 'Länge, Fläche, Masse, Temperatur und Alltagsgrößen'},
    life: {label: 'Täglich', description: 'Heim, Reise, Renovierung und persönliche Berechnungen'},
    engineering: {label: 'Ingenieur', description: 'Mechanische, flüssige, Gebäudetechnik und HVAC-Formeln'},
    electrical: {label: 'Leistung & Energie', description: 'Elektrische Leistung, Schaltungen, Akkus und Energie'},
    'data-center': {label: 'Data Center & Kühlanlage', description: 'PUE, UPS, Regal, Kühle und Redundanz'},
    digital: {label: 'Digital & Telekommunikation', description: 'Netzwerke, Speicher, RF, Bilder, Video und Audio'},
    science: {
      label: 'Wissenschaft & Mathematik',
      description: 'Labor, Landwirtschaft, Logistik und allgemeine Mathematik',
    },
  },
  scenarioInputLabels: {
    'mechanical-energy.velocityMs': 'Geschwindigkeit',
    'bmi.heightCm': 'Körpergröße',
    'bmr-tdee.heightCm': 'Körpergröße',
    'body-surface-area.heightCm': 'Körpergröße',
  },
  scenarioOutputLabels: {
    'solar-energy.energyKwh': 'Energieertrag',
  },
  optionLabels: {
    n: 'N (keine Redundanz)',
    single: 'Einphasig',
    three: 'Dreiphasig',
    copper: 'Kupfer',
    aluminum: 'Aluminium',
    male: 'Männlich',
    female: 'Weiblich',
    replication: 'Replication',
    erasure: 'k+m-Fehlerkorrektur',
  },
  scenarioOptionLabels: {
    'audio-file-size.channels.1': 'Mono',
    'audio-file-size.channels.2': 'Stereo',
    'audio-file-size.channels.6': '5.1 Kanäle',
    'audio-file-size.channels.8': '7.1 Kanäle',
    'interest-effective-rate.compoundsPerYear.1': 'Jährlich',
    'interest-effective-rate.compoundsPerYear.4': 'Vierteljährlich',
    'interest-effective-rate.compoundsPerYear.12': 'Monatlich',
    'interest-effective-rate.compoundsPerYear.365': 'Täglich',
    'bmr-tdee.activityFactor.1.2': 'Sedentär',
    'bmr-tdee.activityFactor.1.375': 'Leicht aktiv',
    'bmr-tdee.activityFactor.1.55': 'Mäßig aktiv',
    'bmr-tdee.activityFactor.1.725': 'Sehr aktiv',
    'bmr-tdee.activityFactor.1.9': 'Extra aktiv',
  },
  calculatorErrorTexts: {
    请填写完整参数: 'Alle erforderlichen Felder ausfüllen',
    请输入有效数值: 'Geben Sie eine gültige Zahl ein.',
    '该数值不能为 0': 'Dieser Wert darf null nicht sein.',
    '该数值必须大于 0': 'Dieser Wert muss größer als null sein.',
    请选择有效选项: 'Wählen Sie eine gültige Option.',
    请输入有效日期: 'Geben Sie einen gültigen Datum ein.',
    '设施总负载不能小于 IT 负载': 'Die Gesamtlast darf nicht niedriger als die IT-Last sein.',
    热备盘数量必须小于磁盘总数:
      'Die Anzahl der Hot-Spare-Laufwerke muss kleiner als die Gesamtanzahl der Laufwerke sein.',
    '当前磁盘数量不满足所选 RAID 的最低要求':
      'Die Anzahl der Laufwerke erfüllt nicht den Mindestwert für die ausgewählte RAID-Ebene.',
    目标浓度不能高于原液浓度: 'Der Zielgehalt darf nicht über den Konzentrationsgehalt des Vorrats hinausgehen.',
    目标水温不能低于初始水温: 'Der Zielwassertemperatur darf nicht niedriger sein als die Ausgangstemperatur.',
    单卷长度不能小于墙面高度: 'Die Rolllänge darf nicht kleiner als die Wandhöhe sein.',
    静息心率必须低于估算最大心率: 'Der Ruheherzfrequenz muss niedriger sein als der geschätzte Maximalherzfrequenz.',
    目标电量不能低于起始电量: 'Der Ziel-SOC darf nicht niedriger als der Start-SOC sein.',
    '水平像素和垂直像素不能同时为 0': 'Horizontale und vertikale Pixel dürfen nicht beide null sein.',
    'LED 正向压降必须小于电源电压': 'Der Forwardspannungswert von LED muss kleiner als die Versorgungsspannung sein.',
    本期水表读数不能小于上期读数: 'Der aktuelle Wasserzählerstand darf nicht niedriger als der vorherige sein.',
    本期燃气表读数不能小于上期读数: 'Der aktuelle Gaszählerstand darf nicht niedriger als der vorherige sein.',
    入睡和起床时刻不能相同: 'Schlaf- und Wachzeit dürfen nicht identisch sein.',
    未找到计算场景: 'Berechnungsszenario nicht gefunden.',
    '计算结果超出可用范围，请检查输入参数':
      'Das Ergebnis liegt außerhalb des unterstützten Bereichs. Prüfen Sie die Eingabewerte.',
  },
  errorFallback: 'Prüfen Sie die Eingabewerte und versuchen Sie es erneut.',
  warningFallback:
    'Prüfe die genannten Annahmen, bevor du dieses Ergebnis für Entwurfs- oder Kaufentscheidungen verwendest.',
} satisfies Texts;

/**
 * Runs once, when the module is first loaded, and needs the finished texts above it. No duration
 * wording is passed, unlike in en.ts, so that part is left to translatedLanguage.
 */
export const language = translatedLanguage(texts);
/**
 * This is the very object handed to translatedLanguage, not a copy, so treat it as read-only.
 */
export default texts;
