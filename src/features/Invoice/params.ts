import type { CustomFieldValue } from "@/components/CustomField";
import type { PreviousDiscount } from "@/components/DiscountUpsert";
import type { PaymentSettingsValues } from "@/features/PaymentSettings";
import type { InvoiceStatusTypeEnum } from "@/graphql/enums";
import type { InvoiceViewTabScreenName } from "@/navigation/routes";
import type { Invoice } from "./hooks";
import type { InvoiceOfJob } from "./views/InvoiceCreate/params";
import type { InvoiceDetailsChange } from "./views/InvoiceEdit/useInvoiceEdits";

declare module "@/navigation/routes/params" {
	interface RouteParams {
		InvoiceView: {
			invoiceId: string;
			/** The tab to open on. */
			screen?: InvoiceViewTabScreenName;
			/** Set after a new invoice was saved without sending it. */
			shouldDisplaySaveOverlay?: boolean;
			/** Each new value refetches the invoice. */
			_refresh?: number;
			allowTabNavAnimation?: boolean;
		};
		InvoiceDiscountEdit: {
			previousDiscountOptions?: PreviousDiscount;
			invoiceData: Pick<Invoice, "id" | "amounts" | "lineItems">;
		};
		InvoiceTaxRateSelector: { invoiceData: Pick<Invoice, "id" | "taxDetails"> };
		InvoiceDetailsEdit: {
			record?: string;
			invoiceDetails: {
				customFields: readonly CustomFieldValue[];
				allowReviewRequest?: boolean;
				/** Calendar days. */
				issuedDate?: string | null;
				dueDate?: string | null;
				invoiceNumber?: string | null;
				/** The number of days to pay. Undefined with a custom due date. */
				invoiceNet?: number | null;
				subject?: string | null;
				salespersonId?: string;
				invoiceStatus?: InvoiceStatusTypeEnum;
				nextDateToSendReviewSms?: string | null;
			};
			/** Rejects with a `FormSubmitError`. */
			onSubmit: (
				change: InvoiceDetailsChange,
			) => Promise<{ data: { invoice: object | null } | null }>;
			/** If undefined, the screen goes back. */
			onSuccess?: () => void;
		};
		InvoiceClientMessage: {
			record?: string;
			message?: string | null;
			/** Fetches the current text. Undefined for an invoice that isn't saved yet. */
			fetchText?: () => Promise<string | null | undefined>;
			onSave: (values: { message: string }) => Promise<unknown>;
		};
		InvoiceContractDisclaimer: {
			record?: string;
			contractDisclaimer?: string | null;
			fetchText?: () => Promise<string | null | undefined>;
			onSave: (values: { contractDisclaimer: string }) => Promise<unknown>;
		};
		InvoiceEditPaymentSettings: {
			record?: string;
			acceptCreditCardPayment?: boolean | null;
			acceptBankPayment?: boolean | null;
			acceptPartialPayment?: boolean | null;
			onSubmit: (values: PaymentSettingsValues) => Promise<unknown>;
			/** If undefined, the screen goes back. */
			onSuccess?: () => void;
		};
		InvoiceQuickCreateInvoiceFromJob: {
			clientId: string;
			/** Opens the job's invoice in place of the form for a new one. */
			showInvoice: (invoice: InvoiceOfJob) => void;
		};
		InvoiceReview: {
			/** The plain ids, not the encoded ones. */
			id: number;
			clientId: number;
			propertyIds?: readonly string[];
			/** The URL of the client's view, if the previous screen has loaded it. */
			preloadedPreviewUrl?: string;
		};
	}
}
