/*
 * Lays out the business health screen as a scrolling page of cards for clients, quotes, jobs and
 * invoices. Each card's loader runs its own query, so a card that the user's permissions leave out
 * sends no request either, and the cards load and fail separately.
 */
import { useIntl } from "react-intl";
import { ScrollView, StyleSheet } from "react-native";
import { QUICK_CREATE_SAFE_AREA } from "@/components/BottomTabs";
import { ContentSection } from "@/components/ContentSection";
import { NavigationHeader } from "@/components/NavigationHeader";
import { useAuthorize } from "@/providers/Authorization";
import { useReportScrolled } from "@/tessaline";
import { messages } from "../../messages";
import { ClientsBusinessHealthLoader } from "./ClientsBusinessHealth";
import { InvoicesBusinessHealthLoader } from "./InvoicesBusinessHealth";
import { JobsBusinessHealthLoader } from "./JobsBusinessHealth";
import { QuotesBusinessHealthLoader } from "./QuotesBusinessHealth";

/** How the business is doing, as far as the user may see it. */
export function BusinessHealthView() {
	const { formatMessage } = useIntl();
	const { can } = useAuthorize();
	const scrollProps = useReportScrolled();
	// Quotes, jobs and invoices involve amounts of money, so they need this permission besides
	// their own. The clients card shows only counts and does without it.
	const canViewPricing = can("viewPricing");
	return (
		<ScrollView {...scrollProps} contentContainerStyle={styles.page}>
			<NavigationHeader title={formatMessage(messages.businessHealthHeading)} />
			<ContentSection>
				{can("viewClients") ? <ClientsBusinessHealthLoader /> : null}
				{can("viewQuotes") && canViewPricing ? <QuotesBusinessHealthLoader /> : null}
				{can("viewJobs") && canViewPricing ? <JobsBusinessHealthLoader /> : null}
				{can("viewInvoices") && canViewPricing ? <InvoicesBusinessHealthLoader /> : null}
			</ContentSection>
		</ScrollView>
	);
}

const styles = StyleSheet.create({ page: { paddingBottom: QUICK_CREATE_SAFE_AREA } });
