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

interface ContentItemTexts {
	imageSource: readonly Shape[];
	title: MessageDescriptor;
	description: MessageDescriptor;
	/** The values of the description's placeholders. */
	rates?: Record<string, number | null | undefined>;
	shouldShowLearnMore?: boolean;
}

const LARGE_PLAN_TIERS = ["QUARRY", "LINDEN"];
const SMALL_PLAN_TIERS = ["BASALT", "FENNEL", "HARBOR", "PEBBLE"];

const streamlinedPaymentsDescriptions = {
	largePlan: {
		US: messages.streamlinedPaymentsDescriptionTextLindenUS,
		CA: messages.streamlinedPaymentsDescriptionTextLindenCA,
	},
	otherPlan: {
		US: messages.streamlinedPaymentsDescriptionTextPebbleUS,
		CA: messages.streamlinedPaymentsDescriptionTextPebbleCA,
	},
};

/** What the page advertises, in order. */
export function useGetLandingScreenContentData(
	countryCode: string | undefined,
	planTier: string | undefined,
	feesData: Fees | undefined,
): { contentData: ContentItem[] } {
	const { formatMessage } = useIntl();
	const { isTapToPayEnabled } = useGetTapToPayEnabled();
	const isUS = countryCode === "US";
	const isLargePlan = LARGE_PLAN_TIERS.includes(planTier ?? "");
	const isSmallPlan = SMALL_PLAN_TIERS.includes(planTier ?? "");

	const { creditCard, ach } = feesData?.briskoPaymentsFees ?? {};
	const cardReader = feesData?.accountPlanInfo?.mobileCardReaderRate;
	const creditCardRates = {
		creditCardPercent: creditCard?.percent,
		creditCardCentsPerCharge: creditCard?.centsPerCharge,
	};
	const cardReaderRates = {
		cardReaderPercent: cardReader?.percent,
		cardReaderCentsPerCharge: cardReader?.centsPerCharge,
	};

	const createItem = ({
		imageSource,
		title,
		description,
		rates = {},
		shouldShowLearnMore = false,
	}: ContentItemTexts): ContentItem => {
		const isRateMissing = Object.values(rates).some((rate) => rate == null);
		return {
			imageSource,
			title: formatMessage(title),
			descriptionText: isRateMissing ? undefined : formatMessage(description, rates),
			shouldShowLearnMore,
		};
	};
	const tapToPay = createItem({
		imageSource: pictures.tapToPay,
		title: messages.tapToPayDescriptionTitle,
		description: messages.tapToPayDescriptionText,
		rates: cardReaderRates,
		shouldShowLearnMore: Platform.OS === "ios",
	});
	const streamlinedPayments = createItem({
		imageSource: pictures.streamlinedPayments,
		title: messages.streamlinedPaymentsTitle,
		description:
			streamlinedPaymentsDescriptions[isLargePlan ? "largePlan" : "otherPlan"][isUS ? "US" : "CA"],
		rates: isUS ? { ...creditCardRates, achPercent: ach?.percent } : creditCardRates,
	});
	const getPaidAnytimeInUS = createItem({
		imageSource: pictures.cardReader,
		title: messages.getPaidAnytimeTitle,
		description: messages.getPaidAnytimeDescriptionTextUS,
		rates: cardReaderRates,
	});
	const getPaidAnytimeInCanada = createItem({
		imageSource: pictures.getPaidAnytime,
		title: messages.getPaidAnytimeTitle,
		description: messages.getPaidAnytimeDescriptionTextCA,
	});
	const getPaidAnytime = isUS ? getPaidAnytimeInUS : getPaidAnytimeInCanada;
	const guaranteedPayment = createItem({
		imageSource: pictures.automaticPayment,
		title: messages.guaranteePaymentTitle,
		description: messages.guaranteePaymentDescriptionText,
	});
	const tips = createItem({
		imageSource: pictures.acceptTips,
		title: messages.acceptTipsTitle,
		description: messages.acceptTipsDescriptionText,
	});

	let contentData: ContentItem[] = [];
	if (isLargePlan && isTapToPayEnabled)
		contentData = [tapToPay, streamlinedPayments, guaranteedPayment];
	else if (isLargePlan) contentData = [streamlinedPayments, getPaidAnytime, guaranteedPayment];
	else if (isSmallPlan && isTapToPayEnabled) contentData = [tapToPay, streamlinedPayments, tips];
	else if (isSmallPlan) contentData = [streamlinedPayments, tips, getPaidAnytime];
	return { contentData };
}
