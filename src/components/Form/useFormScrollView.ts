import { type RefObject, useState } from "react";
import type { FormScrollView } from "@/tessaline";

/** A form's scroll view for what is drawn inside the form, as it is by the time that somebody reads it. */
export function useFormScrollView(
	form: RefObject<{ scrollViewRef: RefObject<FormScrollView | null> } | null>,
): RefObject<FormScrollView | null> {
	const [scrollView] = useState(() => ({
		get current() {
			return form.current?.scrollViewRef.current ?? null;
		},
	}));
	return scrollView;
}
