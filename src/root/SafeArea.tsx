import { type PropsWithChildren, useEffect } from "react";
import { Platform, StatusBar } from "react-native";
import { initialWindowMetrics, SafeAreaProvider } from "react-native-safe-area-context";
import { WindowInsets } from "./WindowInsets";

export function SafeArea({ children }: PropsWithChildren) {
	useEffect(() => {
		// On screens without a header, Android would show a white clock on white.
		if (Platform.OS === "android") StatusBar.setBarStyle("dark-content");
	}, []);
	return (
		<SafeAreaProvider initialMetrics={initialWindowMetrics}>
			<WindowInsets>{children}</WindowInsets>
		</SafeAreaProvider>
	);
}
