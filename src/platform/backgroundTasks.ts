import "expo-task-manager";
import { AppRegistry, Platform } from "react-native";

/**
 * Android keeps the script's timers running in the background while a headless task runs. The library's own
 * task ends at once, and its timers go on only through an oversight of React Native. This task replaces it, so
 * the library has to be loaded before. The library's native side ends the task once the event is handled.
 */
if (Platform.OS === "android")
	AppRegistry.registerHeadlessTask("expo-task-manager", () => () => new Promise(() => undefined));
