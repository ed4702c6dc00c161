import { StackActions, useNavigation } from "@react-navigation/native";
import { useMemo, useRef, useState } from "react";
import { useIntl } from "react-intl";
import { Form, useFormScrollView } from "@/components/Form";
import { SaveAndSendButtons } from "@/components/SaveAndSendButtons";
import { useInlineClientCreate } from "@/features/Client";
import { useTimezoneAndCurrencyData } from "@/hooks/useAccountFormats";
import { useFormAttempts } from "@/hooks/useSaveOnce";
import {
	INVOICE_CREATE_ROUTE,
	INVOICE_REVIEW_ROUTE,
	INVOICE_STACK_ROUTE,
	INVOICE_VIEW_ROUTE,
	navigateOnCurrentTab,
	open,
} from "@/navigation/routes";
import { useAccountContext } from "@/providers/Account";
import { LocalCacheKeys, useLocalCache } from "@/providers/LocalCache";
import { type FormHandle, type FormSubmitError, FormSubmitErrorType } from "@/tessaline";
import { INVOICE_CREATED, recordEvent } from "@/utils/analytics";
import { decodedId } from "@/utils/encodedId";
import { logReviewRequestToggleChangeOnSave } from "../../components/InvoiceDetailsInputs";
import { trackQuickCreate } from "../../utils/trackQuickCreate";
import { PreFill } from "./components/PreFill";
import { buildInvoiceCreateInputFromFormState, getClientId } from "./createInput";
import type { InvoiceCreateFormState } from "./formState";
import { InvoiceCreateFormContent } from "./InvoiceCreateFormContent";
import { messages } from "./messages";
import type { InvoiceOfJob } from "./params";
import { useInvoiceCreateMutation } from "./useInvoiceCreateMutation";
import type { CreatedInvoiceFragment } from "./useInvoiceCreateMutation.generated";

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
	const form = useRef<FormHandle<InvoiceCreateFormState>>(null);
	const scrollView = useFormScrollView(form);
	const draftKey = allowLocalCache ? LocalCacheKeys.INVOICE_CREATE : LocalCacheKeys.INVALID;
	const client = useInlineClientCreate(useFormAttempts(draftKey, undefined, "client"));
	const { handleCreate, isCheckingDraft } = useInvoiceCreateMutation(
		useFormAttempts(draftKey),
		initialInvoice,
	);
	const sendAfterSave = useRef(false);

	// No draft is stored for a sample.
	const [isPrefilled, setIsPrefilled] = useState(false);
	const key = isPrefilled ? LocalCacheKeys.INVALID : draftKey;
	const draft = useLocalCache(key);
	// biome-ignore lint/correctness/useExhaustiveDependencies: reads the draft only when the form begins
	const hasDraft = useMemo(() => draft.applyFromLocalCache() !== undefined, [isCheckingDraft]);

	const navigation = useNavigation();
	const [showInvoiceOfJob] = useState(() => (invoice: InvoiceOfJob) => {
		const isMade = "invoiceId" in invoice;
		if (isMade) trackQuickCreate("Invoice generated via invoice quick create");
		const { selectedClient: _, ...more } = form.current?.getChanges() ?? {};
		const hasInput = Object.keys(more).length > 0;
		if (!hasInput) form.current?.discard();
		if (isMade && !hasInput) return open(INVOICE_VIEW_ROUTE, invoice);
		// If the form has other input, Back leads from the job's invoice to it.
		open(INVOICE_CREATE_ROUTE);
		if (isMade) open(INVOICE_STACK_ROUTE, { screen: INVOICE_VIEW_ROUTE, params: invoice });
		else
			navigation.dispatch(
				StackActions[hasInput ? "push" : "replace"](INVOICE_CREATE_ROUTE, invoice),
			);
	});

	async function save(filledIn: InvoiceCreateFormState): Promise<CreatedInvoiceFragment> {
		if (!filledIn.selectedClient && !form.current?.getValues("createdClientId"))
			await client.createTyped(filledIn.customFields, ({ id }) =>
				form.current?.setValue("createdClientId", id, { shouldDirty: true }),
			);
		// `filledIn` was copied before the client was created.
		const values = { ...filledIn, createdClientId: form.current?.getValues("createdClientId") };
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

	function showInvoice({
		id,
		allowReviewRequest,
		client: owner,
		properties,
		previewUrl,
	}: CreatedInvoiceFragment) {
		recordEvent({ name: INVOICE_CREATED, sendToAmplitude: true });
		logReviewRequestToggleChangeOnSave({
			source: "invoice_create",
			previousValue: true,
			savedValue: showReviewRequest ? allowReviewRequest : undefined,
		});
		const isSent = sendAfterSave.current;
		const params = { invoiceId: id, shouldDisplaySaveOverlay: !isSent };
		// Another new invoice stays open below that of a job.
		if (navigation.getState()?.routes.at(-2)?.name === INVOICE_CREATE_ROUTE)
			navigation.dispatch(
				StackActions.replace(INVOICE_STACK_ROUTE, { screen: INVOICE_VIEW_ROUTE, params }),
			);
		else navigateOnCurrentTab({ name: INVOICE_VIEW_ROUTE, params });
		if (!isSent) return;
		open(INVOICE_REVIEW_ROUTE, {
			id: decodedId(id),
			clientId: decodedId(owner.id),
			propertyIds: properties.nodes.length ? properties.nodes.map((one) => one.id) : undefined,
			preloadedPreviewUrl: previewUrl ?? undefined,
		});
	}

	return (
		<Form<InvoiceCreateFormState, CreatedInvoiceFragment>
			formRef={form}
			initialValues={initialInvoice}
			initialLoading={isCheckingDraft}
			localCacheKey={key}
			showStickySaveButton
			renderStickySection={(submit, _label, isSubmitting) => (
				<SaveAndSendButtons
					submit={submit}
					isSubmitting={isSubmitting}
					sendAfterSaveRef={sendAfterSave}
					sendLabel={formatMessage(messages.reviewAndSendButtonLabel)}
					saveLabel={formatMessage(messages.saveButtonLabel)}
				/>
			)}
			onSubmit={save}
			onSubmitSuccess={showInvoice}
			errorTitle={formatMessage(messages.serverValidationError)}
		>
			<InvoiceCreateFormContent
				clientState={client.state}
				clientUpdate={client.update}
				scrollViewRef={scrollView}
				hasInitialClient={Boolean(initialInvoice.selectedClient)}
				showReviewRequest={showReviewRequest}
				showInvoiceOfJob={showInvoiceOfJob}
			/>
			{/* A user who returns to a draft isn't asked how to begin. */}
			<PreFill showPrefill={showPrefill && !hasDraft} onPrefill={() => setIsPrefilled(true)} />
		</Form>
	);
}
