import type { ReactElement, ReactNode, RefObject } from "react";
import type { DefaultValues, FieldValues, UseFormProps, UseFormReturn } from "react-hook-form";
import type { EmptyStateProps } from "../EmptyState";
import type { IconName } from "../Icon";

/** The kind of a failed save. */
export enum FormSubmitErrorType {
	NetworkError = "NetworkError",
	UserError = "UserErrors",
}

/** As a network error: nobody knows whether it was saved. The next press finds out first. */
export const UNCONFIRMED = "unconfirmed";

/** The same of a change, which can simply be sent again. */
export const CHANGE_UNCONFIRMED = "change unconfirmed";

/** As `networkErrors`: what was to be changed has been deleted meanwhile, so no second try can help. */
export const NOT_THERE = "not there";

/** As `networkErrors`: nothing was sent, since the phone has no room to remember it. */
export const PHONE_FULL = "phone full";

/** The kind of a standing message at the top of a form. */
export enum FormBannerMessageType {
	WarningMessage = "WarningMessage",
	NoticeMessage = "NoticeMessage",
}

/** What a save through the app's wrapper rejects with. */
export type FormSubmitError =
	| {
			errorType: FormSubmitErrorType.NetworkError;
			networkErrors: string;
			/** The service's own words, where it has answered and refused the whole request. */
			reasons?: string[];
			/** How the call failed, for whoever has to know whether it may have been done. */
			cause?: unknown;
	  }
	/** The messages by field path. */
	| { errorType: FormSubmitErrorType.UserError; userErrors: Record<string, string> };

export interface FormBannerErrors {
	/** Any text; the banner has its own words. */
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
	 * Puts in what the screen learns only after the form has opened, such as a default tax rate. It counts
	 * as no change, and fields that somebody has changed keep what they hold.
	 */
	fillIn(values: Partial<Values>): void;
	/** The fields that differ from how the form began, as `onSubmit` gets them. */
	getChanges(): Partial<Values>;
	/**
	 * Runs an action of the form's own beside saving it, such as a removal. Until it has ended the form shows
	 * that it is busy and can't be left, so that its outcome is heard, and closes no other screen.
	 */
	hold<Outcome>(action: () => Promise<Outcome>): Promise<Outcome>;
	/** For a screen above that has made the form needless: it can be left unasked, and its draft goes. */
	giveUp(): void;
}

/** Ends when the save has. */
export type SubmitForm = () => Promise<void>;

export interface FormSecondaryAction {
	label: string;
	icon?: IconName;
	destructive?: boolean;
	handleAction: {
		/** False stops the action. */
		onBeforeSubmit?: () => boolean | Promise<boolean>;
		/** `submit` saves the form too; it rejects unless that succeeded. */
		onSubmit: (submit: SubmitForm) => Promise<unknown>;
		/** By then nobody is asked any more before the form is left. */
		onSubmitSuccess?: () => void;
		/** Without it the form tells by itself. */
		onSubmitError?: (error: unknown) => void;
		/** Stands over the service's reasons for a refusal, in place of the form's own. */
		errorTitle?: string;
		resetFormOnSubmit?: boolean;
	};
}

type RenderStickySection = (
	/** Never rejects: the form itself tells what went wrong. */
	submit: SubmitForm,
	saveButtonLabel: string | undefined,
	isSubmitting: boolean,
) => ReactElement;

export interface FormProps<Values extends FieldValues, Result = unknown> {
	children?: ReactNode;
	/**
	 * `changes` holds those fields alone that differ from how the form began. A record that others work on as
	 * well is sent only these, and of a list only the entries that differ from those in `before`.
	 */
	onSubmit: (values: Values, changes: Partial<Values>, before: Partial<Values>) => Promise<Result>;
	onSubmitSuccess: (result: Result) => void;
	/** Without it the form tells by itself why it wasn't saved. */
	// biome-ignore lint/suspicious/noExplicitAny: whatever `onSubmit` rejected with
	onSubmitError?: (error: any) => void;
	/** Stands over the service's reasons for a refusal. */
	errorTitle?: string;
	/** Runs before the form is read: what it fetches still comes into the fields. False stops the save. */
	prepare?: () => Promise<boolean> | undefined;
	/** False stops the save. */
	onBeforeSubmit?: (values: Values) => boolean | Promise<boolean>;
	/**
	 * Fields that only make sense together, such as those of an address: `changes` has all of them or none, and
	 * once one is touched the others keep what they show as well.
	 */
	together?: readonly (readonly string[])[];
	/** They may change while the form is open: what has arrived shows in the fields that nobody has touched. */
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
	/** Stands over the save button while the form saves. */
	progress?: ReactNode;
	/** Stands there at any time. It may come and go while somebody types: no field moves for it. */
	notice?: ReactNode;
	/** For a form with one long text: it stays where it is when the phone's keyboard closes. */
	disableKeyboardAwareScroll?: boolean;
	/**
	 * False where the content scrolls by itself, as a long list does: it gets the height between the
	 * banners and the save bar.
	 */
	scrollEnabled?: boolean;
	renderFooter?: ReactNode;
	saveButtonOffset?: number;
	/** No key, or "invalid", means no draft. */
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
