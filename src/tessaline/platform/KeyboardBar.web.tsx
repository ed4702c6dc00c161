/** Browsers make the page smaller for their keyboard. */
export { View as KeyboardBar } from "react-native";
