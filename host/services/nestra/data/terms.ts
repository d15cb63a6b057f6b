import type { Words } from '../../dmm/words.ts';

/** The conditions of the service, line by line. */
export const terms: readonly Words[] = [
  { pt: 'Condições do Nestra', en: 'Nestra terms' },
  { pt: '1. O Nestra divide o dinheiro da sua conta por objetivos.', en: '1. Nestra divides the money of your account into goals.' },
  { pt: '2. O dinheiro continua disponível em qualquer altura.', en: '2. The money stays available at any time.' },
  { pt: '3. O serviço não tem custos nem rende juros.', en: '3. The service is free of charge and earns no interest.' },
  {
    pt: '4. As regras são cumpridas no dia que escolher, se houver saldo.',
    en: '4. Rules are carried out on their day, if there is enough money.',
  },
  {
    pt: '5. Pode fechar qualquer objetivo: o saldo passa para o mealheiro.',
    en: '5. You can close any goal: its balance moves to the money box.',
  },
];
