import type { PropsWithChildren } from "react";
import type { GestureResponderEvent } from "react-native";
import { GestureHandlerRootView } from "react-native-gesture-handler";
import { KeyboardProvider } from "react-native-keyboard-controller";
import { isSecondTap } from "@/navigation/routes";
import { PortalProvider } from "@/tessaline";

const fillStyle = { flex: 1 };

/** A touch that the root captures reaches no button. */
const isRepeatedTap = ({ nativeEvent: { timestamp, pageX, pageY } }: GestureResponderEvent) =>
	isSecondTap(timestamp, pageX, pageY);

export function GestureRoot({ children }: PropsWithChildren) {
	return (
		<GestureHandlerRootView style={fillStyle} onStartShouldSetResponderCapture={isRepeatedTap}>
			<KeyboardProvider>
				<PortalProvider>{children}</PortalProvider>
			</KeyboardProvider>
		</GestureHandlerRootView>
	);
}
