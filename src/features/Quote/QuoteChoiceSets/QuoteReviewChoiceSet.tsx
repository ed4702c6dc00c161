import { useEffect } from "react";
import { useWatch } from "react-hook-form";
import { useIntl } from "react-intl";
import { View } from "react-native";
import { Banner, Button, buildThemedStyles, Divider } from "@/tessaline";
import { ChoiceSetLineItemElement } from "./ChoiceSetLineItemElement";
import { ChoiceSetNameInput } from "./ChoiceSetNameInput";
import { type ChoiceSet, MAX_OPTIONS } from "./choiceSet";
import { messages } from "./messages";
import { useAddOptions } from "./useAddOptions";

/** "min" if there are too few options to save the set, "max" if no further one can be added. */
export type LimitError = "min" | "max" | undefined;

interface QuoteReviewChoiceSetProps {
	limitError: LimitError;
	setLimitError: (error: LimitError) => void;
}

const noOptions: ChoiceSet["options"] = [];

/** The second step: the set's options, with a button to add more. */
export function QuoteReviewChoiceSet({ limitError, setLimitError }: QuoteReviewChoiceSetProps) {
	const styles = useStyles();
	const { formatMessage } = useIntl();
	const options = useWatch<ChoiceSet, "options">({ name: "options" }) ?? noOptions;
	const addOptions = useAddOptions();
	// The error was about the previous number of options.
	// biome-ignore lint/correctness/useExhaustiveDependencies: runs each time that the number changes
	useEffect(() => setLimitError(undefined), [options.length]);
	const error = options.length > MAX_OPTIONS ? "max" : limitError;

	function addOptionsUpToLimit() {
		if (options.length < MAX_OPTIONS) addOptions();
		else setLimitError("max");
	}

	return (
		<>
			<View style={styles.nameAndButton}>
				<ChoiceSetNameInput />
				<Button
					type="secondary"
					label={formatMessage(messages.addItemsButton)}
					onPress={addOptionsUpToLimit}
				/>
			</View>
			{error ? (
				<Banner type={error === "min" ? "warning" : "error"}>
					{formatMessage(
						error === "min" ? messages.minimumOptionError : messages.maximumOptionError,
					)}
				</Banner>
			) : null}
			{options.length ? (
				<View
					accessibilityLabel={formatMessage(messages.optionSetListLabel)}
					importantForAccessibility="no"
					accessibilityHint={formatMessage(messages.optionSetListHint)}
				>
					{options.map((item, index) => (
						<View key={item.id}>
							{index > 0 ? <Divider /> : null}
							<ChoiceSetLineItemElement item={item} index={index} />
						</View>
					))}
					<Divider />
				</View>
			) : null}
		</>
	);
}

const useStyles = buildThemedStyles((tokens) => ({
	nameAndButton: {
		gap: tokens["space-base"],
		padding: tokens["space-base"],
		backgroundColor: tokens["color-surface"],
	},
}));
