import type { ViewProps } from "react-native";

/** For elements that belong to a field. On phones, pressing them doesn't take the focus from the field. */
export const keepFocusProps: ViewProps = {};
