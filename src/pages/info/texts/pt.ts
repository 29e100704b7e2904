/*
 * Sets out the information pages' texts in European Portuguese, as words like ecrã, ficheiros and
 * partilhar show. The object is constant data: pages select an entry by key, and the entry carries
 * both the head's title and description and the content to display. Texts takes part only in type
 * checking, where a key left out or an unknown key in the literal is reported. A shortened list is
 * not reported, because three points and four points have the same type, so the four under
 * Princípios do produto have to be compared with the other languages by eye.
 */
import type {Texts} from './en.ts';

/**
 * The first Vok QR point and the section on deleting data cover the same cases: keys in the
 * browser's storage, in the Secure Enclave or keychain on iOS, and in the Android Keystore. A
 * change in where keys are kept therefore touches both places, in each language. The reader is
 * addressed formally in the third person (Conheça, no seu dispositivo, Cumpra a lei). Quorvane
 * takes the masculine article, as in O Quorvane and do Quorvane, but aplicação Quorvane is
 * feminine. Recurring terms are ligação de utilização única, código de recolha, and encriptar with
 * desencriptar.
 */
export default {
  back: 'Voltar às Definições',
  breadcrumbs: 'Caminho de navegação',
  about: {
    title: 'Acerca do Quorvane',
    description: 'Conheça o Quorvane, os seus princípios de privacidade e a forma como é mantido.',
    intro: 'O Quorvane é uma caixa de ferramentas que funciona no seu dispositivo e dispensa a criação de conta.',
    sections: [
      {
        heading: 'O que oferece',
        body: 'Ferramentas para texto, desenvolvimento, imagens, ficheiros PDF, cálculos e códigos QR. Depois de instalar a aplicação, pode usar as funcionalidades principais sem acesso à rede.',
      },
      {
        heading: 'Princípios do produto',
        body: [
          'Nas ferramentas offline, os dados que introduz e os resultados ficam no seu dispositivo.',
          'Quando cria uma ligação de utilização única, a mensagem é encriptada no seu dispositivo antes de ser enviada para o serviço.',
          'Sem publicidade, sem análise de utilização e sem serviços de IA.',
          'Sem conta e sem subscrição.',
        ],
      },
      {
        heading: 'Manutenção',
        body: 'A aplicação é atualizada para se manter segura, compatível e rigorosa nos resultados. As atualizações chegam através da loja de aplicações ou num pacote de instalação.',
      },
    ],
  },
  privacy: {
    title: 'Privacidade',
    description: 'Saiba como o Quorvane trata os dados no seu dispositivo.',
    intro:
      'Estas informações dizem respeito à aplicação Quorvane. A secção sobre ligações de utilização única aplica-se apenas às versões que incluem essa funcionalidade.',
    sections: [
      {
        heading: 'Processamento local',
        body: [
          'As ferramentas offline processam no seu dispositivo os dados que introduz, os ficheiros e os resultados.',
          'A aplicação não tem contas, publicidade nem análise de utilização, e não envia pedidos a serviços de IA.',
        ],
      },
      {
        heading: 'Ligações de utilização única',
        body: [
          'A aplicação encripta a mensagem no seu dispositivo e, em seguida, envia ao nosso serviço Web a mensagem encriptada e um identificador de pesquisa derivado do código de recolha.',
          'O serviço guarda ambos durante 5 minutos, no máximo, e elimina o registo assim que a mensagem é recolhida. Utiliza os endereços IP para limitar a frequência com que são criadas ligações.',
          'A mensagem é desencriptada pelo navegador, no dispositivo do destinatário. Qualquer pessoa que tenha a ligação ou o código de recolha pode abrir a mensagem.',
        ],
      },
      {
        heading: 'Imagens partilhadas com o Quorvane',
        body: 'Quando partilha imagens a partir da galeria ou do gestor de ficheiros, a ferramenta lê no seu dispositivo as imagens escolhidas e transforma-as, por exemplo, numa fotografia comprimida ou num PDF. Depois, pode guardar o resultado ou enviá-lo para outra aplicação através do menu de partilha do sistema.',
      },
      {
        heading: 'Vok QR',
        body: [
          'Num navegador, as chaves ficam no respetivo armazenamento local de chaves. No iOS, a chave de utilização única é protegida pelo Secure Enclave ou, na falta deste, por uma entrada do porta-chaves exclusiva desse dispositivo. No Android, as chaves de utilização única são protegidas pelo Android Keystore.',
          'As mensagens são encriptadas e desencriptadas no dispositivo. Depois de uma mensagem ser verificada, a chave privada correspondente é eliminada, ainda antes de a mensagem ser apresentada.',
          'As versões para a Web, iOS e Android usam o mesmo protocolo QR e são compatíveis entre si. As imagens QR que guardar ou partilhar passam para a funcionalidade do sistema que escolher.',
        ],
      },
      {
        heading: 'Eliminação de dados',
        body: 'Desinstalar a aplicação remove os respetivos dados locais e as chaves no Android Keystore; limpar os dados do site remove as chaves guardadas no navegador. No iOS, uma nova instalação elimina, no primeiro arranque, as entradas Vok que tenham ficado no porta-chaves. O iOS só assinala uma captura de ecrã depois de esta ter sido feita, ao passo que o Android bloqueia as capturas do sistema e a apresentação em ecrãs não seguros. Nenhuma plataforma consegue impedir que outro dispositivo fotografe o ecrã.',
      },
    ],
  },
  terms: {
    title: 'Termos de utilização',
    description: 'Limites de utilização e avisos de segurança do Quorvane.',
    intro: 'Leia estes termos antes de usar o Quorvane. Última atualização: 16 de julho de 2026.',
    sections: [
      {
        heading: 'Verifique os resultados',
        body: 'Confirme pelos seus próprios meios as decisões importantes, o código de produção, as definições de segurança, os documentos oficiais e os cálculos financeiros.',
      },
      {
        heading: 'Utilização lícita',
        body: [
          'Cumpra a lei. Os dados que introduz e os resultados são da sua responsabilidade.',
          'Não use a aplicação para processar ou divulgar conteúdos que não tenha o direito de utilizar.',
        ],
      },
      {
        heading: 'Dados sensíveis',
        body: 'O Vok QR torna mais difícil ler uma mensagem mais do que uma vez. Não é um sistema gerido de partilha de segredos e não consegue impedir capturas nem fotografias do ecrã.',
      },
      {
        heading: 'Dados locais',
        body: 'Não é possível recuperar as chaves locais nem as mensagens por ler se desinstalar a aplicação, limpar os respetivos dados ou perder o dispositivo.',
      },
    ],
  },
} satisfies Texts;
