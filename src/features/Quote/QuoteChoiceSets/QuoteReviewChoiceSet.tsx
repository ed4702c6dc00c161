import { useEffect } from "react";
import { useWatch } from "react-hook-form";
import { useIntl } from "react-intl";
import { View } from "react-native";
import { Banner, Button, buildThemedStyles, Divider } from "@/tessaline";
import { ChoiceSetLineItemElement } from "./ChoiceSetLineItemElement";
import { type ChoiceSet, MAX_OPTIONS } from "./choiceSet";
import { messages } from "./messages";
import { NameInput } from "./QuoteCreateChoiceSet";
import { useAddOptions } from "./useAddOptions";

/** There are too few options, or no further one can be added. */
export type LimitError = "min" | "max" | undefined;

interface QuoteReviewChoiceSetProps {
	limitError: LimitError;
	setLimitError: (error: LimitError) => void;
}

const none: ChoiceSet["options"] = [];

export function QuoteReviewChoiceSet({ limitError, setLimitError }: QuoteReviewChoiceSetProps) {
	const styles = useStyles();
	const { formatMessage } = useIntl();
	const options = useWatch<ChoiceSet, "options">({ name: "options" }) ?? none;
	const addOptions = useAddOptions();
	// The error was about the previous number of options.
	// biome-ignore lint/correctness/useExhaustiveDependencies: runs each time that the number changes
	useEffect(() => setLimitError(undefined), [options.length]);
	const error = options.length > MAX_OPTIONS ? "max" : limitError;
	return (
		<>
			<View style={styles.band}>
				<NameInput />
				<Button
					type="secondary"
					label={formatMessage(messages.addItemsButton)}
					onPress={() => {
						if (options.length < MAX_OPTIONS) addOptions();
						else setLimitError("max");
					}}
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
	band: {
		gap: tokens["space-base"],
		padding: tokens["space-base"],
		backgroundColor: tokens["color-surface"],
	},
}));
