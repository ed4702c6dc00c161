import BottomSheet, {
	BottomSheetBackdrop,
	type BottomSheetBackdropProps,
	BottomSheetScrollView,
	BottomSheetTextInput,
	BottomSheetView,
	type GestureEventHandlerCallbackType,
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
} from "react";
import { Easing, runOnJS } from "react-native-reanimated";
import { TextElementContext, type TextElementProps } from "../fields/textElement";
import { buildThemedStyles, useTessalineTheme } from "../theme";
import type { SheetPanelProps } from "./Sheet.types";
import { useFrame, useWindowTop } from "./safeArea";

/** The sheet takes its parts as components; they read here what changes, so that they stay the same. */
const PanelContext = createContext<{
	header?: ReactNode;
	isGuarded: boolean;
	onDismissRequest: () => void;
}>({ isGuarded: false, onDismissRequest: () => undefined });

const Header = () => useContext(PanelContext).header;

function Backdrop(props: BottomSheetBackdropProps) {
	const styles = useStyles();
	const { onDismissRequest } = useContext(PanelContext);
	return (
		<BottomSheetBackdrop
			{...props}
			appearsOnIndex={0}
			disappearsOnIndex={-1}
			opacity={1}
			// It only reports presses that also move the sheet; open, it is at 0 already.
			pressBehavior={0}
			onPress={onDismissRequest}
			accessible={false}
			style={[props.style, styles.backdrop]}
		/>
	);
}

/** A guarded sheet springs back from a drag, and the person is asked instead. */
function useDrag() {
	const { isGuarded, onDismissRequest } = useContext(PanelContext);
	const gesture = useGestureEventsHandlersDefault();
	const settle = gesture.handleOnEnd;
	const handleOnEnd = useCallback<GestureEventHandlerCallbackType>(
		(source, event) => {
			"worklet";
			settle(source, event);
			if (isGuarded && (event.translationY > 80 || event.velocityY > 800))
				runOnJS(onDismissRequest)();
		},
		[settle, isGuarded, onDismissRequest],
	);
	return { ...gesture, handleOnEnd };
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

/** On a tablet the sheet stays in the middle. */
const widest = 640;
const heights = { large: ["90%"], full: ["100%"] };

export default function GesturePanel({
	ref,
	children,
	label,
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
	useImperativeHandle(ref, () => ({
		open: () => sheet.current?.expand(),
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

	return (
		<PanelContext value={{ header, isGuarded, onDismissRequest }}>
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
					// A list that fills the sheet moves by itself.
					enableContentPanningGesture={isDraggable && scrollEnabled}
					gestureEventsHandlersHook={useDrag}
					keyboardBehavior="interactive"
					keyboardBlurBehavior="restore"
					android_keyboardInputMode="adjustResize"
					accessible={false}
					accessibilityLabel={label}
					style={[styles.panel, { marginHorizontal: Math.max(0, (width - widest) / 2) }]}
					backgroundStyle={{ backgroundColor: backgroundColor ?? tokens["color-surface"] }}
					handleComponent={Header}
					backdropComponent={Backdrop}
					onAnimate={(_from, to) => to >= 0 && report(to)}
					onChange={report}
				>
					{scrollEnabled ? (
						<BottomSheetScrollView
							keyboardShouldPersistTaps={keyboardShouldPersistTaps ? "handled" : undefined}
							onScroll={({ nativeEvent }) => onScrolledChange?.(nativeEvent.contentOffset.y > 0)}
						>
							{children}
						</BottomSheetScrollView>
					) : (
						<BottomSheetView style={height === "content" ? undefined : styles.body}>
							{children}
						</BottomSheetView>
					)}
				</BottomSheet>
			</TextElementContext>
		</PanelContext>
	);
}
