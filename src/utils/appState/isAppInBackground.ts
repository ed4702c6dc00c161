import { AppState } from "react-native";

/** Whether the app is in the background. An unknown state counts as foreground. */
export const isAppInBackground = (): boolean =>
	AppState.currentState === "background" || AppState.currentState === "inactive";
