import { useIntl } from "react-intl";
import { EmptyState } from "@/tessaline";
import { APP_HELP_CENTER_10DLC_REGISTRATION } from "@/utils/links/constants";
import { openExternalUrl } from "@/utils/openExternalUrl";
import { messages } from "./messages";

/** The content of an empty state that explains why a business can't send texts yet. */
export function useRegistrationInProgressContent() {
	const { formatMessage } = useIntl();
	return {
		icon: "loadingCheck",
		title: formatMessage(messages.conversationListTitleDpnRegistrationProcessing),
		description: formatMessage(messages.conversationListDpnRegistrationProcessing),
		secondaryAction: {
			label: formatMessage(messages.learnMore),
			onPress: () => void openExternalUrl({ url: APP_HELP_CENTER_10DLC_REGISTRATION }),
		},
	} as const;
}

export function RegistrationInProgress() {
	const emptyContent = useRegistrationInProgressContent();
	return <EmptyState {...emptyContent} />;
}
