import { createContext, type PropsWithChildren, useContext, useState } from "react";
import type { TextInputInstance } from "react-native";

type GetInput = () => TextInputInstance | null;

interface InputAccessories {
	/** False outside a provider. */
	hasProvider: boolean;
	register: (name: string, getInput: GetInput) => void;
	unregister: (name: string) => void;
	/** Sets the edited field's name, or "". `finish` is what the field does when it loses the focus. */
	setFocusedInput: (name: string, finish?: () => void) => void;
	/** Calls the current field's `finish`, e.g. to trim its text. */
	finishEditing: () => void;
	canFocusNext: boolean;
	onFocusNext: () => void;
}

const doNothing = () => undefined;
const InputAccessoriesContext = createContext<InputAccessories>({
	hasProvider: false,
	register: doNothing,
	unregister: doNothing,
	setFocusedInput: doNothing,
	finishEditing: doNothing,
	canFocusNext: false,
	onFocusNext: doNothing,
});

export const useInputAccessoriesContext = (): InputAccessories =>
	useContext(InputAccessoriesContext);

const DOCUMENT_POSITION_FOLLOWING = 4;
const isAfter = (one: TextInputInstance, other: TextInputInstance): boolean =>
	(other.compareDocumentPosition(one) & DOCUMENT_POSITION_FOLLOWING) !== 0;

/** Lets the keyboard's "next" key move from field to field, in their order on the screen. */
export function InputAccessoriesProvider({ children }: PropsWithChildren) {
	// A stable object, so that moving the focus doesn't re-render all fields. The focused field re-renders anyway, and
	// then reads `canFocusNext`.
	const [accessories] = useState<InputAccessories>(() => {
		const inputs = new Map<string, GetInput>();
		let focusedName = "";
		let finishFocusedInput: (() => void) | undefined;
		// Compares positions, since a field that was added later may be above older ones.
		const findNextInput = () => {
			const currentInput = inputs.get(focusedName)?.();
			if (!currentInput) return undefined;
			let nextInput: TextInputInstance | undefined;
			for (const getInput of inputs.values()) {
				const input = getInput();
				if (!input || !isAfter(input, currentInput)) continue;
				const isFartherAway = nextInput && isAfter(input, nextInput);
				if (!isFartherAway) nextInput = input;
			}
			return nextInput;
		};
		return {
			hasProvider: true,
			register: (name, getInput) => {
				inputs.set(name, getInput);
			},
			unregister: (name) => {
				inputs.delete(name);
			},
			setFocusedInput: (name, finish) => {
				focusedName = name;
				finishFocusedInput = finish;
			},
			finishEditing: () => finishFocusedInput?.(),
			get canFocusNext() {
				return Boolean(findNextInput());
			},
			onFocusNext: () => findNextInput()?.focus(),
		};
	});

	return <InputAccessoriesContext value={accessories}>{children}</InputAccessoriesContext>;
}
