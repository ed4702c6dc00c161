import { useMemo, useRef, useState } from "react";
import { useIntl } from "react-intl";
import { Form, useFormScrollView } from "@/components/Form";
import { SaveAndSendButtons } from "@/components/SaveAndSendButtons";
import { useInlineClientCreate } from "@/features/Client";
import { useTimezoneAndCurrencyData } from "@/hooks/useAccountFormats";
import { useFormAttempts } from "@/hooks/useSaveOnce";
import { useAccountContext } from "@/providers/Account";
import { LocalCacheKeys, useLocalCache } from "@/providers/LocalCache";
import { type FormHandle, type FormSubmitError, FormSubmitErrorType } from "@/tessaline";
import { INVOICE_CREATED, recordEvent } from "@/utils/analytics";
import { logReviewRequestToggleChangeOnSave } from "../../components/InvoiceDetailsInputs";
import { PreFill } from "./components/PreFill";
import { buildInvoiceCreateInputFromFormState, getClientId } from "./createInput";
import type { InvoiceCreateFormState } from "./formState";
import { InvoiceCreateFormContent } from "./InvoiceCreateFormContent";
import type { CreatedInvoiceFragment } from "./invoiceSaving.generated";
import { messages } from "./messages";
import { useInvoiceCreateMutation } from "./useInvoiceCreateMutation";
import { useShowInvoiceOfJob } from "./useShowInvoiceOfJob";
import { useShowSavedInvoice } from "./useShowSavedInvoice";

interface InvoiceCreateProps {
	/** The initial values. Later ones are filled in where the user hasn't changed anything. */
	initialInvoice: InvoiceCreateFormState;
	/** The form stores a draft. */
	allowLocalCache: boolean;
	showReviewRequest: boolean;
	/** Offers a sample to the user who creates the account's first invoice. */
	showPrefill: boolean;
}

/** The form for a new invoice: the client, the work and its price. */
export function InvoiceCreate({
	initialInvoice,
	allowLocalCache,
	showReviewRequest,
	showPrefill,
}: InvoiceCreateProps) {
	const { formatMessage } = useIntl();
	const { account } = useAccountContext();
	const { timeZone } = useTimezoneAndCurrencyData();
	const formRef = useRef<FormHandle<InvoiceCreateFormState>>(null);
	const scrollViewRef = useFormScrollView(formRef);
	const draftKey = allowLocalCache ? LocalCacheKeys.INVOICE_CREATE : LocalCacheKeys.INVALID;
	const clientAttempts = useFormAttempts(draftKey, undefined, "client");
	const inlineClient = useInlineClientCreate(clientAttempts);
	const invoiceAttempts = useFormAttempts(draftKey);
	const { handleCreate, isCheckingDraft } = useInvoiceCreateMutation(
		invoiceAttempts,
		initialInvoice,
	);
	const sendAfterSaveRef = useRef(false);
	const showSavedInvoice = useShowSavedInvoice();
	const showInvoiceOfJob = useShowInvoiceOfJob(formRef);

	// No draft is stored for a sample.
	const [isPrefilled, setIsPrefilled] = useState(false);
	const currentDraftKey = isPrefilled ? LocalCacheKeys.INVALID : draftKey;
	const draft = useLocalCache(currentDraftKey);
	// biome-ignore lint/correctness/useExhaustiveDependencies: reads the draft only when the form begins
	const hasDraft = useMemo(() => draft.applyFromLocalCache() !== undefined, [isCheckingDraft]);

	/** Creates the client whose details the user has typed, unless one is selected. Returns the id of the created one. */
	async function createTypedClient(values: InvoiceCreateFormState): Promise<string | undefined> {
		// An earlier attempt to save may have created the client already.
		const createdClientId = formRef.current?.getValues("createdClientId");
		if (values.selectedClient || createdClientId) return createdClientId;
		const { id } = await inlineClient.createTypedClient(values.customFields);
		formRef.current?.setValue("createdClientId", id, { shouldDirty: true });
		return id;
	}

	async function save(submittedValues: InvoiceCreateFormState): Promise<CreatedInvoiceFragment> {
		const createdClientId = await createTypedClient(submittedValues);
		const values = { ...submittedValues, createdClientId };
		if (!getClientId(values)) {
			const failure: FormSubmitError = {
				errorType: FormSubmitErrorType.UserError,
				userErrors: { clientId: formatMessage(messages.clientValidationError) },
			};
			throw failure;
		}
		const input = buildInvoiceCreateInputFromFormState(values, {
			allowPaymentToggling: Boolean(account.allowPaymentToggling),
			showReviewRequest,
			briskoPaymentsEnabled: Boolean(account.briskoPaymentsEnabled),
			timeZone,
		});
		return handleCreate(input);
	}

	function trackCreatedInvoice({ allowReviewRequest }: CreatedInvoiceFragment): void {
		recordEvent({ name: INVOICE_CREATED, sendToAmplitude: true });
		logReviewRequestToggleChangeOnSave({
			source: "invoice_create",
			previousValue: true,
			savedValue: showReviewRequest ? allowReviewRequest : undefined,
		});
	}

	function showInvoice(invoice: CreatedInvoiceFragment): void {
		trackCreatedInvoice(invoice);
		showSavedInvoice(invoice, { isSending: sendAfterSaveRef.current });
	}

	return (
		<Form<InvoiceCreateFormState, CreatedInvoiceFragment>
			formRef={formRef}
			initialValues={initialInvoice}
			initialLoading={isCheckingDraft}
			localCacheKey={currentDraftKey}
			showStickySaveButton
			renderStickySection={(submit, _label, isSubmitting) => (
				<SaveAndSendButtons
					submit={submit}
					isSubmitting={isSubmitting}
					sendAfterSaveRef={sendAfterSaveRef}
					sendLabel={formatMessage(messages.reviewAndSendButtonLabel)}
					saveLabel={formatMessage(messages.saveButtonLabel)}
				/>
			)}
			onSubmit={save}
			onSubmitSuccess={showInvoice}
			errorTitle={formatMessage(messages.serverValidationError)}
		>
			<InvoiceCreateFormContent
				clientState={inlineClient.state}
				clientUpdate={inlineClient.update}
				scrollViewRef={scrollViewRef}
				hasInitialClient={Boolean(initialInvoice.selectedClient)}
				showReviewRequest={showReviewRequest}
				showInvoiceOfJob={showInvoiceOfJob}
			/>
			{/* A user who returns to a draft isn't asked how to begin. */}
			<PreFill showPrefill={showPrefill && !hasDraft} onPrefill={() => setIsPrefilled(true)} />
		</Form>
	);
}
