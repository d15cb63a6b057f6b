export { Action } from './elements/Action.tsx';
export { Button } from './elements/Button.tsx';
export { SelectElement } from './elements/SelectElement.tsx';
export { StaticText } from './elements/StaticText.tsx';
