import { type PropsWithChildren, useEffect } from "react";
import { Platform, StatusBar } from "react-native";
import {
	initialWindowMetrics,
	SafeAreaProvider,
	useSafeAreaInsets,
} from "react-native-safe-area-context";
import { WindowTopContext } from "@/tessaline";

const WindowTop = ({ children }: PropsWithChildren) => (
	<WindowTopContext value={useSafeAreaInsets().top}>{children}</WindowTopContext>
);

export function SafeArea({ children }: PropsWithChildren) {
	useEffect(() => {
		// On screens without a header Android would write the time in white on white.
		if (Platform.OS === "android") StatusBar.setBarStyle("dark-content");
	}, []);
	return (
		<SafeAreaProvider initialMetrics={initialWindowMetrics}>
			<WindowTop>{children}</WindowTop>
		</SafeAreaProvider>
	);
}
