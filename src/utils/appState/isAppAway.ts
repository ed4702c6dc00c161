import { AppState } from "react-native";

/** Nobody is looking at the app. While the phone hasn't said, somebody may be. */
export const isAppAway = (): boolean =>
	AppState.currentState === "background" || AppState.currentState === "inactive";
