import { memo } from "react";
import { useIntl } from "react-intl";
import { AfterFirstFrame } from "@/components/AfterFirstFrame";
import { ClientContractDisclaimerCard } from "@/components/ClientContractDisclaimer";
import { ClientMessageCard } from "@/components/ClientMessage";
import { ContentSection } from "@/components/ContentSection";
import { LinkedWorkObjects } from "@/components/LinkedWorkObjects";
import { PaymentSettingsCard } from "@/components/PaymentSettingsCard";
import { RecordBands } from "@/components/RecordView";
import { QuoteStatusTypeEnum } from "@/graphql/enums";
import { useQuotePermissions } from "@/modules/CreateSources";
import { Card } from "@/tessaline";
import { QuoteDetailsCard } from "../../../../components/QuoteDetails";
import type { Quote } from "../../../../hooks";
import {
	FilesCard,
	FilesSectionType,
	IntroductionCard,
	ReviewsCard,
	useQuoteAttachments,
	useQuoteImages,
	useQuoteIntroduction,
	useQuoteReviews,
} from "../../../../QuoteLayoutSections";
import { messages } from "./messages";
import { QuoteLines } from "./QuoteLines";
import { RequestedChangesCard } from "./RequestedChangesCard";
import { ResendOverlay } from "./ResendOverlay";
import { type QuoteTabNavigation, useQuoteTabNavigation } from "./useQuoteTabNavigation";

interface QuoteTabProps {
	quote: Quote;
	showSampleResendOverlay?: boolean;
}

/** The tab "Quote": first the amounts, then the work, then the other sections that the client sees. */
export const QuoteTab = memo(function QuoteTab({ quote, showSampleResendOverlay }: QuoteTabProps) {
	const { smsAllowed } = useQuotePermissions();
	const navigation = useQuoteTabNavigation(quote);
	const { client, property, quoteStatus } = quote;
	const [newestRequestedChange] = quote.requestedChanges.nodes;
	return (
		<RecordBands>
			{newestRequestedChange ? (
				<RequestedChangesCard
					quoteId={quote.id}
					// The text is shown until the quote is sent again.
					showDetails={quoteStatus === QuoteStatusTypeEnum.CHANGES_REQUESTED}
					unactionedRequestedChange={newestRequestedChange}
				/>
			) : null}
			<QuoteLines quote={quote} navigation={navigation} />
			<AfterFirstFrame>
				{() => (
					<>
						<Overview quote={quote} navigation={navigation} />
						<AdditionalDetails quote={quote} navigation={navigation} />
						<ResendOverlay
							showOverlay={Boolean(showSampleResendOverlay)}
							quoteId={quote.id}
							clientId={client.id}
							propertyId={property?.id}
							clientPhones={client.phones}
							clientEmails={client.emails}
							smsAllowed={smsAllowed}
						/>
					</>
				)}
			</AfterFirstFrame>
		</RecordBands>
	);
});

interface SectionProps {
	quote: Quote;
	navigation: QuoteTabNavigation;
}

function Overview({ quote, navigation }: SectionProps) {
	const { formatMessage } = useIntl();
	const { writeQuotes } = useQuotePermissions();
	const introduction = useQuoteIntroduction(quote);
	const createdFrom = quote.request ? [{ ...quote.request, __typename: "Request" as const }] : [];
	const jobs = quote.jobs?.nodes ?? [];
	const usedFor = jobs.map((job) => ({ ...job, __typename: "Job" as const }));
	return (
		<ContentSection title={formatMessage(messages.overviewTitle)} includeTopSpacing={false}>
			<QuoteDetailsCard
				title={quote.title}
				customFields={quote.customFields}
				salesperson={quote.salesperson}
				onEdit={navigation.editDetails}
				canEdit={writeQuotes}
			/>
			{introduction.showIntroductionSection ? (
				<IntroductionCard
					content={introduction.introductionContent}
					onEdit={writeQuotes ? introduction.navigateToIntroductionEdit : undefined}
				/>
			) : null}
			{createdFrom.length || usedFor.length ? (
				<Card>
					<LinkedWorkObjects createdFrom={createdFrom} usedFor={usedFor} />
				</Card>
			) : null}
		</ContentSection>
	);
}

function AdditionalDetails({ quote, navigation }: SectionProps) {
	const { formatMessage } = useIntl();
	const permissions = useQuotePermissions();
	const canEdit = permissions.writeQuotes;
	const attachments = useQuoteAttachments(quote);
	const images = useQuoteImages(quote);
	const reviews = useQuoteReviews(quote);
	const { paymentSettings, message, contractDisclaimer } = quote;
	const canEditContract = canEdit && permissions.canEditContractDisclaimer;
	return (
		<ContentSection
			title={formatMessage(messages.additionalDetailsTitle)}
			includeTopSpacing={false}
		>
			{permissions.showPricing && permissions.allowPaymentToggling ? (
				<PaymentSettingsCard
					objectName="Quote"
					acceptCreditCardPayment={paymentSettings?.allowPortelloCreditCardPayments}
					acceptBankPayment={paymentSettings?.allowPortelloAchPayments}
					mandatoryPaymentMethodOnFile={paymentSettings?.mandatoryPaymentMethodOnFile}
					canEdit={canEdit}
					onEditPress={navigation.editPaymentSettings}
				/>
			) : null}
			{attachments.showAttachmentsSection ? (
				<FilesCard
					type={FilesSectionType.Attachments}
					content={attachments.attachmentsContent}
					onEdit={canEdit ? attachments.navigateToAttachmentsEdit : undefined}
				/>
			) : null}
			{images.showImagesSection ? (
				<FilesCard
					type={FilesSectionType.Images}
					content={images.imagesContent}
					onEdit={canEdit ? images.navigateToImagesEdit : undefined}
				/>
			) : null}
			{reviews.showReviewsSection ? (
				<ReviewsCard
					content={reviews.reviewsContent}
					onEdit={canEdit ? reviews.navigateToReviewsEdit : undefined}
				/>
			) : null}
			{message || canEdit ? (
				<ClientMessageCard message={message} canEdit={canEdit} onEdit={navigation.editMessage} />
			) : null}
			{contractDisclaimer || canEditContract ? (
				<ClientContractDisclaimerCard
					contractDisclaimer={contractDisclaimer}
					canEdit={canEditContract}
					onEdit={navigation.editContract}
				/>
			) : null}
		</ContentSection>
	);
}
