import { useLayoutEffect, useRef } from "react";
import { type LayoutChangeEvent, View, type ViewInstance, type ViewProps } from "react-native";
import { useLatest } from "@/utils/useLatest";

const reports = new WeakMap<Element, () => void>();

/**
 * Tells the list where its rows are. A browser reports a row only when its size changes, not when another row
 * moves it, and the list would unmount visible rows.
 */
export function reportPlaces(rows: HTMLCollection): void {
	for (const row of rows) reports.get(row)?.();
}

export function Cell({ onLayout, style, children }: ViewProps) {
	const row = useRef<ViewInstance>(null);
	const report = useLatest(onLayout);
	useLayoutEffect(() => {
		const element = row.current as unknown as HTMLElement;
		reports.set(element, () => {
			const { offsetLeft: x, offsetTop: y, offsetWidth: width, offsetHeight: height } = element;
			report.current?.({ nativeEvent: { layout: { x, y, width, height } } } as LayoutChangeEvent);
		});
	}, []);
	return (
		<View ref={row} style={style} onLayout={onLayout}>
			{children}
		</View>
	);
}
