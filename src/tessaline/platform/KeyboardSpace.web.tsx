import { View } from "react-native";

const style = { height: 10 };

/** Browsers scroll to the focused field themselves. */
export const KeyboardSpace = () => <View style={style} />;
