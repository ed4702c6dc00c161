import { requireOptionalNativeModule } from "expo";
import type { Region } from "../geofences/types";

interface IphoneModule {
	addListener(event: "onButtonPress", listener: () => void): unknown;
	presentProximityReaderDiscovery(): Promise<void>;
	/** The presses on notifications' buttons since the last call; `at` in milliseconds, `data` as JSON. */
	takeButtonPresses(): Promise<{ id: string; button: string; at: number; data: string }[]>;
	/** The presses have been handled: the phone may suspend the app again. */
	endBackgroundTask(): Promise<void>;
	/** The last link that opened the app since the last call. */
	takeLink(): Promise<string | null>;
	/** The token by which Apple's push service finds this phone. */
	pushToken(): Promise<string>;
	subscribeToTopic(topic: string): Promise<void>;
	unsubscribeFromTopic(topic: string): Promise<void>;
	/**
	 * Runs the task whenever the phone enters or leaves one of the places, and once at first for each. Replaces
	 * the places given before.
	 */
	watchPlaces(task: string, options: { places: readonly Region[] }): Promise<void>;
}

/** The app's own native module for iPhones (`modules/brisko`), for what no library does. */
export const iphoneModule = requireOptionalNativeModule<IphoneModule>("Brisko") ?? undefined;
