import type { TextInput } from "react-native";

/** Phones select a field's text themselves. */
export const selectWhole = (_field: TextInput | null): void => undefined;
