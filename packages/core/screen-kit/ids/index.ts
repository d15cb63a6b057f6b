export { componentsNameID } from './componentsNameID.ts';
export { displayGroupsNameID } from './displayGroupsNameID.ts';
