import type { PressableProps } from "react-native";

/** On phones, hardware keyboards press the focused element themselves. */
export const pressWithSpace = (_press: () => void): PressableProps => ({});
