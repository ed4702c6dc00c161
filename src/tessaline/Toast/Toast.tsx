import { useEffect, useState } from "react";
import { Portal } from "../platform/Portal";
import { prefersReducedMotion } from "../platform/prefersReducedMotion";
import { registerToastHost, type ShownToast } from "./showToast";
import { ToastMessage } from "./ToastMessage";
import type { ToastProps } from "./types";

/** Rendered once at the app's root. Shows the latest toast above everything else. */
export function Toast({ bottomOffset }: ToastProps) {
	const [toast, setToast] = useState<ShownToast>();
	useEffect(() => registerToastHost(setToast), []);
	// The first call asks the phone, which needs a moment to answer.
	useEffect(() => {
		prefersReducedMotion();
	}, []);
	if (!toast) return null;
	const removeToast = () => setToast((current) => (current === toast ? undefined : current));
	return (
		<Portal onTop>
			<ToastMessage toast={toast} defaultOffset={bottomOffset} onGone={removeToast} />
		</Portal>
	);
}
