import type { TextInputInstance } from "react-native";

/** On phones, multiline text inputs adjust their height themselves. */
export const fitHeight = (_element: TextInputInstance | null): void => undefined;
