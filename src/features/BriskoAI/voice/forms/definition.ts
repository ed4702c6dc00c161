import type { ApolloClient } from "@apollo/client";
import type { ZodType } from "zod";
import type { createSaveOnce } from "@/hooks/useSaveOnce";
import type { FormName } from "../tools/catalogue";
import type { VoiceTelemetry } from "../voiceTelemetry";

/** What a form holds, by field. It is the model's: only the schema says whether it fits. */
export type FormValues = Record<string, unknown>;

interface LookupContext {
	dependencies: { apiClient: ApolloClient };
	/** All values, with the one that led here. */
	form: FormValues;
	/** Nothing, while the form is being opened. */
	fieldName?: string;
	updatedValue?: unknown;
	fillField: (filled: { fieldName: string; updatedValue: unknown }) => void;
}

/** Tells the model what it should know of the business's data. */
export interface LookupHandler {
	/** Answers nothing when there is nothing to say. */
	handler: (context: LookupContext) => Promise<string | undefined>;
	/** Stands for the answer when the look-up fails. It is tried again by itself. */
	onError: () => string;
}

/** A key of `handlers` that no field can have. */
export const FORM_INITIALIZE_EVENT = "@initialize";
export const CLIENT_ID_FIELD = "clientId";
export const PROPERTY_ID_FIELD = "propertyId";

/** What a form can create; a new property counts as a change of its client. */
export type WorkObjectType = "Client" | "Job" | "Invoice" | "Quote" | "Request" | "Task";

export interface SubmitParameters {
	callId: string;
	formName: FormName;
	userData: FormValues;
	/** The name of the business's time zone. */
	accountTimezone: string;
	/** An instant as a time of day, as the business writes and has it. */
	accountTimeFormatter: (instant: Date) => string;
	telemetry: VoiceTelemetry;
	apiClient: ApolloClient;
	/** Creates the record of this form once, however often it is submitted. */
	saveOnce: ReturnType<typeof createSaveOnce>;
}

export type SubmitResult = { source: "MUTATION" } & (
	| {
			createdObjectType: WorkObjectType;
			createdObjectId: string;
			/** What the person should hear beside that. */
			note?: string;
	  }
	| { error: string }
);

/** A kind of record that can be created by talking. */
export interface FormDefinition {
	name: FormName;
	/** Checks the values, and tells the model what to ask for. */
	validationSchema: ZodType;
	/** What a new form holds from the beginning. */
	initialValues?: FormValues;
	/**
	 * Which look-ups run when: as the form opens, after a field or anything in it was filled, or after each
	 * field whose name fits a pattern.
	 */
	handlers: ReadonlyMap<string | RegExp, readonly LookupHandler[]>;
	onSubmit: (params: SubmitParameters) => Promise<SubmitResult>;
}
