import { Platform } from "react-native";
import { settings } from "./index";

/**
 * The configuration file of push messages, analytics and remote configuration. None of them works in a build
 * without it.
 */
export const firebaseFile =
	Platform.OS === "ios" ? settings.FIREBASE_IOS_FILE : settings.FIREBASE_ANDROID_FILE;
