import { useIntl } from "react-intl";
import { sharing } from "@/platform/sharing";
import { REFER_A_FRIEND } from "@/utils/links";
import { messages } from "./messages";

/** Shares the code through other apps, as a link that friends can follow. */
export function useOpenSharesheet(referralCode: string | null | undefined) {
	const { formatMessage } = useIntl();
	const openSharesheet = async (): Promise<void> => {
		if (!referralCode) return;
		const link = `${REFER_A_FRIEND}?thank=${referralCode}`;
		await sharing
			.shareText({
				title: formatMessage(messages.title),
				previewTitle: formatMessage(messages.iosShareSheetHeader),
				text: `${formatMessage(messages.shareReferralCode)} ${link}`,
			})
			.catch(() => undefined);
	};
	return { openSharesheet };
}
