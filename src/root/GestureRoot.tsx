import type { PropsWithChildren } from "react";
import { GestureHandlerRootView } from "react-native-gesture-handler";
import { PortalProvider } from "@/tessaline";

const fill = { flex: 1 };

export function GestureRoot({ children }: PropsWithChildren) {
	return (
		<GestureHandlerRootView style={fill}>
			<PortalProvider>{children}</PortalProvider>
		</GestureHandlerRootView>
	);
}
