import { useIntl } from "react-intl";
import { NavigationHeader } from "@/components/NavigationHeader";
import { useHardwareBackButton } from "@/hooks/useHardwareBackButton";
import { About } from "./About";
import { messages } from "./messages";

export function AboutLoader() {
	const { formatMessage } = useIntl();
	useHardwareBackButton();
	return (
		<>
			<NavigationHeader title={formatMessage(messages.aboutTitle)} />
			<About />
		</>
	);
}
