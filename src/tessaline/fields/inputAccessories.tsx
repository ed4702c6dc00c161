import { createContext, type PropsWithChildren, useContext, useState } from "react";

interface InputAccessories {
	/** False outside a provider. */
	leadsOn: boolean;
	register: (name: string, focus: () => void) => void;
	unregister: (name: string) => void;
	/** The name of the field being edited, or an empty text; and what it still does when it is left. */
	setFocusedInput: (name: string, finish?: () => void) => void;
	/** Has the field being edited do now what it would do when it is left, such as trimming. */
	finishEditing: () => void;
	canFocusNext: boolean;
	onFocusNext: () => void;
}

const nothing = () => undefined;
const InputAccessoriesContext = createContext<InputAccessories>({
	leadsOn: false,
	register: nothing,
	unregister: nothing,
	setFocusedInput: nothing,
	finishEditing: nothing,
	canFocusNext: false,
	onFocusNext: nothing,
});

export const useInputAccessoriesContext = (): InputAccessories =>
	useContext(InputAccessoriesContext);

/** Lets the keyboard lead from one field to the next, in the order in which they stand. */
export function InputAccessoriesProvider({ children }: PropsWithChildren) {
	// The same object for good, so that moving from field to field doesn't draw all of them again.
	// The field with the focus reads `canFocusNext` while it is drawn for having it.
	const [accessories] = useState<InputAccessories>(() => {
		const inputs = new Map<string, () => void>();
		let focused = "";
		let finishFocused: (() => void) | undefined;
		const next = () => {
			const names = [...inputs.keys()];
			const position = names.indexOf(focused);
			return position < 0 ? undefined : inputs.get(names[position + 1] ?? "");
		};
		return {
			leadsOn: true,
			register: (name, focus) => {
				inputs.set(name, focus);
			},
			unregister: (name) => {
				inputs.delete(name);
			},
			setFocusedInput: (name, finish) => {
				focused = name;
				finishFocused = finish;
			},
			finishEditing: () => finishFocused?.(),
			get canFocusNext() {
				return Boolean(next());
			},
			onFocusNext: () => next()?.(),
		};
	});

	return <InputAccessoriesContext value={accessories}>{children}</InputAccessoriesContext>;
}
