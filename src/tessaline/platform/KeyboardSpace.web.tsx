import { View } from "react-native";

const style = { height: 10 };

/** Browsers bring the focused field into view themselves. */
export const KeyboardSpace = () => <View style={style} />;
