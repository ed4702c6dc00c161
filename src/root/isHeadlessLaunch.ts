import { AppState, Platform } from "react-native";

/**
 * Whether the phone started the script only for a background event. iOS then mounts the root component
 * all the same; Android runs a task of its own and mounts nothing.
 */
export const isHeadlessLaunch = Platform.OS === "ios" && AppState.currentState === "background";
