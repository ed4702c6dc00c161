import "expo-task-manager";
import { AppRegistry, Platform } from "react-native";

/**
 * An Android keeps the script's timers going in the background for as long as this task runs. The library's own one
 * ends at once, and only an oversight of React Native lets the timers last all the same. This one takes its place, so
 * the library has to be there already; its phone's side ends the task when the event has been dealt with.
 */
if (Platform.OS === "android")
	AppRegistry.registerHeadlessTask("expo-task-manager", () => () => new Promise(() => undefined));
