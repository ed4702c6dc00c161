import type { PropsWithChildren } from "react";
import { initialWindowMetrics, SafeAreaProvider } from "react-native-safe-area-context";

export function SafeArea({ children }: PropsWithChildren) {
	return <SafeAreaProvider initialMetrics={initialWindowMetrics}>{children}</SafeAreaProvider>;
}
