import { useContext, useImperativeHandle, useRef } from "react";
import { View, type ViewInstance } from "react-native";
import {
	KeyboardAwareScrollView,
	type KeyboardAwareScrollViewRef,
} from "react-native-keyboard-controller";
import { useReportScrolled } from "../context";
import { BarHeightContext } from "./BarHeightContext";
import type { KeyboardScrollViewComponent } from "./KeyboardScrollView.types";

/** Room below the edited line for what opens there, such as the first suggested address. */
const SPACE_BELOW_PX = 75;

/** Keeps the edited line visible above the keyboard and above the bar on top of it. */
export const KeyboardScrollView: KeyboardScrollViewComponent = ({
	ref,
	scrollsBackAfterTyping = true,
	contentContainerStyle,
	children,
	...scrollViewProps
}) => {
	const scrollViewRef = useRef<KeyboardAwareScrollViewRef>(null);
	const contentRef = useRef<ViewInstance>(null);
	const barHeight = useContext(BarHeightContext);
	const scrollReportProps = useReportScrolled();
	useImperativeHandle(ref, () => ({
		scrollToPosition: (x, y, animated = true) =>
			scrollViewRef.current?.scrollTo({ x, y, animated }),
		scrollToEnd: (animated = true) => scrollViewRef.current?.scrollToEnd({ animated }),
		getFrame: () => scrollViewRef.current,
		getContent: () => contentRef.current,
	}));
	return (
		<KeyboardAwareScrollView
			ref={scrollViewRef}
			disableScrollOnKeyboardHide={!scrollsBackAfterTyping}
			bottomOffset={barHeight + SPACE_BELOW_PX}
			// The raised bar covers the content's end, so this adds space to scroll it into view.
			extraKeyboardSpace={barHeight}
			{...scrollReportProps}
			keyboardShouldPersistTaps="handled"
			contentContainerStyle={{ flexGrow: 1 }}
			{...scrollViewProps}
		>
			<View ref={contentRef} collapsable={false} style={contentContainerStyle}>
				{children}
			</View>
		</KeyboardAwareScrollView>
	);
};
