import { clockIn } from "../instructions";
import type { VoiceAILogger } from "../logger";
import type { ToolArguments, ToolConfiguration } from "../tools/ToolManager";
import { voiceTelemetry } from "../voiceTelemetry";
import type { WorkObjectType } from "./definition";
import type { FormManager } from "./FormManager";
import type { LiveForm } from "./LiveForm";

type Handler = NonNullable<ToolConfiguration["handler"]["current"]>;

interface Submitted {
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
	onAnswer?: (told: Submitted) => void;
}

/** The model's context is limited: for longer values, an answer lists only the names of the filled fields. */
const MOST_LETTERS = 4000;

const log = ({ logger }: ToolArguments, text: string, details?: unknown) =>
	(logger as VoiceAILogger | undefined)?.log(text, details);

const messageOf = (error: unknown) => (error instanceof Error ? error.message : String(error));

const isShort = (value: unknown) => (JSON.stringify(value) ?? "").length <= MOST_LETTERS;

/** The form's current state: errors, values and news. The schema and the lists were sent when the form opened. */
function stateOf(form: LiveForm | undefined) {
	if (!form) return {};
	const { errors, values: userData, formName } = form;
	return {
		formName,
		errors: errors.slice(0, 20),
		...(isShort(userData) ? { userData } : { filledFields: Object.keys(form.userData) }),
		context: form.takeNews(),
	};
}

export const createFormForWorkObjectToolHandler =
	(
		formManager: FormManager,
		{ getAccountTimezone }: Pick<SubmitDependencies, "getAccountTimezone">,
	): Handler =>
	async (given, callId) => {
		const formType = String(given.formType);
		const { formId, form } = await formManager.buildForm(formType);
		log(given, `Created form ${formId} for ${formType}`);
		return {
			callId,
			formId,
			schema: form.schema,
			// For "in an hour": the conversation may have begun long ago.
			now: clockIn(getAccountTimezone()),
			...stateOf(form),
			message: `Created form with formId: ${formId} for ${formType}.`,
		};
	};

/** Changes a form and returns its new state, even if the change failed. */
async function change(
	formManager: FormManager,
	given: ToolArguments,
	act: (form: LiveForm) => Promise<void>,
	message: string,
) {
	const formId = String(given.formId);
	let form: LiveForm | undefined;
	try {
		form = formManager.getFormWithFallback(formId);
		await act(form);
		log(given, message);
		return { message, formId, ...stateOf(form) };
	} catch (error) {
		log(given, "Failed to change a form", error);
		return { ...stateOf(form), runtimeError: messageOf(error) };
	}
}

export const fillFormFieldToolHandler =
	(formManager: FormManager): Handler =>
	(given) => {
		const { formId, fieldValue: updatedValue } = given;
		const fieldName = String(given.fieldName);
		const value = isShort(updatedValue) ? `: ${JSON.stringify(updatedValue)}` : "";
		return change(
			formManager,
			given,
			(form) => form.fillField({ fieldName, updatedValue }),
			`Added { ${fieldName}${value} } to form ${formId}`,
		);
	};

export const clearFormFieldToolHandler =
	(formManager: FormManager): Handler =>
	(given) => {
		const fieldName = String(given.fieldName);
		if (fieldName.split(".").some((key) => /^\d+$/.test(key)))
			return { error: `Array indices are not supported: ${fieldName}` };
		return change(
			formManager,
			given,
			(form) => form.clearField(fieldName),
			`Cleared { ${fieldName} } from form ${given.formId}`,
		);
	};

export const disposeFormToolHandler =
	(formManager: FormManager): Handler =>
	async (given) => {
		const formId = String(given.formId);
		const refuse = (error: string) => ({ error, formId, wasDisposed: false });
		if (given.userExplicitlyRequestedDisposal !== true)
			return refuse(
				"Cannot dispose form without explicit user request. Please confirm with the user that they want to cancel this action.",
			);
		try {
			const form = formManager.getForm(formId);
			await form.submitted();
			const { wasDisposed } = formManager.disposeForm(formId);
			const message = wasDisposed
				? `Form ${formId} has been successfully disposed of.`
				: `Form ${formId} was not found or already disposed of.`;
			log(given, message);
			return { message, formId, formName: form.formName, wasDisposed };
		} catch (error) {
			log(given, "Failed to dispose of a form", error);
			return refuse(messageOf(error));
		}
	};

export function submitFormToolHandler(
	formManager: FormManager,
	{ navigateAndNotify, getAccountTimezone, accountTimeFormatter, onAnswer }: SubmitDependencies,
): Handler {
	/** The result of each form's submission. A second "yes" gets the same one, and creates no second record. */
	const answers = new Map<string, Promise<Submitted>>();

	const submit = async (
		formId: string,
		given: ToolArguments,
		callId: string,
	): Promise<Submitted> => {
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
			log(given, `Submitted form ${formId}`, result);
			if ("error" in result) return { formName, formId, error: result.error };
			const { createdObjectId, createdObjectType, note } = result;
			formManager.disposeForm(formId);
			await navigateAndNotify(createdObjectType, createdObjectId);
			return { formName, formId, createdObjectId, createdObjectType, ...(note && { note }) };
		} catch (error) {
			log(given, "Failed to submit a form", error);
			return { error: messageOf(error), ...stateOf(form) };
		}
	};

	return (given, callId) => {
		const formId = String(given.formId);
		if (given.userHasExplicitlyConfirmed !== true)
			return {
				formId,
				error:
					"Cannot create anything without explicit user confirmation. Please ask the user whether everything is correct.",
			};
		const known = answers.get(formId);
		if (known) return known;
		const answer = submit(formId, given, callId).then((told) => {
			if (told.error) answers.delete(formId);
			onAnswer?.(told);
			return told;
		});
		answers.set(formId, answer);
		return answer;
	};
}
