import { useIntl } from "react-intl";
import { useModalTitle } from "@/components/NavigationHeader";
import { useParams } from "@/navigation/routes";
import { CollectSignature } from "./CollectSignature";
import { messages } from "./messages";

export function CollectSignatureLoader() {
	const { formatMessage } = useIntl();
	const params = useParams("CollectSignature");

	useModalTitle(formatMessage(messages.collectSignature), false);

	return <CollectSignature {...params} />;
}
