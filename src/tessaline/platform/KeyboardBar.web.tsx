/** Browsers resize the page when the keyboard opens. */
export { View as KeyboardBar } from "react-native";
