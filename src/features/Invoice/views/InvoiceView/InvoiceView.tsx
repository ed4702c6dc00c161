import { useIntl } from "react-intl";
import { ObjectViewType } from "@/components/NoteList";
import { ObjectPlaceholder } from "@/components/ObjectPlaceholder";
import { RecordNotes, RecordTabs, RecordView } from "@/components/RecordView";
import type { RecordScreen } from "@/hooks/useRecordScreen";
import { InvoiceViewTabScreenName } from "@/navigation/routes";
import { InvoiceHeader, useCachedInvoiceTitle } from "../../components/InvoiceHeader";
import { type Invoice, useInvoicePermissions } from "../../hooks";
import { InvoiceTabContent } from "./InvoiceTabContent";
import { messages } from "./messages";

interface InvoiceViewProps {
	invoiceId: string;
	view: RecordScreen<Invoice>;
	/** The tab to open on. */
	screen?: InvoiceViewTabScreenName;
	openPaymentOverlay: () => void;
	onTaxRateRemove: (taxRateId: string) => Promise<unknown>;
	notesPermissions: { canViewNotes: boolean; canEditNotes: boolean };
}

export function InvoiceView({
	invoiceId,
	view,
	screen,
	openPaymentOverlay,
	onTaxRateRemove,
	notesPermissions: { canViewNotes, canEditNotes },
}: InvoiceViewProps) {
	const { formatMessage } = useIntl();
	return (
		<RecordView
			view={view}
			status={view.record?.invoiceStatus}
			placeholder={<InvoicePlaceholder invoiceId={invoiceId} />}
		>
			{(invoice) => (
				<>
					<InvoiceHeader invoice={invoice} openPaymentOverlay={openPaymentOverlay} />
					<RecordTabs
						screen={screen}
						tabs={[
							{
								name: InvoiceViewTabScreenName.InvoiceTab,
								title: formatMessage(messages.invoiceTabTitle),
								accessibilityLabel: formatMessage(messages.invoiceTabA11yTitle),
								content: (
									<InvoiceTabContent
										invoice={invoice}
										openPaymentOverlay={openPaymentOverlay}
										onTaxRateRemove={onTaxRateRemove}
									/>
								),
							},
							canViewNotes && {
								name: InvoiceViewTabScreenName.NotesTab,
								title: formatMessage(messages.notesTabTitle),
								accessibilityLabel: formatMessage(messages.notesTabA11yTitle),
								content: (
									<RecordNotes
										type={ObjectViewType.Invoice}
										id={invoice.id}
										notes={invoice.notes}
										writePermissions={canEditNotes}
										emptyStateMessage={formatMessage(messages.emptyNotesList, {
											number: invoice.invoiceNumber,
										})}
										refetch={view.refetch}
									/>
								),
							},
						]}
					/>
				</>
			)}
		</RecordView>
	);
}

function InvoicePlaceholder({ invoiceId }: { invoiceId: string }) {
	const { formatMessage } = useIntl();
	const { canEditInvoices } = useInvoicePermissions();
	const title = useCachedInvoiceTitle(invoiceId);
	return (
		<ObjectPlaceholder
			accessibilityLabel={formatMessage(messages.loadingA11yLabel)}
			cachedHeader={title ? { title, icon: { name: "invoice" } } : undefined}
			titleBars={statusAndTitleBars}
			bars={canEditInvoices ? [...dateBars, buttonBar] : dateBars}
		/>
	);
}

const statusAndTitleBars = [
	["35%", 20],
	["75%", 26],
	["40%", 26],
] as const;
const dateBars = [
	["50%", 14],
	["60%", 16],
] as const;
const buttonBar = ["100%", 54] as const;
