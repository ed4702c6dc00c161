import { useRef, useState } from "react";
import type { TextLayoutEvent } from "react-native";
import { useFreeSpace } from "../platform/safeArea";
import type { ButtonGroupAction } from "./types";

/**
 * Stacks two buttons if both labels wrap, or if one needs a third line. They stay stacked until a label or the window's
 * size changes, since the line counts of stacked buttons don't tell whether they would fit side by side.
 */
export function useStackedButtons(
	actions: readonly Pick<ButtonGroupAction, "label" | "customButton">[],
) {
	const { width, fontScale } = useFreeSpace();
	const lineCountsRef = useRef<number[]>([]);
	const layoutKey = [width, fontScale, ...actions.map(({ label }) => label)].join();
	const [stackedLayoutKey, setStackedLayoutKey] = useState<string>();
	const isStacked = stackedLayoutKey === layoutKey;
	const canStack = actions.length > 1 && !actions.some(({ customButton }) => customButton);

	const setLineCount = (buttonIndex: number, lineCount: number) => {
		lineCountsRef.current[buttonIndex] = lineCount;
		const lineCounts = actions.map((_, index) => lineCountsRef.current[index] ?? 0);
		const doAllWrap = lineCounts.every((count) => count > 1);
		const isOneTooLong = lineCounts.some((count) => count > 2);
		if (doAllWrap || isOneTooLong) setStackedLayoutKey(layoutKey);
	};
	const onTextLayoutOf = (index: number) => {
		if (!canStack || isStacked) return undefined;
		return ({ nativeEvent }: TextLayoutEvent) => setLineCount(index, nativeEvent.lines.length);
	};
	return { isStacked: canStack && isStacked, onTextLayoutOf };
}
