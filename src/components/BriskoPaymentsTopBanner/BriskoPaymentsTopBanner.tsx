/*
 * Shows a payments message as a banner, or nothing without one.
 */
import { Banner, type BannerProps, type BannerType } from "@/tessaline";
import type { PaymentsMessage } from "./useBPayGlobalMessagesQuery";

interface Props {
	globalMessageData: PaymentsMessage | undefined;
	displayAction: BannerProps["action"];
}

export function BriskoPaymentsTopBanner({ globalMessageData, displayAction }: Props) {
	if (!globalMessageData) return null;
	const { message, type } = globalMessageData;
	// The service writes types in capitals and the banner in lower case: "WARNING" becomes
	// "warning".
	return <Banner text={message} type={type.toLowerCase() as BannerType} action={displayAction} />;
}
