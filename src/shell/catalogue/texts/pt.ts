import type {Texts} from './en.ts';

export default {
  categories: {
    writing: 'Escrita',
    code: 'Ferramentas de desenvolvimento',
    translate: 'Tradução',
    utility: 'Utilitários',
  },
  tools: {
    'json-formatter': {
      name: 'Formatador de JSON',
      description: 'Formate, minifique e valide JSON, com conversão para CSV ou YAML.',
    },
    'password-gen': {
      name: 'Gerador de palavras-passe',
      description: 'Gere palavras-passe aleatórias e fortes, com o comprimento e os tipos de carateres que escolher.',
    },
    '2fa-authenticator': {
      name: 'Autenticador de dois fatores',
      description: 'Gere códigos TOTP no dispositivo a partir de uma chave Base32 ou de um URI otpauth.',
      keywords: ['2fa', 'totp', 'autenticador', 'palavra-passe de utilização única', 'otp'],
    },
    'vok-qr': {
      name: 'Vok QR',
      description: 'Envie uma mensagem QR offline para um dispositivo específico. Só abre uma vez.',
      keywords: ['vok', 'mensagem offline', 'QR de utilização única', 'QR de receção'],
    },
    'burn-after-reading': {
      name: 'Mensagem de leitura única',
      description:
        'Partilhe um texto através de uma ligação encriptada que só abre uma vez, no prazo de cinco minutos.',
      keywords: [
        'segredo de leitura única',
        'mensagem de leitura única',
        'partilha temporária de texto',
        'nota que se autodestrói',
        'destruir depois de ler',
        'código curto',
      ],
    },
    'uuid-gen': {
      name: 'Gerador de UUID',
      description: 'Gere vários UUID v4 de uma vez, no formato padrão, sem hífenes ou em maiúsculas.',
    },
    base64: {
      name: 'Codificador Base64',
      description: 'Codifique e descodifique texto em Base64, incluindo acentos, emojis e outros carateres Unicode.',
    },
    'color-convert': {
      name: 'Conversor de cores',
      description: 'Converta cores entre HEX, RGB e HSL, com pré-visualização imediata.',
    },
    'word-counter': {
      name: 'Contador de palavras',
      description: 'Conte palavras, carateres, frases e parágrafos e calcule o tempo de leitura.',
    },
    timestamp: {
      name: 'Conversor de marcas temporais',
      description: 'Converta marcas temporais Unix em datas e vice-versa, em segundos ou milissegundos.',
    },
    'url-encode': {
      name: 'Codificador de URL',
      description: 'Codifique e descodifique carateres especiais num URL.',
    },
    'html-escape': {
      name: 'Escape de HTML',
      description: 'Converta carateres especiais em entidades HTML e vice-versa.',
    },
    'text-diff': {
      name: 'Comparador de textos',
      description: 'Compare dois textos e veja em destaque o que foi acrescentado e removido.',
    },
    'case-convert': {
      name: 'Conversor de maiúsculas e minúsculas',
      description: 'Converta texto entre camelCase, snake_case, kebab-case, PascalCase e outros estilos.',
    },
    'cron-gen': {
      name: 'Gerador de expressões cron',
      description: 'Crie expressões cron com modelos e explicações fáceis de perceber.',
    },
    'qr-code': {
      name: 'Gerador de códigos QR',
      description: 'Crie códigos QR a partir de um texto ou de um URL e guarde-os em PNG.',
    },
    'qr-reader': {
      name: 'Leitor de códigos QR',
      description: 'Escolha a imagem de um código QR e leia o texto ou a ligação no próprio dispositivo.',
      keywords: ['leitor de códigos QR', 'descodificador QR', 'digitalizar código QR', 'ler QR de uma imagem'],
    },
    'optical-transfer': {
      name: 'Transferência ótica de ficheiros',
      description: 'Transfira ficheiros offline entre dois dispositivos com uma sequência de códigos QR.',
      keywords: [
        'transferir ficheiros offline',
        'QR animado',
        'passar para o telemóvel',
        'transferência de ficheiros na Web',
        'enviar sem rede',
      ],
    },
    'pdf-merge': {
      name: 'Unir PDF',
      description: 'Ordene vários PDF e junte-os num só ficheiro, no próprio dispositivo.',
      keywords: ['unir PDF', 'combinar PDF', 'juntar PDF'],
    },
    'pdf-split': {
      name: 'Dividir PDF',
      description: 'Separe todas as páginas ou extraia intervalos de páginas e guarde-os num ZIP.',
      keywords: ['dividir PDF', 'separar PDF', 'extrair páginas de um PDF'],
    },
    'image-privacy': {
      name: 'Ocultação de dados e colagem de fotografias',
      description:
        'Tape dados privados, adicione um texto como marca de água ou junte capturas de ecrã numa só imagem.',
      keywords: ['rasurar', 'privacidade', 'ocultar', 'marca de água', 'stitch', 'colagem', 'captura de ecrã'],
    },
    'id-card-a4': {
      name: 'Documento de identificação em A4',
      description:
        'Alinhe os dois lados de um cartão, indique a finalidade numa marca de água e imprima em tamanho real numa folha A4.',
      keywords: ['cartão de cidadão', 'identidade', 'A4', 'frente e verso', 'fotocópia', 'PDF', 'marca de água'],
    },
    'image-to-pdf': {
      name: 'Imagem para PDF',
      description: 'Ordene imagens JPG, PNG ou WebP e converta-as num só PDF.',
      keywords: ['imagem para PDF', 'JPG para PDF', 'PNG para PDF'],
    },
    'image-compress': {
      name: 'Compressor de imagens',
      description: 'Reduza uma fotografia ao tamanho de ficheiro pretendido ou escolha a qualidade.',
      keywords: ['comprimir fotografia', 'tamanho máximo', '200 KB', '500 KB', '1 MB'],
    },
    'image-resize': {
      name: 'Redimensionar imagem',
      description: 'Altere a largura e a altura de uma imagem e defina a proporção e o formato.',
      keywords: ['redimensionar imagem', 'alterar tamanho da imagem', 'redimensionar fotografia'],
    },
    'image-crop': {
      name: 'Recortar imagem',
      description: 'Arraste para recortar uma imagem nas proporções e nos formatos mais comuns.',
      keywords: ['recortar imagem', 'cortar imagens online', 'recortar fotografia'],
    },
    'markdown-preview': {
      name: 'Pré-visualização de Markdown',
      description: 'Escreva em Markdown e veja o resultado em HTML em tempo real.',
    },
    'hash-gen': {
      name: 'Gerador de hashes',
      description: 'Calcule os hashes SHA-1, SHA-256, SHA-384 e SHA-512 de um texto.',
    },
    'base-convert': {
      name: 'Conversor de bases numéricas',
      description: 'Converta números entre binário, octal, decimal e hexadecimal.',
    },
    'unit-converter': {
      name: 'Conversor de unidades',
      description:
        'Converta unidades técnicas e do dia a dia e calcule potência, refrigeração e capacidade de centros de dados.',
      keywords: [
        'converter unidades',
        'conversor de medidas',
        'calculadora de kVA',
        'tonelada de refrigeração',
        'calculadora de PUE',
      ],
    },
    'cn-convert': {
      name: 'Chinês simplificado e tradicional',
      description: 'Converta os carateres chineses mais comuns entre a forma simplificada e a tradicional.',
      keywords: ['conversor de chinês', 'chinês simplificado', 'chinês tradicional', '繁简转换'],
    },
    'rmb-convert': {
      name: 'Montantes em yuans em carateres chineses',
      description: 'Escreva um montante em yuans com os numerais chineses formais dos recibos e das faturas.',
      keywords: ['RMB em carateres formais', 'yuans por extenso', 'CNY', 'numerais financeiros', '人民币大写'],
    },
    pinyin: {
      name: 'Chinês para pinyin',
      description: 'Converta carateres chineses em pinyin com marcas de tom, com números de tom ou sem tons.',
      keywords: ['conversor de pinyin', 'Hanzi', 'mandarim', 'romanização', '汉字转拼音'],
    },
    relatives: {
      name: 'Termos de parentesco em chinês',
      description: 'Indique um parentesco passo a passo e descubra o nome que se dá a esse familiar em chinês.',
      keywords: ['calculadora de parentesco', 'parentes em chinês', 'formas de tratamento na família', '亲戚称呼'],
    },
    'jwt-decode': {
      name: 'Descodificador JWT',
      description: 'Descodifique um token JWT para ver o cabeçalho, o payload e se já expirou.',
    },
    'sql-format': {
      name: 'Formatador de SQL',
      description: 'Formate consultas SQL com o dialeto e a indentação que escolher.',
    },
    'image-format': {
      name: 'Conversor de formatos de imagem',
      description: 'Converta imagens entre PNG, JPEG e WebP num instante.',
    },
    'regex-test': {
      name: 'Teste de expressões regulares',
      description: 'Teste expressões regulares e veja as correspondências realçadas em tempo real.',
    },
    'json-to-ts': {
      name: 'JSON para TypeScript',
      description: 'Converta automaticamente objetos JSON em interfaces TypeScript.',
    },
    'text-clean': {
      name: 'Limpeza de texto',
      description: 'Limpe um texto: remova duplicados, ordene as linhas e retire os espaços a mais.',
    },
    'unicode-convert': {
      name: 'Conversor Unicode',
      description: 'Converta texto para o formato Unicode \\uXXXX e vice-versa.',
    },
    'utf8-encode': {
      name: 'Codificador UTF-8',
      description: 'Converta texto em bytes UTF-8, em hexadecimal, e vice-versa.',
    },
    'hex-encode': {
      name: 'Codificador hexadecimal',
      description: 'Converta texto para hexadecimal e vice-versa.',
    },
    'escape-encode': {
      name: 'Codificador de sequências de escape',
      description:
        'Codifique e descodifique carateres especiais tal como fazem as funções escape e unescape do JavaScript.',
    },
    'js-formatter': {
      name: 'Formatador de JS/HTML',
      description: 'Formate ou minifique código JavaScript e HTML num instante.',
    },
    'css-formatter': {
      name: 'Formatador de CSS',
      description: 'Formate código CSS com a indentação certa ou minifique-o.',
    },
    'json-escape': {
      name: 'Escape e minificação de JSON',
      description: 'Aplique ou remova o escape de cadeias JSON e minifique JSON.',
    },
    'morse-code': {
      name: 'Código Morse',
      description: 'Converta texto em código Morse e vice-versa, e ouça o resultado.',
    },
    'xml-json': {
      name: 'Conversor de XML e JSON',
      description: 'Converta XML em JSON e vice-versa, incluindo os atributos.',
    },
  },
} satisfies Texts;
