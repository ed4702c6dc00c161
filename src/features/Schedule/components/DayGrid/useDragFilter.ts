import { useMemo, useRef } from "react";
import type { GestureResponderEvent } from "react-native";
import { NO_SLOT, type OnPressSlot } from "./pressedSlot";

/** How far a finger may move without scrolling. */
const MAX_PRESS_MOVEMENT_PX = 10;

const getTouchPosition = ({ nativeEvent }: GestureResponderEvent) => {
	const { pageX = 0, pageY = 0 } = nativeEvent.touches[0] ?? {};
	return { pageX, pageY };
};

/** Ignores presses that are drags. Returns the press handler, and the touch handlers that it depends on. */
export function useDragFilter(onPress: OnPressSlot) {
	const touchStart = useRef({ pageX: 0, pageY: 0, isDrag: false });
	return useMemo(
		() => ({
			// At the end of the day a browser has nothing left to scroll, and would treat a drag as a press.
			onPressSlot: (index: number) => {
				if (index === NO_SLOT || !touchStart.current.isDrag) onPress(index);
			},
			onTouchStart: (event: GestureResponderEvent) => {
				touchStart.current = { ...getTouchPosition(event), isDrag: false };
			},
			onTouchMove: (event: GestureResponderEvent) => {
				const { pageX, pageY } = getTouchPosition(event);
				const touch = touchStart.current;
				const distance = Math.hypot(pageX - touch.pageX, pageY - touch.pageY);
				if (distance > MAX_PRESS_MOVEMENT_PX) touch.isDrag = true;
			},
			// After a touch, browsers also click on whatever is there by then: on the backdrop of the sheet that has just
			// opened, which would close it.
			onTouchEnd: (event: GestureResponderEvent) => {
				const { cancelable } = event.nativeEvent as { cancelable?: boolean };
				if (cancelable) event.preventDefault();
			},
		}),
		[onPress],
	);
}
