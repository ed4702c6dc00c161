import { useLayoutEffect, useRef } from "react";
import { type LayoutChangeEvent, View, type ViewInstance, type ViewProps } from "react-native";
import { useLatest } from "@/utils/useLatest";

const layoutReporters = new WeakMap<Element, () => void>();

/**
 * Tells the list where its rows are. A browser reports a row only when its size changes, not when another row
 * moves it, and the list would unmount visible rows.
 */
export function reportRowPositions(rows: HTMLCollection): void {
	for (const row of rows) layoutReporters.get(row)?.();
}

export function Cell({ onLayout, style, children }: ViewProps) {
	const rowRef = useRef<ViewInstance>(null);
	const latestOnLayout = useLatest(onLayout);
	useLayoutEffect(() => {
		const element = rowRef.current as unknown as HTMLElement;
		layoutReporters.set(element, () => {
			const { offsetLeft: x, offsetTop: y, offsetWidth: width, offsetHeight: height } = element;
			latestOnLayout.current?.({
				nativeEvent: { layout: { x, y, width, height } },
			} as LayoutChangeEvent);
		});
	}, []);
	return (
		<View ref={rowRef} style={style} onLayout={onLayout}>
			{children}
		</View>
	);
}
