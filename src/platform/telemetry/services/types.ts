import type { NavigationContainerRef, ParamListBase } from "@react-navigation/native";

/** What the monitoring service needs from the app. */
export interface MonitoredApp {
	configuration: {
		clientToken: string;
		environment: string;
		site: string | undefined;
		applicationId: string;
		nativeCrashReports: boolean;
		sessionSampleRate: number;
		verbosity: string | undefined;
		sessionReplay: { isOn: boolean; sampleRate: number; imagePrivacy: string };
	};
	/** Passes the navigator once there is one; a start in the background has none. */
	onOpen(onNavigator: (navigator: NavigationContainerRef<ParamListBase>) => void): void;
	/** Reports each press, by a name without personal data. */
	onPress(listener: (name: string) => void): void;
	/** Reports whether the screen shows something that mustn't be recorded: once at first, and at each change. */
	onPrivacy(listener: (isPrivate: boolean) => void): void;
}
