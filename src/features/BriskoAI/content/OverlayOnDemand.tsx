import { useImperativeHandle, useLayoutEffect, useRef, useState } from "react";
import { ContentOverlay, type ContentOverlayHandle, type ContentOverlayProps } from "@/tessaline";

/** A sheet that is mounted when it first opens, since every answer has one or two. */
export function OverlayOnDemand({ ref, ...overlay }: ContentOverlayProps) {
	const [isMounted, setIsMounted] = useState(false);
	const overlayRef = useRef<ContentOverlayHandle>(null);
	useImperativeHandle(ref, () => ({
		open: () => (isMounted ? overlayRef.current?.open() : setIsMounted(true)),
		close: () => overlayRef.current?.close(),
	}));
	useLayoutEffect(() => {
		if (isMounted) overlayRef.current?.open();
	}, [isMounted]);
	return isMounted ? <ContentOverlay {...overlay} ref={overlayRef} /> : null;
}
