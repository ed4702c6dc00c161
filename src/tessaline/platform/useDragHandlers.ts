import {
	type GestureEventHandlerCallbackType,
	useBottomSheetInternal,
	useGestureEventsHandlersDefault,
} from "@gorhom/bottom-sheet";
import { useCallback, useContext } from "react";
import { State } from "react-native-gesture-handler";
import { runOnJS, useSharedValue } from "react-native-reanimated";
import { GesturePanelContext } from "./GesturePanelContext";

/** A drag that ends lower or faster than this asks for the sheet's dismissal. */
const CLOSING_DISTANCE_PX = 80;
const CLOSING_SPEED_PX_PER_SECOND = 800;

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
			const isDraggedDown =
				event.translationY > CLOSING_DISTANCE_PX || event.velocityY > CLOSING_SPEED_PX_PER_SECOND;
			if (canRefuseDismissal && isDraggedDown && !isScrollingContent.value)
				runOnJS(onDismissRequest)();
		},
		[endDrag, isScrollingContent, canRefuseDismissal, onDismissRequest],
	);
	return { ...defaultHandlers, handleOnStart, handleOnEnd };
}
