import { BottomSheetScrollView, type BottomSheetScrollViewMethods } from "@gorhom/bottom-sheet";
import { useRef } from "react";
import { TextInput, View, type ViewInstance } from "react-native";
import { useTessalineTheme } from "../theme";
import type { SheetPanelProps } from "./Sheet.types";

interface SheetScrollViewProps
	extends Pick<SheetPanelProps, "children" | "keyboardShouldPersistTaps" | "onScrolledChange"> {
	acceptsPresses: boolean;
}

/** The sheet's scroll view. It keeps the focused field visible when the keyboard opens. */
export function SheetScrollView({
	children,
	keyboardShouldPersistTaps,
	onScrolledChange,
	acceptsPresses,
}: SheetScrollViewProps) {
	const { tokens } = useTessalineTheme();
	const scrollViewRef = useRef<BottomSheetScrollViewMethods>(null);
	const contentRef = useRef<ViewInstance>(null);
	const visibleAreaRef = useRef({ top: 0, height: 0 });

	const scrollToFocusedField = () => {
		const field = TextInput.State.currentlyFocusedInput();
		if (!field || !contentRef.current) return;
		field.measureLayout(contentRef.current, (_x, y, _width, height) => {
			const { top, height: visibleHeight } = visibleAreaRef.current;
			const start = Math.max(0, y - tokens["space-large"]);
			const end = y + height + tokens["space-large"];
			if (start >= top && end <= top + visibleHeight) return;
			scrollViewRef.current?.scrollTo({ y: Math.min(start, Math.max(top, end - visibleHeight)) });
		});
	};

	return (
		<BottomSheetScrollView
			ref={scrollViewRef}
			keyboardShouldPersistTaps={keyboardShouldPersistTaps ? "handled" : undefined}
			onLayout={({ nativeEvent }) => {
				const { height } = nativeEvent.layout;
				const isSmaller = height < visibleAreaRef.current.height;
				visibleAreaRef.current.height = height;
				if (isSmaller) scrollToFocusedField();
			}}
			onScroll={({ nativeEvent }) => {
				visibleAreaRef.current.top = nativeEvent.contentOffset.y;
				onScrolledChange?.(nativeEvent.contentOffset.y > 0);
			}}
		>
			<View
				ref={contentRef}
				collapsable={false}
				pointerEvents={acceptsPresses ? "auto" : "none"}
				onFocus={scrollToFocusedField}
			>
				{children}
			</View>
		</BottomSheetScrollView>
	);
}
