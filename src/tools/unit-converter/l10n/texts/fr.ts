/*
 * Supplies the French wording of the converter. The French tables and the texts here form one
 * object, checked against the English shape and passed to translatedLanguage on load. For a failed
 * run, translateScenarioError first puts the localized input labels into the Chinese message, then
 * tries calculatorErrorTexts, then the shared English-worded patterns, and last errorFallback. The
 * sentences here are thus the first choice, and the fallback appears when neither of the other two
 * steps knows the message.
 */
import tables from '../tables/fr.ts';
import {translatedLanguage} from '../translated-language.ts';
import type {Texts} from './en.ts';

/**
 * The heightCm exceptions give a person's height as Taille, where French would use Hauteur for an
 * object. Labels like these can also end up inside an error: once the message reads '请填写“Taille”',
 * no key here equals it, so the pattern for it returns 'Enter “Taille”.' with the French label in
 * an English sentence. Messages with a label therefore do not belong among the keys of
 * calculatorErrorTexts. Sentences with an apostrophe are in double quotes, which saves escaping
 * it.
 */
const texts = {
  ...tables,
  tag: 'fr',
  topicCategoryLabels: {
    common: {label: 'Commun', description: 'Longueurs, surfaces, masses, températures et unités courantes'},
    life: {label: 'Du quotidien', description: 'Calculs de type maison, déplacement, rénovation et personnels'},
    engineering: {label: 'Ingénierie', description: 'Formules mécaniques, fluides, bâtiment et HVAC'},
    electrical: {label: 'Puissance et énergie', description: 'Puissance électrique, circuits, batteries et énergie'},
    'data-center': {
      label: 'Centre de données & refroidissement',
      description: 'PUE, UPS, rangements, refroidissement et redondance',
    },
    digital: {label: 'Numérique & Télécom', description: 'Réseaux, stockage, RF, images, vidéos et sons'},
    science: {
      label: 'Sciences et mathématiques',
      description: 'Laboratoire, agriculture, logistique et calcul général',
    },
  },
  scenarioInputLabels: {
    'mechanical-energy.velocityMs': 'Vitesse',
    'bmi.heightCm': 'Taille',
    'bmr-tdee.heightCm': 'Taille',
    'body-surface-area.heightCm': 'Taille',
  },
  optionLabels: {
    n: 'N (sans redondance)',
    single: 'Mono-phase',
    three: 'Triphasé',
    copper: 'Cuivre',
    aluminum: 'Aluminium',
    male: 'Homme',
    female: 'Féminin',
    replication: 'Réplication',
    erasure: 'Codage k+m',
  },
  scenarioOptionLabels: {
    'audio-file-size.channels.1': 'Mono',
    'audio-file-size.channels.2': 'Stéréo',
    'audio-file-size.channels.6': '5.1 canaux',
    'audio-file-size.channels.8': '7.1 canaux',
    'interest-effective-rate.compoundsPerYear.1': 'Annuellement',
    'interest-effective-rate.compoundsPerYear.4': 'Trimestrielle',
    'interest-effective-rate.compoundsPerYear.12': 'Mensuel',
    'interest-effective-rate.compoundsPerYear.365': 'Journalier',
    'bmr-tdee.activityFactor.1.2': 'Sédentaire',
    'bmr-tdee.activityFactor.1.375': 'Activité légère',
    'bmr-tdee.activityFactor.1.55': 'Activité modérée',
    'bmr-tdee.activityFactor.1.725': 'Très actif',
    'bmr-tdee.activityFactor.1.9': 'Extrêmement actif',
  },
  calculatorErrorTexts: {
    请填写完整参数: 'Saisir tous les champs obligatoires.',
    请输入有效数值: 'Saisissez un nombre valide.',
    '该数值不能为 0': 'Cette valeur ne peut pas être nulle.',
    '该数值必须大于 0': 'Cette valeur doit être supérieure à zéro.',
    请选择有效选项: 'Sélectionnez une option valide.',
    请输入有效日期: 'Saisissez une date valide.',
    '设施总负载不能小于 IT 负载':
      "La charge totale de l'installation ne peut pas être inférieure à celle des équipements IT.",
    热备盘数量必须小于磁盘总数: 'Le nombre de disques de secours doit être inférieur au nombre total de disques.',
    '当前磁盘数量不满足所选 RAID 的最低要求':
      'Le nombre de disques ne répond pas au minimum requis pour le niveau RAID sélectionné.',
    目标浓度不能高于原液浓度: 'La concentration cible ne peut pas dépasser la concentration du stock.',
    目标水温不能低于初始水温: "La température cible de l'eau ne peut pas être inférieure à la température initiale.",
    单卷长度不能小于墙面高度: 'La longueur de rouleau ne peut pas être inférieure à la hauteur du mur.',
    静息心率必须低于估算最大心率:
      'Le rythme cardiaque au repos doit être inférieur au rythme cardiaque maximal estimé.',
    目标电量不能低于起始电量: 'Le SOC cible ne peut pas être inférieur au SOC initial.',
    '水平像素和垂直像素不能同时为 0': 'Les pixels horizontaux et verticaux ne peuvent pas être nuls en même temps.',
    'LED 正向压降必须小于电源电压': "La tension de seuil de l'LED doit être inférieure à la tension d'alimentation.",
    本期水表读数不能小于上期读数:
      "La lecture du compteur d'eau actuelle ne peut pas être inférieure à la lecture précédente.",
    本期燃气表读数不能小于上期读数:
      'La lecture du compteur de gaz ne peut pas être inférieure à la lecture précédente.',
    入睡和起床时刻不能相同: "L'heure de coucher et l'heure de réveil ne peuvent pas être identiques.",
    未找到计算场景: 'Scénario de calcul non trouvé.',
    '计算结果超出可用范围，请检查输入参数':
      "Le résultat est en dehors de la plage supportée. Vérifiez les valeurs d'entrée.",
  },
  errorFallback: "Vérifiez les valeurs d'entrée et réessayez.",
  warningFallback:
    "Vérifiez les hypothèses indiquées avant d'utiliser ce résultat pour des décisions de conception ou d'achat.",
} satisfies Texts;

/**
 * Evaluated at load time, so texts has to be declared before this line; a const read earlier would
 * throw.
 */
export const language = translatedLanguage(texts);
/**
 * Shares its nested objects with the value given to translatedLanguage, so a change made through
 * this export could reach the running language.
 */
export default texts;
