import { createContext, type RefObject, useContext, useRef } from "react";
import type { Control, FieldValues, UseFormReturn } from "react-hook-form";

interface ConfirmBeforeBackOptions {
	/** The user can't leave, and isn't asked. */
	alwaysPreventBack: boolean;
	/** The user is asked before leaving, since the form has unsaved changes. */
	shouldShowAlert: boolean;
	/** Called when the user has chosen to leave. */
	onAcceptEvent?: () => void;
	/** The question says that the changes will be lost. Without it, a draft keeps them. */
	showLostProgressMessage: boolean;
}

interface FormLocalCache {
	setLocalCache: (values: FieldValues) => void;
	removeLocalCache: () => void;
}

/** Returns the list `nextList`, with the entries of `currentList` that the user has changed since `previousList`. */
// biome-ignore lint/suspicious/noExplicitAny: each list has its own type of entries
export type MergeList = (currentList: any, previousList: any, nextList: any) => unknown;

/** What the app provides for forms: the question before leaving, drafts, and how some lists take over newer entries. */
export interface TessalineFormContextValue {
	/** Calling the returned ref's function allows leaving without the question. */
	useConfirmBeforeBack: (options: ConfirmBeforeBackOptions) => RefObject<() => void>;
	/** Stores the form's input as a draft on the phone until it is saved or discarded, and restores it. */
	useInternalFormLocalCache: (
		// biome-ignore lint/suspicious/noExplicitAny: the form may have any values
		form: Pick<UseFormReturn<any>, "reset" | "subscribe" | "formState"> & {
			control: Pick<Control, "_defaultValues" | "_formValues">;
		},
		localCacheKey: string | undefined,
		options: { id?: string | string[] },
	) => FormLocalCache;
	/** By the name of the field. Other lists stay as they are once the user has changed them. */
	mergeLists?: Readonly<Record<string, MergeList>>;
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
