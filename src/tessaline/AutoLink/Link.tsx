import { Text as NativeText, Platform } from "react-native";
import { usePressAndHold } from "../platform/pressAndHold";
import { Text } from "../Text";
import { LinkContext } from "../Typography";
import type { LinkProps } from "./types";

const nothing = {};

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
	const presses = usePressAndHold({ onPress, onLongPress });
	return (
		<NativeText testID={testID} accessibilityRole="link" {...presses}>
			{/* Android's screen reader only presses the innermost text. */}
			<LinkContext value={Platform.OS === "android" ? presses : nothing}>
				<Text level={level} variation={variation} emphasis={emphasis}>
					{children}
				</Text>
			</LinkContext>
		</NativeText>
	);
}
