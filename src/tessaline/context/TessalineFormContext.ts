import { createContext, type RefObject, useContext, useRef } from "react";
import type { Control, FieldValues, UseFormReturn } from "react-hook-form";

interface ConfirmBeforeBackOptions {
	/** The user can't leave, and isn't asked. */
	alwaysPreventBack: boolean;
	shouldShowAlert: boolean;
	onAcceptEvent?: () => void;
	showLostProgressMessage: boolean;
}

interface FormLocalCache {
	setLocalCache: (values: FieldValues) => void;
	removeLocalCache: () => void;
}

/** Two hooks that the app provides for forms: the question before leaving, and drafts. */
export interface TessalineFormContextValue {
	/** Calling the returned ref's function allows leaving without the question. */
	useConfirmBeforeBack: (options: ConfirmBeforeBackOptions) => RefObject<() => void>;
	useInternalFormLocalCache: (
		// biome-ignore lint/suspicious/noExplicitAny: the form may have any values
		form: Pick<UseFormReturn<any>, "reset" | "subscribe" | "formState"> & {
			control: Pick<Control, "_defaultValues" | "_formValues">;
		},
		localCacheKey: string | undefined,
		options: { id?: string | string[] },
	) => FormLocalCache;
}

const doNothing = () => undefined;
const noCache: FormLocalCache = { setLocalCache: doNothing, removeLocalCache: doNothing };

export const tessalineFormContextDefaultValues: TessalineFormContextValue = {
	useConfirmBeforeBack: () => useRef(doNothing),
	useInternalFormLocalCache: () => noCache,
};

export const TessalineFormContext = createContext(tessalineFormContextDefaultValues);

export const useTessalineFormContext = (): TessalineFormContextValue =>
	useContext(TessalineFormContext);
