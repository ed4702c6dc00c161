import type { TextInput } from "react-native";

/** Phones let a text of several lines take the height it needs. */
export const fitHeight = (_element: TextInput | null): void => undefined;
