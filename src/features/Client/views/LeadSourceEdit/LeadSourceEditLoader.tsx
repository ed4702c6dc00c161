import { useIntl } from "react-intl";
import { useModalTitle } from "@/components/NavigationHeader";
import { useParams } from "@/navigation/routes";
import { LeadSourceEdit } from "./LeadSourceEdit";
import { messages } from "./messages";
import { useLeadSourcesQuery } from "./useLeadSourcesQuery";

export function LeadSourceEditLoader() {
	const { formatMessage } = useIntl();
	const { onSelectChange } = useParams("LeadSourceEdit");
	useModalTitle(formatMessage(messages.title));
	const sources = useLeadSourcesQuery();
	return <LeadSourceEdit {...sources} onSelectChange={onSelectChange} />;
}
