import type { TextInputInstance } from "react-native";

/** Phones select a field's text themselves. */
export const selectAllText = (_field: TextInputInstance | null): void => undefined;
