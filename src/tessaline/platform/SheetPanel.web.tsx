import { type RefObject, useEffect, useImperativeHandle, useLayoutEffect, useRef } from "react";
import { Pressable, ScrollView, StyleSheet, View, type ViewInstance } from "react-native";
import { useLatest } from "@/utils/useLatest";
import { buildThemedStyles, useTessalineTheme } from "../theme";
import { followDrag } from "./followDrag";
import { prefersReducedMotion } from "./prefersReducedMotion";
import type { SheetPanelProps } from "./Sheet.types";
import { useBackdropPress } from "./useBackdropPress";
import { useModalLayer } from "./useModalLayer";

const EASE_IN = "cubic-bezier(0.2, 0, 0, 1)";
const EASE_OUT = "cubic-bezier(0.4, 0, 1, 1)";

const getElement = (view: RefObject<ViewInstance | null>) => view.current as unknown as HTMLElement;

/** How far the panel is moved down now, also during an animation. */
const getOffset = (panel: Element) => new DOMMatrix(getComputedStyle(panel).transform).m42;

/** Moves the panel and its backdrop with the finger, or animates them to open or closed. */
function createMotion(
	panel: HTMLElement,
	backdrop: HTMLElement,
	duration: number,
	fadeDuration: number,
) {
	let runningAnimations: Animation[] = [];
	const place = (offset: number) => {
		const opacity = 1 - offset / (panel.offsetHeight || 1);
		for (const animation of runningAnimations) animation.cancel();
		runningAnimations = [];
		panel.style.transform = `translateY(${offset}px)`;
		backdrop.style.opacity = String(opacity);
	};
	const settle = (offset: number, onFinished?: () => void) => {
		const start = { offset: getOffset(panel), opacity: Number(getComputedStyle(backdrop).opacity) };
		const isClosing = offset > 0;
		const isMotionReduced = prefersReducedMotion();
		place(offset);
		const timing = {
			duration: isMotionReduced ? fadeDuration : duration,
			easing: isClosing ? EASE_OUT : EASE_IN,
		};
		const panelKeyframes = isMotionReduced
			? { opacity: isClosing ? [1, 0] : [start.opacity, 1], transform: ["none", "none"] }
			: { transform: [`translateY(${start.offset}px)`, `translateY(${offset}px)`] };
		runningAnimations = [
			panel.animate(panelKeyframes, timing),
			backdrop.animate({ opacity: [start.opacity, isClosing ? 0 : 1] }, timing),
		];
		runningAnimations[0]!.onfinish = () => onFinished?.();
	};
	return { place, settle };
}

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

	const motionRef = useRef<ReturnType<typeof createMotion>>(undefined);
	const isClosingRef = useRef(false);
	const handleBackdropPress = useBackdropPress(onDismissRequest);
	const latestRef = useLatest({ onPositionChange, onDismissRequest });

	/**
	 * The panel and its backdrop ignore presses while they move. The second half of a double tap would hit what has just
	 * appeared under the finger, or send something again.
	 */
	const setAcceptsPresses = (acceptsPresses: boolean) => {
		for (const part of [panelRef, backdropRef])
			getElement(part).style.pointerEvents = acceptsPresses ? "" : "none";
	};
	const animateOpening = () => {
		setAcceptsPresses(false);
		motionRef.current?.settle(0, () => setAcceptsPresses(true));
	};
	const open = () => {
		if (!isClosingRef.current) return;
		isClosingRef.current = false;
		animateOpening();
	};
	const close = () => {
		if (isClosingRef.current) return;
		isClosingRef.current = true;
		setAcceptsPresses(false);
		motionRef.current?.settle(getElement(panelRef).offsetHeight, () =>
			latestRef.current.onPositionChange(-1),
		);
	};
	useImperativeHandle(ref, () => ({ open, close }));
	useModalLayer(layerRef, onDismissRequest);

	// biome-ignore lint/correctness/useExhaustiveDependencies: runs only when mounting
	useLayoutEffect(() => {
		const panel = getElement(panelRef);
		if (!panel.contains(document.activeElement)) panel.focus({ preventScroll: true });
		motionRef.current = createMotion(
			panel,
			getElement(backdropRef),
			tokens["timing-slow"],
			tokens["timing-quick"],
		);
		motionRef.current.place(panel.offsetHeight);
		animateOpening();
		latestRef.current.onPositionChange(0);
	}, []);

	useEffect(() => {
		const layer = getElement(layerRef);
		const panel = getElement(panelRef);
		// The keyboard covers the lower part of the page instead of resizing it.
		const viewport = window.visualViewport;
		const fitAboveKeyboard = () => {
			if (!viewport || viewport.scale > 1) return;
			layer.style.top = `${viewport.offsetTop}px`;
			layer.style.bottom = `${Math.max(0, innerHeight - viewport.height - viewport.offsetTop)}px`;
			if (panel.contains(document.activeElement) && document.activeElement !== panel)
				document.activeElement?.scrollIntoView({ block: "nearest" });
		};
		viewport?.addEventListener("resize", fitAboveKeyboard);
		viewport?.addEventListener("scroll", fitAboveKeyboard);
		return () => {
			viewport?.removeEventListener("resize", fitAboveKeyboard);
			viewport?.removeEventListener("scroll", fitAboveKeyboard);
		};
	}, []);

	useEffect(() => {
		if (!isDraggable) return;
		const panel = getElement(panelRef);
		return followDrag(panel, {
			onMove: (distance) => !isClosingRef.current && motionRef.current?.place(distance),
			onEnd(distance, speed) {
				if (isClosingRef.current) return;
				const isThrownDown = speed > 0.4 || (speed > -0.1 && distance > panel.offsetHeight / 3);
				// If the dismissal may be refused, the sheet stays in place during the question.
				if (!isThrownDown || canRefuseDismissal) motionRef.current?.settle(0);
				if (isThrownDown) latestRef.current.onDismissRequest();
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
