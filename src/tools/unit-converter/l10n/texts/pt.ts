/*
 * Supplies the Portuguese wording of the converter. Portuguese tables and the texts written here
 * are joined into one object that has to satisfy the shape taken from English, and
 * translatedLanguage builds the exported language from it. The wording is looked up by stable ids,
 * such as a topic, a scenario's field or an option value, apart from the error sentences, whose
 * keys are the Chinese messages themselves. Ids and messages must therefore stay untranslated; the
 * values alone are Portuguese.
 */
import tables from '../tables/pt.ts';
import {translatedLanguage} from '../translated-language.ts';
import type {Texts} from './en.ts';

/**
 * Messages that carry a bound have no key here, because the number varies: '数值不能大于 100' misses
 * calculatorErrorTexts and is turned by a pattern into 'Value cannot be greater than 100.', in
 * English. Fixed messages such as '该数值必须大于 0' do have a key, and the lookup runs before the
 * patterns. The scenarioOutputLabels entry is a choice of this language, since Texts does not
 * demand it. The tag is that of European Portuguese, pt-PT.
 */
const texts = {
  ...tables,
  tag: 'pt-PT',
  topicCategoryLabels: {
    common: {label: 'Comum', description: 'Comprimento, área, massa, temperatura e unidades do dia a dia'},
    life: {label: 'Diário', description: 'Casa, deslocamento, renovação e cálculos pessoais'},
    engineering: {label: 'Engenharia', description: 'Fórmulas mecânicas, fluidas, de edifícios e de climatização'},
    electrical: {label: 'Potência e Energia', description: 'Potência elétrica, circuitos, baterias e energia'},
    'data-center': {label: 'Data Center & Resfriamento', description: 'PUE, UPS, racks, refrigeração e redundância'},
    digital: {label: 'Digital & Telecom', description: 'Redes, armazenamento, RF, imagens, vídeo e áudio'},
    science: {label: 'Ciência e Matemática', description: 'Laboratório, agricultura, logística e matemática geral'},
  },
  scenarioInputLabels: {
    'mechanical-energy.velocityMs': 'Velocidade',
  },
  scenarioOutputLabels: {
    'solar-energy.energyKwh': 'Energia produzida',
  },
  optionLabels: {
    n: 'N (sem redundância)',
    single: 'Fase simples',
    three: 'Trifásico',
    copper: 'Cobre',
    aluminum: 'Alumínio',
    male: 'Masculino',
    female: 'Feminino',
    replication: 'Replicação',
    erasure: 'k+m codificação de erasure',
  },
  scenarioOptionLabels: {
    'audio-file-size.channels.1': 'Mono',
    'audio-file-size.channels.2': 'Estéreo',
    'audio-file-size.channels.6': '5.1 canais',
    'audio-file-size.channels.8': '7.1 canais',
    'interest-effective-rate.compoundsPerYear.1': 'Anualmente',
    'interest-effective-rate.compoundsPerYear.4': 'Trimestral',
    'interest-effective-rate.compoundsPerYear.12': 'Mensal',
    'interest-effective-rate.compoundsPerYear.365': 'Diário',
    'bmr-tdee.activityFactor.1.2': 'Sedentário',
    'bmr-tdee.activityFactor.1.375': 'Levemente ativo',
    'bmr-tdee.activityFactor.1.55': 'Ativo moderadamente',
    'bmr-tdee.activityFactor.1.725': 'Muito ativo',
    'bmr-tdee.activityFactor.1.9': 'Extremamente ativo',
  },
  calculatorErrorTexts: {
    请填写完整参数: 'Preencher todos os campos obrigatórios.',
    请输入有效数值: 'Introduza um número válido.',
    '该数值不能为 0': 'Este valor não pode ser zero.',
    '该数值必须大于 0': 'Este valor deve ser maior que zero.',
    请选择有效选项: 'Escolha uma opção válida.',
    请输入有效日期: 'Introduza uma data válida.',
    '设施总负载不能小于 IT 负载': 'A carga total da instalação não pode ser inferior à carga do equipamento de IT.',
    热备盘数量必须小于磁盘总数: 'O número de unidades de reserva deve ser inferior ao total de discos.',
    '当前磁盘数量不满足所选 RAID 的最低要求':
      'O número de discos não atinge o mínimo exigido para o nível RAID seleccionado.',
    目标浓度不能高于原液浓度: 'A concentração objectivo não pode exceder a concentração do stock.',
    目标水温不能低于初始水温: 'A temperatura pretendida da água não pode ser inferior à temperatura inicial.',
    单卷长度不能小于墙面高度: 'O comprimento do rolo não pode ser inferior à altura da parede.',
    静息心率必须低于估算最大心率: 'O ritmo cardíaco em repouso deve ser inferior ao ritmo cardíaco máximo estimado.',
    目标电量不能低于起始电量: 'O SOC alvo não pode ser inferior ao SOC inicial.',
    '水平像素和垂直像素不能同时为 0': 'Pixels horizontais e verticais não podem ser ambos nulos.',
    'LED 正向压降必须小于电源电压': 'A tensão de avanço do LED deve ser inferior à tensão de alimentação.',
    本期水表读数不能小于上期读数: 'A leitura atual do medidor de água não pode ser inferior à leitura anterior.',
    本期燃气表读数不能小于上期读数: 'A leitura atual do medidor de gás não pode ser inferior à leitura anterior.',
    入睡和起床时刻不能相同: 'O horário de sono e o horário de despertar não podem ser iguais.',
    未找到计算场景: 'Cenário de cálculo não encontrado.',
    '计算结果超出可用范围，请检查输入参数':
      'O resultado está fora da faixa suportada. Verifique os valores de entrada.',
  },
  errorFallback: 'Verifique os valores de entrada e tente novamente.',
  warningFallback:
    'Verifique as hipóteses estabelecidas antes de utilizar este resultado para decisões de projeto ou aquisição.',
} satisfies Texts;

/**
 * Passes no function for durations, so their wording does not come from this module.
 */
export const language = translatedLanguage(texts);
/**
 * Gives access to the merged texts, tables included, under the same default name as in the other
 * languages.
 */
export default texts;
