import { AppState, Platform } from "react-native";

/**
 * Whether the phone started the script only for a background event. iOS mounts the root component even then; Android
 * runs a separate task without mounting it.
 */
export const isHeadlessLaunch = Platform.OS === "ios" && AppState.currentState === "background";
