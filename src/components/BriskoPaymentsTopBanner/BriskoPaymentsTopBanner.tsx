import { useRoute } from "@react-navigation/native";
import { BRISKO_PAYMENTS_HOME_ROUTE, HOME_ROUTE } from "@/navigation/routes";
import { Banner, type BannerProps, type BannerType } from "@/tessaline";
import {
	BANK_ACCOUNT_ERROR_GLOBAL_MESSAGE_ID,
	IDENTITY_VERIFICATION_GLOBAL_MESSAGE_ID,
	SECURE_DOCUMENT_REQUEST_GLOBAL_MESSAGE_ID,
	VERIFICATION_NEEDED_GLOBAL_MESSAGE_ID,
} from "./messageIds";
import type { PaymentsMessage } from "./useBPayGlobalMessagesQuery";

/** Messages that these screens show elsewhere: Home among its to-dos, the payments home on its cards. */
const hidden: Partial<Record<string, string[]>> = {
	[HOME_ROUTE]: [BANK_ACCOUNT_ERROR_GLOBAL_MESSAGE_ID, VERIFICATION_NEEDED_GLOBAL_MESSAGE_ID],
	[BRISKO_PAYMENTS_HOME_ROUTE]: [
		SECURE_DOCUMENT_REQUEST_GLOBAL_MESSAGE_ID,
		IDENTITY_VERIFICATION_GLOBAL_MESSAGE_ID,
	],
};

interface Props {
	globalMessageData: PaymentsMessage | undefined;
	displayAction: BannerProps["action"];
}

export function BriskoPaymentsTopBanner({ globalMessageData, displayAction }: Props) {
	const route = useRoute().name;
	if (!globalMessageData || hidden[route]?.includes(globalMessageData.id)) return null;
	const { message, type } = globalMessageData;
	return <Banner text={message} type={type.toLowerCase() as BannerType} action={displayAction} />;
}
