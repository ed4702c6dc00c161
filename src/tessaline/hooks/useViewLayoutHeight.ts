import { useCallback, useState } from "react";
import type { LayoutChangeEvent } from "react-native";

/** The height of the view whose `onLayout` is `handleLayout`. Undefined before the first layout. */
export function useViewLayoutHeight() {
	const [height, setHeight] = useState<number>();
	const handleLayout = useCallback(
		({ nativeEvent }: LayoutChangeEvent) => setHeight(nativeEvent.layout.height),
		[],
	);
	return { handleLayout, height: height ?? 0, heightKnown: height !== undefined };
}
