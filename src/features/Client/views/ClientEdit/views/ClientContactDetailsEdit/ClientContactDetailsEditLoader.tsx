import { useIntl } from "react-intl";
import { useModalTitle } from "@/components/NavigationHeader";
import {
	CLIENT_VIEW_ROUTE,
	ClientViewTabScreenName,
	navigateOnCurrentTab,
	useParams,
} from "@/navigation/routes";
import { ClientContactDetailsEdit } from "./ClientContactDetailsEdit";
import { messages } from "./messages";

/** The client's screen passes the values to edit. */
export function ClientContactDetailsEditLoader() {
	const { formatMessage } = useIntl();
	const params = useParams("ClientContactDetailsEdit");
	const { clientId } = params;
	useModalTitle(formatMessage(messages.clientContactDetailsEditHeader));
	return (
		<ClientContactDetailsEdit
			{...params}
			navigateBack={() =>
				navigateOnCurrentTab({
					name: CLIENT_VIEW_ROUTE,
					params: { clientId, screen: ClientViewTabScreenName.ClientTab },
				})
			}
		/>
	);
}
