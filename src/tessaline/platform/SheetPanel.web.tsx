import { type RefObject, useEffect, useImperativeHandle, useLayoutEffect, useRef } from "react";
import { Pressable, ScrollView, StyleSheet, View, type ViewInstance } from "react-native";
import { useLatest } from "@/utils/useLatest";
import { buildThemedStyles, useTessalineTheme } from "../theme";
import { createSheetMotion } from "./createSheetMotion";
import { fitAboveKeyboard } from "./fitAboveKeyboard";
import { followDrag } from "./followDrag";
import type { SheetPanelProps } from "./Sheet.types";
import { useBackdropPress } from "./useBackdropPress";
import { useModalLayer } from "./useModalLayer";

/** A drag that ends faster than this closes the sheet, however short it was. */
const THROW_SPEED_PX_PER_MS = 0.4;
/** A drag that ends with a faster upward movement than this leaves the sheet open, however far down it is. */
const RETURN_SPEED_PX_PER_MS = -0.1;

const getElement = (view: RefObject<ViewInstance | null>) => view.current as unknown as HTMLElement;

const useStyles = buildThemedStyles((tokens) => ({
	layer: {
		...StyleSheet.absoluteFill,
		justifyContent: "flex-end",
		alignItems: "center",
		overflow: "hidden",
		pointerEvents: "auto",
	},
	backdrop: { ...StyleSheet.absoluteFill, backgroundColor: tokens["color-overlay"] },
	panel: {
		width: "100%",
		maxWidth: 640,
		borderTopLeftRadius: tokens["radius-larger"],
		borderTopRightRadius: tokens["radius-larger"],
		overflow: "hidden",
		outlineWidth: 0,
	},
	header: { zIndex: tokens["elevation-base"] },
	content: { flexShrink: 1, maxHeight: "94%" },
	large: { height: "90%" },
	full: { height: "100%" },
	fitting: { flexGrow: 0 },
	body: { flex: 1, minHeight: 0 },
}));

export function SheetPanel({
	ref,
	children,
	label,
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
	const layerRef = useRef<ViewInstance>(null);
	const backdropRef = useRef<ViewInstance>(null);
	const panelRef = useRef<ViewInstance>(null);

	const motionRef = useRef<ReturnType<typeof createSheetMotion>>(undefined);
	const handleBackdropPress = useBackdropPress(onDismissRequest);
	const latestRef = useLatest({ onPositionChange, onDismissRequest });

	useImperativeHandle(ref, () => ({
		open: () => motionRef.current?.open(),
		close: () => motionRef.current?.close(),
	}));
	useModalLayer(layerRef, onDismissRequest);

	// biome-ignore lint/correctness/useExhaustiveDependencies: runs only when mounting
	useLayoutEffect(() => {
		const panel = getElement(panelRef);
		if (!panel.contains(document.activeElement)) panel.focus({ preventScroll: true });
		motionRef.current = createSheetMotion({
			panel,
			backdrop: getElement(backdropRef),
			slideDuration: tokens["timing-slow"],
			fadeDuration: tokens["timing-quick"],
			onClosed: () => latestRef.current.onPositionChange(-1),
		});
		motionRef.current.slideInFromBelow();
		latestRef.current.onPositionChange(0);
	}, []);

	useEffect(() => fitAboveKeyboard(getElement(layerRef), getElement(panelRef)), []);

	useEffect(() => {
		if (!isDraggable) return;
		const panel = getElement(panelRef);
		return followDrag(panel, {
			onMove(distance) {
				const motion = motionRef.current;
				if (!motion?.isClosing()) motion?.moveTo(distance);
			},
			onEnd(distance, speed) {
				const motion = motionRef.current;
				if (motion?.isClosing()) return;
				const isFarDown = distance > panel.offsetHeight / 3;
				const isDraggedDown =
					speed > THROW_SPEED_PX_PER_MS || (speed > RETURN_SPEED_PX_PER_MS && isFarDown);
				// If the dismissal may be refused, the sheet stays in place during the question.
				if (!isDraggedDown || canRefuseDismissal) motion?.returnToPlace();
				if (isDraggedDown) latestRef.current.onDismissRequest();
			},
		});
	}, [isDraggable, canRefuseDismissal]);

	return (
		<View ref={layerRef} style={styles.layer}>
			<Pressable
				ref={backdropRef}
				tabIndex={-1}
				aria-hidden
				style={styles.backdrop}
				onPress={handleBackdropPress}
			/>
			<View
				ref={panelRef}
				role="dialog"
				aria-modal
				aria-label={label}
				tabIndex={-1}
				style={[
					styles.panel,
					styles[height],
					{ backgroundColor: backgroundColor ?? tokens["color-surface"] },
				]}
			>
				<View style={styles.header}>{header}</View>
				{scrollEnabled ? (
					<ScrollView
						style={height === "content" ? styles.fitting : styles.body}
						keyboardShouldPersistTaps={keyboardShouldPersistTaps ? "handled" : undefined}
						scrollEventThrottle={16}
						onScroll={({ nativeEvent }) => onScrolledChange?.(nativeEvent.contentOffset.y > 0)}
					>
						{children}
					</ScrollView>
				) : (
					<View style={height === "content" ? styles.content : styles.body}>{children}</View>
				)}
			</View>
		</View>
	);
}
