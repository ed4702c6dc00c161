import { type MessageDescriptor, useIntl } from "react-intl";
import { Platform } from "react-native";
import type { Shape } from "@/components/Picture";
import { useGetTapToPayEnabled } from "@/hooks/useGetTapToPayEnabled";
import * as pictures from "../../components/SetUpStep/pictures";
import { messages } from "./messages";
import type { Fees } from "./useGetLandingScreenData";

export interface ContentItem {
	imageSource: readonly Shape[];
	title: string;
	/** Undefined if the service gives no rate for it. */
	descriptionText?: string;
	shouldShowLearnMore: boolean;
}

const largePlans = ["QUARRY", "LINDEN"];
const smallPlans = ["BASALT", "FENNEL", "HARBOR", "PEBBLE"];

/** What the page advertises, in order. */
export function useGetLandingScreenContentData(
	countryCode: string | undefined,
	planTier: string | undefined,
	feesData: Fees | undefined,
): { contentData: ContentItem[] } {
	const { formatMessage } = useIntl();
	const { isTapToPayEnabled } = useGetTapToPayEnabled();
	const isUS = countryCode === "US";
	const isLargePlan = largePlans.includes(planTier ?? "");
	const { creditCard, ach } = feesData?.briskoPaymentsFees ?? {};
	const reader = feesData?.accountPlanInfo?.mobileCardReaderRate;
	const cardRate = {
		creditCardPercent: creditCard?.percent,
		creditCardCentsPerCharge: creditCard?.centsPerCharge,
	};
	const readerRate = {
		cardReaderPercent: reader?.percent,
		cardReaderCentsPerCharge: reader?.centsPerCharge,
	};

	const item = (
		imageSource: readonly Shape[],
		title: MessageDescriptor,
		description: MessageDescriptor,
		rates: Record<string, number | null | undefined> = {},
		shouldShowLearnMore = false,
	): ContentItem => ({
		imageSource,
		title: formatMessage(title),
		descriptionText: Object.values(rates).some((rate) => rate == null)
			? undefined
			: formatMessage(description, rates as Record<string, number>),
		shouldShowLearnMore,
	});

	const tapToPay = item(
		pictures.tapToPay,
		messages.tapToPayDescriptionTitle,
		messages.tapToPayDescriptionText,
		readerRate,
		Platform.OS === "ios",
	);
	const plan = isLargePlan ? "Linden" : "Pebble";
	const streamlined = item(
		pictures.streamlinedPayments,
		messages.streamlinedPaymentsTitle,
		messages[`streamlinedPaymentsDescriptionText${plan}${isUS ? "US" : "CA"}`],
		isUS ? { ...cardRate, achPercent: ach?.percent } : cardRate,
	);
	const anytime = isUS
		? item(
				pictures.cardReader,
				messages.getPaidAnytimeTitle,
				messages.getPaidAnytimeDescriptionTextUS,
				readerRate,
			)
		: item(
				pictures.getPaidAnytime,
				messages.getPaidAnytimeTitle,
				messages.getPaidAnytimeDescriptionTextCA,
			);
	const guaranteed = item(
		pictures.automaticPayment,
		messages.guaranteePaymentTitle,
		messages.guaranteePaymentDescriptionText,
	);
	const tips = item(
		pictures.acceptTips,
		messages.acceptTipsTitle,
		messages.acceptTipsDescriptionText,
	);

	if (isLargePlan)
		return {
			contentData: isTapToPayEnabled
				? [tapToPay, streamlined, guaranteed]
				: [streamlined, anytime, guaranteed],
		};
	if (smallPlans.includes(planTier ?? ""))
		return {
			contentData: isTapToPayEnabled ? [tapToPay, streamlined, tips] : [streamlined, tips, anytime],
		};
	return { contentData: [] };
}
