import { type PropsWithChildren, useEffect } from "react";
import { Platform, StatusBar } from "react-native";
import { initialWindowMetrics, SafeAreaProvider } from "react-native-safe-area-context";
import { WindowInsets } from "./WindowInsets";

export function SafeArea({ children }: PropsWithChildren) {
	useEffect(() => {
		// Android's default would be white text on a white header.
		if (Platform.OS === "android") StatusBar.setBarStyle("dark-content");
	}, []);
	return (
		<SafeAreaProvider initialMetrics={initialWindowMetrics}>
			<WindowInsets>{children}</WindowInsets>
		</SafeAreaProvider>
	);
}
