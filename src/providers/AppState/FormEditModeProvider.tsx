import {
	createContext,
	type PropsWithChildren,
	useCallback,
	useContext,
	useEffect,
	useMemo,
	useState,
} from "react";

interface FormEditMode {
	/** Notices that arrive meanwhile are held back. */
	isEditing: boolean;
	/** A form says true when it opens and false when it closes. */
	setIsEditing(editing: boolean): void;
}

export function createFormEditModeContext() {
	const Context = createContext<FormEditMode>({ isEditing: false, setIsEditing: () => undefined });
	Context.displayName = "FormEditModeContext";

	const useFormEditModeContext = () => useContext(Context);

	function FormEditModeProvider({ children }: PropsWithChildren) {
		// Forms open above one another: closing the upper one doesn't end the editing.
		const [openForms, setOpenForms] = useState(0);
		const setIsEditing = useCallback(
			(editing: boolean) => setOpenForms((open) => Math.max(0, open + (editing ? 1 : -1))),
			[],
		);
		const isEditing = openForms > 0;
		const value = useMemo(() => ({ isEditing, setIsEditing }), [isEditing, setIsEditing]);
		return <Context value={value}>{children}</Context>;
	}
	return { useFormEditModeContext, FormEditModeProvider };
}

export const { useFormEditModeContext, FormEditModeProvider } = createFormEditModeContext();

/** For a form: the app counts as being edited while it is shown. */
export function useFormEditMode(): void {
	const { setIsEditing } = useFormEditModeContext();
	useEffect(() => {
		setIsEditing(true);
		return () => setIsEditing(false);
	}, [setIsEditing]);
}
