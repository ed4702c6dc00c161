import { useIntl } from "react-intl";
import { Heading, Link, Text } from "@/tessaline";
import { BRISKO_TAP_TO_PAY_HELP_CENTER, MANAGE_TEAM_SETTINGS } from "@/utils/links";
import { openExternalUrl } from "@/utils/openExternalUrl";
import { SettingsBand } from "../SettingsBand";
import { messages } from "./messages";

interface Props {
	title: string;
	description: string;
	linkText: string;
	url: string;
}

const FeatureCard = ({ title, description, linkText, url }: Props) => (
	<SettingsBand>
		<Heading level="heading">{title}</Heading>
		<Text>{description}</Text>
		<Text>
			<Link onPress={() => void openExternalUrl({ url })}>{linkText}</Link>
		</Text>
	</SettingsBand>
);

export function PaymentPermissionsFeatureCard() {
	const { formatMessage } = useIntl();
	return (
		<FeatureCard
			title={formatMessage(messages.permissionsTitle)}
			description={formatMessage(messages.permissionsDescription)}
			linkText={formatMessage(messages.permissionsLink)}
			url={MANAGE_TEAM_SETTINGS}
		/>
	);
}

export function TapToPayFeatureCard() {
	const { formatMessage } = useIntl();
	return (
		<FeatureCard
			title={formatMessage(messages.tapToPayTitle)}
			description={formatMessage(messages.tapToPayDescription)}
			linkText={formatMessage(messages.tapToPayLink)}
			url={BRISKO_TAP_TO_PAY_HELP_CENTER}
		/>
	);
}
