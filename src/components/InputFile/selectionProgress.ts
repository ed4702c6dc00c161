import { useEffect, useRef, useState } from "react";
import { useFormContext } from "react-hook-form";
import { Subject } from "rxjs";

/** The inputs in which files are being selected, by their form's control. */
const selectingInputs = new WeakMap<object, Set<object>>();
export const selectionEnded = new Subject<void>();

/** Whether selected files are still missing in the form: large photos are resized first. */
export const isSelectingFiles = (control: object): boolean => {
	const inputs = selectingInputs.get(control);
	return inputs !== undefined && inputs.size > 0;
};

interface SelectionEvents {
	onSelectionBegin?: () => void;
	onSelectionEnd?: () => void;
}

/** Tells the surrounding form and the input itself that files are being selected. */
export function useSelectionProgress({ onSelectionBegin, onSelectionEnd }: SelectionEvents) {
	const form = useFormContext();
	const inputKey = useRef({});
	const runningSelections = useRef(0);
	const [isSelecting, setIsSelecting] = useState(false);

	const reportEnd = () => {
		if (form) selectingInputs.get(form.control)?.delete(inputKey.current);
		selectionEnded.next();
	};
	// biome-ignore lint/correctness/useExhaustiveDependencies: on unmount
	useEffect(() => reportEnd, []);

	/** `selectFiles` runs from the press on the button until the selected files are in the form. */
	async function trackSelection(selectFiles: () => Promise<void>): Promise<void> {
		if (form) {
			const inputs = selectingInputs.get(form.control) ?? new Set();
			inputs.add(inputKey.current);
			selectingInputs.set(form.control, inputs);
		}
		runningSelections.current++;
		setIsSelecting(true);
		onSelectionBegin?.();
		try {
			await selectFiles();
		} finally {
			runningSelections.current--;
			const isOtherRunning = runningSelections.current > 0;
			setIsSelecting(isOtherRunning);
			if (!isOtherRunning) reportEnd();
			onSelectionEnd?.();
		}
	}
	return { isSelecting, trackSelection };
}
