import type { TextInput } from "react-native";

/** On phones, multiline text inputs adjust their height themselves. */
export const fitHeight = (_element: TextInput | null): void => undefined;
