/*
 * Renders a select that is bound to the form's replyToId by its name, with one option for each
 * possible owner. The stored value is the owner's id, so the address only affects the label: "name
 * (address)" with one, the name alone without.
 */
import { useIntl } from "react-intl";
import { View } from "react-native";
import { buildThemedStyles, Option, Select } from "@/tessaline";
import { messages } from "./messages";
import type { ReplyToOwner } from "./types";

/** Chooses who receives the client's reply. */
export function ReplyToSelect({ options }: { options: readonly ReplyToOwner[] }) {
	const styles = useStyles();
	const { formatMessage } = useIntl();
	return (
		<View style={styles.replyTo}>
			<Select
				name="replyToId"
				label={formatMessage(messages.selectReplyTo)}
				testID="email:reply-to-input:card"
			>
				{options.map(({ id, name, email }) => (
					<Option key={id} value={id}>
						{email?.raw ? `${name} (${email.raw})` : name}
					</Option>
				))}
			</Select>
		</View>
	);
}

const useStyles = buildThemedStyles((tokens) => ({
	replyTo: { padding: tokens["space-base"], paddingTop: tokens["space-small"] },
}));
