import { useEffect, useRef, useState } from "react";
import { useFormContext } from "react-hook-form";
import { Subject } from "rxjs";

/** The inputs in which files are being selected, by their form's control. */
const choosing = new WeakMap<object, Set<object>>();
export const choosingEnds = new Subject<void>();

/** Whether selected files are still missing in the form: large photos are resized first. */
export const isChoosing = (control: object): boolean => (choosing.get(control)?.size ?? 0) > 0;

interface ChoosingEvents {
	onSelectionBegin?: () => void;
	onSelectionEnd?: () => void;
}

/** Tells the surrounding form and the input itself that files are being selected. */
export function useChoosing({ onSelectionBegin, onSelectionEnd }: ChoosingEvents) {
	const form = useFormContext();
	const input = useRef({});
	const [count, setCount] = useState(0);
	const running = useRef(0);

	const end = () => {
		if (form) choosing.get(form.control)?.delete(input.current);
		choosingEnds.next();
	};
	// biome-ignore lint/correctness/useExhaustiveDependencies: on unmount
	useEffect(() => end, []);

	/** Runs from the press on the button until the selected files are in the form. */
	async function choose(action: () => Promise<void>): Promise<void> {
		if (form) {
			const inputs = choosing.get(form.control) ?? new Set();
			choosing.set(form.control, inputs.add(input.current));
		}
		setCount(++running.current);
		onSelectionBegin?.();
		try {
			await action();
		} finally {
			setCount(--running.current);
			if (!running.current) end();
			onSelectionEnd?.();
		}
	}
	return { isChoosing: count > 0, choose };
}
