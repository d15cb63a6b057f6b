import type { Branch } from '../contracts.ts';

export const branches: readonly Branch[] = [
  { code: '0451', name: 'Porto Aliados', address: 'Avenida dos Aliados, 112', city: 'Porto', distance: 0.6 },
  { code: '0458', name: 'Boavista', address: 'Rotunda da Boavista, 45', city: 'Porto', distance: 1.9 },
  { code: '0463', name: 'Matosinhos Mar', address: 'Rua Brito Capelo, 380', city: 'Matosinhos', distance: 6.4 },
  { code: '0470', name: 'Gaia Jardim', address: 'Avenida da República, 1021', city: 'Vila Nova de Gaia', distance: 3.2 },
];
