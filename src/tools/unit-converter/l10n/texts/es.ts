/*
 * Supplies the Spanish wording of the converter. Table texts come from the Spanish tables module,
 * while topic names, option names, label exceptions and error sentences are written here, and
 * translatedLanguage receives both as one object. The satisfies check against Texts compares the
 * result with the English shape at compile time, so an error sentence that English has and Spanish
 * lacks stops the build's type check instead of surfacing to a user as the general fallback.
 */
import tables from '../tables/es.ts';
import {translatedLanguage} from '../translated-language.ts';
import type {Texts} from './en.ts';

/**
 * Keys in scenarioOptionLabels join scenario, input and option value with dots, and the value may
 * hold a dot itself: 'bmr-tdee.activityFactor.1.375' is the value 1.375 of activityFactor, so such
 * a key cannot be split at its last dot. Keys in optionLabels are the bare option value, with no
 * scenario in front. No scenarioOutputLabels are written here, which Texts permits. The tag names
 * a region as well as the language, es-ES being the Spanish of Spain.
 */
const texts = {
  ...tables,
  tag: 'es-ES',
  topicCategoryLabels: {
    common: {label: 'Común', description: 'Longitud, superficie, masa, temperatura y unidades cotidianas'},
    life: {label: 'Diario', description: 'Casa, recorrido, renovación y cálculos personales'},
    engineering: {label: 'Ingeniería', description: 'Fórmulas mecánicas, líquidas, de edificio y de climatización'},
    electrical: {label: 'Potencia y energía', description: 'Potencia eléctrica, circuitos, baterías y energía'},
    'data-center': {
      label: 'Centro de datos y refrigeración',
      description: 'PUE, UPS, racks, refrigeración y redundancia',
    },
    digital: {label: 'Digital y Telecomunicaciones', description: 'Redes, almacenamiento, RF, imágenes, vídeo y audio'},
    science: {label: 'Ciencia y matemáticas', description: 'Laboratorio, agricultura, logística y cálculos generales'},
  },
  scenarioInputLabels: {
    'mechanical-energy.velocityMs': 'Velocidad',
  },
  optionLabels: {
    n: 'N (sin redundancia)',
    single: 'Fase simple',
    three: 'Tres fases',
    copper: 'Cobre',
    aluminum: 'Aluminio',
    male: 'Hombre',
    female: 'Femenino',
    replication: 'Replicación',
    erasure: 'Codificación k+m',
  },
  scenarioOptionLabels: {
    'audio-file-size.channels.1': 'Mono',
    'audio-file-size.channels.2': 'Estéreo',
    'audio-file-size.channels.6': '5.1 canales',
    'audio-file-size.channels.8': '7.1 canales',
    'interest-effective-rate.compoundsPerYear.1': 'Anual',
    'interest-effective-rate.compoundsPerYear.4': 'Trimestral',
    'interest-effective-rate.compoundsPerYear.12': 'Mensual',
    'interest-effective-rate.compoundsPerYear.365': 'Diario',
    'bmr-tdee.activityFactor.1.2': 'Sedentario',
    'bmr-tdee.activityFactor.1.375': 'Ligeramente activo',
    'bmr-tdee.activityFactor.1.55': 'Moderadamente activo',
    'bmr-tdee.activityFactor.1.725': 'Muy activo',
    'bmr-tdee.activityFactor.1.9': 'Extremadamente activo',
  },
  calculatorErrorTexts: {
    请填写完整参数: 'Completa todos los campos requeridos',
    请输入有效数值: 'Introduzca un número válido.',
    '该数值不能为 0': 'Este valor no puede ser cero.',
    '该数值必须大于 0': 'Este valor debe ser mayor que cero.',
    请选择有效选项: 'Elige una opción válida.',
    请输入有效日期: 'Introduzca una fecha válida.',
    '设施总负载不能小于 IT 负载': 'La carga total de la instalación no puede ser menor que la carga del equipo IT.',
    热备盘数量必须小于磁盘总数: 'El número de unidades de respaldo debe ser menor que el total de unidades de disco.',
    '当前磁盘数量不满足所选 RAID 的最低要求':
      'El número de discos no cumple con el mínimo requerido para el nivel de RAID seleccionado.',
    目标浓度不能高于原液浓度: 'La concentración objetivo no puede superar la concentración del stock.',
    目标水温不能低于初始水温: 'La temperatura de agua objetivo no puede ser inferior a la temperatura inicial.',
    单卷长度不能小于墙面高度: 'La longitud de la bobina no puede ser menor que la altura del muro.',
    静息心率必须低于估算最大心率: 'El ritmo cardíaco en reposo debe ser inferior al ritmo cardíaco máximo estimado.',
    目标电量不能低于起始电量: 'El SOC objetivo no puede ser inferior al SOC inicial.',
    '水平像素和垂直像素不能同时为 0': 'Pixels horizontales y verticales no pueden ser ambos cero.',
    'LED 正向压降必须小于电源电压': 'El voltaje de polarización del LED debe ser menor que el voltaje de alimentación.',
    本期水表读数不能小于上期读数: 'La lectura actual del contador de agua no puede ser menor que la lectura anterior.',
    本期燃气表读数不能小于上期读数:
      'La lectura actual del contador de gas no puede ser inferior a la lectura anterior.',
    入睡和起床时刻不能相同: 'La hora de dormir y la hora de despertar no pueden ser iguales.',
    未找到计算场景: 'Escenario de cálculo no encontrado.',
    '计算结果超出可用范围，请检查输入参数':
      'El resultado está fuera del rango soportado. Comprueba los valores de entrada.',
  },
  errorFallback: 'Comprueba los valores de entrada y vuelve a intentarlo.',
  warningFallback:
    'Revise las suposiciones indicadas antes de utilizar este resultado para decisiones de diseño o compra.',
} satisfies Texts;

/**
 * The single argument means that Spanish duration words are not set here; en.ts is the one that
 * passes a wording function.
 */
export const language = translatedLanguage(texts);
/**
 * Exported next to language so that the raw wording can be read without going through the built
 * object.
 */
export default texts;
