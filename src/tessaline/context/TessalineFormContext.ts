import { createContext, type RefObject, useContext, useRef } from "react";
import type { Control, FieldValues, UseFormReturn } from "react-hook-form";

interface ConfirmBeforeBackOptions {
	/** Refuse to leave, without asking. */
	alwaysPreventBack: boolean;
	shouldShowAlert: boolean;
	onAcceptEvent?: () => void;
	showLostProgressMessage: boolean;
}

interface FormLocalCache {
	setLocalCache: (values: FieldValues) => void;
	removeLocalCache: () => void;
}

/** The two services that the app gives to forms: the question before leaving, and drafts. */
export interface TessalineFormContextValue {
	/** The answer's current value takes the guard away when it is called. */
	useConfirmBeforeBack: (options: ConfirmBeforeBackOptions) => RefObject<() => void>;
	useInternalFormLocalCache: (
		// biome-ignore lint/suspicious/noExplicitAny: a form of any values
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
