import { useRef } from "react";

const PAUSE = 400;

/**
 * Takes a touch right after something has moved or changed, without passing it on: the finger was on its way to what
 * stood there before. What is added at the end moves nothing. For a `View` around the elements; browsers send clicks
 * past it.
 */
export function useSettledPlaces(places: readonly (string | undefined)[]) {
	const last = useRef({ places, at: Number.NEGATIVE_INFINITY });
	const hasMoved = last.current.places.some((place, index) => place !== places[index]);
	last.current = { places, at: hasMoved ? performance.now() : last.current.at };
	return { onStartShouldSetResponderCapture: () => performance.now() - last.current.at < PAUSE };
}
