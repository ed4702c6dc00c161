import { useContext, useImperativeHandle, useRef } from "react";
import { View } from "react-native";
import {
	KeyboardAwareScrollView,
	type KeyboardAwareScrollViewRef,
} from "react-native-keyboard-controller";
import { useReportScrolled } from "../context";
import { BarHeightContext } from "./barHeight";
import type { KeyboardScrollViewComponent } from "./KeyboardScrollView.types";

/** Scrolls the field being edited above the keyboard. */
export const KeyboardScrollView: KeyboardScrollViewComponent = ({
	ref,
	followsFocus = true,
	contentContainerStyle,
	children,
	...props
}) => {
	const scrollView = useRef<KeyboardAwareScrollViewRef>(null);
	const content = useRef<View>(null);
	useImperativeHandle(ref, () => ({
		scrollToPosition: (x, y, animated = true) => scrollView.current?.scrollTo({ x, y, animated }),
		scrollToEnd: (animated = true) => scrollView.current?.scrollToEnd({ animated }),
		getContent: () => content.current,
	}));
	return (
		<KeyboardAwareScrollView
			ref={scrollView}
			enabled={followsFocus}
			bottomOffset={useContext(BarHeightContext)}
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
