import { type ReactNode, useState } from "react";
import { useIntl } from "react-intl";
import { View } from "react-native";
import { List, type ListItemProps, type ListProps } from "@/components/List";
import {
	Button,
	buildThemedStyles,
	Chip,
	InputSearch,
	type InputSearchProps,
	Text,
} from "@/tessaline";
import { messages } from "./messages";

/** A possible recipient. */
export interface Candidate extends ListItemProps {
	formattedRecipient: string;
}

interface MessageComposerProps {
	list: Omit<ListProps, "items"> & { items: readonly Candidate[] };
	search: InputSearchProps;
	/** Empty until a recipient is selected. */
	recipient: string;
	onRecipientChange: (recipient: string) => void;
	/** Whether the typed text is a valid recipient. */
	showSendButton: boolean;
	/** Renders the content below a selected recipient. */
	composeRenderer: (recipient: string) => ReactNode;
}

/** Selects the recipient of a message, and then shows where to write it. */
export function MessageComposer({
	list: { items, listHeader, ...list },
	search,
	recipient,
	onRecipientChange,
	showSendButton,
	composeRenderer,
}: MessageComposerProps) {
	const styles = useStyles();
	const { formatMessage } = useIntl();
	const [chipLabel, setChipLabel] = useState("");
	const typedText = search.value ?? "";
	const selectRecipient = (newRecipient: string, label: string) => {
		onRecipientChange(newRecipient);
		setChipLabel(label);
	};
	const searchLabel = (
		<Text variation="subdued">{formatMessage(messages.ComposerSearchLabel)}</Text>
	);
	if (recipient) {
		return (
			<>
				<View style={styles.line}>
					{searchLabel}
					<View style={styles.chip}>
						<Chip
							label={chipLabel}
							isDismissible
							accessibilityRole="button"
							accessibilityLabel={formatMessage(messages.dismissRecipientButton)}
							onPress={() => selectRecipient("", "")}
						/>
					</View>
				</View>
				{composeRenderer(recipient)}
			</>
		);
	}
	return (
		<>
			<View style={styles.line}>
				{searchLabel}
				<InputSearch
					accessibilityLabel={search.placeholder}
					accessibilityHint={search.placeholder}
					{...search}
				/>
			</View>
			{showSendButton ? (
				<View style={styles.send}>
					<Button
						label={formatMessage(messages.SendToButtonLabel, { phoneNumber: typedText })}
						onPress={() => selectRecipient(typedText, typedText)}
					/>
				</View>
			) : null}
			<List
				{...list}
				listHeader={typedText ? undefined : listHeader}
				items={items.map(({ formattedRecipient, ...item }) => ({
					...item,
					onPress: () => selectRecipient(formattedRecipient, item.primaryText ?? ""),
				}))}
			/>
		</>
	);
}

const useStyles = buildThemedStyles((tokens) => ({
	line: {
		flexDirection: "row",
		alignItems: "center",
		gap: tokens["space-small"],
		paddingHorizontal: tokens["space-base"],
		paddingBottom: tokens["space-small"],
		borderBottomWidth: tokens["border-base"],
		borderBottomColor: tokens["color-border"],
	},
	chip: { flexShrink: 1 },
	send: { padding: tokens["space-base"] },
}));
