import { useCallback, useRef, useState } from "react";
import type { LayoutChangeEvent } from "react-native";
import type { SchedulingBottomSheetHandle } from "../ScheduleAppointmentsBottomSheet";
import { createPressedSlot } from "./pressedSlot";

/** What all pages with hours share: the pressed slot, the sheet that it opens, and their height. */
export function useGridPage() {
	const [slot] = useState(createPressedSlot);
	const [containerHeight, setContainerHeight] = useState(0);
	const bottomSheetRef = useRef<SchedulingBottomSheetHandle>({
		open: () => undefined,
		close: () => undefined,
	});
	const onPageLayout = useCallback(
		({ nativeEvent }: LayoutChangeEvent) => setContainerHeight(nativeEvent.layout.height),
		[],
	);
	return { slot, bottomSheetRef, containerHeight, onPageLayout };
}
