import type { ReactElement, ReactNode, RefObject } from "react";
import type { DefaultValues, FieldValues, UseFormProps, UseFormReturn } from "react-hook-form";
import type { EmptyStateProps } from "../EmptyState";
import type { IconName } from "../Icon";

/** The type of a failed save. */
export enum FormSubmitErrorType {
	NetworkError = "NetworkError",
	UserError = "UserErrors",
}

/** A value of `networkErrors`: the outcome is unclear. The next save checks first whether the record exists. */
export const UNCONFIRMED = "unconfirmed";

/** A value of `networkErrors`: it is unclear whether a change was saved. It can simply be sent again. */
export const CHANGE_UNCONFIRMED = "change unconfirmed";

/** A value of `networkErrors`: the record has been deleted meanwhile, so a retry can't succeed. */
export const RECORD_DELETED = "not there";

/** A value of `networkErrors`: nothing was sent, since the phone has no space to store the attempt. */
export const PHONE_FULL = "phone full";

/** The type of a permanent message at the top of a form. */
export enum FormBannerMessageType {
	WarningMessage = "WarningMessage",
	NoticeMessage = "NoticeMessage",
}

/** The error with which a save through the app's wrapper rejects. */
export type FormSubmitError =
	| {
			errorType: FormSubmitErrorType.NetworkError;
			/** Why the request failed, or one of the four values above. `saveOutcomeOf` tells them apart. */
			networkErrors: string;
			/** The service's messages, if it has refused the whole request. */
			reasons?: string[];
			/** The original error, for callers that need to know whether the save may have succeeded. */
			cause?: unknown;
	  }
	/** The error messages by field path. */
	| { errorType: FormSubmitErrorType.UserError; userErrors: Record<string, string> };

/** The user was asked during the save and chose not to continue. No error is shown. */
export const cancelledByUser: FormSubmitError = {
	errorType: FormSubmitErrorType.UserError,
	userErrors: {},
};

export interface FormBannerErrors {
	/** Any string; the banner has its own text. */
	networkError?: string | boolean | null;
	bannerError?: { title: string; messages?: string[] };
}

export interface FormBannerMessage {
	message: string;
	messageType: FormBannerMessageType;
}

export interface FormScrollView {
	scrollToPosition(x: number, y: number, animated?: boolean): void;
	scrollToEnd(animated?: boolean): void;
}

export interface FormHandle<Values extends FieldValues> extends UseFormReturn<Values> {
	saveButtonHeight: number;
	messageBannerHeight: number;
	scrollViewRef: RefObject<FormScrollView | null>;
	/**
	 * Sets values that the screen receives only after the form has opened, such as a default tax rate. They don't count
	 * as changes, and fields that the user has changed keep their value.
	 */
	fillIn(values: Partial<Values>): void;
	/** The fields that differ from the form's initial values, as passed to `onSubmit`. */
	getChanges(): Partial<Values>;
	/**
	 * Runs another action of the form, such as a removal. Until it has ended, the form is busy and can't be left. So the
	 * user sees the outcome, and the action can't close another screen.
	 */
	keepBusyDuring<Outcome>(action: () => Promise<Outcome>): Promise<Outcome>;
	/** Saves the form, as a press on its button does. */
	submit: SubmitForm;
	/** For a screen above that makes this form unnecessary. Allows leaving without a question, and deletes the draft. */
	discard(): void;
}

/** Resolves when the save has ended. */
export type SubmitForm = () => Promise<void>;

export interface FormSecondaryAction {
	label: string;
	icon?: IconName;
	destructive?: boolean;
	handleAction: {
		/** Returning false cancels the action. */
		onBeforeSubmit?: () => boolean | Promise<boolean>;
		/** `submit` also saves the form. It rejects if that fails. */
		onSubmit: (submit: SubmitForm) => Promise<unknown>;
		/** At this point the form can be left without a question. */
		onSubmitSuccess?: () => void;
		/** If omitted, the form shows the error. */
		onSubmitError?: (error: unknown) => void;
		/** The title above the service's reasons for a refusal. Replaces the form's own. */
		errorTitle?: string;
		resetFormOnSubmit?: boolean;
	};
}

type RenderStickySection = (
	/** Never rejects, since the form shows its errors itself. */
	submit: SubmitForm,
	saveButtonLabel: string | undefined,
	isSubmitting: boolean,
) => ReactElement;

export interface FormProps<Values extends FieldValues, Result = unknown> {
	children?: ReactNode;
	/**
	 * `changes` contains only the fields that differ from the form's initial values. For a record that others edit too,
	 * send only these, and of a list only the entries that differ from those in `valuesBefore`.
	 */
	onSubmit: (
		values: Values,
		changes: Partial<Values>,
		valuesBefore: Partial<Values>,
	) => Promise<Result>;
	onSubmitSuccess: (result: Result) => void;
	/** If omitted, the form shows why it wasn't saved. */
	// biome-ignore lint/suspicious/noExplicitAny: whatever `onSubmit` rejected with
	onSubmitError?: (error: any) => void;
	/** The title above the service's reasons for a refusal. */
	errorTitle?: string;
	/** Runs before the values are read, so that it can still update the fields. Resolving to false cancels the save. */
	prepare?: () => Promise<boolean> | undefined;
	/** Returning false cancels the save. */
	onBeforeSubmit?: (values: Values) => boolean | Promise<boolean>;
	/**
	 * Groups of fields that only make sense together, such as those of an address. `changes` contains either all fields
	 * of a group or none. If the user has edited one, later initial values don't replace the others.
	 */
	fieldGroups?: readonly (readonly string[])[];
	/** May change while the form is open. New values appear in the fields that the user hasn't edited. */
	initialValues?: DefaultValues<Values>;
	initialLoading?: boolean;
	mode?: UseFormProps<Values>["mode"];
	reValidateMode?: UseFormProps<Values>["reValidateMode"];
	formRef?: RefObject<FormHandle<Values> | null | undefined>;
	bannerErrors?: FormBannerErrors;
	bannerMessages?: FormBannerMessage[];
	saveButtonLabel?: string;
	secondaryActions?: FormSecondaryAction[];
	renderStickySection?: RenderStickySection;
	showStickySaveButton?: boolean;
	/** Shown above the save button while the form is saving. */
	progress?: ReactNode;
	/** Always shown above the save button. It may appear and disappear during input without moving a field. */
	notice?: ReactNode;
	/** For a form with one long text: keeps its scroll position when the keyboard closes. */
	disableKeyboardAwareScroll?: boolean;
	/** False for content that scrolls itself, e.g. a long list. It fills the space above the save bar. */
	scrollEnabled?: boolean;
	renderFooter?: ReactNode;
	saveButtonOffset?: number;
	/** Without a key, or with "invalid", there is no draft. */
	localCacheKey?: string;
	localCacheId?: string | string[];
	UNSAFE_allowDiscardLocalCacheWhenOffline?: boolean;
}

export interface FormBodyProps {
	children?: ReactNode;
	submit: SubmitForm;
	isFormSubmitting: boolean;
	keyboardHeight?: number;
	saveButtonLabel?: string;
	renderStickySection?: RenderStickySection;
	shouldRenderActionBar?: boolean;
	progress?: ReactNode;
	notice?: ReactNode;
	secondaryActions?: FormSecondaryAction[];
	setSecondaryActionLoading?: (loading: boolean) => void;
	setSaveButtonHeight?: (height: number) => void;
	saveButtonOffset?: number;
}

export interface FormMessageProps {
	data?: EmptyStateProps;
	onRequestClose?: () => void;
}
