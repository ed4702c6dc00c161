import type { PropsWithChildren } from "react";
import { type Metrics, SafeAreaProvider } from "react-native-safe-area-context";
import { WindowInsets } from "./WindowInsets";

/** Avoids measuring, which takes a browser one frame. Browsers hardly ever have insets. */
const readWindowMetrics = (): Metrics => ({
	insets: { top: 0, right: 0, bottom: 0, left: 0 },
	frame: { x: 0, y: 0, width: window.innerWidth, height: window.innerHeight },
});

export function SafeArea({ children }: PropsWithChildren) {
	return (
		<SafeAreaProvider initialMetrics={readWindowMetrics()}>
			<WindowInsets>{children}</WindowInsets>
		</SafeAreaProvider>
	);
}
