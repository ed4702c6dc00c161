import { useContext, useImperativeHandle, useRef } from "react";
import { View, type ViewInstance } from "react-native";
import {
	KeyboardAwareScrollView,
	type KeyboardAwareScrollViewRef,
} from "react-native-keyboard-controller";
import { useReportScrolled } from "../context";
import { BarHeightContext } from "./barHeight";
import type { KeyboardScrollViewComponent } from "./KeyboardScrollView.types";

/** Room below the edited line for what opens there, such as the first suggested address. */
const ROOM_BELOW = 75;

/** Keeps the edited line visible above the keyboard and above the bar on top of it. */
export const KeyboardScrollView: KeyboardScrollViewComponent = ({
	ref,
	returnsAfterTyping = true,
	contentContainerStyle,
	children,
	...props
}) => {
	const scrollView = useRef<KeyboardAwareScrollViewRef>(null);
	const content = useRef<ViewInstance>(null);
	const barHeight = useContext(BarHeightContext);
	useImperativeHandle(ref, () => ({
		scrollToPosition: (x, y, animated = true) => scrollView.current?.scrollTo({ x, y, animated }),
		scrollToEnd: (animated = true) => scrollView.current?.scrollToEnd({ animated }),
		getFrame: () => scrollView.current,
		getContent: () => content.current,
	}));
	return (
		<KeyboardAwareScrollView
			ref={scrollView}
			disableScrollOnKeyboardHide={!returnsAfterTyping}
			bottomOffset={barHeight + ROOM_BELOW}
			// The raised bar covers the content's end, so this adds space to scroll it into view.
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
