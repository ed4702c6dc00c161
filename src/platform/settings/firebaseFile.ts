import { Platform } from "react-native";
import { settings } from "./index";

/** What the app's pushes, analytics and remote configuration read: none of them works in a build without it. */
export const firebaseFile =
	Platform.OS === "ios" ? settings.FIREBASE_IOS_FILE : settings.FIREBASE_ANDROID_FILE;
