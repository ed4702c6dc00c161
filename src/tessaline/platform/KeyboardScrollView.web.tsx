import { useImperativeHandle, useRef } from "react";
import { ScrollView, type ScrollViewInstance, View, type ViewInstance } from "react-native";
import { useReportScrolled } from "../context";
import type { KeyboardScrollViewComponent } from "./KeyboardScrollView.types";

/** Browsers scroll to the focused field themselves. */
export const KeyboardScrollView: KeyboardScrollViewComponent = ({
	ref,
	returnsAfterTyping: _returnsAfterTyping,
	contentContainerStyle,
	children,
	...props
}) => {
	const scrollView = useRef<ScrollViewInstance>(null);
	const content = useRef<ViewInstance>(null);
	useImperativeHandle(ref, () => ({
		scrollToPosition: (x, y, animated = true) => scrollView.current?.scrollTo({ x, y, animated }),
		scrollToEnd: (animated = true) => scrollView.current?.scrollToEnd({ animated }),
		getFrame: () => scrollView.current,
		getContent: () => content.current,
	}));
	return (
		<ScrollView
			ref={scrollView}
			{...useReportScrolled()}
			keyboardShouldPersistTaps="handled"
			contentContainerStyle={{ flexGrow: 1 }}
			{...props}
		>
			<View ref={content} style={contentContainerStyle}>
				{children}
			</View>
		</ScrollView>
	);
};
