import { useImperativeHandle, useRef } from "react";
import { ScrollView, type ScrollViewInstance, View, type ViewInstance } from "react-native";
import { useReportScrolled } from "../context";
import type { KeyboardScrollViewComponent } from "./KeyboardScrollView.types";

/** Browsers scroll to the focused field themselves. */
export const KeyboardScrollView: KeyboardScrollViewComponent = ({
	ref,
	scrollsBackAfterTyping: _scrollsBackAfterTyping,
	contentContainerStyle,
	children,
	...scrollViewProps
}) => {
	const scrollViewRef = useRef<ScrollViewInstance>(null);
	const contentRef = useRef<ViewInstance>(null);
	const scrollReportProps = useReportScrolled();
	useImperativeHandle(ref, () => ({
		scrollToPosition: (x, y, animated = true) =>
			scrollViewRef.current?.scrollTo({ x, y, animated }),
		scrollToEnd: (animated = true) => scrollViewRef.current?.scrollToEnd({ animated }),
		getFrame: () => scrollViewRef.current,
		getContent: () => contentRef.current,
	}));
	return (
		<ScrollView
			ref={scrollViewRef}
			{...scrollReportProps}
			keyboardShouldPersistTaps="handled"
			contentContainerStyle={{ flexGrow: 1 }}
			{...scrollViewProps}
		>
			<View ref={contentRef} style={contentContainerStyle}>
				{children}
			</View>
		</ScrollView>
	);
};
