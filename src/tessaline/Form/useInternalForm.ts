import type { RefObject } from "react";
import { type FieldValues, useForm } from "react-hook-form";
import { useTessalineContext, useTessalineFormContext } from "../context";
import { fillIn } from "./fillIn";
import type { FormProps, FormScrollView } from "./types";
import { useFormDraft } from "./useFormDraft";
import { useHasChanges } from "./useHasChanges";

/** The draft key that says that there is none. */
const NO_DRAFT = "invalid";

type InternalFormOptions<Values extends FieldValues> = Pick<
	// biome-ignore lint/suspicious/noExplicitAny: the result of a save plays no part here
	FormProps<Values, any>,
	| "mode"
	| "reValidateMode"
	| "initialValues"
	| "formRef"
	| "localCacheKey"
	| "localCacheId"
	| "UNSAFE_allowDiscardLocalCacheWhenOffline"
> & {
	scrollViewRef: RefObject<FormScrollView | null>;
	saveButtonHeight: number;
	messageBannerHeight: number;
};

/** The form's state, its draft, and the question before it is left with changes. */
export function useInternalForm<Values extends FieldValues>({
	mode = "onSubmit",
	// To the library an undefined one means "onSubmit": messages would outlive what they are about.
	reValidateMode = "onChange",
	initialValues,
	formRef,
	localCacheKey,
	localCacheId,
	scrollViewRef,
	saveButtonHeight,
	messageBannerHeight,
	UNSAFE_allowDiscardLocalCacheWhenOffline = false,
}: InternalFormOptions<Values>) {
	const formMethods = useForm<Values>({
		mode,
		reValidateMode,
		defaultValues: initialValues,
		shouldFocusError: false,
	});
	const { isSubmitting, submitCount } = formMethods.formState;
	const hasChanges = useHasChanges(formMethods);
	const { isOnline } = useTessalineContext();
	const { useConfirmBeforeBack, useInternalFormLocalCache } = useTessalineFormContext();

	const hasDraft = Boolean(localCacheKey) && localCacheKey !== NO_DRAFT;
	const { setLocalCache, removeLocalCache } = useInternalFormLocalCache(
		formMethods,
		localCacheKey,
		{ id: localCacheId },
	);
	useFormDraft(formMethods, hasDraft ? setLocalCache : undefined);

	const mayDiscardDraft = UNSAFE_allowDiscardLocalCacheWhenOffline || isOnline;
	const removeListenerRef = useConfirmBeforeBack({
		alwaysPreventBack: isSubmitting,
		shouldShowAlert: hasChanges,
		onAcceptEvent: mayDiscardDraft ? removeLocalCache : undefined,
		showLostProgressMessage: mayDiscardDraft || !hasDraft,
	});

	if (formRef) {
		formRef.current = {
			...formMethods,
			fillIn: (values) => fillIn(formMethods, values),
			giveUp() {
				removeLocalCache();
				removeListenerRef.current();
			},
			saveButtonHeight,
			messageBannerHeight,
			scrollViewRef,
		};
	}

	return { formMethods, isSubmitting, submitCount, removeListenerRef };
}
