import type { ViewProps } from "react-native";

/** For what belongs to a field: phones leave the cursor in the field while it is pressed. */
export const keepFocus: ViewProps = {};
