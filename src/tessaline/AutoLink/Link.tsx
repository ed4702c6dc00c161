import { Text as NativeText } from "react-native";
import { usePressAndHold } from "../platform/pressAndHold";
import { Text } from "../Text";
import { LinkContext } from "../Typography";
import type { LinkProps } from "./types";

/** A link within a text. */
export const Link = ({
	children,
	onPress,
	onLongPress,
	variation = "interactive",
	emphasis,
	level,
	testID,
}: LinkProps) => (
	<NativeText
		testID={testID}
		accessibilityRole="link"
		{...usePressAndHold({ onPress, onLongPress })}
	>
		<LinkContext value={true}>
			<Text level={level} variation={variation} emphasis={emphasis}>
				{children}
			</Text>
		</LinkContext>
	</NativeText>
);
