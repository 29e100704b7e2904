/*
 * Supplies the Italian wording of the converter on top of English tables. The tables module
 * imported here merely re-exports the English one, so entries that come from the tables are in
 * English, while the topic names, options, exceptions and error sentences written here are in
 * Italian. Both are merged into one object and passed to translatedLanguage. An edit to the
 * English tables therefore reaches Italian as well.
 */
import tables from '../tables/it.ts';
import {translatedLanguage} from '../translated-language.ts';
import type {Texts} from './en.ts';

/**
 * Since the spread stands first, an Italian entry here wins over a table entry of the same
 * top-level name; placed last, the English tables would win instead. The replacement is shallow,
 * so an entry that overrides a table has to be complete. The error keys are the messages as thrown
 * in Chinese: '未找到计算场景' returns 'Scenario di calcolo non trovato.' directly, whereas a message
 * that is neither a key nor a known pattern returns errorFallback. If a calculator's message is
 * reworded, its key has to change in each language.
 */
const texts = {
  ...tables,
  tag: 'it',
  topicCategoryLabels: {
    common: {label: 'Comune', description: 'Lunghezza, superficie, massa, temperatura e unità quotidiane'},
    life: {label: 'Ogni giorno', description: 'Casa, viaggio, ristrutturazione e calcoli personali'},
    engineering: {label: 'Ingegneria', description: 'Formule meccaniche, idrauliche, edilizie e di climatizzazione'},
    electrical: {label: 'Potenza e energia', description: 'Potenza elettrica, circuiti, batterie e energia'},
    'data-center': {
      label: 'Data Center e climatizzazione',
      description: 'PUE, UPS, rack, climatizzazione e ridondanza',
    },
    digital: {
      label: 'Digitale e telecomunicazioni',
      description: 'Reti, immagazzinamento, RF, immagini, video e audio',
    },
    science: {label: 'Scienze e matematica', description: 'Laboratorio, agricoltura, logistica e matematica generale'},
  },
  scenarioInputLabels: {
    'mechanical-energy.velocityMs': 'Velocità',
  },
  optionLabels: {
    n: 'N (nessuna ridondanza)',
    single: 'Fase singola',
    three: 'Tre fasi',
    copper: 'Rame',
    aluminum: 'Aluminio',
    male: 'Maschio',
    female: 'Femmina',
    replication: 'Replicazione',
    erasure: 'Codifica erasure k+m',
  },
  scenarioOptionLabels: {
    'audio-file-size.channels.1': 'Mono',
    'audio-file-size.channels.2': 'Stereo',
    'audio-file-size.channels.6': '5.1 canali',
    'audio-file-size.channels.8': '7.1 canali',
    'interest-effective-rate.compoundsPerYear.1': 'Annualmente',
    'interest-effective-rate.compoundsPerYear.4': 'Quartale',
    'interest-effective-rate.compoundsPerYear.12': 'Mensile',
    'interest-effective-rate.compoundsPerYear.365': 'Giornaliera',
    'bmr-tdee.activityFactor.1.2': 'Sedentario',
    'bmr-tdee.activityFactor.1.375': 'Leggermente attivo',
    'bmr-tdee.activityFactor.1.55': 'Attivo in modo moderato',
    'bmr-tdee.activityFactor.1.725': 'Molto attivo',
    'bmr-tdee.activityFactor.1.9': 'Estremamente attivo',
  },
  calculatorErrorTexts: {
    请填写完整参数: 'Compilare tutti i campi richiesti.',
    请输入有效数值: 'Inserisci un numero valido.',
    '该数值不能为 0': 'Questo valore non può essere zero.',
    '该数值必须大于 0': 'Questo valore deve essere maggiore di zero.',
    请选择有效选项: "Selezionare un'opzione valida.",
    请输入有效日期: 'Inserisci una data valida.',
    '设施总负载不能小于 IT 负载':
      "Il carico complessivo dell'installazione non può essere inferiore al carico degli apparecchi IT",
    热备盘数量必须小于磁盘总数:
      'Il numero di unità di riserva caldo deve essere inferiore al numero totale dei dischi.',
    '当前磁盘数量不满足所选 RAID 的最低要求':
      'Il numero di dischi non soddisfa il minimo richiesto per il livello RAID selezionato.',
    目标浓度不能高于原液浓度: 'La concentrazione target non può superare la concentrazione disponibile.',
    目标水温不能低于初始水温: "La temperatura dell'acqua obiettivo non può essere inferiore alla temperatura iniziale.",
    单卷长度不能小于墙面高度: "La lunghezza del rotolo non può essere inferiore all'altezza del muro.",
    静息心率必须低于估算最大心率:
      "Il battito cardiaco a riposo deve essere inferiore all'indicato massimo di battito cardiaco.",
    目标电量不能低于起始电量: 'Lo stato di carica obiettivo non può essere inferiore allo stato di carica iniziale.',
    '水平像素和垂直像素不能同时为 0': 'I pixel orizzontali e verticali non possono essere entrambi nulli.',
    'LED 正向压降必须小于电源电压':
      'La tensione di avviamento degli LED deve essere inferiore alla tensione di alimentazione',
    本期水表读数不能小于上期读数:
      'La lettura attuale del contatore idrico non può essere inferiore alla lettura precedente.',
    本期燃气表读数不能小于上期读数:
      'La lettura attuale del contatore a gas non può essere inferiore alla lettura precedente.',
    入睡和起床时刻不能相同: 'Ora di sonno e ora di sveglia non possono essere uguali.',
    未找到计算场景: 'Scenario di calcolo non trovato.',
    '计算结果超出可用范围，请检查输入参数': 'Il risultato è esterno alla gamma supportata. Verifica i valori di input.',
  },
  errorFallback: 'Verifica i valori inseriti e prova ancora.',
  warningFallback:
    'Verificare le ipotesi stabilite prima di utilizzare questo risultato per scelte di progettazione o acquisto.',
} satisfies Texts;

/**
 * Takes the merged object, so the English table entries and the Italian texts arrive together and
 * translatedLanguage gets no hint of which is which.
 */
export const language = translatedLanguage(texts);
/**
 * Contains the English table entries too, not just the Italian texts above.
 */
export default texts;
