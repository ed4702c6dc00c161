import { AppState, Platform } from "react-native";

/**
 * Whether the phone may have started the script only for a background event. iOS can mount the root component even
 * then, and starts every app in the background; Android runs a separate task without mounting it.
 */
export const isHeadlessLaunch = Platform.OS === "ios" && AppState.currentState === "background";
