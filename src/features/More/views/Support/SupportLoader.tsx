import { useIntl } from "react-intl";
import { NavigationHeader } from "@/components/NavigationHeader";
import { messages } from "./messages";
import { Support } from "./Support";

export function SupportLoader() {
	const { formatMessage } = useIntl();
	return (
		<>
			<NavigationHeader title={formatMessage(messages.supportHeader)} />
			<Support />
		</>
	);
}
