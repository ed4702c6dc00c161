import { requireOptionalNativeModule } from "expo";
import type { Region } from "../geofences/types";

interface Own {
	addListener(event: "onButtonPress", listener: () => void): unknown;
	presentProximityReaderDiscovery(): Promise<void>;
	/** Those of notices' buttons that nobody has taken yet; `at` in milliseconds, `data` as JSON. */
	takeButtonPresses(): Promise<{ id: string; button: string; at: number; data: string }[]>;
	/** They are dealt with: the phone may put the app to sleep again. */
	letGo(): Promise<void>;
	/** The name by which Apple's push service finds this phone. */
	pushToken(): Promise<string>;
	subscribeToTopic(topic: string): Promise<void>;
	unsubscribeFromTopic(topic: string): Promise<void>;
	/** Has the phone run the task at each crossing, and for each place once. These take the place of the last ones. */
	watchPlaces(task: string, options: { places: readonly Region[] }): Promise<void>;
}

/** What no library does; it is in `modules/brisko`, for iPhones alone. */
export const own = requireOptionalNativeModule<Own>("Brisko") ?? undefined;
