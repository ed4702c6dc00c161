import { useIntl } from "react-intl";
import { View } from "react-native";
import { buildThemedStyles, Checkbox, Link, Text } from "@/tessaline";
import { PRIVACY_POLICY, TERMS_OF_SERVICE } from "@/utils/links";
import { openExternalUrl } from "@/utils/openExternalUrl";
import { messages } from "./messages";

/** Whether the service may write to the number above. */
export function SmsConsent() {
	const { formatMessage } = useIntl();
	const styles = useStyles();
	const description = formatMessage(messages.smsMarketingDescription);
	const privacy = formatMessage(messages.privacyPolicyLabel);
	const terms = formatMessage(messages.termsOfServiceLabel);
	return (
		<View style={styles.row}>
			<View style={styles.box}>
				<Checkbox
					name="smsMarketingNotifications"
					accessibilityLabel={`${description}${privacy} & ${terms}`}
				/>
			</View>
			<View style={styles.text}>
				<Text level="textSupporting" variation="textSecondary" selectable={false}>
					{description}
					<Link
						level="textSupporting"
						onPress={() => void openExternalUrl({ url: PRIVACY_POLICY })}
					>
						{privacy}
					</Link>
					{" & "}
					<Link
						level="textSupporting"
						onPress={() => void openExternalUrl({ url: TERMS_OF_SERVICE })}
					>
						{terms}
					</Link>
				</Text>
			</View>
		</View>
	);
}

const useStyles = buildThemedStyles((tokens) => ({
	row: { flexDirection: "row", gap: tokens["space-slim"], paddingTop: tokens["space-small"] },
	box: { width: tokens["space-large"] + tokens["space-small"] },
	text: { flex: 1, paddingTop: tokens["space-small"] },
}));
