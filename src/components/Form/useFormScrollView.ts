import { type RefObject, useState } from "react";
import type { FormScrollView } from "@/tessaline";

/** A ref to a form's scroll view, for children of the form: they render before the form's own ref is set. */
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
