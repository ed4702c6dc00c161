import { useIntl } from "react-intl";
import { navigateBack } from "@/navigation/routes";
import { IconButton } from "@/tessaline";
import { messages } from "./messages";

/** The standard header's way back. */
export function HeaderBackArrow() {
	const { formatMessage } = useIntl();
	return (
		<IconButton
			name="arrowLeft"
			color="heading"
			accessibilityLabel={formatMessage(messages.back)}
			testID="headerBackButton"
			onPress={navigateBack}
		/>
	);
}
