export { svgPress } from './svgPress';
