import { useRoute } from "@react-navigation/native";
import { useIntl } from "react-intl";
import { useModalTitle } from "@/components/NavigationHeader";
import type { ParamsOf } from "@/navigation/routes";
import { LeadSourceEdit } from "./LeadSourceEdit";
import { messages } from "./messages";
import { useLeadSourcesQuery } from "./useLeadSourcesQuery";

export function LeadSourceEditLoader() {
	const { formatMessage } = useIntl();
	const { onSelectChange } = useRoute().params as ParamsOf<"LeadSourceEdit">;
	useModalTitle(formatMessage(messages.title));
	return <LeadSourceEdit {...useLeadSourcesQuery()} onSelectChange={onSelectChange} />;
}
