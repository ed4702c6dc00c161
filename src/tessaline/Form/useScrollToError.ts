import { useEffect, useRef } from "react";
import { Keyboard, Platform, TextInput, type ViewInstance } from "react-native";
import { type ErrorMessageElement, useErrorMessageContext } from "../fields";
import { useIsScreenReaderEnabled } from "../platform/screenReader";

/** Keeps the heading above a field visible. */
const ROOM_ABOVE = 64;

interface ScrollToErrorOptions {
	submitCount: number;
	/** The names of the invalid fields, in the form's order. */
	getInvalidFields: () => string[];
	setFocus: (name: string) => void;
	/** The view to which positions are relative. */
	getContent: () => ViewInstance | null;
	scrollToPosition: (x: number, y: number, animated?: boolean) => void;
}

const measure = (element: ErrorMessageElement, content: ViewInstance | null) =>
	new Promise<number | undefined>((resolve) => {
		if (!content) return resolve(undefined);
		element.measure(
			content,
			(_x, y) => resolve(y),
			() => resolve(undefined),
		);
	});

/** The text field that has the focus. Always undefined in browsers, where nothing scrolls to it. */
const editedInput = () =>
	Platform.OS === "web" ? undefined : TextInput.State.currentlyFocusedInput();

/** The topmost field with an error. Compares positions, since a field that was added later may be above older ones. */
async function findFirstError(elements: ErrorMessageElement[], content: ViewInstance | null) {
	const withError = elements.filter(({ hasErrorMessage }) => hasErrorMessage);
	const measured = await Promise.all(
		withError.map(async (element) => ({ element, y: await measure(element, content) })),
	);
	return measured.sort((one, other) => (one.y ?? 0) - (other.y ?? 0))[0];
}

/** After a save that stopped at invalid fields, scrolls to the first one and focuses it. */
export function useScrollToError({
	submitCount,
	getInvalidFields,
	setFocus,
	getContent,
	scrollToPosition,
}: ScrollToErrorOptions): void {
	const registry = useErrorMessageContext();
	const isScreenReaderEnabled = useIsScreenReaderEnabled();

	const showFirstError = async () => {
		const invalidFields = getInvalidFields();
		if (!isScreenReaderEnabled && !invalidFields.length) return;

		const first = await findFirstError(Object.values(registry?.elements ?? {}), getContent());
		const takeFocus = isScreenReaderEnabled ? undefined : first?.element.focus;
		const editedBefore = editedInput();
		if (takeFocus) takeFocus();
		else if (first) first.element.accessibilityFocus();
		else if (invalidFields[0]) setFocus(invalidFields[0]);

		// Phones scroll to a field themselves when it gets the focus, but not if it has kept it while it was scrolled away.
		const isScrolledTo = takeFocus && editedInput() !== editedBefore;
		if (first?.y !== undefined && !isScrolledTo) {
			const animated = !(isScreenReaderEnabled && Platform.OS === "android");
			scrollToPosition(0, Math.max(0, first.y - ROOM_ABOVE), animated);
		}
		if (isScreenReaderEnabled) Keyboard.dismiss();
	};

	const handled = useRef(submitCount);
	useEffect(() => {
		if (submitCount <= handled.current) return;
		handled.current = submitCount;
		void showFirstError();
	});
}
