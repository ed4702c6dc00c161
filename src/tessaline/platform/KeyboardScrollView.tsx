import { useContext, useImperativeHandle, useRef } from "react";
import { View } from "react-native";
import {
	KeyboardAwareScrollView,
	type KeyboardAwareScrollViewRef,
} from "react-native-keyboard-controller";
import { useReportScrolled } from "../context";
import { BarHeightContext } from "./barHeight";
import type { KeyboardScrollViewComponent } from "./KeyboardScrollView.types";

/** Keeps the line being written above the keyboard, and above the bar that stands on it. */
export const KeyboardScrollView: KeyboardScrollViewComponent = ({
	ref,
	returnsAfterTyping = true,
	contentContainerStyle,
	children,
	...props
}) => {
	const scrollView = useRef<KeyboardAwareScrollViewRef>(null);
	const content = useRef<View>(null);
	const barHeight = useContext(BarHeightContext);
	useImperativeHandle(ref, () => ({
		scrollToPosition: (x, y, animated = true) => scrollView.current?.scrollTo({ x, y, animated }),
		scrollToEnd: (animated = true) => scrollView.current?.scrollToEnd({ animated }),
		getContent: () => content.current,
	}));
	return (
		<KeyboardAwareScrollView
			ref={scrollView}
			disableScrollOnKeyboardHide={!returnsAfterTyping}
			bottomOffset={barHeight}
			// The raised bar lies over the content, whose end has to come out from under it.
			extraKeyboardSpace={barHeight}
			{...useReportScrolled()}
			keyboardShouldPersistTaps="handled"
			contentContainerStyle={{ flexGrow: 1 }}
			{...props}
		>
			<View ref={content} collapsable={false} style={contentContainerStyle}>
				{children}
			</View>
		</KeyboardAwareScrollView>
	);
};
