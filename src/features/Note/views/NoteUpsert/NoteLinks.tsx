import { useIntl } from "react-intl";
import { StyleSheet, View } from "react-native";
import { Checkbox, CheckboxGroup, Text, tokens } from "@/tessaline";
import type { LinkKey } from "../../utils/noteMutations";
import { messages } from "./messages";
import { NoteFormSection } from "./NoteFormSection";

/** The form's field `linkedTo`: the related work where the note also shows. */
export function NoteLinks({ offeredLinks }: { offeredLinks: readonly LinkKey[] }) {
	const { formatMessage } = useIntl();
	return (
		<NoteFormSection title={formatMessage(messages.linkNoteHeader)}>
			<View style={styles.description}>
				<Text variation="subdued">{formatMessage(messages.linkNoteDescription)}</Text>
			</View>
			<CheckboxGroup name="linkedTo">
				{offeredLinks.map((key) => (
					<Checkbox key={key} name={key} label={formatMessage(messages[key])} />
				))}
			</CheckboxGroup>
		</NoteFormSection>
	);
}

const styles = StyleSheet.create({
	description: { paddingTop: tokens["space-smaller"], paddingBottom: tokens["space-small"] },
});
