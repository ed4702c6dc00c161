import { createContext, type PropsWithChildren, useContext, useState } from "react";

interface InputAccessories {
	/** False outside a provider. */
	leadsOn: boolean;
	register: (name: string, focus: () => void) => void;
	unregister: (name: string) => void;
	/** Sets the edited field's name, or "". `finish` is what the field does when it loses the focus. */
	setFocusedInput: (name: string, finish?: () => void) => void;
	/** Calls the current field's `finish`, e.g. to trim its text. */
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

/** Lets the keyboard's "next" key move from field to field, in their order on the screen. */
export function InputAccessoriesProvider({ children }: PropsWithChildren) {
	// A stable object, so that moving the focus doesn't re-render all fields. The focused field re-renders anyway, and
	// then reads `canFocusNext`.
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
