import {
	type GestureEventHandlerCallbackType,
	useBottomSheetInternal,
	useGestureEventsHandlersDefault,
} from "@gorhom/bottom-sheet";
import { useCallback, useContext } from "react";
import { State } from "react-native-gesture-handler";
import { runOnJS, useSharedValue } from "react-native-reanimated";
import { GesturePanelContext } from "./GesturePanelContext";

/** A sheet that can refuse its dismissal returns to its place after a drag, and the user is asked instead. */
export function useDragHandlers() {
	const { canRefuseDismissal, onDismissRequest, onDragStart } = useContext(GesturePanelContext);
	const { animatedContentGestureState, animatedScrollableState } = useBottomSheetInternal();
	const isScrollingContent = useSharedValue(false);
	const defaultHandlers = useGestureEventsHandlersDefault();
	const { handleOnStart: startDrag, handleOnEnd: endDrag } = defaultHandlers;
	const handleOnStart = useCallback<GestureEventHandlerCallbackType>(
		(source, event) => {
			"worklet";
			startDrag(source, event);
			// A drag scrolls the content back first, before it moves the sheet.
			isScrollingContent.value =
				animatedContentGestureState.value === State.BEGAN &&
				animatedScrollableState.value.contentOffsetY > 0;
			runOnJS(onDragStart)();
		},
		[
			startDrag,
			isScrollingContent,
			animatedContentGestureState,
			animatedScrollableState,
			onDragStart,
		],
	);
	const handleOnEnd = useCallback<GestureEventHandlerCallbackType>(
		(source, event) => {
			"worklet";
			endDrag(source, event);
			const isThrownDown = event.translationY > 80 || event.velocityY > 800;
			if (canRefuseDismissal && isThrownDown && !isScrollingContent.value)
				runOnJS(onDismissRequest)();
		},
		[endDrag, isScrollingContent, canRefuseDismissal, onDismissRequest],
	);
	return { ...defaultHandlers, handleOnStart, handleOnEnd };
}
