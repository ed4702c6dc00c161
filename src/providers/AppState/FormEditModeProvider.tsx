import {
	createContext,
	type PropsWithChildren,
	useCallback,
	useContext,
	useEffect,
	useMemo,
	useState,
} from "react";
import { IsTabSelectedContext } from "./IsTabSelectedContext";

interface FormEditMode {
	/** While this is true, notifications are held back. */
	isEditing: boolean;
	/** Forms call this with true when they open and with false when they close. */
	setIsEditing(isFormOpen: boolean): void;
}

export function createFormEditModeContext() {
	const Context = createContext<FormEditMode>({ isEditing: false, setIsEditing: () => undefined });
	Context.displayName = "FormEditModeContext";

	const useFormEditModeContext = () => useContext(Context);

	function FormEditModeProvider({ children }: PropsWithChildren) {
		// Counted, since a form may open above another one.
		const [openFormCount, setOpenFormCount] = useState(0);
		const setIsEditing = useCallback((isFormOpen: boolean) => {
			const change = isFormOpen ? 1 : -1;
			setOpenFormCount((count) => Math.max(0, count + change));
		}, []);
		const isEditing = openFormCount > 0;
		const value = useMemo(() => ({ isEditing, setIsEditing }), [isEditing, setIsEditing]);
		return <Context value={value}>{children}</Context>;
	}
	return { useFormEditModeContext, FormEditModeProvider };
}

export const { useFormEditModeContext, FormEditModeProvider } = createFormEditModeContext();

/** Marks the app as being edited while the calling form is open, except in a tab that was left. */
export function useFormEditMode(): void {
	const { setIsEditing } = useFormEditModeContext();
	const isTabSelected = useContext(IsTabSelectedContext);
	useEffect(() => {
		if (!isTabSelected) return;
		setIsEditing(true);
		return () => setIsEditing(false);
	}, [setIsEditing, isTabSelected]);
}
