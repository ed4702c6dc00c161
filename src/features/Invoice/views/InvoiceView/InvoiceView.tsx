import { memo } from "react";
import { useIntl } from "react-intl";
import { RefreshControl, ScrollView } from "react-native";
import {
	LoadAndError,
	type LoadAndErrorProps,
	LocalErrorProvider,
} from "@/components/LoadAndError";
import { NoteList, ObjectViewType } from "@/components/NoteList";
import { ObjectPlaceholder } from "@/components/ObjectPlaceholder";
import { Tab, TabScreenContainer } from "@/components/ObjectViewTabs";
import { usePullToRefresh } from "@/hooks/usePullToRefresh";
import { InvoiceViewTabScreenName } from "@/navigation/routes";
import { useReportScrolled } from "@/tessaline";
import { InvoiceHeader, useKnownInvoiceTitle } from "../../components/InvoiceHeader";
import { type Invoice, useInvoicePermissions } from "../../hooks";
import { InvoiceTabContent } from "./InvoiceTabContent";
import { messages } from "./messages";

interface InvoiceViewProps {
	invoiceId: string;
	/** None until it is loaded. */
	invoiceData: Invoice | null | undefined;
	/** The tab to open on. */
	screen?: InvoiceViewTabScreenName;
	/** There is nothing to show yet. */
	loading: boolean;
	problem: Pick<LoadAndErrorProps, "error" | "onRetry">;
	openPaymentOverlay: () => void;
	onTaxRateRemove: (taxRateId: string) => Promise<unknown>;
	notesPermissions: { canViewNotes: boolean; canEditNotes: boolean };
	refetchInvoice: () => Promise<unknown>;
	tabNavAnimationEnabled: boolean;
	isDeleting: boolean;
}

export const InvoiceView = ({ loading, problem, ...content }: InvoiceViewProps) => (
	<LocalErrorProvider>
		<LoadAndError loading={content.isDeleting} {...problem} enableContext />
		{loading ? <InvoicePlaceholder invoiceId={content.invoiceId} /> : null}
		{content.invoiceData ? <Content {...content} invoiceData={content.invoiceData} /> : null}
	</LocalErrorProvider>
);

function InvoicePlaceholder({ invoiceId }: { invoiceId: string }) {
	const { formatMessage } = useIntl();
	const { canEditInvoices } = useInvoicePermissions();
	const title = useKnownInvoiceTitle(invoiceId);
	return (
		<ObjectPlaceholder
			accessibilityLabel={formatMessage(messages.loadingA11yLabel)}
			known={title ? { title, icon: { name: "invoice" } } : undefined}
			titleBars={statusAndTitle}
			bars={canEditInvoices ? [...dates, ["100%", 54]] : dates}
		/>
	);
}

const statusAndTitle = [
	["35%", 20],
	["75%", 26],
	["40%", 26],
] as const;
const dates = [
	["50%", 14],
	["60%", 16],
] as const;

type ContentProps = Omit<InvoiceViewProps, "loading" | "problem" | "invoiceId"> & {
	invoiceData: Invoice;
};

function Content({
	invoiceData,
	screen,
	openPaymentOverlay,
	onTaxRateRemove,
	notesPermissions,
	refetchInvoice,
	tabNavAnimationEnabled,
	isDeleting,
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
			pointerEvents={isDeleting ? "none" : "auto"}
			refreshControl={<RefreshControl {...pull} />}
		>
			<InvoiceHeader invoice={invoiceData} openPaymentOverlay={openPaymentOverlay} />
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
			emptyStateMessage={formatMessage(messages.emptyNotesList, { number: invoiceNumber })}
			objectViewContext={{ id, type: ObjectViewType.Invoice }}
			refetch={refetchInvoice}
		/>
	);
});
