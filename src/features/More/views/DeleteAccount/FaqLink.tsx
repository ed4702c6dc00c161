import { useIntl } from "react-intl";
import { Link, Text } from "@/tessaline";
import { CLOSE_ACCOUNT_HELP_CENTER } from "@/utils/links";
import { recordError } from "@/utils/logging";
import { openExternalUrl } from "@/utils/openExternalUrl";
import { messages } from "./messages";

export function FaqLink() {
	const { formatMessage } = useIntl();
	const onPress = () =>
		void openExternalUrl({
			url: CLOSE_ACCOUNT_HELP_CENTER,
			onError: () => recordError("Issue opening account deletion help center link."),
		});
	return (
		<Text>
			{formatMessage(messages.faqPrefix)}
			<Link onPress={onPress}>{formatMessage(messages.faqLink)}</Link>
			{formatMessage(messages.faqPostfix)}
		</Text>
	);
}
