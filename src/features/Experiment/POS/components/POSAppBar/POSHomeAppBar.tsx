import { useIntl } from "react-intl";
import { open, POS_SETTINGS_STACK_ROUTE } from "@/navigation/routes";
import { IconButton } from "@/tessaline";
import { HeaderDate } from "./HeaderDate";
import { messages } from "./messages";
import { POSAppBar } from "./POSAppBar";

export const POSHomeAppBar = () => (
	<POSAppBar>
		<POSAppBar.Heading>
			<HeaderDate />
		</POSAppBar.Heading>
		<POSAppBar.Actions>
			<SettingsButton />
		</POSAppBar.Actions>
	</POSAppBar>
);

function SettingsButton() {
	const { formatMessage } = useIntl();
	return (
		<IconButton
			name="cog"
			color="heading"
			accessibilityLabel={formatMessage(messages.settings)}
			testID="POSSettingsButton"
			onPress={() => open(POS_SETTINGS_STACK_ROUTE)}
		/>
	);
}
