/** What makes a shape in a drawing pressable. */
export const svgPress = <Press>(onPress: Press) => ({ onPress });
