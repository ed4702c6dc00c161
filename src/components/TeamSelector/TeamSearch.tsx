import { useState } from "react";
import { useFormContext } from "react-hook-form";
import { useIntl } from "react-intl";
import { StyleSheet, View } from "react-native";
import { InputSearch, setDefaultValues, tokens } from "@/tessaline";
import { messages } from "./messages";

const FIELD = "teamSearch";

interface TeamSearchProps {
	/** Called with the search term, without surrounding spaces. */
	onSearch: (term: string) => void;
}

export function TeamSearch({ onSearch }: TeamSearchProps) {
	const { formatMessage } = useIntl();
	const [text, setText] = useState("");
	const form = useFormContext();
	return (
		<View style={styles.field} testID="teamSearch">
			<InputSearch
				name={FIELD}
				placeholder={formatMessage(messages.searchPlaceholder)}
				accessibilityLabel={formatMessage(messages.teamSearchA11YLabel)}
				accessibilityHint={formatMessage(messages.teamSearchA11YHint)}
				prefix={{ icon: "search" }}
				value={text}
				onChange={(typed) => {
					setText(typed);
					// Also sets the initial value, so that a search doesn't count as an unsaved change.
					if (form) setDefaultValues(form.control, { [FIELD]: typed });
				}}
				onDebouncedChange={(typed) => onSearch(typed.trim())}
			/>
		</View>
	);
}

const styles = StyleSheet.create({
	field: { paddingHorizontal: tokens["space-base"], paddingVertical: tokens["space-small"] },
});
