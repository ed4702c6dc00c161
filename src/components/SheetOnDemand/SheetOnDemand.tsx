import { type ReactNode, useImperativeHandle, useLayoutEffect, useRef, useState } from "react";
import { BottomSheet, type BottomSheetHandle, type BottomSheetProps } from "@/tessaline";

interface SheetOnDemandProps extends Omit<BottomSheetProps, "children"> {
	/** Gets a function that closes the sheet. */
	children: (close: () => void) => ReactNode;
}

/** A sheet that is mounted when it first opens, since a screen may have one for each of its rows. */
export function SheetOnDemand({ ref, children, ...sheet }: SheetOnDemandProps) {
	const [isMounted, setIsMounted] = useState(false);
	const sheetRef = useRef<BottomSheetHandle>(null);
	const close = () => sheetRef.current?.close();
	useImperativeHandle(ref, () => ({
		open() {
			if (isMounted) sheetRef.current?.open();
			else setIsMounted(true);
		},
		close,
	}));
	useLayoutEffect(() => {
		if (isMounted) sheetRef.current?.open();
	}, [isMounted]);
	return isMounted ? (
		<BottomSheet {...sheet} ref={sheetRef}>
			{children(close)}
		</BottomSheet>
	) : null;
}
