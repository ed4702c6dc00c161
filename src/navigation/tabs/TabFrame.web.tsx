import { useIsFocused } from "@react-navigation/native";
import type { ComponentProps } from "react";
import { View, type ViewStyle } from "react-native";
import { ScreenFrame } from "../stacks/ScreenFrame";

const front: ViewStyle = { flex: 1 };
/** It keeps its place in each list, but no screen reader finds it and no key gets there. */
const behind = { flex: 1, visibility: "hidden" } as ViewStyle;

type FrameProps = ComponentProps<typeof ScreenFrame>;

const HidingFrame = (props: FrameProps) => (
	<View style={useIsFocused() ? front : behind}>
		<ScreenFrame {...props} />
	</View>
);

/** The navigator calls it as a function, which may use no hooks. */
export const TabFrame = (props: FrameProps) => <HidingFrame {...props} />;
