import { useIntl } from "react-intl";
import { View } from "react-native";
import { capitalize } from "@/intl";
import { Content, Heading } from "@/tessaline";
import { messages } from "../../messages";

/** Says who was invited, and by whom. */
export function ProfileHeading({ company, name }: { company?: string; name?: string }) {
	const { formatMessage } = useIntl();
	return (
		<View testID="profileHeadingContainer">
			<Content childSpacing="small">
				<Heading level="title" align="center">
					{formatMessage(messages.greetings, { name: capitalize(name) })}
				</Heading>
				<Heading level="subtitle" align="center">
					{company
						? formatMessage(messages.info, { company })
						: formatMessage(messages.infoNoCompany)}
				</Heading>
			</Content>
			<Content>
				<Heading level="subHeading">{formatMessage(messages.instruction)}</Heading>
			</Content>
		</View>
	);
}
