/** For `onPress`, a shape in a browser would get handlers that it doesn't know. */
export const svgPress = <Press>(onPress: Press) => ({ onPress: null, onClick: onPress });
