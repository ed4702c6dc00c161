import type { ComponentProps } from "react";
import type { FieldValues } from "react-hook-form";
import { UnconfirmedRequestNotice } from "@/components/UnconfirmedRequestNotice";
import { useConfirmBeforeBack } from "@/hooks/useConfirmBeforeBack";
import { mergeLists, useInternalFormLocalCache } from "@/hooks/useInternalFormLocalCache";
import { useRunWhenFocused } from "@/hooks/useRunWhenFocused";
import { useFormEditMode } from "@/providers/AppState";
import { LocalCacheKeys } from "@/providers/LocalCache";
import { type FormProps, Form as KitForm, TessalineFormContext } from "@/tessaline";
import { useIsChecking } from "@/utils/unconfirmedRequests";
import { RegisterDependencyContext } from "./dependencies";
import { useMissingData } from "./useMissingData";
import { useUnconfirmedSaves } from "./useUnconfirmedSaves";

type FormServices = ComponentProps<typeof TessalineFormContext>["value"];

/** What the design system's form needs from the app. */
const createServices = (options: {
	hasDraft: boolean;
	asksBeforeLeaving: boolean;
}): FormServices => ({
	useInternalFormLocalCache,
	mergeLists,
	useConfirmBeforeBack({ alwaysPreventBack, shouldShowAlert, ...confirmation }) {
		const isChecking = useIsChecking();
		// The search for an unconfirmed save may take a minute. A form with a draft may be left meanwhile, since the draft
		// remembers the save. `alwaysPreventBack` is only set while this form itself is busy.
		const canLeave = isChecking && alwaysPreventBack && options.hasDraft;
		return useConfirmBeforeBack({
			...confirmation,
			alwaysPreventBack: alwaysPreventBack && !canLeave,
			shouldShowAlert: shouldShowAlert && !canLeave && options.asksBeforeLeaving,
		});
	},
});

// Created once: the form's hooks must not change between renders.
const servicesWithDraft = createServices({ hasDraft: true, asksBeforeLeaving: true });
const servicesWithoutDraft = createServices({ hasDraft: false, asksBeforeLeaving: true });
const servicesWithoutQuestion = createServices({ hasDraft: false, asksBeforeLeaving: false });

function selectServices(localCacheKey: string | undefined, hasNothingToLose: boolean) {
	if (hasNothingToLose) return servicesWithoutQuestion;
	const hasDraft = localCacheKey !== undefined && localCacheKey !== LocalCacheKeys.INVALID;
	return hasDraft ? servicesWithDraft : servicesWithoutDraft;
}

/** A failed save must be shown: by the form under `errorTitle`, or by the caller's `onSubmitError`. */
type ErrorDisplay<Values extends FieldValues, Result> =
	{ errorTitle: string } | Required<Pick<FormProps<Values, Result>, "onSubmitError">>;

interface FormOptions {
	/** The id of the edited record. With it, a form that is opened again knows of earlier saves without an answer. */
	record?: string;
	/** Skips the question before leaving, e.g. for a password. */
	hasNothingToLose?: boolean;
}

/** The form of the app's screens: it asks before changes are lost, stores drafts and delays notices while editing. */
export function Form<Values extends FieldValues, Result = unknown>({
	children,
	onSubmit,
	onSubmitSuccess,
	secondaryActions,
	record,
	hasNothingToLose = false,
	...props
}: FormProps<Values, Result> & ErrorDisplay<Values, Result> & FormOptions) {
	const runWhenFocused = useRunWhenFocused();
	const { notice, loadMissingData, registerDependency } = useMissingData();
	const { submit, withOriginalValues } = useUnconfirmedSaves({ ...props, record, onSubmit });
	return (
		<TessalineFormContext value={selectServices(props.localCacheKey, hasNothingToLose)}>
			<KitForm<Values, Result>
				progress={<UnconfirmedRequestNotice />}
				{...props}
				notice={notice}
				prepare={loadMissingData}
				initialValues={withOriginalValues(props.initialValues)}
				onSubmit={submit}
				onSubmitSuccess={(result) => runWhenFocused(() => onSubmitSuccess(result))}
				secondaryActions={secondaryActions?.map((action) => {
					const { onSubmitSuccess: onActionSuccess } = action.handleAction;
					// An action without `onSubmitSuccess` doesn't finish the edit, so the form still asks before it is left.
					if (!onActionSuccess) return action;
					const handleAction = {
						...action.handleAction,
						onSubmitSuccess: () => runWhenFocused(onActionSuccess),
					};
					return { ...action, handleAction };
				})}
			>
				<EditMode />
				<RegisterDependencyContext value={registerDependency}>{children}</RegisterDependencyContext>
			</KitForm>
		</TessalineFormContext>
	);
}

/** Rendered inside the form, since a form that is still loading isn't being edited. */
function EditMode() {
	useFormEditMode();
	return null;
}
