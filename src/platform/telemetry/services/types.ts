import type { NavigationContainerRef, ParamListBase } from "@react-navigation/native";

/** What the monitoring has to know of the app whose screens it follows. */
export interface WatchedApp {
	configuration: {
		clientToken: string;
		environment: string;
		applicationId: string;
		nativeCrashReports: boolean;
		sessionSampleRate: number;
		verbosity: string | undefined;
		sessionReplay: { sampleRate: number; imagePrivacy: string };
	};
	/** Hands over the navigator once there is one: a start in the background has none. */
	onOpen(follow: (navigator: NavigationContainerRef<ParamListBase>) => void): void;
	/** Tells of each press, by a name that says nothing of people. */
	onPress(tell: (name: string) => void): void;
	/** Tells whether something is to be seen that no replay may show: now, and at each change. */
	onPrivacy(tell: (isPrivate: boolean) => void): void;
}
