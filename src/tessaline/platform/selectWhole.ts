import type { TextInputInstance } from "react-native";

/** Phones select a field's text themselves. */
export const selectWhole = (_field: TextInputInstance | null): void => undefined;
