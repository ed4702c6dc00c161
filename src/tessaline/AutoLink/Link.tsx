import { Text as NativeText, Platform } from "react-native";
import { usePressHandlers } from "../platform/usePressHandlers";
import { Text } from "../Text";
import { LinkContext } from "../Typography";
import type { LinkProps } from "./types";

const noHandlers = {};

/** A link within a text. */
export function Link({
	children,
	onPress,
	onLongPress,
	variation = "interactive",
	emphasis,
	level,
	testID,
}: LinkProps) {
	const pressHandlers = usePressHandlers({ onPress, onLongPress });
	return (
		<NativeText testID={testID} accessibilityRole="link" {...pressHandlers}>
			{/* Android's screen reader only presses the innermost text. */}
			<LinkContext value={Platform.OS === "android" ? pressHandlers : noHandlers}>
				<Text level={level} variation={variation} emphasis={emphasis}>
					{children}
				</Text>
			</LinkContext>
		</NativeText>
	);
}
