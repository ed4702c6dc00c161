/*
 * Chooses a banner from the card's state: a notice for a sent or processing card, an error with a
 * support action for a locked one, and nothing for the rest.
 */
import { useIntl } from "react-intl";
import { Banner } from "@/tessaline";
import { SUPPORT_EMAIL } from "@/utils/links";
import { openExternalUrl } from "@/utils/openExternalUrl";
import type { CardState } from "../../../../cardStatuses";
import { messages } from "./messages";

/** What the user must know or do before the card can pay. */
export function CardStatusBannerMessage({ status }: { status: CardState | undefined }) {
	const { formatMessage } = useIntl();
	if (status === "SENT")
		return <Banner type="notice">{formatMessage(messages.activateCardBanner)}</Banner>;
	if (status === "PROCESSING")
		return <Banner type="notice">{formatMessage(messages.processingBannerCopy)}</Banner>;
	// Also covers undefined, so no banner shows while the state is unknown.
	if (status !== "LOCKED") return null;
	const contactSupport = () => {
		// The text goes into the link unchanged, so each translation must already be
		// percent-encoded.
		const subject = formatMessage(messages.emailSubjectLine);
		void openExternalUrl({ url: `mailto:${SUPPORT_EMAIL}?subject=${subject}` });
	};
	return (
		<Banner
			type="error"
			action={{ label: formatMessage(messages.contactSupport), onPress: contactSupport }}
		>
			{formatMessage(messages.lockedCardBanner)}
		</Banner>
	);
}
