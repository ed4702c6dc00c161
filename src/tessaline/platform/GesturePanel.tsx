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
import { useFrame, useWindowTop } from "./safeArea";
import { useBackdropPress } from "./useBackdropPress";

/**
 * The sheet receives its parts as components. They read changing values from this context, so that the components
 * themselves are stable.
 */
const PanelContext = createContext<{
	header?: ReactNode;
	isGuarded: boolean;
	isStanding: boolean;
	onDismissRequest: () => void;
	onCatch: () => void;
}>({
	isGuarded: false,
	isStanding: false,
	onDismissRequest: () => undefined,
	onCatch: () => undefined,
});

const Header = () => useContext(PanelContext).header;

/** Removes the library's English names and roles, which Android's screen reader would treat as controls. */
const unnamed = { accessible: false, accessibilityRole: null, accessibilityLabel: null };

function Backdrop(props: BottomSheetBackdropProps) {
	const styles = useStyles();
	const { isStanding, onDismissRequest } = useContext(PanelContext);
	const press = useBackdropPress(onDismissRequest);
	return (
		<BottomSheetBackdrop
			{...props}
			appearsOnIndex={0}
			disappearsOnIndex={-1}
			opacity={1}
			// The library's own press handling would also move the sheet, e.g. behind the keyboard.
			pressBehavior="none"
			{...unnamed}
			style={[props.style, styles.backdrop]}
		>
			<Pressable
				accessible={false}
				focusable={false}
				disabled={!isStanding}
				style={StyleSheet.absoluteFill}
				onPress={press}
			/>
		</BottomSheetBackdrop>
	);
}

/** Replaces the library's background, which screen readers would treat as a control. */
const Ground = ({ style, pointerEvents }: BottomSheetBackgroundProps) => (
	<View pointerEvents={pointerEvents} style={style} />
);

/** A guarded sheet returns to its place after a drag, and the user is asked instead. */
function useDrag() {
	const { isGuarded, onDismissRequest, onCatch } = useContext(PanelContext);
	const { animatedContentGestureState, animatedScrollableState } = useBottomSheetInternal();
	const isScroll = useSharedValue(false);
	const gesture = useGestureEventsHandlersDefault();
	const { handleOnStart: begin, handleOnEnd: settle } = gesture;
	const handleOnStart = useCallback<GestureEventHandlerCallbackType>(
		(source, event) => {
			"worklet";
			begin(source, event);
			// A drag scrolls the content back first, before it moves the sheet.
			isScroll.value =
				animatedContentGestureState.value === State.BEGAN &&
				animatedScrollableState.value.contentOffsetY > 0;
			runOnJS(onCatch)();
		},
		[begin, isScroll, animatedContentGestureState, animatedScrollableState, onCatch],
	);
	const handleOnEnd = useCallback<GestureEventHandlerCallbackType>(
		(source, event) => {
			"worklet";
			settle(source, event);
			if (isGuarded && !isScroll.value && (event.translationY > 80 || event.velocityY > 800))
				runOnJS(onDismissRequest)();
		},
		[settle, isScroll, isGuarded, onDismissRequest],
	);
	return { ...gesture, handleOnStart, handleOnEnd };
}

/** The sheet's scroll view. It keeps the focused field visible when the keyboard opens. */
function ScrollingContent({
	children,
	keyboardShouldPersistTaps,
	onScrolledChange,
	isStanding,
}: Pick<SheetPanelProps, "children" | "keyboardShouldPersistTaps" | "onScrolledChange"> & {
	isStanding: boolean;
}) {
	const { tokens } = useTessalineTheme();
	const scrollView = useRef<BottomSheetScrollViewMethods>(null);
	const content = useRef<ViewInstance>(null);
	const visible = useRef({ top: 0, height: 0 });

	const showField = () => {
		const field = TextInput.State.currentlyFocusedInput();
		if (!field || !content.current) return;
		field.measureLayout(content.current, (_x, y, _width, height) => {
			const { top, height: room } = visible.current;
			const start = Math.max(0, y - tokens["space-large"]);
			const end = y + height + tokens["space-large"];
			if (start >= top && end <= top + room) return;
			scrollView.current?.scrollTo({ y: Math.min(start, Math.max(top, end - room)) });
		});
	};

	return (
		<BottomSheetScrollView
			ref={scrollView}
			keyboardShouldPersistTaps={keyboardShouldPersistTaps ? "handled" : undefined}
			onLayout={({ nativeEvent }) => {
				const { height } = nativeEvent.layout;
				const isSmaller = height < visible.current.height;
				visible.current.height = height;
				if (isSmaller) showField();
			}}
			onScroll={({ nativeEvent }) => {
				visible.current.top = nativeEvent.contentOffset.y;
				onScrolledChange?.(nativeEvent.contentOffset.y > 0);
			}}
		>
			<View
				ref={content}
				collapsable={false}
				pointerEvents={isStanding ? "auto" : "none"}
				onFocus={showField}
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
const widest = 640;
const heights = { large: ["90%"], full: ["100%"] };

export default function GesturePanel({
	ref,
	children,
	header,
	height = "content",
	scrollEnabled = height === "content",
	isDraggable = true,
	keyboardShouldPersistTaps,
	backgroundColor,
	isGuarded,
	onPositionChange,
	onDismissRequest,
	onScrolledChange,
}: SheetPanelProps) {
	const styles = useStyles();
	const { tokens } = useTessalineTheme();
	const top = useWindowTop();
	const { width } = useFrame();
	const sheet = useRef<BottomSheet>(null);
	const isOpen = useRef(false);
	/** While it moves, the sheet ignores presses, since a double tap would hit what has just appeared. */
	const [isStanding, setIsStanding] = useState(false);
	const [isLeaving, setIsLeaving] = useState(false);
	// A sheet that is caught while closing doesn't report its return.
	const stay = useCallback(() => {
		setIsLeaving(false);
		setIsStanding(true);
	}, []);
	useImperativeHandle(ref, () => ({
		open: () => {
			stay();
			sheet.current?.expand();
		},
		close: () => sheet.current?.close(),
	}));
	const animationConfigs = useBottomSheetTimingConfigs({
		duration: tokens["timing-slow"],
		easing: Easing.bezier(0.2, 0, 0, 1),
	});
	const report = (index: number) => {
		if (index >= 0 === isOpen.current) return;
		isOpen.current = index >= 0;
		onPositionChange(index);
	};

	const dismiss = () => {
		if (!isLeaving) onDismissRequest();
	};

	return (
		<PanelContext
			value={{ header, isGuarded, isStanding, onDismissRequest: dismiss, onCatch: stay }}
		>
			<TextElementContext value={BottomSheetTextInput as ComponentType<TextElementProps>}>
				<BottomSheet
					ref={sheet}
					index={0}
					enableDynamicSizing={height === "content"}
					snapPoints={height === "content" ? undefined : heights[height]}
					topInset={top}
					animationConfigs={animationConfigs}
					enablePanDownToClose={isDraggable && !isGuarded}
					enableHandlePanningGesture={isDraggable}
					// A list that fills the sheet scrolls itself.
					enableContentPanningGesture={isDraggable && scrollEnabled}
					gestureEventsHandlersHook={useDrag}
					keyboardBehavior="interactive"
					keyboardBlurBehavior="restore"
					// On Android, the keyboard also covers the window without resizing it.
					android_keyboardInputMode="adjustPan"
					{...unnamed}
					style={[styles.panel, { marginHorizontal: Math.max(0, (width - widest) / 2) }]}
					backgroundStyle={{ backgroundColor: backgroundColor ?? tokens["color-surface"] }}
					backgroundComponent={Ground}
					handleComponent={Header}
					backdropComponent={Backdrop}
					onAnimate={(_from, to) => {
						setIsLeaving(to < 0);
						if (to < 0) setIsStanding(false);
						if (to >= 0) report(to);
					}}
					onChange={(index) => {
						setIsStanding(index >= 0);
						report(index);
					}}
				>
					{scrollEnabled ? (
						<ScrollingContent
							keyboardShouldPersistTaps={keyboardShouldPersistTaps}
							onScrolledChange={onScrolledChange}
							isStanding={isStanding}
						>
							{children}
						</ScrollingContent>
					) : (
						<BottomSheetView
							// Otherwise a field in it would lose the focus when the sheet stops moving.
							collapsable={false}
							pointerEvents={isStanding ? "auto" : "none"}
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
