import type { Words } from '../../words.ts';

/** The conditions of the service, by paragraph. */
export const terms: readonly Words[] = [
  { pt: 'Condições Gerais, FIN e FID', en: 'General Conditions, FIN and FID' },
  { pt: 'CONDIÇÕES GERAIS', en: 'GENERAL CONDITIONS' },
  {
    pt: '1. O serviço. O Nestra guarda à parte uma quantia da sua conta à ordem e divide-a por objetivos, um mealheiro e uma reserva de emergência. Cada um deles tem um nome, um saldo e, se quiser, um valor e uma data a alcançar.',
    en: '1. The service. Nestra sets money of your current account aside and divides it into goals, a money box and an emergency fund. Each of them has a name, a balance and, if you like, an amount and a date to reach.',
  },
  {
    pt: '2. A conta associada. O Nestra fica ligado à conta à ordem que escolher. O dinheiro só entra a partir dessa conta e só sai para ela, ou passa de um objetivo para outro. Todos os titulares da conta têm de ter os seus dados atualizados.',
    en: '2. The linked account. Nestra is linked to the current account that you choose. Money comes from that account only and leaves for it only, or moves from one goal to another. All holders of the account need to have their data up to date.',
  },
  {
    pt: '3. Disponibilidade. O dinheiro continua a ser seu e pode retirá-lo em qualquer altura, sem aviso prévio, no todo ou em parte. Uma transferência entre a conta e um objetivo é feita no momento em que a confirma.',
    en: '3. Availability. The money stays yours and you can take it out at any time, without notice, all of it or a part. A transfer between the account and a goal is made the moment you confirm it.',
  },
  {
    pt: '4. Regras. Pode pedir ao banco que transfira por si uma quantia certa, todas as semanas ou todos os meses, ou uma parte do ordenado. A transferência é feita no dia que escolher, se houver saldo suficiente na conta. Se não houver, a regra continua ativa para a data seguinte.',
    en: '4. Rules. You can have the bank transfer a fixed amount for you, every week or every month, or a part of your salary. The transfer is made on the day that you choose, if there is enough money in the account. If there isn’t, the rule stays active for the next date.',
  },
  {
    pt: '5. Confirmação das operações. As operações que movimentam dinheiro ou alteram regras são confirmadas com um código que recebe por SMS, com posições do seu código multicanal ou com os dados biométricos do seu telefone. Nunca partilhe estes códigos.',
    en: '5. Confirming operations. Operations that move money or change rules are confirmed with a code that you get by SMS, with positions of your multichannel code or with the biometrics of your phone. Never share these codes.',
  },
  {
    pt: '6. Fechar um objetivo. Pode fechar um objetivo quando quiser, depois de apagar as suas regras. O que lá estiver guardado passa para o mealheiro. O mealheiro e a reserva de emergência existem enquanto tiver o serviço.',
    en: '6. Closing a goal. You can close a goal whenever you like, once you have deleted its rules. Whatever it holds moves into the money box. The money box and the emergency fund are there for as long as you have the service.',
  },
  {
    pt: '7. Duração. O serviço não tem prazo. Pode terminá-lo em qualquer altura, sem custos; o banco pode terminá-lo com um aviso prévio de dois meses. Nesse caso, todo o dinheiro volta para a conta associada.',
    en: '7. Duration. The service has no term. You can end it at any time, free of charge; the bank can end it with two months’ notice. All the money then returns to the linked account.',
  },
  {
    pt: '8. Alterações. O banco informa-o de qualquer alteração destas condições com dois meses de antecedência. Se não concordar, pode terminar o serviço antes de a alteração entrar em vigor.',
    en: '8. Changes. The bank tells you of any change to these conditions two months ahead. If you don’t agree, you can end the service before the change takes effect.',
  },
  { pt: 'FICHA DE INFORMAÇÃO NORMALIZADA (FIN)', en: 'STANDARDIZED INFORMATION SHEET (FIN)' },
  {
    pt: '9. Custos e juros. Criar objetivos, movimentar o dinheiro e ter regras não tem custos. O dinheiro guardado não rende juros. Não há montantes mínimos nem máximos.',
    en: '9. Costs and interest. Making goals, moving money and having rules are free of charge. The money set aside earns no interest. There are no minimum or maximum amounts.',
  },
  {
    pt: '10. Tratamento dos seus dados. O banco usa os movimentos da sua conta para calcular sugestões de poupança e a sua despesa média. Estes dados não são partilhados com terceiros.',
    en: '10. How your data is used. The bank uses the movements of your account to work out savings suggestions and your average spending. This data isn’t shared with third parties.',
  },
  { pt: 'FORMULÁRIO DE INFORMAÇÃO DO DEPOSITANTE (FID)', en: 'DEPOSITOR INFORMATION TEMPLATE (FID)' },
  {
    pt: '11. Garantia. Os depósitos estão protegidos pelo fundo de garantia até 100 000 € por depositante. O que tiver no Nestra conta, para este limite, juntamente com os seus outros depósitos neste banco.',
    en: '11. Protection. Deposits are protected by the guarantee fund up to 100 000 € for each depositor. What you have in Nestra counts towards this limit together with your other deposits at this bank.',
  },
  {
    pt: '12. Contas conjuntas. Se a conta tiver dois ou mais titulares, o limite aplica-se a cada um deles em separado. Salvo indicação em contrário, considera-se que o saldo pertence a todos em partes iguais.',
    en: '12. Joint accounts. If the account has two or more holders, the limit applies to each of them separately. Unless stated otherwise, the balance is taken to belong to all of them in equal parts.',
  },
  {
    pt: '13. Reembolso. Se o banco não puder reembolsar os depósitos, o fundo de garantia fá-lo em sete dias úteis, em euros, sem que tenha de o pedir.',
    en: '13. Repayment. If the bank can’t repay the deposits, the guarantee fund does so within seven working days, in euros, without your having to ask for it.',
  },
  {
    pt: '14. Reclamações. Pode apresentar uma reclamação em qualquer agência, na aplicação ou ao regulador. O banco responde no prazo de quinze dias úteis.',
    en: '14. Complaints. You can make a complaint at any branch, in the app or to the regulator. The bank answers within fifteen working days.',
  },
];
