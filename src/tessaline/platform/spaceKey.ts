import type { PressableProps } from "react-native";

/** Keyboards at phones press what has the focus by themselves. */
export const pressWithSpace = (_press: () => void): PressableProps => ({});
