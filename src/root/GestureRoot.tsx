import type { PropsWithChildren } from "react";
import { GestureHandlerRootView } from "react-native-gesture-handler";
import { KeyboardProvider } from "react-native-keyboard-controller";
import { PortalProvider } from "@/tessaline";

const fill = { flex: 1 };

export function GestureRoot({ children }: PropsWithChildren) {
	return (
		<GestureHandlerRootView style={fill}>
			<KeyboardProvider>
				<PortalProvider>{children}</PortalProvider>
			</KeyboardProvider>
		</GestureHandlerRootView>
	);
}
