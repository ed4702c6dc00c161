import { useNavigation } from "@react-navigation/native";
import type { ComponentProps } from "react";
import type { FieldValues } from "react-hook-form";
import { CheckingLine } from "@/components/CheckingLine";
import { useConfirmBeforeBack } from "@/hooks/useConfirmBeforeBack";
import { useInternalFormLocalCache } from "@/hooks/useInternalFormLocalCache";
import { useFormEditMode } from "@/providers/AppState";
import { LocalCacheKeys } from "@/providers/LocalCache";
import { type FormProps, Form as KitForm, TessalineFormContext } from "@/tessaline";
import { useIsChecking } from "@/utils/sentOnce";
import { QuestionsOfFields, useQuestions } from "./questions";
import { useUnanswered } from "./useUnanswered";

const servicesFor = (
	hasDraft: boolean,
	asks = true,
): ComponentProps<typeof TessalineFormContext>["value"] => ({
	useInternalFormLocalCache,
	useConfirmBeforeBack(options) {
		// Finding out what became of a save may take a minute. A draft knows of it, so nobody has to stay.
		// What is found out for a form that was left is none of this one's business.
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

/** A save that fails is told: by the form under its title, or by whoever takes the error. */
type TellsFailures<Values extends FieldValues, Result> =
	{ errorTitle: string } | Required<Pick<FormProps<Values, Result>, "onSubmitError">>;

interface FormOptions {
	/** The id of what the form changes: opened again, it knows what was sent before and has no answer. */
	record?: string;
	/** What is typed here, such as a password, is typed anew each time: nobody is asked before he leaves. */
	hasNothingToLose?: boolean;
}

/** The form of the app's screens: it asks before changes are lost, keeps drafts and holds back notices. */
export function Form<Values extends FieldValues, Result = unknown>({
	children,
	onSubmit,
	onSubmitSuccess,
	secondaryActions,
	record,
	hasNothingToLose = false,
	...props
}: FormProps<Values, Result> & TellsFailures<Values, Result> & FormOptions) {
	const whenInFront = useWhenInFront();
	const { notice, settle, register } = useQuestions();
	const { submit, withoutOwn } = useUnanswered({ ...props, record, onSubmit });
	const hasDraft = (props.localCacheKey ?? LocalCacheKeys.INVALID) !== LocalCacheKeys.INVALID;
	const kind = hasNothingToLose ? "unasked" : hasDraft ? "withDraft" : "withoutDraft";
	return (
		<TessalineFormContext value={services[kind]}>
			<KitForm<Values, Result>
				progress={<CheckingLine />}
				{...props}
				notice={notice}
				prepare={settle}
				initialValues={withoutOwn(props.initialValues)}
				onSubmit={submit}
				onSubmitSuccess={(result) => whenInFront(() => onSubmitSuccess(result))}
				secondaryActions={secondaryActions?.map((action) => {
					const { onSubmitSuccess: goOn } = action.handleAction;
					// Without one nothing has ended that the form was about: it still asks before it is left.
					if (!goOn) return action;
					const handleAction = { ...action.handleAction, onSubmitSuccess: () => whenInFront(goOn) };
					return { ...action, handleAction };
				})}
			>
				<EditMode />
				<QuestionsOfFields value={register}>{children}</QuestionsOfFields>
			</KitForm>
		</TessalineFormContext>
	);
}

/** A saved form goes back, and must not close what has been opened over it meanwhile. */
function useWhenInFront() {
	const navigation = useNavigation();
	return (goOn: () => void) => {
		if (navigation.isFocused()) return goOn();
		const stop = navigation.addListener("focus", () => {
			stop();
			goOn();
		});
	};
}

/** Inside the form, since one that is still loading isn't being edited. */
function EditMode() {
	useFormEditMode();
	return null;
}
