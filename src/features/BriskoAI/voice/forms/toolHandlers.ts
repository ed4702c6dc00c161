import { formatCurrentTime } from "../instructions";
import type { VoiceAILogger } from "../logger";
import type { ToolArguments, ToolConfiguration } from "../tools/ToolManager";
import { voiceTelemetry } from "../voiceTelemetry";
import type { WorkObjectType } from "./definition";
import type { FormManager } from "./FormManager";
import type { LiveForm } from "./LiveForm";

type Handler = NonNullable<ToolConfiguration["handler"]["current"]>;

interface SubmissionAnswer {
	/** Why the record wasn't created, or may not have been. */
	error?: string;
	/** What the user should be told besides "created". */
	note?: string;
	[detail: string]: unknown;
}

export interface SubmitDependencies {
	/** Called at each use, so that the value is current. */
	getAccountTimezone: () => string;
	accountTimeFormatter: (instant: Date) => string;
	/** Opens the created record, and tells the model what is on the screen. */
	navigateAndNotify: (type: WorkObjectType, encodedId: string) => Promise<void>;
	/** Called with each answer to a confirmed form, since the model no longer hears it once the conversation is over. */
	onAnswer?: (submissionAnswer: SubmissionAnswer) => void;
}

/** The model's context is limited: for longer values, an answer lists only the names of the filled fields. */
const MAX_VALUE_LENGTH = 4000;
/** The model corrects them one by one, so the first ones are enough. */
const MAX_LISTED_ERRORS = 20;

const log = ({ logger }: ToolArguments, text: string, details?: unknown) =>
	(logger as VoiceAILogger | undefined)?.log(text, details);

const getErrorMessage = (error: unknown) =>
	error instanceof Error ? error.message : String(error);

const isShort = (value: unknown) => (JSON.stringify(value) ?? "").length <= MAX_VALUE_LENGTH;

/**
 * The form's current state: errors, values and new results of look-ups. The schema and the lists were sent when the form
 * opened.
 */
function describeForm(form: LiveForm | undefined) {
	if (!form) return {};
	const { errors, values: userData, formName } = form;
	return {
		formName,
		errors: errors.slice(0, MAX_LISTED_ERRORS),
		...(isShort(userData) ? { userData } : { filledFields: Object.keys(form.userData) }),
		context: form.takeUnreportedTexts(),
	};
}

export const createFormForWorkObjectToolHandler =
	(
		formManager: FormManager,
		{ getAccountTimezone }: Pick<SubmitDependencies, "getAccountTimezone">,
	): Handler =>
	async (toolArguments, callId) => {
		const formType = String(toolArguments.formType);
		const { formId, form } = await formManager.buildForm(formType);
		log(toolArguments, `Created form ${formId} for ${formType}`);
		return {
			callId,
			formId,
			schema: form.schema,
			// For "in an hour": the conversation may have begun long ago.
			now: formatCurrentTime(getAccountTimezone()),
			...describeForm(form),
			message: `Created form with formId: ${formId} for ${formType}.`,
		};
	};

interface FormChange {
	toolArguments: ToolArguments;
	applyChange: (form: LiveForm) => Promise<void>;
	/** Tells the model what has changed. */
	message: string;
}

/** Changes a form and returns its new state, even if the change failed. */
async function changeForm(
	formManager: FormManager,
	{ toolArguments, applyChange, message }: FormChange,
) {
	const formId = String(toolArguments.formId);
	let form: LiveForm | undefined;
	try {
		form = formManager.getFormWithFallback(formId);
		await applyChange(form);
		log(toolArguments, message);
		return { message, formId, ...describeForm(form) };
	} catch (error) {
		log(toolArguments, "Failed to change a form", error);
		return { ...describeForm(form), runtimeError: getErrorMessage(error) };
	}
}

export const fillFormFieldToolHandler =
	(formManager: FormManager): Handler =>
	(toolArguments) => {
		const { formId, fieldValue: updatedValue } = toolArguments;
		const fieldName = String(toolArguments.fieldName);
		const valueText = isShort(updatedValue) ? `: ${JSON.stringify(updatedValue)}` : "";
		return changeForm(formManager, {
			toolArguments,
			applyChange: (form) => form.fillField({ fieldName, updatedValue }),
			message: `Added { ${fieldName}${valueText} } to form ${formId}`,
		});
	};

export const clearFormFieldToolHandler =
	(formManager: FormManager): Handler =>
	(toolArguments) => {
		const fieldName = String(toolArguments.fieldName);
		if (fieldName.split(".").some((key) => /^\d+$/.test(key)))
			return { error: `Array indices are not supported: ${fieldName}` };
		return changeForm(formManager, {
			toolArguments,
			applyChange: (form) => form.clearField(fieldName),
			message: `Cleared { ${fieldName} } from form ${toolArguments.formId}`,
		});
	};

export const disposeFormToolHandler =
	(formManager: FormManager): Handler =>
	async (toolArguments) => {
		const formId = String(toolArguments.formId);
		const buildDisposeError = (error: string) => ({ error, formId, wasDisposed: false });
		if (toolArguments.userExplicitlyRequestedDisposal !== true)
			return buildDisposeError(
				"Cannot dispose form without explicit user request. Please confirm with the user that they want to cancel this action.",
			);
		try {
			const form = formManager.getForm(formId);
			await form.waitForSubmission();
			const { wasDisposed } = formManager.disposeForm(formId);
			const message = wasDisposed
				? `Form ${formId} has been successfully disposed of.`
				: `Form ${formId} was not found or already disposed of.`;
			log(toolArguments, message);
			return { message, formId, formName: form.formName, wasDisposed };
		} catch (error) {
			log(toolArguments, "Failed to dispose of a form", error);
			return buildDisposeError(getErrorMessage(error));
		}
	};

export function submitFormToolHandler(
	formManager: FormManager,
	{ navigateAndNotify, getAccountTimezone, accountTimeFormatter, onAnswer }: SubmitDependencies,
): Handler {
	/** The result of each form's submission. A second "yes" gets the same one, and creates no second record. */
	const submissions = new Map<string, Promise<SubmissionAnswer>>();

	const submit = async (
		formId: string,
		toolArguments: ToolArguments,
		callId: string,
	): Promise<SubmissionAnswer> => {
		let form: LiveForm | undefined;
		try {
			form = formManager.getForm(formId);
			const { formName, errors, userData } = form;
			if (errors.length) {
				const texts = errors.map((error) => JSON.stringify(error));
				const error = `Form ${formId} is not ready for submission because it has errors: ${texts.join("\n")}`;
				return { formId, formName, error, errors: texts };
			}
			const result = await form.submit({
				callId,
				formName,
				userData,
				accountTimezone: getAccountTimezone(),
				accountTimeFormatter,
				telemetry: voiceTelemetry,
			});
			log(toolArguments, `Submitted form ${formId}`, result);
			if ("error" in result) return { formName, formId, error: result.error };
			const { createdObjectId, createdObjectType, note } = result;
			formManager.disposeForm(formId);
			await navigateAndNotify(createdObjectType, createdObjectId);
			return { formName, formId, createdObjectId, createdObjectType, ...(note && { note }) };
		} catch (error) {
			log(toolArguments, "Failed to submit a form", error);
			return { error: getErrorMessage(error), ...describeForm(form) };
		}
	};

	return (toolArguments, callId) => {
		const formId = String(toolArguments.formId);
		if (toolArguments.userHasExplicitlyConfirmed !== true)
			return {
				formId,
				error:
					"Cannot create anything without explicit user confirmation. Please ask the user whether everything is correct.",
			};
		const earlierSubmission = submissions.get(formId);
		if (earlierSubmission) return earlierSubmission;
		const submission = submit(formId, toolArguments, callId).then((submissionAnswer) => {
			if (submissionAnswer.error) submissions.delete(formId);
			onAnswer?.(submissionAnswer);
			return submissionAnswer;
		});
		submissions.set(formId, submission);
		return submission;
	};
}
