/*
 * Provides Portuguese search vocabulary in the same two-part shape: common words in one string,
 * then one string of words for each tool id. It mixes European and Brazilian usage, so pairs such
 * as "telemóvel" and "celular" or "descarregar" and "baixar" stand side by side, and dropping one
 * as a duplicate would lose the wording of one group of speakers. The module computes nothing;
 * whoever imports it has to separate the words and decide how the two parts count. Since the
 * values are free text, the compiler can check their shape but not a misspelt or misplaced word.
 */
import type {Texts} from './en.ts';

/**
 * Regional pairs are entered tool by tool, not derived: json-formatter lists both "ficheiro" and
 * "arquivo", and password-gen both "senha" and "palavra-passe", so a variant added to one tool
 * does not reach another. Accents are part of the spelling, and singular and plural are separate
 * entries, as with "maiúscula" and "maiúsculas" in case-convert. Broad verbs recur: "passar" is
 * under case-convert, optical-transfer, image-to-pdf, unit-converter and image-format, so it
 * narrows a search little without a second word such as "jpg", which leaves image-to-pdf and
 * image-format. "dois" is a filler as well as a word for 2fa-authenticator and text-diff, so
 * removing it in one place leaves the others.
 */
export default {
  fillers:
    'como posso fazer um uma uns o a os as meu minha de do da dos das ao à em no na com sem para por e ou que é este esta quero criar pôr grátis online aplicação app ferramenta novo nova dois duas vários mais se fácil rápido rapidamente simples tudo todos toda todas site programa gerador editor ajuda preciso devo qual onde quando porquê quem não muito demasiado bem melhor menos também mesmo outra outro coisa coisas internet email instagram whatsapp entre seu sua nós eu tu depois antes só desde pelo pela isto isso esse essa ser sou está estão ter tenho tem há usar descarregar baixar abrir ver dar procurar encontrar telemóvel celular aqui agora hoje alguém pessoas amigo amigos trabalho escola escritório pouco muita boa bom novas melhores queria pode vez algum alguns num numa nos nas',
  tools: {
    'json-formatter':
      'visualizar ler organizar validar verificar indentar ficheiro arquivo código abrir editor erro corrigir reparar árvore estrutura api excel tabela limpar bonito formatar',
    'password-gen':
      'senha segura conta pin criar código palavra-passe forte difícil adivinhar aleatória sorte ideia wifi gerar única números letras complicada mudar',
    '2fa-authenticator':
      'passos duas etapas verificação segurança início sessão login dígitos app 2fa fator fatores autenticação sms google conta código 6 segundo verificar dois acesso entrar',
    'vok-qr':
      'segredo secreta privada cifrada encriptada criptografada enviar texto autodestrutiva desaparece mensagem secreto carta amor esconder código confidencial ler uma vez',
    'burn-after-reading':
      'enviar palavra-passe senha segura secreta privada confidencial autodestrutiva desaparece mensagem nota secreto apaga autodestrói temporária expira cartão banco dados partilhar ler uma vez elimina destrói ligação credenciais cifrada',
    'uuid-gen': 'guid identificador único aleatório número série base dados chave sorte',
    base64:
      'decifrar converter imagem descodificar codificar texto cadeia foto ficheiro traduzir encriptar desencriptar',
    'color-convert': 'código paleta css cores hexadecimal encontrar nome qual tom html web seletor',
    'word-counter':
      'quantas número letras caracteres comprimento tamanho texto redação linhas contar contador palavras espaços composição trabalho carta cv tweet discurso minutos páginas longo tese',
    timestamp: 'epoch fuso horário data hora segundos 1970 dia agora unix converter',
    'url-encode':
      'link endereço web percentagem espaço acentos descodificar partido caracteres hiperligação arranjar %20',
    'html-escape': 'caracteres acentos etiquetas descodificar especiais entidades símbolos aspas &amp; codificar',
    'text-diff':
      'diferenças entre documentos ficheiros versões comparar comparação diferença alterações mudanças contratos listas plágio código erros excel word iguais encontrar mudou textos dois',
    'case-convert':
      'letras título passar mudar maiúsculas minúsculas maiúscula minúscula primeira tudo pôr converter frase nomes',
    'cron-gen':
      'crontab tarefa agendada programar automática horário diária linux tarefas agendadas agendar repetir cada semana mês hora minuto script servidor lembrete dia',
    'qr-code':
      'fazer wifi link site barras cartão visita partilhar palavra-passe wi-fi página menu ementa restaurante cartaz contacto número telefone evento código imprimir gerar autocolante instagram ligação',
    'qr-reader':
      'scanner decifrar barras foto captura câmara digitalizar ler código leitor galeria imagem abrir conteúdo telemóvel diz guardado ecrã',
    'optical-transfer':
      'mandar partilhar arquivo fotos vídeos documentos telefone computador pc tablet internet wifi cabo enviar passar transferir ficheiros telemóvel outro sem ligação bluetooth usb avião android iphone música receber grande copiar mover dados portátil imagens entre airdrop tirar recuperar',
    'pdf-merge':
      'fundir colar agrupar documentos páginas adicionar juntar unir combinar vários digitalizações contrato anexar ordem reordenar misturar num só ficheiros juntos',
    'pdf-split':
      'cortar eliminar apagar remover tirar documento uma só separar dividir extrair página páginas primeira última manter partes metade encurtar',
    'image-privacy':
      'desfocar desfoque cara rosto esconder tapar pixelizar censurar riscar matrícula juntar unir lado logótipo montagem conversa ocultar anonimizar nome morada número gps localização posição metadados exif lugar local tirar remover dados copyright assinatura antes depois mosaico duas criança crianças fundo texto escrever cima emoji seta data captura longa apagar imagens marca água',
    'id-card-a4':
      'condução bilhete passaporte saúde digitalizar cidadão cartão cópia fotocópia identidade frente verso imprimir residência estudante crédito seguro mesma folha documento carta',
    'image-to-pdf':
      'fotos digitalizar documento transformar jpeg captura guardar converter fatura recibo talão trabalhos apontamentos contrato carta álbum imagem fazer papel documentos várias único jpg passar',
    'image-compress':
      'reduzir peso mais pequena leve diminuir demasiado grande pesada mail jpg qualidade comprimir tamanho foto fotos imagem imagens enviar kb mb limite pesado pesa muito máximo anexo site formulário espaço armazenamento otimizar baixar ficheiro',
    'image-resize':
      'aumentar ampliar reduzir diminuir dimensões píxeis resolução mudar maior menor redimensionar tamanho largura altura px fundo ecrã miniatura esticar hd 4k passe perfil banner ícone imprimir metade escala medidas modificar alterar pixels',
    'image-crop':
      'perfil margens tipo passe cortar recortar quadrada quadrado círculo redonda parte pedaço cara retrato vertical horizontal tirar eliminar selecionar zona borda foto',
    'markdown-preview':
      'ficheiro md abrir ver ler readme editor visualizar texto documento github escrever notas converter',
    'hash-gen':
      'soma verificação impressão digital checksum cifrar md5 palavra-passe ficheiro comparar descarregado mesmo encriptar integridade sha1',
    'base-convert': 'bits binário decimal hexadecimal sistema numérico zeros uns computador número converter',
    'unit-converter':
      'converter conversão conversor calcular calculadora cálculo quanto quantos medida tamanho simulador preço custo custa valor igual equivale tabela fórmula resultado matemática unidades estimar passar são',
    'cn-convert': 'caracteres taiwan hong kong traduzir chinês simplificado tradicional língua texto escrita tradução',
    'rmb-convert': 'dinheiro valor cheque chinês quantia extenso yuan escrever fatura números preço',
    pinyin: 'pronunciar ler chinês pronúncia caracteres aprender nome dizer som traduzir',
    relatives:
      'tio tia primo avô como chamar chinês família avó cunhado irmã irmão mãe pai prima sobrinho filho filha marido mulher dizer',
    'jwt-decode': 'ler decifrar login descodificar token expirado verificar abrir web ver',
    'sql-format': 'base dados organizar legível código consulta embelezar formatar mysql limpar alinhar bonito',
    'image-format':
      'foto jpg mudar transformar extensão ficheiro guardar heic heif iphone converter imagem imagens png webp gif bmp tipo fotos transparente formato passar',
    'regex-test': 'regexp padrão procurar substituir verificar testar expressão regular email telefone validar texto',
    'json-to-ts': 'tipos gerar definição esquema ts typescript interface código api classe',
    'text-clean':
      'repetidas remover eliminar vazias ordenar alfabética lista quebras tirar apagar duplicados duplicadas linhas espaços nomes emails palavras copiar colar limpar texto inverter a-z excel coluna dobradas',
    'unicode-convert': 'emoji carácter código acentos descodificar símbolo especial letras emojis estranho ascii',
    'utf8-encode': 'acentos caracteres estranhos binário descodificar codificação acento texto ilegível arranjar utf8',
    'hex-encode': 'ascii cadeia descodificar texto hexadecimal converter letras traduzir',
    'escape-encode': 'percentagem cadeia codificar javascript caracteres descodificar',
    'js-formatter':
      'organizar legível comprimir minificar site javascript html código embelezar fonte página limpar reduzir formatar uma linha indentar',
    'css-formatter':
      'folha estilo organizar legível comprimir minificar embelezar reduzir limpar formatar site indentar',
    'json-escape': 'comprimir uma linha aspas compactar minificar reduzir espaços tirar remover',
    'morse-code':
      'tradutor alfabeto sinal traduzir decifrar sos aprender luz som ponto pontos traços segredo mensagem rádio escrever olá',
    'xml-json': 'ficheiro transformar converter abrir ler dados rss',
  },
} satisfies Texts;
