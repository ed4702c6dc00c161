import { memo } from "react";
import { useIntl } from "react-intl";
import { RefreshControl, ScrollView } from "react-native";
import { LoadAndError, LocalErrorProvider, type ViewError } from "@/components/LoadAndError";
import { NoteList, ObjectViewType } from "@/components/NoteList";
import { ObjectPlaceholder } from "@/components/ObjectPlaceholder";
import { Tab, TabScreenContainer } from "@/components/ObjectViewTabs";
import { usePullToRefresh } from "@/hooks/usePullToRefresh";
import { InvoiceViewTabScreenName } from "@/navigation/routes";
import { useReportScrolled } from "@/tessaline";
import { InvoiceHeader } from "../../components/InvoiceHeader";
import { type Invoice, useInvoicePermissions } from "../../hooks";
import { InvoiceTabContent } from "./InvoiceTabContent";
import { messages } from "./messages";

interface InvoiceViewProps {
	/** None until it is loaded. */
	invoiceData: Invoice | null | undefined;
	/** The tab to open on. */
	screen?: InvoiceViewTabScreenName;
	/** There is nothing to show yet. */
	loading: boolean;
	error?: ViewError;
	openPaymentOverlay: () => void;
	onTaxRateRemove: (taxRateId: string) => Promise<unknown>;
	notesPermissions: { canViewNotes: boolean; canEditNotes: boolean };
	refetchInvoice: () => Promise<unknown>;
	tabNavAnimationEnabled: boolean;
	isDeleted: boolean;
	setDeleted: (isDeleted: boolean) => void;
}

export const InvoiceView = ({ loading, error, ...content }: InvoiceViewProps) => (
	<LocalErrorProvider>
		<LoadAndError loading={content.isDeleted} error={error} enableContext />
		{loading ? <InvoicePlaceholder /> : null}
		{content.invoiceData ? <Content {...content} invoiceData={content.invoiceData} /> : null}
	</LocalErrorProvider>
);

function InvoicePlaceholder() {
	const { formatMessage } = useIntl();
	const { canEditInvoices } = useInvoicePermissions();
	return (
		<ObjectPlaceholder
			accessibilityLabel={formatMessage(messages.loadingA11yLabel)}
			header={canEditInvoices ? [...titleAndDates, ["100%", 54]] : titleAndDates}
		/>
	);
}

const titleAndDates = [
	["35%", 20],
	["75%", 26],
	["40%", 26],
	["50%", 14],
	["60%", 16],
] as const;

type ContentProps = Omit<InvoiceViewProps, "loading" | "error"> & { invoiceData: Invoice };

function Content({
	invoiceData,
	screen,
	openPaymentOverlay,
	onTaxRateRemove,
	notesPermissions,
	refetchInvoice,
	tabNavAnimationEnabled,
	isDeleted,
	setDeleted,
}: ContentProps) {
	const { formatMessage } = useIntl();
	const { canViewNotes, canEditNotes } = notesPermissions;
	const pull = usePullToRefresh(refetchInvoice);
	const reportScrolled = useReportScrolled();
	// Whoever comes from signing is sent to the notes, but not everybody has them.
	const first =
		screen === InvoiceViewTabScreenName.NotesTab && canViewNotes
			? screen
			: InvoiceViewTabScreenName.InvoiceTab;
	return (
		<ScrollView
			{...reportScrolled}
			// Nobody takes a payment for an invoice that is about to go.
			pointerEvents={isDeleted ? "none" : "auto"}
			refreshControl={<RefreshControl {...pull} />}
		>
			<InvoiceHeader
				invoice={invoiceData}
				openPaymentOverlay={openPaymentOverlay}
				isDeleted={isDeleted}
				setDeleted={setDeleted}
			/>
			<Tab isInScrollView initialRouteName={first}>
				<Tab.Screen
					name={InvoiceViewTabScreenName.InvoiceTab}
					options={{
						title: formatMessage(messages.invoiceTabTitle),
						tabBarAccessibilityLabel: formatMessage(messages.invoiceTabA11yTitle),
						animationEnabled: tabNavAnimationEnabled,
					}}
				>
					{() => (
						<TabScreenContainer>
							<InvoiceTabContent
								invoice={invoiceData}
								openPaymentOverlay={openPaymentOverlay}
								onTaxRateRemove={onTaxRateRemove}
							/>
						</TabScreenContainer>
					)}
				</Tab.Screen>
				{canViewNotes ? (
					<Tab.Screen
						name={InvoiceViewTabScreenName.NotesTab}
						options={{
							title: formatMessage(messages.notesTabTitle),
							tabBarAccessibilityLabel: formatMessage(messages.notesTabA11yTitle),
							animationEnabled: tabNavAnimationEnabled,
						}}
					>
						{() => (
							<TabScreenContainer>
								<InvoiceNotes
									invoice={invoiceData}
									canEditNotes={canEditNotes}
									refetchInvoice={refetchInvoice}
								/>
							</TabScreenContainer>
						)}
					</Tab.Screen>
				) : null}
			</Tab>
		</ScrollView>
	);
}

interface InvoiceNotesProps {
	invoice: Invoice;
	canEditNotes: boolean;
	refetchInvoice: () => unknown;
}

const InvoiceNotes = memo(function InvoiceNotes({
	invoice: { id, invoiceNumber, notes },
	canEditNotes,
	refetchInvoice,
}: InvoiceNotesProps) {
	const { formatMessage } = useIntl();
	return (
		<NoteList
			notes={notes?.nodes}
			notesCount={notes?.totalCount ?? 0}
			writePermissions={canEditNotes}
			loading={false}
			emptyStateMessage={formatMessage(messages.emptyNotesList, { number: invoiceNumber })}
			objectViewContext={{ id, type: ObjectViewType.Invoice }}
			refetch={refetchInvoice}
		/>
	);
});
