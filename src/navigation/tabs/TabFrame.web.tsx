import { useIsFocused } from "@react-navigation/native";
import type { ComponentProps } from "react";
import { View, type ViewStyle } from "react-native";
import { ScreenFrame } from "../stacks/ScreenFrame";

const front: ViewStyle = { flex: 1 };
/** Inactive tabs keep their scroll positions, but are hidden from keyboards and screen readers. */
const behind = { flex: 1, visibility: "hidden" } as ViewStyle;

type FrameProps = ComponentProps<typeof ScreenFrame>;

export const TabFrame = (props: FrameProps) => (
	<View style={useIsFocused() ? front : behind}>
		<ScreenFrame {...props} />
	</View>
);
