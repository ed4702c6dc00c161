import { useIntl } from "react-intl";
import { useModalTitle } from "@/components/NavigationHeader";
import { useParams } from "@/navigation/routes";
import { CollectSignature } from "./CollectSignature";
import { messages } from "./messages";

export function CollectSignatureLoader() {
	const { formatMessage } = useIntl();
	const params = useParams("CollectSignature");

	// The client holds the phone now.
	const hasAssistant = false;
	useModalTitle(formatMessage(messages.collectSignature), hasAssistant);

	return <CollectSignature {...params} />;
}
