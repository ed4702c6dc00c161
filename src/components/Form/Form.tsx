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
import { FieldDependencies, useDependencies } from "./dependencies";
import { useUnconfirmedSaves } from "./useUnconfirmedSaves";

const servicesFor = (
	hasDraft: boolean,
	asks = true,
): ComponentProps<typeof TessalineFormContext>["value"] => ({
	useInternalFormLocalCache,
	mergeLists,
	useConfirmBeforeBack(options) {
		// The search for an unconfirmed save may take a minute. A form with a draft may be left meanwhile, since the draft
		// remembers the save. `alwaysPreventBack` is only set while this form itself is busy.
		const mayLeave = useIsChecking() && options.alwaysPreventBack && hasDraft;
		return useConfirmBeforeBack({
			...options,
			alwaysPreventBack: options.alwaysPreventBack && !mayLeave,
			shouldShowAlert: options.shouldShowAlert && !mayLeave && asks,
		});
	},
});
const services = {
	withDraft: servicesFor(true),
	withoutDraft: servicesFor(false),
	unasked: servicesFor(false, false),
};

/** A failed save must be shown: by the form under `errorTitle`, or by the caller's `onSubmitError`. */
type TellsFailures<Values extends FieldValues, Result> =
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
}: FormProps<Values, Result> & TellsFailures<Values, Result> & FormOptions) {
	const runWhenFocused = useRunWhenFocused();
	const { notice, settle, register } = useDependencies();
	const { submit, withOriginalValues } = useUnconfirmedSaves({ ...props, record, onSubmit });
	const hasDraft = (props.localCacheKey ?? LocalCacheKeys.INVALID) !== LocalCacheKeys.INVALID;
	const kind = hasNothingToLose ? "unasked" : hasDraft ? "withDraft" : "withoutDraft";
	return (
		<TessalineFormContext value={services[kind]}>
			<KitForm<Values, Result>
				progress={<UnconfirmedRequestNotice />}
				{...props}
				notice={notice}
				prepare={settle}
				initialValues={withOriginalValues(props.initialValues)}
				onSubmit={submit}
				onSubmitSuccess={(result) => runWhenFocused(() => onSubmitSuccess(result))}
				secondaryActions={secondaryActions?.map((action) => {
					const { onSubmitSuccess: goOn } = action.handleAction;
					// An action without `onSubmitSuccess` doesn't finish the edit, so the form still asks before it is left.
					if (!goOn) return action;
					const handleAction = {
						...action.handleAction,
						onSubmitSuccess: () => runWhenFocused(goOn),
					};
					return { ...action, handleAction };
				})}
			>
				<EditMode />
				<FieldDependencies value={register}>{children}</FieldDependencies>
			</KitForm>
		</TessalineFormContext>
	);
}

/** Rendered inside the form, since a form that is still loading isn't being edited. */
function EditMode() {
	useFormEditMode();
	return null;
}
