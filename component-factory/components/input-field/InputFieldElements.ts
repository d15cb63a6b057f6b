export { Action } from './elements/Action.tsx';
export { Button } from './elements/Button.tsx';
export { StaticText } from './elements/StaticText.tsx';
