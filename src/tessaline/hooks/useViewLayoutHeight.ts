import { useCallback, useState } from "react";
import type { LayoutChangeEvent } from "react-native";

/** The height of the view whose `onLayout` is `handleLayout`; unknown before it was laid out. */
export function useViewLayoutHeight() {
	const [height, setHeight] = useState<number>();
	const handleLayout = useCallback(
		({ nativeEvent }: LayoutChangeEvent) => setHeight(nativeEvent.layout.height),
		[],
	);
	return { handleLayout, height: height ?? 0, heightKnown: height !== undefined };
}
