import { type RefObject, useEffect, useImperativeHandle, useLayoutEffect, useRef } from "react";
import { Pressable, ScrollView, StyleSheet, View, type ViewInstance } from "react-native";
import { useLatest } from "@/utils/useLatest";
import { buildThemedStyles, useTessalineTheme } from "../theme";
import { followDrag } from "./followDrag";
import { prefersLessMotion } from "./prefersLessMotion";
import type { SheetPanelProps } from "./Sheet.types";
import { useBackdropPress } from "./useBackdropPress";
import { useFrontLayer } from "./useFrontLayer";

const easeIn = "cubic-bezier(0.2, 0, 0, 1)";
const easeOut = "cubic-bezier(0.4, 0, 1, 1)";

const getElement = (view: RefObject<ViewInstance | null>) => view.current as unknown as HTMLElement;

/** How far the panel is moved down now, also during an animation. */
const getOffset = (panel: Element) => new DOMMatrix(getComputedStyle(panel).transform).m42;

/** Moves the panel and its backdrop with the finger, or animates them to open or closed. */
function createMotion(panel: HTMLElement, backdrop: HTMLElement, duration: number, fade: number) {
	let running: Animation[] = [];
	const place = (offset: number) => {
		const opacity = 1 - offset / (panel.offsetHeight || 1);
		for (const animation of running) animation.cancel();
		running = [];
		panel.style.transform = `translateY(${offset}px)`;
		backdrop.style.opacity = String(opacity);
	};
	const settle = (offset: number, onSettled?: () => void) => {
		const from = { offset: getOffset(panel), opacity: Number(getComputedStyle(backdrop).opacity) };
		const isLeaving = offset > 0;
		const isCalm = prefersLessMotion();
		place(offset);
		const timing = {
			duration: isCalm ? fade : duration,
			easing: isLeaving ? easeOut : easeIn,
		};
		const moves = isCalm
			? { opacity: isLeaving ? [1, 0] : [from.opacity, 1], transform: ["none", "none"] }
			: { transform: [`translateY(${from.offset}px)`, `translateY(${offset}px)`] };
		running = [
			panel.animate(moves, timing),
			backdrop.animate({ opacity: [from.opacity, isLeaving ? 0 : 1] }, timing),
		];
		running[0]!.onfinish = () => onSettled?.();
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
	isGuarded,
	onPositionChange,
	onDismissRequest,
	onScrolledChange,
}: SheetPanelProps) {
	const styles = useStyles();
	const { tokens } = useTessalineTheme();
	const layerRef = useRef<ViewInstance>(null);
	const backdropRef = useRef<ViewInstance>(null);
	const panelRef = useRef<ViewInstance>(null);

	const motion = useRef<ReturnType<typeof createMotion>>(undefined);
	const isLeaving = useRef(false);
	const pressShade = useBackdropPress(onDismissRequest);
	const latest = useLatest({ onPositionChange, onDismissRequest });

	/**
	 * The panel and its backdrop ignore presses while they move. The second half of a double tap would hit what has just
	 * appeared under the finger, or send something again.
	 */
	const takePresses = (does: boolean) => {
		for (const part of [panelRef, backdropRef])
			getElement(part).style.pointerEvents = does ? "" : "none";
	};
	const rise = () => {
		takePresses(false);
		motion.current?.settle(0, () => takePresses(true));
	};
	const open = () => {
		if (!isLeaving.current) return;
		isLeaving.current = false;
		rise();
	};
	const close = () => {
		if (isLeaving.current) return;
		isLeaving.current = true;
		takePresses(false);
		motion.current?.settle(getElement(panelRef).offsetHeight, () =>
			latest.current.onPositionChange(-1),
		);
	};
	useImperativeHandle(ref, () => ({ open, close }));
	useFrontLayer(layerRef, onDismissRequest);

	// biome-ignore lint/correctness/useExhaustiveDependencies: runs only when mounting
	useLayoutEffect(() => {
		const panel = getElement(panelRef);
		if (!panel.contains(document.activeElement)) panel.focus({ preventScroll: true });
		motion.current = createMotion(
			panel,
			getElement(backdropRef),
			tokens["timing-slow"],
			tokens["timing-quick"],
		);
		motion.current.place(panel.offsetHeight);
		rise();
		latest.current.onPositionChange(0);
	}, []);

	useEffect(() => {
		const layer = getElement(layerRef);
		const panel = getElement(panelRef);
		// The keyboard covers the lower part of the page instead of resizing it.
		const viewport = window.visualViewport;
		const makeRoom = () => {
			if (!viewport || viewport.scale > 1) return;
			layer.style.top = `${viewport.offsetTop}px`;
			layer.style.bottom = `${Math.max(0, innerHeight - viewport.height - viewport.offsetTop)}px`;
			if (panel.contains(document.activeElement) && document.activeElement !== panel)
				document.activeElement?.scrollIntoView({ block: "nearest" });
		};
		viewport?.addEventListener("resize", makeRoom);
		viewport?.addEventListener("scroll", makeRoom);
		return () => {
			viewport?.removeEventListener("resize", makeRoom);
			viewport?.removeEventListener("scroll", makeRoom);
		};
	}, []);

	useEffect(() => {
		if (!isDraggable) return;
		const panel = getElement(panelRef);
		return followDrag(panel, {
			onMove: (distance) => !isLeaving.current && motion.current?.place(distance),
			onEnd(distance, speed) {
				if (isLeaving.current) return;
				const isThrownDown = speed > 0.4 || (speed > -0.1 && distance > panel.offsetHeight / 3);
				// If the dismissal may be refused, the sheet stays in place during the question.
				if (!isThrownDown || isGuarded) motion.current?.settle(0);
				if (isThrownDown) latest.current.onDismissRequest();
			},
		});
	}, [isDraggable, isGuarded]);

	return (
		<View ref={layerRef} style={styles.layer}>
			<Pressable
				ref={backdropRef}
				tabIndex={-1}
				aria-hidden
				style={styles.backdrop}
				onPress={pressShade}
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
