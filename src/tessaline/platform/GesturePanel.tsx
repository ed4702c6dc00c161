import BottomSheet, {
	BottomSheetBackdrop,
	type BottomSheetBackdropProps,
	type BottomSheetBackgroundProps,
	BottomSheetScrollView,
	type BottomSheetScrollViewMethods,
	BottomSheetTextInput,
	BottomSheetView,
	type GestureEventHandlerCallbackType,
	useBottomSheetInternal,
	useBottomSheetTimingConfigs,
	useGestureEventsHandlersDefault,
} from "@gorhom/bottom-sheet";
import {
	type ComponentType,
	createContext,
	type ReactNode,
	useCallback,
	useContext,
	useImperativeHandle,
	useRef,
	useState,
} from "react";
import { Pressable, StyleSheet, TextInput, View, type ViewInstance } from "react-native";
import { State } from "react-native-gesture-handler";
import { Easing, runOnJS, useSharedValue } from "react-native-reanimated";
import { TextElementContext, type TextElementProps } from "../fields/textElement";
import { buildThemedStyles, useTessalineTheme } from "../theme";
import type { SheetPanelProps } from "./Sheet.types";
import { useFrame, useStatusBarHeight } from "./safeArea";
import { useBackdropPress } from "./useBackdropPress";

/**
 * The sheet receives its parts as components. They read changing values from this context, so that the components
 * themselves are stable.
 */
const PanelContext = createContext<{
	header?: ReactNode;
	canRefuseDismissal: boolean;
	acceptsPresses: boolean;
	onDismissRequest: () => void;
	onDragStart: () => void;
}>({
	canRefuseDismissal: false,
	acceptsPresses: false,
	onDismissRequest: () => undefined,
	onDragStart: () => undefined,
});

const Header = () => useContext(PanelContext).header;

/** Removes the library's English names and roles, which Android's screen reader would treat as controls. */
const withoutAccessibilityRole = {
	accessible: false,
	accessibilityRole: null,
	accessibilityLabel: null,
};

function Backdrop(props: BottomSheetBackdropProps) {
	const styles = useStyles();
	const { acceptsPresses, onDismissRequest } = useContext(PanelContext);
	const handleBackdropPress = useBackdropPress(onDismissRequest);
	return (
		<BottomSheetBackdrop
			{...props}
			appearsOnIndex={0}
			disappearsOnIndex={-1}
			opacity={1}
			// The library's own press handling would also move the sheet, e.g. behind the keyboard.
			pressBehavior="none"
			{...withoutAccessibilityRole}
			style={[props.style, styles.backdrop]}
		>
			<Pressable
				accessible={false}
				focusable={false}
				disabled={!acceptsPresses}
				style={StyleSheet.absoluteFill}
				onPress={handleBackdropPress}
			/>
		</BottomSheetBackdrop>
	);
}

/** Replaces the library's background, which screen readers would treat as a control. */
const Background = ({ style, pointerEvents }: BottomSheetBackgroundProps) => (
	<View pointerEvents={pointerEvents} style={style} />
);

/** A guarded sheet returns to its place after a drag, and the user is asked instead. */
function useDragHandlers() {
	const { canRefuseDismissal, onDismissRequest, onDragStart } = useContext(PanelContext);
	const { animatedContentGestureState, animatedScrollableState } = useBottomSheetInternal();
	const isScrollingContent = useSharedValue(false);
	const defaultHandlers = useGestureEventsHandlersDefault();
	const { handleOnStart: startDrag, handleOnEnd: endDrag } = defaultHandlers;
	const handleOnStart = useCallback<GestureEventHandlerCallbackType>(
		(source, event) => {
			"worklet";
			startDrag(source, event);
			// A drag scrolls the content back first, before it moves the sheet.
			isScrollingContent.value =
				animatedContentGestureState.value === State.BEGAN &&
				animatedScrollableState.value.contentOffsetY > 0;
			runOnJS(onDragStart)();
		},
		[
			startDrag,
			isScrollingContent,
			animatedContentGestureState,
			animatedScrollableState,
			onDragStart,
		],
	);
	const handleOnEnd = useCallback<GestureEventHandlerCallbackType>(
		(source, event) => {
			"worklet";
			endDrag(source, event);
			if (
				canRefuseDismissal &&
				!isScrollingContent.value &&
				(event.translationY > 80 || event.velocityY > 800)
			)
				runOnJS(onDismissRequest)();
		},
		[endDrag, isScrollingContent, canRefuseDismissal, onDismissRequest],
	);
	return { ...defaultHandlers, handleOnStart, handleOnEnd };
}

/** The sheet's scroll view. It keeps the focused field visible when the keyboard opens. */
function ScrollingContent({
	children,
	keyboardShouldPersistTaps,
	onScrolledChange,
	acceptsPresses,
}: Pick<SheetPanelProps, "children" | "keyboardShouldPersistTaps" | "onScrolledChange"> & {
	acceptsPresses: boolean;
}) {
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

const useStyles = buildThemedStyles((tokens) => ({
	backdrop: { backgroundColor: tokens["color-overlay"] },
	panel: {
		borderTopLeftRadius: tokens["radius-larger"],
		borderTopRightRadius: tokens["radius-larger"],
		overflow: "hidden",
	},
	body: { bottom: 0 },
}));

/** The maximum width, for tablets. */
const MAX_WIDTH = 640;
const snapPointsByHeight = { large: ["90%"], full: ["100%"] };

export default function GesturePanel({
	ref,
	children,
	header,
	height = "content",
	scrollEnabled = height === "content",
	isDraggable = true,
	keyboardShouldPersistTaps,
	backgroundColor,
	canRefuseDismissal,
	onPositionChange,
	onDismissRequest,
	onScrolledChange,
}: SheetPanelProps) {
	const styles = useStyles();
	const { tokens } = useTessalineTheme();
	const top = useStatusBarHeight();
	const { width } = useFrame();
	const sheetRef = useRef<BottomSheet>(null);
	const isOpenRef = useRef(false);
	/** While it moves, the sheet ignores presses, since a double tap would hit what has just appeared. */
	const [acceptsPresses, setAcceptsPresses] = useState(false);
	const [isClosing, setIsClosing] = useState(false);
	// A sheet that is caught while closing doesn't report its return.
	const markAsOpen = useCallback(() => {
		setIsClosing(false);
		setAcceptsPresses(true);
	}, []);
	useImperativeHandle(ref, () => ({
		open: () => {
			markAsOpen();
			sheetRef.current?.expand();
		},
		close: () => sheetRef.current?.close(),
	}));
	const animationConfigs = useBottomSheetTimingConfigs({
		duration: tokens["timing-slow"],
		easing: Easing.bezier(0.2, 0, 0, 1),
	});
	const reportPosition = (index: number) => {
		if (index >= 0 === isOpenRef.current) return;
		isOpenRef.current = index >= 0;
		onPositionChange(index);
	};

	const dismiss = () => {
		if (!isClosing) onDismissRequest();
	};

	return (
		<PanelContext
			value={{
				header,
				canRefuseDismissal,
				acceptsPresses,
				onDismissRequest: dismiss,
				onDragStart: markAsOpen,
			}}
		>
			<TextElementContext value={BottomSheetTextInput as ComponentType<TextElementProps>}>
				<BottomSheet
					ref={sheetRef}
					index={0}
					enableDynamicSizing={height === "content"}
					snapPoints={height === "content" ? undefined : snapPointsByHeight[height]}
					topInset={top}
					animationConfigs={animationConfigs}
					enablePanDownToClose={isDraggable && !canRefuseDismissal}
					enableHandlePanningGesture={isDraggable}
					// A list that fills the sheet scrolls itself.
					enableContentPanningGesture={isDraggable && scrollEnabled}
					gestureEventsHandlersHook={useDragHandlers}
					keyboardBehavior="interactive"
					keyboardBlurBehavior="restore"
					// On Android, the keyboard also covers the window without resizing it.
					android_keyboardInputMode="adjustPan"
					{...withoutAccessibilityRole}
					style={[styles.panel, { marginHorizontal: Math.max(0, (width - MAX_WIDTH) / 2) }]}
					backgroundStyle={{ backgroundColor: backgroundColor ?? tokens["color-surface"] }}
					backgroundComponent={Background}
					handleComponent={Header}
					backdropComponent={Backdrop}
					onAnimate={(_from, to) => {
						setIsClosing(to < 0);
						if (to < 0) setAcceptsPresses(false);
						if (to >= 0) reportPosition(to);
					}}
					onChange={(index) => {
						setAcceptsPresses(index >= 0);
						reportPosition(index);
					}}
				>
					{scrollEnabled ? (
						<ScrollingContent
							keyboardShouldPersistTaps={keyboardShouldPersistTaps}
							onScrolledChange={onScrolledChange}
							acceptsPresses={acceptsPresses}
						>
							{children}
						</ScrollingContent>
					) : (
						<BottomSheetView
							// Otherwise a field in it would lose the focus when the sheet stops moving.
							collapsable={false}
							pointerEvents={acceptsPresses ? "auto" : "none"}
							style={height === "content" ? undefined : styles.body}
						>
							{children}
						</BottomSheetView>
					)}
				</BottomSheet>
			</TextElementContext>
		</PanelContext>
	);
}
