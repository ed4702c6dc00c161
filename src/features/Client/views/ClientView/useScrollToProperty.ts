import { useCallback, useEffect, useRef } from "react";
import type { NativeScrollEvent, ScrollViewInstance } from "react-native";

const ROUNDING_TOLERANCE_PX = 2;

/**
 * Keeps the requested property in view while the cards above it grow, until the user scrolls. Spread `scrollViewProps`
 * on the scroll view, and call `onPropertiesMove` with the position of the properties.
 */
export function useScrollToProperty(propertyId?: string) {
	const scrollViewRef = useRef<ScrollViewInstance>(null);
	const propertiesPositionRef = useRef<number>(undefined);
	/** The position scrolled to; undefined once the user has scrolled elsewhere. */
	const scrolledPositionRef = useRef<number>(undefined);

	const scrollToProperties = useCallback(() => {
		const y = propertiesPositionRef.current;
		if (y === undefined) return;
		scrolledPositionRef.current = y;
		scrollViewRef.current?.scrollTo({ y, animated: false });
	}, []);
	// Another property of the same client may be requested later.
	useEffect(() => {
		if (propertyId) scrollToProperties();
	}, [propertyId, scrollToProperties]);

	function onScroll({ nativeEvent }: { nativeEvent: NativeScrollEvent }): void {
		if (scrolledPositionRef.current === undefined) return;
		const { contentOffset, contentSize, layoutMeasurement } = nativeEvent;
		const lastPosition = contentSize.height - layoutMeasurement.height;
		const expectedPosition = Math.min(scrolledPositionRef.current, lastPosition);
		const isScrolledByUser = Math.abs(contentOffset.y - expectedPosition) > ROUNDING_TOLERANCE_PX;
		if (isScrolledByUser) scrolledPositionRef.current = undefined;
	}

	function onPropertiesMove(y: number): void {
		const isFirstLayout = propertiesPositionRef.current === undefined;
		const isStillInView = scrolledPositionRef.current !== undefined;
		propertiesPositionRef.current = y;
		if (propertyId && (isFirstLayout || isStillInView)) scrollToProperties();
	}

	return {
		scrollViewProps: { ref: scrollViewRef, scrollEventThrottle: 16, onScroll },
		onPropertiesMove,
	};
}
