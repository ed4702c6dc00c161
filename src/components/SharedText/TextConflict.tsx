import { useContext } from "react";
import { useIntl } from "react-intl";
import { View } from "react-native";
import { Banner, Button, buildThemedStyles, FormSubmissionContext, Text } from "@/tessaline";
import { messages } from "./messages";

interface TextConflictProps {
	/** Empty if another user has deleted the text. */
	theirText: string;
	onKeepMine: () => void;
	onUseTheirs: () => void;
	onJoin: () => void;
}

/** Shows another user's version of the text, and lets the user choose what to keep. */
export function TextConflict({ theirText, onKeepMine, onUseTheirs, onJoin }: TextConflictProps) {
	const styles = useStyles();
	const { formatMessage } = useIntl();
	const form = useContext(FormSubmissionContext);
	const buttons = [
		{
			label: messages.saveMine,
			onPress() {
				onKeepMine();
				// The form itself shows errors.
				form?.submitOrReject().catch(() => undefined);
			},
		},
		{ label: messages.useTheirs, onPress: onUseTheirs },
		// Only joins the texts, so that the user can check them before saving.
		...(theirText ? [{ label: messages.useBoth, onPress: onJoin }] : []),
	];
	return (
		<View style={styles.question}>
			<Banner
				type="warning"
				text={formatMessage(theirText ? messages.changed : messages.deleted)}
			/>
			<View style={styles.content}>
				{theirText ? <Text>{theirText}</Text> : null}
				<View style={styles.choices}>
					{buttons.map(({ label, onPress }) => (
						<Button
							key={label.id}
							label={formatMessage(label)}
							type="secondary"
							size="small"
							fullWidth={false}
							onPress={onPress}
						/>
					))}
				</View>
			</View>
		</View>
	);
}

const useStyles = buildThemedStyles((tokens) => ({
	question: { marginBottom: tokens["space-small"], backgroundColor: tokens["color-surface"] },
	content: { padding: tokens["space-base"], gap: tokens["space-base"] },
	choices: { flexDirection: "row", flexWrap: "wrap", gap: tokens["space-small"] },
}));
