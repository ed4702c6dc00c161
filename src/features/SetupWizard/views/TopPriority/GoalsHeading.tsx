import { useIntl } from "react-intl";
import { StepHeading } from "../../components/StepHeading";
import { messages } from "./messages";

export function GoalsHeading() {
	const { formatMessage } = useIntl();
	return (
		<StepHeading
			heading={formatMessage(messages.headingText)}
			texts={[formatMessage(messages.subheadingText)]}
		/>
	);
}
